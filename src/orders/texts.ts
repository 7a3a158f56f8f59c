import type { Texts } from "../i18n/Texts";

export const texts = {
  gift: ["Gift", "هدية"],
  return_status: ["Return:", "الإرجاع:"],
  cart_freebie_stock_message: ["Only a few left", "الكمية محدودة"],
  dismiss: ["Dismiss", "إغلاق"],
  order_item_update_title: ["Changes to your items", "تغييرات على منتجاتك"],
  order_item_update_message: ["Some items in your cart have changed.", "تغيّرت بعض المنتجات في عربتك."],
} satisfies Texts;
