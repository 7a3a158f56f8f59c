/*
 * Holds the wording of the groceries cart, its payment part and its coupon screen in two
 * languages. Each key leads to a pair, English first and Arabic second, so the order within a pair
 * decides which language a customer reads. An entry is either a plain string or an object of
 * plural forms, and names in %{...} are the places to be filled in.
 */
import type { Texts } from "../../../../src/i18n/Texts";

/**
 * English needs two plural forms and Arabic six. The Arabic forms for one and two say the number
 * in words, so they have no %{count}; at zero the checkout button names the price alone. The timer
 * texts break off before the time, which has to follow them, except for the Arabic zero form. With
 * satisfies the table is checked against Texts and still keeps its exact keys.
 */
export const texts = {
  daily_cart_choose_address: ["Where shall we deliver?", "إلى أين نوصّل طلبك؟"],
  daily_cart_sign_in: ["Sign in to see your cart", "سجّل الدخول لعرض عربتك"],
  daily_cart_items_header: ["In your cart", "في عربتك"],
  daily_cart_checkout: [
    { one: "Checkout: %{count} item, %{price}", other: "Checkout: %{count} items, %{price}" },
    {
      zero: "إتمام الشراء: %{price}",
      one: "إتمام الشراء: منتج واحد، %{price}",
      two: "إتمام الشراء: منتجان، %{price}",
      few: "إتمام الشراء: %{count} منتجات، %{price}",
      many: "إتمام الشراء: %{count} منتجًا، %{price}",
      other: "إتمام الشراء: %{count} منتج، %{price}",
    },
  ],
  add_payment_method: ["Choose how to pay", "اختر طريقة الدفع"],
  daily_place_order: ["Place order", "تأكيد الطلب"],
  daily_cart_changed: [
    "Your cart has changed since you saw it. Please have a look at it before you order.",
    "تغيّرت عربتك منذ أن رأيتها. من فضلك راجعها قبل أن تطلب.",
  ],
  daily_cart_gone: [
    "Your cart is empty by now. If it was ordered on another phone or in another window, your orders show it.",
    "أصبحت عربتك فارغة. إن كان الطلب قد تم من هاتف آخر أو نافذة أخرى فستجده في طلباتك.",
  ],
  daily_cart_payment_coupon_button: ["Add a coupon", "أضف قسيمة"],
  daily_cart_payment_order_total: ["Order total", "إجمالي الطلب"],
  daily_items_group_timer_text: [
    { one: "We order %{count} item in", other: "We order %{count} items in" },
    {
      zero: "لا منتجات للطلب",
      one: "نطلب منتجًا واحدًا خلال",
      two: "نطلب منتجين خلال",
      few: "نطلب %{count} منتجات خلال",
      many: "نطلب %{count} منتجًا خلال",
      other: "نطلب %{count} منتج خلال",
    },
  ],
  daily_items_group_total: ["Together", "المجموع"],
  daily_shipping_tracker_additional_note: ["However many times we come", "مهما كان عدد التوصيلات"],
  daily_learn_my_rewards: ["My rewards", "مكافآتي"],
  daily_spending_banner_title: ["Your next reward", "مكافأتك القادمة"],
  daily_cart_recommendation_title: ["Goes well with it", "يناسب عربتك"],
  daily_coupon_header: ["Coupon", "القسيمة"],
  daily_coupon_back_to_cart: ["Back to cart", "العودة إلى العربة"],
  daily_coupon_input_placeholder: ["Coupon code", "رمز القسيمة"],
  daily_coupon_savings_text: ["You save", "توفّر"],
  daily_coupon_add_button: ["Add coupon", "إضافة القسيمة"],
} satisfies Texts;
