import type { Texts } from "../i18n/Texts";

export const texts = {
  payment_unconfirmed_title: ["Your payment isn't confirmed yet", "لم يتم تأكيد الدفع بعد"],
  payment_unconfirmed_message: [
    "We're still waiting for your bank. Please don't pay again: we can check once more now, or you'll find the result in your orders.",
    "ما زلنا ننتظر رد البنك. من فضلك لا تدفع مرة أخرى: يمكننا التحقق مرة أخرى الآن، أو ستجد النتيجة في طلباتك.",
  ],
  payment_unconfirmed_check: ["Check again", "تحقق مرة أخرى"],
  payment_unconfirmed_leave: ["Leave", "مغادرة"],
  three_d_secure_alert_title: ["Payment not finished", "لم يكتمل الدفع"],
  three_d_secure_alert_message: [
    "You closed your bank's page before it was done. Do you want to go on with this payment?",
    "أغلقت صفحة البنك قبل اكتمال الدفع. هل تريد متابعة هذه العملية؟",
  ],
  three_d_secure_cancel: ["Cancel", "إلغاء"],
  daily_three_d_secure_alert_message: [
    "Your bank didn't confirm this payment. Please try again.",
    "لم يؤكد البنك عملية الدفع. من فضلك حاول مرة أخرى.",
  ],
  instant_three_d_secure_alert_message: [
    "You closed your bank's page, so nothing was paid.",
    "أغلقت صفحة البنك، لذلك لم يتم دفع أي مبلغ.",
  ],

  card_number: ["Card number", "رقم البطاقة"],
  card_expiry: ["Valid until", "صالحة حتى"],
  card_expiry_placeholder: ["MM/YY", "شهر/سنة"],
  card_cvv: ["Security code", "رمز الأمان"],
  card_remember: ["Save this card for later", "احفظ هذه البطاقة للمرة القادمة"],
  card_form_title: ["Your new card", "بطاقتك الجديدة"],
  card_form_text: ["Its number is encrypted before it leaves your phone.", "يُشفّر رقمها قبل أن يغادر هاتفك."],
  add_new_card: ["Add a card", "إضافة بطاقة"],
  card_is_default: ["Default", "الافتراضية"],
  card_make_default: ["Make it the default", "تعيين كافتراضية"],
  card_delete: ["Remove", "إزالة"],
  card_delete_question: ["Remove this card?", "هل تريد إزالة هذه البطاقة؟"],
  card_ending_in: ["%{brand} ending in %{digits}", "%{brand} تنتهي بالأرقام %{digits}"],
} satisfies Texts;
