import type { Country, Language, Marketplace, Words } from "./words";

export interface BackendRequest {
  host: string;
  method: string;
  path: string;
  query: URLSearchParams;
  headers: Record<string, string>;
  body: Buffer;
  visitor: string;
}

export interface BackendAnswer {
  status: number;
  headers: Record<string, string>;
  body: string | Buffer;
}

/** A request with what its headers say about who asks, and from where. */
export interface Call extends BackendRequest {
  country: Country;
  language: Language;
  marketplace: Marketplace;
  /** What the "*" of the route's path stood for, decoded, without a leading slash. */
  rest: string;
  /** The visitor's memory: one object for as long as the visitor is remembered. */
  visit: object;
}

export type Handler = (call: Call) => BackendAnswer | Promise<BackendAnswer>;

/** "GET /path" answers that path alone, "GET /path/*" every path below it. */
export type Routes = Record<string, Handler>;

/** Thrown by a handler to refuse a request with the error record that the app shows. */
export class Refusal extends Error {
  readonly status: number;
  readonly words: Words;
  /** What else the record says. */
  readonly fields: Fields;

  constructor(status: number, words: Words, fields: Fields = {}) {
    super(words.en);
    this.status = status;
    this.words = words;
    this.fields = fields;
  }
}

export const notFound = () =>
  new Refusal(404, { en: "We couldn't find what you're looking for.", ar: "لم نعثر على ما تبحث عنه." });

export const badRequest = (en = "That request can't be read.", ar = "تعذّرت قراءة هذا الطلب.") =>
  new Refusal(400, { en, ar });

export const tooLarge = () => new Refusal(413, { en: "That is too much data.", ar: "البيانات كبيرة جدًا." });

export const signInNeeded = () =>
  new Refusal(401, { en: "Please sign in to continue.", ar: "يرجى تسجيل الدخول للمتابعة." });

export function json(data: unknown, status = 200, headers: Record<string, string> = {}): BackendAnswer {
  return {
    status,
    headers: { "content-type": "application/json; charset=utf-8", "cache-control": "no-store", ...headers },
    body: JSON.stringify(data),
  };
}

/** A file that stays the same for as long as the server runs. */
export function file(type: string, body: string | Buffer): BackendAnswer {
  return { status: 200, headers: { "content-type": type, "cache-control": "public, max-age=3600" }, body };
}

export type Fields = Record<string, unknown>;

export const isRecord = (value: unknown): value is Fields =>
  typeof value === "object" && value !== null && !Array.isArray(value);

const largestJson = 1024 * 1024;

export function readJson(call: BackendRequest): unknown {
  if (call.body.length > largestJson) throw tooLarge();
  if (call.body.length === 0) return undefined;
  try {
    return JSON.parse(call.body.toString("utf8"));
  } catch {
    throw badRequest();
  }
}

export function readFields(call: BackendRequest): Fields {
  const body = readJson(call) ?? {};
  if (!isRecord(body)) throw badRequest();
  return body;
}
