/*
 * Holds the wording of the buy-again screens and of the messages after a bulk update, by key. Each
 * entry is a pair, English first and Arabic second, and the order matters. satisfies checks the
 * shape but keeps the exact keys in the type.
 */
import type { Texts } from "../../../src/i18n/Texts";

export const texts = {
  instant_buy_again_success_modal_title: ["It's all in your cart", "كل شيء في عربتك"],
  instant_buy_again_success_modal_subtitle: [
    "Order now, or go on looking around.",
    "اطلب الآن أو واصل التسوق.",
  ],
  instant_buy_again_error_modal_title: ["That didn't work", "لم ينجح ذلك"],
  instant_buy_again_error_modal_subtitle: ["Your choice is still here.", "اختيارك ما زال هنا."],
  instant_try_again: ["Try again", "حاول مرة أخرى"],
  instant_continue_shopping: ["Continue shopping", "متابعة التسوق"],
  instant_maximum_bike_capacity: ["All a rider can carry", "أقصى ما يحمله المندوب"],
  instant_bulky_cart_threshold: ["A big order", "طلب كبير"],
  instant_buy_again_chosen: ["What you chose", "ما اخترته"],
  instant_buy_again_in_cart: ["Already in your cart", "موجود في عربتك"],
  instant_update_cart: ["Update cart", "تحديث العربة"],
} satisfies Texts;
