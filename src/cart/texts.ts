import type { Texts } from "../i18n/Texts";

export const texts = {
  order_unconfirmed: [
    "Your order isn't confirmed yet. Please don't order again: you'll find the result in your orders.",
    "لم يتم تأكيد طلبك بعد. من فضلك لا تطلب مرة أخرى: ستجد النتيجة في طلباتك.",
  ],
} satisfies Texts;
