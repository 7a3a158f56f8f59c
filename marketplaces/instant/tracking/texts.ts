/*
 * Holds the tracking texts, each under one key with English first and Arabic second.
 */
import type { Texts } from "../../../src/i18n/Texts";

/**
 * Texts with a count give an object of plural forms instead of a string. English needs two forms
 * and Arabic six, and %{count} marks where the number goes. Using satisfies checks the shape while
 * keeping the exact keys in the type.
 */
export const texts = {
  instant_cancel_order: ["Cancel order", "إلغاء الطلب"],
  instant_select_cancelation_reason: ["Why do you want to cancel?", "لماذا تريد إلغاء الطلب؟"],
  instant_confirm_cancel: ["Cancel the order", "إلغاء الطلب"],
  instant_rider: ["Your rider", "المندوب"],
  instant_call_rider: ["Call your rider", "اتصل بالمندوب"],
  instant_most_popular_tip_amount: ["Most popular", "الأكثر اختيارًا"],
  instant_delivering_to: ["We bring it to", "نوصله إلى"],
  instant_order: ["Order", "الطلب"],
  instant_order_cancelled: ["Cancelled", "تم الإلغاء"],
  instant_cancelled_items: [
    { one: "One product couldn't be had", other: "%{count} products couldn't be had" },
    {
      zero: "كل المنتجات متوفرة",
      one: "منتج واحد غير متوفر",
      two: "منتجان غير متوفرين",
      few: "%{count} منتجات غير متوفرة",
      many: "%{count} منتجًا غير متوفر",
      other: "%{count} منتج غير متوفر",
    },
  ],
  instant_open_order_details: ["See what is in it", "اطلع على محتوياته"],
} satisfies Texts;
