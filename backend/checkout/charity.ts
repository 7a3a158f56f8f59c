/*
 * Gives the name, picture and appeal of the charity, in the caller's language, for the preview and
 * for orders with a donation.
 */
import type { Call } from "../http";
import { speakTo } from "../pages/pieces";
import { pictures } from "../pictures/addresses";

/** For whom the shop collects. */
export const charityOf = (call: Call) => {
  const say = speakTo(call);
  return {
    name: say("Books for All", "كتب للجميع"),
    logo: pictures.emoji("1f4da"),
    message: say(
      "Every little buys books for <b>school libraries</b> in the region.",
      "كل مبلغ يشتري كتبًا <b>لمكتبات المدارس</b> في المنطقة.",
    ),
  };
};
