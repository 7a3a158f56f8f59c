/*
 * Holds the product sheets' texts as pairs of English and Arabic.
 */
import type { Texts } from "../../../src/i18n/Texts";

/**
 * Placeholders must bear the same names in both languages, though their order may differ: the
 * Arabic `grocery_zarnone_text` has `%{regular}` first. `satisfies` checks the shape and keeps the
 * exact keys.
 */
export const texts = {
  grocery_all_in_cart: ["All in your cart", "كلها في عربتك"],
  grocery_deal: ["Deal", "عرض"],
  grocery_in_cart: ["%{count} in your cart", "في عربتك %{count}"],
  grocery_off: ["OFF", "خصم"],
  grocery_select_variant_size: ["Choose a size", "اختر الحجم"],
  grocery_show_less: ["Show less", "عرض أقل"],
  grocery_show_more: ["Show more", "عرض المزيد"],
  grocery_zarnone_later: ["Not now", "ليس الآن"],
  grocery_zarnone_more: ["See what members get", "اكتشف مزايا الأعضاء"],
  grocery_zarnone_price: ["%{price} for members", "%{price} للأعضاء"],
  grocery_zarnone_text: [
    "Members pay <b>%{member}</b> for this, and not %{regular}.",
    "بدلًا من %{regular} يدفع الأعضاء <b>%{member}</b> مقابل هذا المنتج.",
  ],
  grocery_zarnone_title: ["Cheaper with Zarn One", "أرخص مع زارن ون"],
} satisfies Texts;
