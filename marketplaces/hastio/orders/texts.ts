/*
 * Holds the wording of the order screens by key, each entry as a pair with English first and
 * Arabic second. An entry's side is either a plain string or a set of plural forms, with values
 * filled in at `%{…}`. `satisfies` checks the shape and still keeps the exact keys in the type.
 */
import type { Texts } from "../../../src/i18n/Texts";

/**
 * Arabic has six plural forms where English has two. Its words for one and two items already carry
 * the number, so those forms leave out `%{count}`.
 */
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
  ht_order_placed: ["Placed", "تم الطلب"],
  ht_order_preparing: ["Preparing", "قيد التحضير"],
  ht_order_delivering: ["Delivering", "في الطريق"],
  ht_order_delivered: ["Delivered", "تم التوصيل"],
  ht_order_canceled: ["Cancelled", "ملغى"],
  ht_order_rejected: ["Rejected", "مرفوض"],
  ht_order_returned: ["Returned", "مرتجع"],
  ht_order_number: ["Order number: %{number}", "رقم الطلب: %{number}"],
  ht_order_track: ["Track order", "تتبّع الطلب"],
  ht_order_remaining: ["Remaining", "متبقية"],
  ht_order_show: ["Show this order", "عرض الطلب"],
  ht_reorder: ["Order again", "اطلب مجددًا"],
  ht_order_tracking_review_change: ["%{changesNr} change to review", "%{changesNr} تغيير بانتظار ردك"],
  ht_order_tracking_review_changes: ["%{changesNr} changes to review", "تغييرات بانتظار ردك: %{changesNr}"],
} satisfies Texts;
