/*
 * Pairs each text key of the payment screens with its English and Arabic wording, in that order;
 * code looks the keys up through `I18n.t`.
 */
import type { Texts } from "../../../src/i18n/Texts";
import { HTPaymentErrors } from "./HTPaymentErrors";

/**
 * `satisfies` checks the entries against `Texts` but keeps the exact keys in the type.
 * `ht_payment_persists` takes its first wording from `HTPaymentErrors`, so a change to that
 * constant also changes what is shown here.
 */
export const texts = {
  ht_payment_persists: [HTPaymentErrors.GENERIC_MESSAGE, "إذا استمرت المشكلة، يرجى التواصل معنا"],
  ht_payment_pay_with: ["Pay with", "الدفع بواسطة"],
  ht_payment_add_card: ["Add a card", "أضف بطاقة"],
  ht_payment_save_card: ["Save card", "حفظ البطاقة"],
  ht_payment_card_not_saved: [
    "We couldn't save this card. Please check it and try again.",
    "لم نتمكن من حفظ هذه البطاقة. يرجى التحقق منها والمحاولة مجددًا.",
  ],
  ht_payment_cards_missing: ["Your saved cards didn't load.", "لم يتم تحميل بطاقاتك المحفوظة."],
  ht_payment_use_credits: ["Use Zarn credits", "استخدم رصيد زارن"],
  ht_payment_short_of_credits: [
    "Your credits don't cover this order. Please choose another way to pay.",
    "رصيدك لا يغطي هذا الطلب. يرجى اختيار طريقة دفع أخرى.",
  ],
  ht_payment_unconfirmed: [
    "Your bank hasn't confirmed this yet. Nothing was ordered.",
    "لم يؤكد البنك هذه العملية بعد. لم يتغير أي شيء في طلبك.",
  ],

  ht_payment_review_payment_review: ["Choose how to pay", "اختر طريقة الدفع"],
  ht_payment_review_update_order: ["Update payment", "تحديث الدفع"],
} satisfies Texts;
