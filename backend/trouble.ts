import {
  type BackendAnswer,
  badRequest,
  type Call,
  isRecord,
  json,
  Refusal,
  type Routes,
  readJson,
} from "./http";
import { perVisitor } from "./visits";

/**
 * What may go wrong with a request: "answer" does the work and loses the answer, "request" loses the request
 * itself, "late" does the work when the app has long stopped waiting. A number refuses it with this status.
 */
const troubles = ["answer", "request", "late"] as const;
type Trouble = (typeof troubles)[number] | number;

/** What waits for the next request whose method and path end like this. */
const waiting = perVisitor(() => new Map<string, Trouble>());

const LATE = 20_000;

const brokenGateway: BackendAnswer = {
  status: 504,
  headers: { "content-type": "text/html; charset=utf-8" },
  body: "<html><title>Gateway time-out</title></html>",
};

/** Lets a request meet the trouble that waits for it, once. */
export async function meetTrouble(
  call: Call,
  method: string,
  work: () => BackendAnswer | Promise<BackendAnswer>,
): Promise<BackendAnswer> {
  const list = waiting(call);
  const end = [...list.keys()].find((one) => `${method} ${call.path}`.endsWith(one));
  if (end === undefined) return work();
  const trouble = list.get(end);
  list.delete(end);
  if (typeof trouble === "number")
    throw new Refusal(trouble, { en: "Refused on request.", ar: "رُفض كما طُلب." });
  if (trouble === "request") return brokenGateway;
  if (trouble === "late") await new Promise((resolve) => setTimeout(resolve, LATE));
  const answer = await work();
  return trouble === "answer" ? brokenGateway : answer;
}

const isTrouble = (value: unknown): value is Trouble =>
  troubles.some((one) => one === value) ||
  (Number.isInteger(value) && Number(value) >= 400 && Number(value) < 600);

export const routes: Routes = {
  /** Takes the place of what still waits, so an empty record ends all trouble. */
  "POST /trouble": (call) => {
    const wanted = readJson(call);
    if (!isRecord(wanted) || "" in wanted || !Object.values(wanted).every(isTrouble)) throw badRequest();
    const list = waiting(call);
    list.clear();
    for (const [end, trouble] of Object.entries(wanted)) list.set(end, trouble as Trouble);
    return json({});
  },
};
