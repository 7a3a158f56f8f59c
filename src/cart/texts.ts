import type { Texts } from "../i18n/Texts";

export const texts = {
  cart_add_unavailable: [
    "Items can't be added to the cart yet. Nothing was added.",
    "لا يمكن إضافة منتجات إلى العربة بعد. لم تتم إضافة أي شيء.",
  ],
} satisfies Texts;
