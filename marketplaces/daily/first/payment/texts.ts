/*
 * Holds the payment texts by key, each as a pair with English first and Arabic second. The
 * position alone tells the languages apart, so swapping a pair would show the wrong one.
 */
import type { Texts } from "../../../../src/i18n/Texts";

/**
 * Placeholders such as %{fee} and %{price} are filled in by name, so both halves of a pair must
 * spell them alike. `satisfies` checks the shape but keeps the exact keys in the type, which a
 * plain `: Texts` annotation could widen.
 */
export const texts = {
  daily_payment_methods_title: ["How would you like to pay?", "كيف تود أن تدفع؟"],
  daily_payment_methods_subtitle: [
    "For this cart, and for what comes by itself.",
    "لهذه العربة ولما يصلك تلقائيًا.",
  ],
  daily_payment_methods_none: [
    "There is nothing to choose here right now.",
    "لا توجد طرق دفع للاختيار منها حاليًا.",
  ],
  daily_payment_methods_other: ["Or pay another way", "أو ادفع بطريقة أخرى"],
  daily_payment_methods_confirm: ["Pay this way", "الدفع بهذه الطريقة"],
  daily_payment_method_add_new_card: ["Add a new card", "إضافة بطاقة جديدة"],
  daily_payment_method_fee_message: ["This way to pay costs %{fee}.", "رسوم طريقة الدفع هذه %{fee}"],
  daily_payment_method_success: ["Done, you now pay this way", "تم، ستدفع بهذه الطريقة من الآن"],
  daily_payment_unconfirmed: [
    "Your bank hasn't answered yet. Your cart shows how you pay.",
    "لم يرد البنك بعد. تعرض عربتك طريقة الدفع المعتمدة.",
  ],
  daily_card_form_terms_agreement: ["I agree to the", "أوافق على"],
  terms_and_conditions: ["terms and conditions", "الشروط والأحكام"],

  daily_cart_payment_remove_coupon: ["Remove the coupon", "إزالة القسيمة"],
  daily_cart_payment_select_payment_method: ["Choose how to pay", "اختر طريقة الدفع"],
  daily_cart_payment_pay_button: ["Pay with", "الدفع بواسطة"],
  daily_cart_payment_auto_checkout: ["We order this for you", "نطلب هذا لك"],
  daily_use_credits: ["Use your credits: %{price}", "استخدم رصيدك: %{price}"],
  balance: ["Left to pay", "المتبقي للدفع"],
} satisfies Texts;
