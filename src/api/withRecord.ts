import { isRecord } from "../utils/isRecord";

/** A server that sends nothing hasn't said that there is nothing: that is no answer. */
export function withRecord<Answer extends { data: unknown }>(answer: Answer): Answer {
  if (!isRecord(answer.data)) throw new Error("The answer is no record");
  return answer;
}
