/*
 * Builds the fixed steps for collecting an order, in the customer's language, with a help link
 * that carries the order number. The number is encoded, so that special characters in it can't
 * alter the query. The order route calls this only for an address of type "collection", after
 * finding the order.
 */
import type { DeliveryInstructions } from "../../src/checkout/OrderConfirmationV2Screen/PostOrderInfoData";
import type { Call } from "../http";
import { speakTo } from "../pages/pieces";
import { pictures } from "../pictures/addresses";

/** How an order is collected that waits at a locker or a shop. */
export function pickUpInstructions(call: Call, orderNumber: string): DeliveryInstructions {
  // Takes the English and the Arabic wording side by side, so a new step needs both.
  const say = speakTo(call);
  return {
    title: say("How to collect it", "كيف تستلم طلبك"),
    instructions: [
      {
        iconUrl: pictures.emoji("1f4f1"),
        text: say("We text you a code when your parcel is there.", "نرسل لك رمزًا عند وصول طردك."),
      },
      {
        iconUrl: pictures.emoji("1f513"),
        text: say("Enter the code and the door opens.", "أدخل الرمز ليُفتح الباب."),
      },
      {
        iconUrl: pictures.emoji("1f4c5"),
        text: say("It waits for you for three days.", "ينتظرك الطرد ثلاثة أيام."),
      },
    ],
    buttons: [
      {
        text: say("More about collecting", "المزيد عن الاستلام"),
        url: `https://www.zarn.example/help/collect?order=${encodeURIComponent(orderNumber)}`,
      },
    ],
  };
}
