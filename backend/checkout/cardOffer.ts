/*
 * Puts together the advertisement for a bank card that the checkout's preview shows, with its
 * words in the caller's language and its pictures named by code points.
 */
import type { ApplyCardData } from "../../src/payment/ApplyCard";
import type { Call } from "../http";
import { speakTo } from "../pages/pieces";
import { pictures } from "../pictures/addresses";

/** The shop's own card, which a bank issues. */
export function cardOffer(call: Call): ApplyCardData {
  const say = speakTo(call);
  // A picture's name joins the code points of its symbol with a hyphen, so 2708-fe0f is one symbol
  // made of two.
  return {
    code: "zarn-card",
    title: say("Get the zarn card with this order", "احصل على بطاقة زارن مع هذا الطلب"),
    description: say("No yearly fee. The bank calls you.", "بلا رسوم سنوية. سيتصل بك البنك."),
    benefits: [
      {
        icon: pictures.emoji("1f4b0"),
        text: say("5% back on what you buy here", "استرد 5% من مشترياتك هنا"),
      },
      { icon: pictures.emoji("2708-fe0f"), text: say("Lounges at 900 airports", "صالات في 900 مطار") },
    ],
    cardImage: pictures.emoji("1f4b3"),
    moreInfoUrl: "https://palm-bank.example/zarn-card",
    terms: say("The bank's terms apply.", "تطبق شروط البنك."),
  };
}
