import type { Texts } from "../../../src/i18n/Texts";

export const texts = {
  ht_orders_empty_list: ["No orders yet", "لا توجد طلبات بعد"],
  ht_orders_no_orders: [
    "Your first one could be at the door in half an hour.",
    "قد يكون طلبك الأول عند بابك خلال نصف ساعة.",
  ],
  ht_order_items: [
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
  ht_order_show: ["Show this order", "عرض الطلب"],
  ht_reorder: ["Order again", "اطلب مجددًا"],
  ht_order_tracking_review_change: ["%{changesNr} change to review", "%{changesNr} تغيير بانتظار ردك"],
  ht_order_tracking_review_changes: ["%{changesNr} changes to review", "تغييرات بانتظار ردك: %{changesNr}"],
} satisfies Texts;
