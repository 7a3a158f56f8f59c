/*
 * Holds the general English and Arabic wording of the instant marketplace: its cart, sorting,
 * filters, search and customizing. Each entry is a pair with English first, so swapping the two
 * shows the wrong language.
 */
import type { Texts } from "../../src/i18n/Texts";

/**
 * "satisfies" checks the shape of the entries but keeps the exact keys in the type, which an
 * annotation would widen.
 */
export const texts = {
  CONTINUE_SHOPPING: ["Continue shopping", "متابعة التسوق"],
  instant_no_recommendations: ["Nothing here right now", "لا يوجد شيء هنا الآن"],
  full_stock_in_cart: ["All in your cart", "كل المتوفر في عربتك"],
  instant_off_no_value: ["OFF", "خصم"],
  instant_off: ["%{value}% off", "خصم %{value}%"],
  view_all: ["View all", "عرض الكل"],
  instant_account_orders: ["Your orders", "طلباتك"],
  instant_sort: ["Sort", "ترتيب"],
  instant_filter: ["Filter", "تصفية"],
  instant_filters_retry: ["Nothing here fits all of your filters.", "لا شيء هنا يطابق كل عوامل التصفية."],
  instant_clear_filters: ["Clear filters", "مسح عوامل التصفية"],
  instant_add: ["ADD", "أضف"],
  instant_customize_text: ["CHANGE", "تعديل"],
  instant_search_view_all: ["View all results for", "عرض كل نتائج"],
  instant_remove_search: ["Remove", "إزالة"],
  instant_update: ["UPDATE", "تحديث"],
  instant_required: ["Required", "مطلوب"],
  instant_new_customization: ["Choose another one", "اختر واحدًا آخر"],
} satisfies Texts;
