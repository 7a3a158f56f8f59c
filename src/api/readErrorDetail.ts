import { isRecord } from "../utils/isRecord";

/** Why a request is refused, with one way on. */
export interface ApiErrorDetail {
  title?: string;
  subtitle?: string;
  /** "dismiss" or "change_country" */
  ctaType?: string;
}

/** Reads the `detail` of a refusal, which is JSON text. Throws where it is anything else. */
export function readErrorDetail(detail: unknown): ApiErrorDetail {
  const record: unknown = JSON.parse(String(detail));
  if (!isRecord(record)) throw new Error("The detail is no record");
  const text = (value: unknown) => (typeof value === "string" ? value : undefined);
  return { title: text(record.title), subtitle: text(record.subtitle), ctaType: text(record.ctaType) };
}
