/*
 * Holds the English and Arabic wording for the order screens, looked up by key through `I18n.t`.
 * Each entry is a pair, English first, so swapping the two would show the wrong language.
 * Placeholders such as `%{number}` have to be spelled alike in both. The tests find buttons by
 * their English wording, such as "Buy again".
 */
import type { Texts } from "../../../src/i18n/Texts";

/**
 * `satisfies` checks the shape of the entries but keeps the exact keys in the type.
 */
export const texts = {
  daily_order_summary: ["Summary", "الملخص"],
  daily_switch_auto_checkout: ["Automatic checkout", "الطلب التلقائي"],
  grocery_buy_again: ["Buy again", "اشترِ مرة أخرى"],
  grocery_cancel_items_confirm: ["Cancel these items", "إلغاء هذه المنتجات"],
  grocery_cancel_items_confirmation_title: ["Almost done", "خطوة أخيرة"],
  grocery_cancel_items_reason: ["Why don't you need them?", "لماذا لم تعد بحاجة إليها؟"],
  grocery_cancel_items_selection_title: ["Cancel items", "إلغاء منتجات"],
  grocery_cancel_items_success_msg: ["Your items are cancelled", "تم إلغاء المنتجات"],
  grocery_cancel_items_to_cancel: ["You are cancelling", "المنتجات التي تلغيها"],
  grocery_copy_order_number: ["Copy order number %{number}", "نسخ رقم الطلب %{number}"],
  grocery_copy_to_clipboard: ["Copied", "تم النسخ"],
  grocery_delivered_date: ["Delivered %{date}", "تم التوصيل %{date}"],
  grocery_delivery_photo: ["Photo of the delivery", "صورة التوصيل"],
  grocery_modal_header_order_detail: ["Order details", "تفاصيل الطلب"],
  grocery_order_details_cancel_items: ["Cancel items", "إلغاء منتجات"],
  grocery_order_details_complain_button: ["Something wrong? We can help", "هل من مشكلة؟ يمكننا المساعدة"],
  grocery_order_invoice: ["Invoice", "الفاتورة"],
  grocery_view_delivery_photo: ["See the photo", "عرض الصورة"],
  grocery_view_invoice: ["Invoice", "الفاتورة"],
} satisfies Texts;
