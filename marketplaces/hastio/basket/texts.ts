/*
 * Holds the wording of the basket, its coupon field, the price breakdown and the free delivery
 * hints. A screen looks a text up by its key and gets the string of the language in use. Some
 * entries are whole sentences, while others are pieces that a screen puts together around an
 * amount, so their order and blanks matter as much as their words. Changing one piece therefore
 * changes each sentence that is built with it.
 */
import type { Texts } from "../../../src/i18n/Texts";

/**
 * Each pair has the English text first and the Arabic one second; swapping them would show the
 * wrong language without a type error, as both are strings. A placeholder such as %{discount} must
 * be spelled the same in both: with 15 it gives " 15 % off" and "خصم 15%". Blanks at the edges, as
 * in "more to ", keep joined pieces apart and must survive an edit. `satisfies` checks the shape
 * and still keeps the exact keys in the type, which a plain annotation with Texts could lose.
 */
export const texts = {
  ht_basket_sign_is_req: ["Sign in first", "سجّل الدخول أولًا"],
  ht_basket_sign_is_to_add_to_cart: [
    "Your basket waits for you on every device once you have signed in.",
    "بعد تسجيل الدخول ستجد سلتك على جميع أجهزتك.",
  ],
  ht_basket_address_is_req: ["Where shall we bring it?", "إلى أين نوصل طلبك؟"],
  ht_basket_address_is_to_add_to_cart: [
    "Add your address, and we'll know which stores are close enough.",
    "أضف عنوانك لنعرف المتاجر القريبة منك.",
  ],
  ht_basket_your_cart_from: ["Your basket from", "سلتك من"],
  ht_basket_empty: ["Your basket is empty", "سلتك فارغة"],
  ht_basket_empty_hint: ["What you add in the store waits here for you.", "ما تضيفه في المتجر سينتظرك هنا."],
  ht_basket_to_store: ["Go to the store", "الذهاب إلى المتجر"],
  ht_basket_review: ["Review cart", "راجع سلتك"],
  ht_basket_discount: [" %{discount} % off", "خصم %{discount}%"],
  ht_basket_items: ["In your basket", "في سلتك"],
  ht_basket_suggestions: ["Goes well with it", "يناسب ما اخترته"],
  ht_basket_membership: ["Free delivery with Zarn One", "توصيل مجاني مع زارن ون"],
  ht_basket_checkout: ["Checkout", "إتمام الطلب"],
  ht_basket_breakdown: ["See details", "عرض التفاصيل"],

  // "Add AED 12 more to place your order"
  ht_basket_add: ["Add", "أضف"],
  ht_basket_add_more_items: ["more to ", "أخرى "],
  ht_basket_place_your_order: ["place your order", "لإتمام طلبك"],
  ht_view_cart: ["View basket", "عرض السلة"],
  ht_store_from: ["from", "من"],

  ht_basket_deliver_to: ["Deliver to", "التوصيل إلى"],
  ht_basket_add_more: ["Add more", "أضف المزيد"],
  ht_basket_return_policy: ["Something not right?", "هناك مشكلة في طلبك؟"],
  ht_basket_return_policy_msg: [
    "Tell us within a day, and you get your money back for whatever arrived damaged, late or not at all.",
    "أخبرنا خلال يوم لتسترد قيمة ما وصلك تالفًا أو متأخرًا أو لم يصلك.",
  ],

  ht_basket_have_coupon_code: ["Have a coupon?", "لديك قسيمة؟"],
  ht_basket_referral_placeholder: ["Coupon or invite", "قسيمة أو دعوة"],
  ht_basket_apply: ["Apply", "تطبيق"],
  ht_basket_remove: ["Remove", "إزالة"],

  ht_price_breakdown: ["Price Breakdown", "تفاصيل السعر"],
  ht_price_rider_tip: ["Rider tip", "بقشيش السائق"],
  ht_price_items_inclusive_vat: ["Items (VAT included)", "المنتجات (شاملة الضريبة)"],
  ht_price_discount: ["Discount", "الخصم"],
  ht_price_delivery_fee: ["Delivery", "التوصيل"],
  ht_price_service_fee: ["Service fee", "رسوم الخدمة"],
  ht_price_what_is_service_fee: ["What is the service fee for?", "ما هي رسوم الخدمة؟"],
  ht_basket_explain: ["More about", "المزيد عن"],
  ht_price_coupon_discount: ["Coupon", "القسيمة"],
  ht_price_zarn_credits: ["Zarn credits", "رصيد زارن"],
  ht_price_order_total: ["To pay", "المبلغ المطلوب"],
  ht_price_join: ["join now", "انضم الآن"],

  // "Add items worth AED 20 & get FREE delivery". In Arabic the free thing comes last as well.
  ht_mov_free: ["free", "مجانًا"],
  ht_mov_delivery: ["delivery", "على التوصيل"],
  ht_mov_congrats_you_have_got: ["Well done! You get", "أحسنت! ستحصل"],
  ht_mov_free_delivery_above: ["Free delivery from", "توصيل مجاني ابتداءً من"],
  ht_mov_delivery_on_this_order: ["delivery on this order", "يصلك هذا الطلب"],
  ht_mov_congrats_your_delivery: ["Well done! Delivery is", "أحسنت! يصلك طلبك"],
  ht_mov_add_items_worth: ["Add items worth", "أضف منتجات بقيمة"],
  get: ["get", "احصل"],
} satisfies Texts;
