/*
 * Holds the wording of these screens as pairs of English and Arabic. Texts with a count have
 * plural forms, of which Arabic needs more: 4 products give "Show 4 products" in English.
 */
import type { Texts } from "../../../src/i18n/Texts";

export const texts = {
  instant_sort_by: ["Sort by", "الترتيب حسب"],
  instant_filter_no_results: [
    "Nothing fits that. Try something else.",
    "لا يوجد ما يطابق ذلك. جرّب خيارًا آخر.",
  ],
  instant_clear_all: ["Clear all", "مسح الكل"],
  instant_confirm_selection: ["Confirm", "تأكيد"],
  instant_show_results: [
    { zero: "Show products", one: "Show %{count} product", other: "Show %{count} products" },
    {
      zero: "عرض المنتجات",
      one: "عرض منتج واحد",
      two: "عرض منتجين",
      few: "عرض %{count} منتجات",
      many: "عرض %{count} منتجًا",
      other: "عرض %{count} منتج",
    },
  ],
} satisfies Texts;
