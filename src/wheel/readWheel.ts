import { withoutNulls } from "../utils/withoutNulls";
import type { WheelAnswer } from "./WheelData";

/** What an answer brings; nothing where it is neither a success nor an error. An error is thrown with its reason. */
export async function readWheel<Payload extends object>(
  request: Promise<{ data: WheelAnswer<Payload> }>,
): Promise<Payload | undefined> {
  const { data: answer } = await request;
  if (!answer) throw new Error("");
  const { status, data } = answer;
  if (status === "error") throw new Error(data?.error?.message ?? "");
  return status === "success" ? withoutNulls((data ?? {}) as Payload) : undefined;
}
