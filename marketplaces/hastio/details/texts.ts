import type { Texts } from "../../../src/i18n/Texts";

export const texts = {
  ht_order_details_title: ["Order details", "تفاصيل الطلب"],
  ht_order_details_items: ["Items", "المنتجات"],
  ht_order_details_delivery_address: ["Delivery address", "عنوان التوصيل"],
  ht_order_details_invoice: ["VAT invoice", "الفاتورة الضريبية"],
  ht_order_details_payment_method: ["Paid with", "طريقة الدفع"],
} satisfies Texts;
