/*
 * Holds the cart's wording, each key with its English text first and its Arabic second. Screens
 * look a text up by key through I18n.t and pass the values for its placeholders.
 */
import type { Texts } from "../../../src/i18n/Texts";

/**
 * A placeholder must be spelled alike in both languages and in the call: with `couponCode` "TEN"
 * the subtitle reads "Code TEN". `satisfies` checks the shape yet keeps the exact keys in the
 * type, which an annotation would widen. Swapping a pair would still compile, but show the wrong
 * language.
 */
export const texts = {
  grocery_view_cart: ["View cart", "عرض العربة"],
  grocery_cart_count: ["In your cart (%{count})", "في عربتك (%{count})"],
  grocery_cart_total_price_note: ["Total without delivery", "الإجمالي دون التوصيل"],
  grocery_cart_checkout: ["Checkout", "إتمام الطلب"],
  grocery_review_order: ["Review order", "مراجعة الطلب"],
  daily_cart_refresh: ["Refresh cart", "تحديث العربة"],

  grocery_cart_coupon_header: ["Coupon", "القسيمة"],
  grocery_cart_coupon_header_with_counter: ["Coupons for you (%{count})", "قسائم لك (%{count})"],
  grocery_cart_coupon_subtitle: ["Code %{couponCode}", "الرمز %{couponCode}"],
  grocery_checkout_coupon_add_success: ["Your coupon is applied.", "تم تطبيق قسيمتك."],
  grocery_coupon_refused: [
    "This coupon can't be used for your cart.",
    "لا يمكن استخدام هذه القسيمة مع عربتك.",
  ],
  grocery_coupon_screen_apply: ["Apply", "تطبيق"],
  grocery_coupon_details_end_date: ["Until %{endDate}", "حتى %{endDate}"],

  grocery_cart_resolution_current_slot: ["Your time now", "موعدك الحالي"],
  grocery_cart_resolution_new_slot: ["New time", "الموعد الجديد"],
  grocery_cart_resolution_item_section_title: ["What this affects (%{count})", "ما يتأثر بذلك (%{count})"],
  grocery_resolution_title_good_morning_mode: ["Good morning mode", "وضع صباح الخير"],
  grocery_resolution_gmm_slot_title: ["Good morning time", "موعد صباح الخير"],
} satisfies Texts;
