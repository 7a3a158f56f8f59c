/*
 * Holds the wording of the bank points screens, each key with its English text first and the
 * Arabic second. The order of a pair matters, as nothing else marks the language.
 */
import type { Texts } from "../../../src/i18n/Texts";

/**
 * The placeholder %{amount} must be spelled alike in both languages; CardPoints fills it with a
 * bare number, as the sentence names the currency itself. The text of food_agree_adcb ends open
 * because the form puts the link to the terms right after it.
 */
export const texts = {
  food_adcb_add_another_card: [
    "Your order comes to AED %{amount}: add another card or pay another way.",
    "قيمة طلبك %{amount} درهم: أضف بطاقة أخرى أو ادفع بطريقة أخرى.",
  ],
  food_adcb_invitation: ["Pay with the points on your card", "ادفع بالنقاط التي جمعتها بطاقتك"],
  food_adcb_otp: ["Enter the code from your bank", "أدخل الرمز الذي أرسله البنك"],
  food_add_check_balance: ["Add the card and see your points", "أضف البطاقة واعرف نقاطك"],
  food_aed: ["AED", "درهم"],
  food_agree_adcb: ["When you add it, you accept your bank's", "بإضافتها فإنك توافق على"],
  food_change_adcb_card: ["Use another card?", "استخدام بطاقة أخرى؟"],
  food_change_adcb_card_description: [
    "Your bank will send a code for the new one.",
    "سيرسل البنك رمزًا للبطاقة الجديدة.",
  ],
  food_insufficient_balance: ["That isn't enough", "هذا لا يكفي"],
  food_payment_loader: [
    "We're taking care of your payment. Please stay here.",
    "نتابع عملية الدفع. يرجى البقاء هنا.",
  ],
  food_proceed_change: ["Change card", "تغيير البطاقة"],
  food_submit: ["Confirm", "تأكيد"],
  food_terms_and_conditions: ["terms for points", "شروط النقاط"],
  food_touchpoints: ["TouchPoints", "نقطة تاتش بوينتس"],
  resend_otp: ["Send another code", "إرسال رمز آخر"],
} satisfies Texts;
