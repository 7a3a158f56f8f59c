/*
 * Holds the wording of the cart, its payment steps and the order button as a table from key to a
 * pair of texts, English first and Arabic second. It has no logic of its own: code elsewhere picks
 * a text by its key, and parts such as %{price} stand for values that are known only when the text
 * is shown. Both texts of a pair must name the same placeholders, or one language would lose a
 * value.
 */
import type { Texts } from "../../../src/i18n/Texts";

/**
 * The satisfies at the end checks the table against Texts and still keeps the exact keys in its
 * type, which an annotation would widen. Keys count as they are spelt here, so a renamed one must
 * change wherever it is used. With min 5 and max 50, the tip message reads "Please choose between
 * 5 and 50." The two unconfirmed messages both ask the customer not to order again. Only one of
 * them speaks of payment, so they can't stand in for each other.
 */
export const texts = {
  instant_cart_count: ["In your cart (%{count})", "في عربتك (%{count})"],
  instant_edit_cart_title: ["Your cart", "عربتك"],
  instant_order_summary: ["Summary", "ملخص الطلب"],
  instant_delivery_instructions: ["For your rider", "للمندوب"],
  instant_delivery_instructions_placeholder: [
    "Where to find you, or where to leave it",
    "كيف يصل إليك أو أين يترك الطلب",
  ],
  instant_more_about_it: ["How it works", "كيف يتم ذلك"],
  instant_delivery_address: ["Delivery address", "عنوان التوصيل"],
  instant_order_address_not_found: ["We can't show the address right now.", "لا يمكننا عرض العنوان الآن."],
  instant_deliver: ["To", "إلى"],
  instant_add_delivery_address: ["Where shall we bring it?", "إلى أين نوصل طلبك؟"],
  instant_back_to_cart: ["Back to the cart", "العودة إلى العربة"],

  instant_coupons: ["Coupons", "القسائم"],
  instant_sumbit_gift_items: ["Wrap it", "تأكيد التغليف"],
  instant_own_tip: ["Your own amount", "المبلغ الذي تختاره"],
  instant_tip_amount_validation_message: [
    "Please choose between %{min} and %{max}.",
    "من فضلك اختر مبلغًا بين %{min} و%{max}.",
  ],
  instant_tip_at_the_door: [
    "You pay at the door: give your rider the tip there.",
    "ستدفع عند الباب، ويمكنك إعطاء الإكرامية للمندوب هناك.",
  ],

  instant_payment_method: ["Payment", "طريقة الدفع"],
  instant_choose_payment: ["Choose how to pay", "اختر طريقة الدفع"],
  instant_change_payment_method: ["How would you like to pay?", "كيف تود أن تدفع؟"],
  instant_empty_payment_cards: ["You haven't saved a card yet.", "لم تحفظ أي بطاقة بعد."],
  instant_add_new_card: ["Add a new card", "إضافة بطاقة جديدة"],
  instant_add_new_card_title: ["New card", "بطاقة جديدة"],
  instant_from_credits: ["From your credits", "من رصيدك"],
  instant_left_to_pay: ["Left to pay", "المتبقي للدفع"],
  instant_use_credits: ["Use your credits: %{price}", "استخدم رصيدك: %{price}"],

  instant_sign_in_to_order: ["Sign in to order", "سجّل الدخول للطلب"],
  instant_continue: ["Continue", "متابعة"],
  instant_place_order: ["Place order · %{price}", "تأكيد الطلب · %{price}"],
  instant_check_order: ["Check my last order", "تحقق من طلبي الأخير"],
  instant_total_changed: [
    "The total has changed meanwhile, and nothing was paid. Please have a look at it first.",
    "تغيّر الإجمالي في هذه الأثناء ولم يُدفع شيء. من فضلك راجعه أولًا.",
  ],
  instant_order_unconfirmed: [
    "We don't know yet whether your order is paid. Please don't order again: ask once more, or follow it until it is confirmed.",
    "لا نعرف بعد إن كان طلبك قد دُفع. من فضلك لا تطلب مرة أخرى: تحقق مجددًا، أو تابع الطلب حتى يتأكد.",
  ],
  instant_cash_unconfirmed_title: ["Your order isn't confirmed yet", "لم يتم تأكيد طلبك بعد"],
  instant_cash_unconfirmed: [
    "Please don't order again: ask once more, or follow it until it is confirmed.",
    "من فضلك لا تطلب مرة أخرى: تحقق مجددًا، أو تابع الطلب حتى يتأكد.",
  ],
  instant_follow_order: ["Follow the order", "متابعة الطلب"],
} satisfies Texts;
