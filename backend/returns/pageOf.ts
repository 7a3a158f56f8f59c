import { badRequest, type Call } from "../http";

const perPage = 10;

/** The part of a list that a call asks for by its page. */
export function pageOf<Entry>(call: Call, all: readonly Entry[]) {
  const page = Number(call.query.get("page") ?? 1);
  if (!Number.isInteger(page) || page < 1) throw badRequest();
  const entries = all.slice((page - 1) * perPage, page * perPage);
  return { entries, totalPages: Math.max(1, Math.ceil(all.length / perPage)) };
}
