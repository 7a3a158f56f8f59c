/*
 * Holds the checkout's wording as pairs, English first and Arabic second, under the keys that are
 * given to I18n.t. `satisfies` checks the shape and still keeps the exact keys in the type. Two
 * entries belong to the payment flow: grocery_card_unconfirmed is what the saga reports when the
 * bank's answer stays unknown, and grocery_payment_failed_msg is what useCartPayment shows when a
 * failure brings no message of its own.
 */
import type { Texts } from "../../../src/i18n/Texts";

/**
 * A placeholder must have the same name in both languages, since one set of values fills either:
 * with a count of 3, grocery_items_ordered_count reads "Ordered (3)" in English. Some texts rely
 * on the layout around them: the grocery_gmm ones speak of a time above and a choice below. Keep
 * apart grocery_time_passed, which says that nothing is ordered, and grocery_order_unread, which
 * says that the order exists and must not be repeated. The two "Pay with" keys are separate, so a
 * change to one leaves the other.
 */
export const texts = {
  grocery_checkout_title: ["Review your order", "راجع طلبك"],
  grocery_arrives: ["Arrives", "يصل"],
  grocery_checkout_items_added: ["Your groceries (%{count})", "مشترياتك (%{count})"],
  grocery_checkout_view_cart: ["View cart", "عرض العربة"],
  grocery_checkout_pay_with: ["Pay with", "الدفع بواسطة"],
  daily_cart_add_payment_button: ["Choose how to pay", "اختر طريقة الدفع"],
  grocery_checkout_zarn_credits: [
    "Use your credits: %{zarnCreditsBalanceFormatted}",
    "استخدم رصيدك: %{zarnCreditsBalanceFormatted}",
  ],
  grocery_checkout_order_summary: ["Summary", "الملخص"],
  grocery_checkout_button_enabled: ["Place order", "تأكيد الطلب"],
  grocery_checkout_button_enabled_with_amount: [
    "Place order • %{orderPriceFormatted}",
    "تأكيد الطلب • %{orderPriceFormatted}",
  ],
  grocery_checkout_button_no_payment_method: ["Choose how to pay first", "اختر طريقة الدفع أولًا"],
  grocery_no_need_check_out: ["Nothing to do: we order for you", "لا داعي لشيء: نطلب نيابةً عنك"],
  grocery_gmm_orders_for_you: [
    "We order what is in your cart by ourselves. It comes %{slot}. Until the time above runs out you can change it.",
    "نطلب ما في عربتك تلقائيًا، ويصلك %{slot}. يمكنك تغييره حتى ينتهي الوقت أعلاه.",
  ],
  grocery_gmm_needs_payment: [
    "Choose how to pay below, and we order what is in your cart by ourselves. It comes %{slot}.",
    "اختر طريقة الدفع أدناه لنطلب ما في عربتك تلقائيًا، ويصلك %{slot}.",
  ],

  grocery_time_passed_title: ["This delivery time has passed", "فات موعد التوصيل هذا"],
  grocery_time_passed: [
    "Nothing is ordered yet. The next time is %{slot}. If that suits you, place the order again.",
    "لم يُطلب شيء بعد. الموعد التالي: %{slot}. إن ناسبك، فأكّد الطلب مرة أخرى.",
  ],
  grocery_no_next_time: [
    "Nothing is ordered yet. Please choose another time.",
    "لم يُطلب شيء بعد. يرجى اختيار موعد آخر.",
  ],
  grocery_order_unread_title: ["We have your order", "استلمنا طلبك"],
  grocery_order_unread: [
    "Its number is %{number}. We couldn't load it yet: please don't order again.",
    "رقمه %{number}. لم نتمكن من تحميله بعد: من فضلك لا تطلب مرة أخرى.",
  ],
  grocery_order_look_again: ["Look again", "تحقق مرة أخرى"],

  grocery_order_received: ["Thank you, we have your order", "شكرًا لك، استلمنا طلبك"],
  grocery_order_delivery_slot_title: ["Delivery: %{date}", "التوصيل: %{date}"],
  grocery_items_ordered_count: ["Ordered (%{count})", "ما طلبته (%{count})"],
  grocery_delivery_details: ["Deliver to", "التوصيل إلى"],
  grocery_order_paid_by: ["Pay with", "الدفع بواسطة"],
  grocery_order_continue_shopping: ["Continue shopping", "متابعة التسوق"],

  grocery_modal_header_payment_select: ["How to pay", "طريقة الدفع"],
  grocery_modal_header_add_new_card: ["New card", "بطاقة جديدة"],
  grocery_activate_good_morning: [
    "Choose a card, and good morning mode can begin.",
    "اختر بطاقة ليبدأ وضع صباح الخير.",
  ],
  grocery_payment_failed_msg: [
    "Your bank didn't agree to this way to pay. Please try another.",
    "لم يوافق البنك على طريقة الدفع هذه. يرجى تجربة أخرى.",
  ],
  grocery_card_unconfirmed: [
    "Your bank hasn't answered, so this card isn't registered. Please try again, or pay another way.",
    "لم يرد البنك، ولذلك لم تُسجَّل هذه البطاقة. يرجى المحاولة مرة أخرى أو الدفع بطريقة أخرى.",
  ],
  grocery_pennydrop_disclaimer: [
    "Your bank may hold a small amount to check the card. It goes back to you at once.",
    "قد يحجز البنك مبلغًا صغيرًا للتحقق من البطاقة، ويُعاد إليك فورًا.",
  ],
} satisfies Texts;
