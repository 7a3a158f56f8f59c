/*
 * Holds the wording for orders, each entry with English first and Arabic second.
 */
import type { Texts } from "../../../src/i18n/Texts";

/**
 * Arabic needs six plural forms: 3 takes "few", 11 takes "many" and 100 takes "other". Zero, one
 * and two are written out as words, so those forms have no %{count}. `satisfies` checks the shape
 * but keeps the exact keys.
 */
export const texts = {
  instant_order_details: ["Order details", "تفاصيل الطلب"],
  instant_order_list_item_count: [
    { one: "One product", other: "%{count} products" },
    {
      zero: "لا منتجات",
      one: "منتج واحد",
      two: "منتجان",
      few: "%{count} منتجات",
      many: "%{count} منتجًا",
      other: "%{count} منتج",
    },
  ],
  instant_track_order: ["Track", "تتبّع"],
  instant_buy_again: ["Buy again", "اشترِ مجددًا"],
  instant_order_details_need_help: ["Need help?", "تحتاج مساعدة؟"],
  instant_order_details_chat_now: ["Chat with us", "تحدث معنا"],
  instant_free_gift: ["Free gift", "هدية مجانية"],
  instant_gift_item: ["Wrapped as a present", "مغلّف كهدية"],
  instant_view_invoice: ["See the invoice", "عرض الفاتورة"],
  instant_return_items: ["Returns", "المرتجعات"],
  instant_view_return_request: ["See the return", "عرض الإرجاع"],
  instant_return: ["Return", "الإرجاع"],
  instant_credit_note: ["Credit note", "إشعار دائن"],
} satisfies Texts;
