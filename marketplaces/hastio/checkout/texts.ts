/*
 * Holds the checkout's words by key, each as a pair of English first and Arabic second.
 */
import type { Texts } from "../../../src/i18n/Texts";

/**
 * `satisfies` checks the pairs against Texts and still keeps the exact keys in the type. The order
 * within a pair matters, as nothing else marks the language. A key used by the screens has to be
 * renamed there too.
 */
export const texts = {
  ht_checkout_place_order: ["Place order", "تأكيد الطلب"],
  ht_checkout_your_cart: ["Your basket", "سلتك"],
  ht_checkout_placed: ["Your order is placed", "تم تأكيد طلبك"],
  ht_checkout_failed: [
    "Oops! There was an error with your payment. Please try again.",
    "عذرًا! حدث خطأ في عملية الدفع. يرجى المحاولة مرة أخرى.",
  ],
  ht_checkout_retry: ["Retry", "إعادة المحاولة"],
  ht_checkout_cancel: ["Cancel", "إلغاء"],
  ht_checkout_new_total: ["The total has changed", "تغيّر الإجمالي"],
  ht_checkout_new_total_hint: [
    "Nothing was ordered. Please have another look before you place your order.",
    "لم يُطلب شيء. يرجى إلقاء نظرة أخرى قبل تأكيد طلبك.",
  ],
  ht_checkout_rider_tip: ["Tip your rider", "بقشيش للسائق"],
  ht_checkout_rider_tip_description: [
    "All of it goes to whoever brings your order.",
    "يصل المبلغ كاملًا إلى من يوصل طلبك.",
  ],
  ht_checkout_tip_your_delivery: [
    "Choose an amount if you like, and press it again to take it back. We keep none of it.",
    "اختر مبلغًا إن أردت، واضغط عليه مرة أخرى لإلغائه. لا نحتفظ بأي جزء منه.",
  ],
} satisfies Texts;
