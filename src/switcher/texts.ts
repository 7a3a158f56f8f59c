/*
 * Holds the switcher's wording as pairs, English first and Arabic second, with `satisfies`
 * checking the shape while the exact keys stay known to importers.
 */
import type { Texts } from "../i18n/Texts";

/**
 * A counted text is an object by plural category: Arabic distinguishes six, so 3 items take `few`
 * and 11 take `many`.
 */
export const texts = {
  membership_name: ["Zarn One", "زارن ون"],
  deliver_to: ["Deliver to", "التوصيل إلى"],
  deliver_to_choose: ["Choose a place", "اختر موقعًا"],
  food_seem_far_from_location: ["You seem to be far from this address.", "يبدو أنك بعيد عن هذا العنوان."],
  food_change_address: ["Change address", "تغيير العنوان"],
  instant_get_it_in: ["Get it in", "يصلك خلال"],
  switcher_food_filters: ["Filter restaurants", "تصفية المطاعم"],
  switcher_wishlist: [
    {
      one: "Wishlist, %{count} item",
      other: "Wishlist, %{count} items",
    },
    {
      zero: "قائمة الأمنيات، لا توجد منتجات",
      one: "قائمة الأمنيات، منتج واحد",
      two: "قائمة الأمنيات، منتجان",
      few: "قائمة الأمنيات، %{count} منتجات",
      many: "قائمة الأمنيات، %{count} منتجًا",
      other: "قائمة الأمنيات، %{count} منتج",
    },
  ],
} satisfies Texts;
