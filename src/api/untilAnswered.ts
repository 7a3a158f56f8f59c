import { isRefusal } from "./isRefusal";

/** For changes that come to the same when they are sent twice: where the answer is lost, they are. */
export async function untilAnswered<Answer>(send: () => Promise<Answer>): Promise<Answer> {
  try {
    return await send();
  } catch (failure) {
    if (isRefusal(failure)) throw failure;
    return send();
  }
}
