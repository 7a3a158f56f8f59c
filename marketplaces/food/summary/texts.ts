/*
 * Holds the words of the order summary and its sheet, first in English and then in Arabic, under
 * the keys that I18n.t looks up. satisfies checks the shape of the entries and still keeps the
 * exact keys in the type.
 */
import type { Texts } from "../../../src/i18n/Texts";

export const texts = {
  "far-away-fee": ["Far away", "لبُعد المسافة"],
  food_customize_session_item: ["Choose other options", "اختيار خيارات أخرى"],
  food_customize_session_item_button_remove: ["Remove from your order", "إزالة من الطلب"],
  food_discount: ["Discount", "الخصم"],
  food_edit_item: ["Edit", "تعديل"],
  food_item_note: ["On the cake:", "على الكعكة:"],
  food_recommended_items: ["Goes well with it", "يناسب طلبك"],
  food_savings: ["You saved on this order", "وفّرت في هذا الطلب"],
  food_subtotal: ["Subtotal", "المجموع الفرعي"],
  food_tip: ["Tip for your rider", "إكرامية السائق"],
  food_total: ["Total", "الإجمالي"],
  food_after_credits: ["Left after credits", "المتبقي بعد الرصيد"],
  food_view_invoice: ["View invoice", "عرض الفاتورة"],
} satisfies Texts;
