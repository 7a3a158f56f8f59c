import { isRecord } from "../utils/isRecord";

/** The record itself, or the record in the member `data` of another: our servers do not agree. */
export type Wrapped<Payload> = Payload | { data: Payload };

const isWrapped = <Payload>(body: Wrapped<Payload>): body is { data: Payload } =>
  isRecord(body) && isRecord(body.data);

/** An answer whose `data` is the record, however the server sent it. */
export const unwrap = <Payload>({ data }: { data: Wrapped<Payload> }): { data: Payload } => ({
  data: isWrapped(data) ? data.data : data,
});
