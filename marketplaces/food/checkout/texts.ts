import type { Texts } from "../../../src/i18n/Texts";

export const texts = {
  food_checkout: ["Checkout", "إتمام الطلب"],
  food_checkout_items_title: ["Your order", "طلبك"],
  food_checkout_place_order: ["Place order", "تأكيد الطلب"],
  food_delivering_to: ["Delivering to", "التوصيل إلى"],
  food_payment_method: ["Pay with", "طريقة الدفع"],
  food_pick_up_at: ["Pick up at", "الاستلام من"],
  food_rider_tip: ["Tip your rider", "إكرامية السائق"],
  food_rider_tip_description: ["All of it goes to your rider.", "تصل كاملةً إلى السائق."],
  food_rider_tip_none: ["None", "بدون"],
} satisfies Texts;
