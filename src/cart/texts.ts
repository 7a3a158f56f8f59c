/*
 * Holds the cart's wording: each key has a pair, English first and Arabic second. An entry is a
 * plain string or, where a number decides the wording, an object of plural forms, as in
 * `bundle_items`. `%{count}` and `%{code}` mark the places for values and must stay as they are in
 * both languages.
 */
import type { Texts } from "../i18n/Texts";

/**
 * `satisfies` checks the shape but keeps the exact keys in the type. English gets by with two
 * plural forms, while Arabic has six: by its usual rules 2 takes `two`, 3 takes `few`, 11 takes
 * `many` and 100 takes `other`. The Arabic forms for none, one and two say the amount in words, so
 * they have no `%{count}`. The numbered tracker texts are pieces of one sentence, so a translation
 * has to read well in the order 1, 2, 3.
 */
export const texts = {
  order_unconfirmed: [
    "Your order isn't confirmed yet. Please don't order again: you'll find the result in your orders.",
    "لم يتم تأكيد طلبك بعد. من فضلك لا تطلب مرة أخرى: ستجد النتيجة في طلباتك.",
  ],
  wishlist: ["Wishlist", "قائمة الأمنيات"],
  checkout: ["Checkout", "إتمام الشراء"],
  remove: ["Remove", "إزالة"],
  move_to_wishlist: ["Move to wishlist", "نقل إلى الأمنيات"],
  move_to_cart: ["Move to cart", "نقل إلى العربة"],
  wishlist_new_user_add_item_text: ["Saved to your wishlist", "حُفظ في قائمة أمنياتك"],
  cart_saved_items: ["Saved for later", "محفوظ لوقت لاحق"],
  cart_vip_banner: ["See what members get", "شاهد مزايا الأعضاء"],

  empty_cart_header: ["Your cart is empty", "عربتك فارغة"],
  empty_cart_message: [
    "Find something you love: it waits here until you're ready.",
    "ابحث عما تحبه وسيبقى هنا إلى أن تصبح مستعدًا.",
  ],
  empty_cart_button: ["Start shopping", "ابدأ التسوق"],

  cart_resolution_back: ["Back to the cart", "العودة إلى العربة"],
  cart_slot_gone: ["This delivery time is no longer available.", "موعد التوصيل هذا لم يعد متاحًا."],

  bundle_cart: ["Bundle", "باقة"],
  bundle_account: ["Bundle", "باقة"],
  bundle_items: [
    { one: "%{count} item", other: "%{count} items" },
    {
      zero: "لا منتجات",
      one: "منتج واحد",
      two: "منتجان",
      few: "%{count} منتجات",
      many: "%{count} منتجًا",
      other: "%{count} منتج",
    },
  ],
  bundle_savings: ["You save", "توفّر"],
  bundle_shipment_note: ["These items may come in separate parcels.", "قد تصل هذه المنتجات في طرود منفصلة."],

  free: ["FREE", "مجانًا"],
  cart_subtotal: ["Subtotal", "المجموع الفرعي"],
  cart_total: ["Total", "الإجمالي"],
  cart_coupon_discount: ["Coupon %{code}", "قسيمة %{code}"],
  cart_coupon_cashback: ["Cashback after delivery", "استرداد نقدي بعد التوصيل"],
  cart_payment_methods: ["Ways to pay", "طرق الدفع"],
  shipping_fee: ["Delivery fee", "رسوم التوصيل"],
  shipping_fee_details_header: ["Delivery fee", "رسوم التوصيل"],
  dartex_service_fee: ["Express delivery fee", "رسوم التوصيل السريع"],
  total_dartex_service_fee: ["Express delivery fee", "رسوم التوصيل السريع"],
  import_fee: ["Import fee", "رسوم الاستيراد"],

  free_shipping_tracker_1: ["Add", "أضف"],
  free_shipping_tracker_2: ["more and get", "واحصل على"],
  free_shipping_tracker_3: ["FREE delivery", "توصيل مجاني"],
  free_shipping_tracker_eligible: ["Your order is delivered for free", "طلبك مؤهل للتوصيل المجاني"],
} satisfies Texts;
