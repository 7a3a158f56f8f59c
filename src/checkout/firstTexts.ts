import type { Texts } from "../i18n/Texts";

/** Of the first-generation checkout and its confirmation. */
export const firstTexts = {
  ship_to: ["Deliver to", "التوصيل إلى"],
  select_nearby_pickup_location: ["Collect it nearby instead", "استلمه من نقطة قريبة"],
  go_to_cart: ["Go to the cart", "الذهاب إلى العربة"],
  checkout_pay_otherwise: ["See what else you can do", "عرض الخيارات الأخرى"],
  take_action: ["One thing before you order", "خطوة واحدة قبل الطلب"],
  order_refused_title: ["Your order isn't placed", "لم يتم تأكيد طلبك"],
  payment_refused_title: ["Your payment didn't go through", "لم تنجح عملية الدفع"],
  payment_refused: [
    "Nothing was paid. Please try another card or another way to pay.",
    "لم يُدفع أي مبلغ. جرّب بطاقة أخرى أو طريقة دفع أخرى.",
  ],

  trade_in_checkout_address: ["Where we bring the new and fetch the old", "حيث نوصل الجديد ونستلم القديم"],
  trade_in_device: ["Your old device", "جهازك القديم"],
  your_trade_in_device: ["You trade in", "تستبدل"],
  trade_in_device_value: ["We pay you its value once we have checked it.", "ندفع لك قيمته بعد أن نفحصه."],
  trade_in_order_thankyou_title: ["Your trade-in is on its way", "استبدالك في الطريق"],
  trade_in_whats_next: ["What happens next", "ما الخطوة التالية؟"],

  order_thankyou_title: ["Thank you", "شكرًا لك"],
  order_confirmation_header: ["Your order is placed", "تم تأكيد طلبك"],
  order_thankyou_message: [
    "We send the receipt to <b>%{email}</b> and tell you when your order is on its way.",
    "سنرسل الإيصال إلى <b>%{email}</b> ونخبرك عندما يكون طلبك في الطريق.",
  ],
  order_thankyou_message_without_email: [
    "We tell you when your order is on its way.",
    "سنخبرك عندما يكون طلبك في الطريق.",
  ],
  order_no: ["Order number", "رقم الطلب"],
  shipping_details: ["Delivery", "التوصيل"],
  products_ordered: ["Your items", "منتجاتك"],
  track_update_order: ["Track or change this order", "تتبع هذا الطلب أو غيّره"],
  how_to_track_update_order: ["Your order waits under Account, Orders", "ستجد طلبك في حسابي، ثم الطلبات"],
} satisfies Texts;
