import type { CatalogSearchQuery } from "../../src/catalog/CatalogPageData";
import { badRequest, type Fields, isRecord } from "../http";

/** What a listing was asked for, with nothing left open. */
export interface Query extends CatalogSearchQuery {
  page: number;
  limit: number;
  q: string;
  sort: { by: string; dir?: "asc" | "desc" };
  category: string[];
  brand: string[];
  /** A selection that is no category, such as "deals". */
  collection: string;
  store: string;
  f: Fields;
}

const unread = () => badRequest("That search can't be read.", "تعذّرت قراءة هذا البحث.");

function whole(value: unknown, fallback: number, most: number): number {
  if (value === undefined || value === null || value === "") return fallback;
  const number = Number(value);
  if (!Number.isInteger(number) || number < 1) throw unread();
  return Math.min(number, most);
}

function text(value: unknown): string {
  if (value === undefined || value === null) return "";
  if (typeof value !== "string" || value.length > 500) throw unread();
  return value;
}

/** Choices come as a list of codes, or as one code. */
export function codes(value: unknown): string[] {
  if (value === undefined || value === null || value === "") return [];
  const list: unknown[] = Array.isArray(value) ? value : [value];
  if (list.length > 200 || !list.every((code) => typeof code === "string")) throw unread();
  return list as string[];
}

const sorts = new Set(["popularity", "price", "new_arrivals", "best_rating", "delivery_time"]);

export function readQuery(fields: Fields): Query {
  const sort = fields.sort ?? { by: "popularity" };
  const f = fields.f ?? {};
  if (!isRecord(sort) || !sorts.has(text(sort.by) || "popularity") || !isRecord(f)) throw unread();
  return {
    ...fields,
    page: whole(fields.page, 1, 10_000),
    limit: whole(fields.limit, 24, 100),
    q: text(fields.q).trim(),
    sort: {
      by: text(sort.by) || "popularity",
      ...(sort.dir === "asc" || sort.dir === "desc" ? { dir: sort.dir } : {}),
    },
    category: codes(fields.category),
    brand: codes(fields.brand),
    collection: text(fields.collection),
    store: text(fields.store),
    f,
  };
}

const shortSorts: Record<string, Query["sort"]> = {
  new: { by: "new_arrivals", dir: "desc" },
  rating: { by: "best_rating", dir: "desc" },
  price_asc: { by: "price", dir: "asc" },
  price_desc: { by: "price", dir: "desc" },
};

/** The same from an address: "/deals?sort=new&limit=12". */
export function readAddress(query: URLSearchParams): Fields {
  const sort = query.get("sort");
  const list = (name: string) => query.get(name)?.split(",").filter(Boolean);
  return {
    page: query.get("page") ?? undefined,
    limit: query.get("limit") ?? undefined,
    q: query.get("q") ?? undefined,
    sort: sort && Object.hasOwn(shortSorts, sort) ? shortSorts[sort] : undefined,
    category: list("category"),
    brand: list("brand"),
    store: query.get("store") ?? undefined,
  };
}
