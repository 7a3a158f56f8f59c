/*
 * Holds the wording of the food checkout in English and Arabic, from the ways to pay to the
 * messages after a failed or unclear payment. Code refers to a text by its key, so renaming a key
 * means changing its callers as well. The table is plain data and does no formatting: the
 * placeholders are still in the strings and have to be filled where a text is shown.
 */
import type { Texts } from "../../../src/i18n/Texts";

/**
 * English stands first and Arabic second in each pair. A placeholder such as %{amount} or %{price}
 * has to be spelled the same in both, since one set of values serves either language. Using
 * satisfies checks the shape yet keeps the exact keys in the type.
 */
export const texts = {
  food_adcb_maximum_denial_message: ["For orders of up to %{amount}", "للطلبات حتى %{amount}"],
  food_adcb_minimum_denial_message: ["For orders of %{amount} and more", "للطلبات من %{amount} فأكثر"],
  food_adcb_touchpoints: ["ADCB TouchPoints", "نقاط تاتش بوينتس من ADCB"],
  food_checkout_change_address: ["Change", "تغيير"],
  food_checkout_coupon_code: ["Coupon", "القسيمة"],
  food_credits: ["Use your credits (%{price})", "استخدم رصيدك (%{price})"],
  food_cvv: ["CVV", "الرمز"],
  food_membership: ["Save with Zarn One", "وفّر مع زارن ون"],
  food_order_canceled: [
    "This order didn't go through. Your basket is still there.",
    "لم يكتمل هذا الطلب. لا تزال سلتك موجودة.",
  ],
  food_pay_with_card: ["Credit or debit card", "بطاقة ائتمان أو خصم"],
  food_pay_with_cash: ["Cash at the door", "نقدًا عند الباب"],
  food_pay_with_cash_pickup: ["Cash at the restaurant", "نقدًا في المطعم"],
  food_payment_failed: [
    "Your payment didn't go through, and nothing was ordered. Try again or choose another way to pay.",
    "لم تتم عملية الدفع ولم يُطلب شيء. حاول مرة أخرى أو اختر طريقة دفع أخرى.",
  ],
  food_payment_unclear: [
    "We couldn't tell how your payment ended. We'll check it before you order again.",
    "لم نتمكن من معرفة نتيجة الدفع. سنتحقق منها قبل أن تطلب مرة أخرى.",
  ],
  food_placing_order: ["Placing your order", "جارٍ تقديم طلبك"],
  food_to_pay: ["To pay", "المبلغ المستحق"],
  food_total_changed: [
    "Please look at the new total before you order.",
    "يرجى مراجعة الإجمالي الجديد قبل تأكيد الطلب.",
  ],
  food_total_changed_title: ["The total has changed", "تغيّر الإجمالي"],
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
