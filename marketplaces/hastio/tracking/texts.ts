/*
 * Holds the tracking texts by key, each as a pair with English first and Arabic second.
 */
import type { Texts } from "../../../src/i18n/Texts";

/**
 * `satisfies` checks the entries against Texts yet keeps the exact keys in the type.
 * getValuesByStatus builds its keys with the same `ht_tracking_` prefix, from a status and an
 * optional `_hint`.
 */
export const texts = {
  ht_tracking_store_info: ["About the store", "عن المتجر"],
  ht_tracking_dropship: ["The store brings this order itself.", "يوصل المتجر هذا الطلب بنفسه."],
  ht_tracking_call_rider: ["Call the rider", "اتصل بالسائق"],
  ht_tracking_view_order: ["View order", "عرض الطلب"],
  ht_tracking_cancel: ["Cancel order", "إلغاء الطلب"],
  ht_tracking_cancel_question: ["Cancel this order?", "إلغاء هذا الطلب؟"],
  ht_tracking_cancel_hint: ["Whatever you have paid comes back to you.", "سيعود إليك كل ما دفعته."],
  ht_tracking_keep: ["Keep it", "إبقاء الطلب"],
  ht_tracking_no_order: ["We can't show this order right now", "لا يمكننا عرض هذا الطلب الآن"],
  ht_tracking_to_home: ["Back to home", "العودة إلى الرئيسية"],
  ht_tracking_no_order_hint: [
    "We keep trying. You'll also find it with your orders.",
    "سنواصل المحاولة، وستجده أيضًا ضمن طلباتك.",
  ],
} satisfies Texts;
