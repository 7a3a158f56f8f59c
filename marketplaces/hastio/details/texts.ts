/*
 * Holds the wording of the order details, each entry as a pair of English and Arabic.
 */
import type { Texts } from "../../../src/i18n/Texts";

/**
 * The order within a pair counts. `satisfies` checks the entries against `Texts` and still keeps
 * the exact keys in the type.
 */
export const texts = {
  ht_order_details_title: ["Order details", "تفاصيل الطلب"],
  ht_order_details_items: ["Items", "المنتجات"],
  ht_order_details_delivery_address: ["Delivery address", "عنوان التوصيل"],
  ht_order_details_invoice: ["VAT invoice", "الفاتورة الضريبية"],
  ht_order_details_payment_method: ["Paid with", "طريقة الدفع"],
  ht_order_details_credits: ["Paid with Zarn credit", "مدفوع من رصيد زارن"],
  ht_order_details_apple_pay: ["Apple pay", "آبل باي"],
  ht_order_details_card: ["Credit Card", "بطاقة ائتمان"],
  ht_order_details_replacements: ["Replacements", "البدائل"],
} satisfies Texts;
