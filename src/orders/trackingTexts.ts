import type { Texts } from "../i18n/Texts";

/** Following a parcel, and what can still be changed about it. */
export const texts = {
  shipment_cancellation_title: ["Cancel this shipment?", "هل تريد إلغاء هذه الشحنة؟"],
  shipment_cancellation_description: [
    "Everything in shipment %{shipmentNr} is cancelled, and you get your money back.",
    "سيُلغى كل ما في الشحنة %{shipmentNr} وسنرد إليك المبلغ.",
  ],
  shipment_cancellation_confirmation: ["Yes, cancel", "نعم، ألغها"],
  cancel_comment: ["Anything else? (optional)", "هل لديك ما تضيفه؟ (اختياري)"],
  cancel_shipment_button: ["Cancel shipment", "إلغاء الشحنة"],
  cancel_shipment_success: ["Your shipment is cancelled.", "تم إلغاء شحنتك."],
  cancel_shipment_error: ["We couldn't cancel the shipment.", "لم نتمكن من إلغاء الشحنة."],
  cancel_dartex_disclaimer: [
    "Everything in this delivery is cancelled, and you get your money back.",
    "سيُلغى كل ما في هذه الشحنة وسنرد إليك المبلغ.",
  ],
  your_driver: ["Your driver", "السائق"],
  view_trade_in_request: ["View trade-in request", "عرض طلب الاستبدال"],
  reschedule_note: [
    "Everything in this order comes together on the new day.",
    "سيصل كل ما في هذا الطلب معًا في اليوم الجديد.",
  ],
  reschedule_save: ["Save", "حفظ"],

  locker_code_disclaimer: ["Don't share it with anybody.", "لا تشاركه مع أحد."],
  delivery_code_disclaimer: [
    "Only the driver at your door needs it. We never ask for it on the phone.",
    "لا يحتاجه إلا السائق عند بابك، ولا نطلبه أبدًا عبر الهاتف.",
  ],
  pickup_details: ["Pick-up details", "تفاصيل الاستلام"],
  pickup_details_operating_hours: ["Open", "ساعات العمل"],
  pickup_details_contact: ["Call", "للاتصال"],
  got_it: ["Got it", "حسنًا"],

  order_summary: ["Order summary", "ملخص الطلب"],
  view_order_invoice: ["View invoice", "عرض الفاتورة"],

  shipment: ["Shipment", "الشحنة"],
  shipment_details: ["Shipment details", "تفاصيل الشحنة"],
  shipping_address: ["Delivery address", "عنوان التوصيل"],
  track_parcel: ["Where is my parcel?", "أين شحنتي؟"],
  shipment_with_customer: ["With you", "لديك"],
  package_ready: ["Your parcel is packed", "تم تجهيز شحنتك"],
  package_received_at_facility: ["Received at our warehouse", "وصلت إلى مستودعنا"],
  package_arrived_at_facility: ["Arrived at a sorting centre", "وصلت إلى مركز فرز"],
  in_transit: ["On its way to your city", "في الطريق إلى مدينتك"],
  package_arrived_at_final_delivery_centre: ["Arrived in your area", "وصلت إلى منطقتك"],
  package_received_at_final_delivery_centre: ["Getting ready for delivery", "يجري تجهيزها للتوصيل"],
  out_for_delivery: ["Out for delivery", "خرجت للتوصيل"],
  package_delivered: ["Delivered", "تم التوصيل"],
} satisfies Texts;
