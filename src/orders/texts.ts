/*
 * Holds the wording around a customer's orders: their states, the check of a phone number by code,
 * tracking, rescheduling, a change of address, pick-up and delivery codes, and the cancelling of
 * items. Each key stands for one message and has a pair as its value, with English first and
 * Arabic second. Half of a pair is either a plain string or, where the message depends on an
 * amount, an object with one string for each plural form. Nothing runs here, so the keys are the
 * only link to the code that shows the texts, and a renamed key has to be renamed there as well.
 */
import type { Texts } from "../i18n/Texts";

/**
 * Only the position tells the languages apart, so a new pair must keep English first. A
 * placeholder such as %{count} or %{number} keeps its spelling in translation, since it is matched
 * by name. English needs just one and other; Arabic also has two, few and many. By the usual
 * Arabic rules 3 items take few, 11 take many and 100 take other, while one and two say the amount
 * in words and so hold no %{count}. The zero form in cancel_items_button leaves out the number for
 * a count of 0. `satisfies` checks the shape yet keeps the exact keys in the type.
 */
export const texts = {
  gift: ["Gift", "هدية"],
  return_status: ["Return:", "الإرجاع:"],
  cart_freebie_stock_message: ["Only a few left", "الكمية محدودة"],
  dismiss: ["Dismiss", "إغلاق"],
  order_item_update_title: ["Changes to your items", "تغييرات على منتجاتك"],
  order_item_update_message: ["Some items in your cart have changed.", "تغيّرت بعض المنتجات في عربتك."],

  ordered: ["Ordered", "تم الطلب"],
  processing: ["Processing", "قيد المعالجة"],
  shipped: ["Shipped", "تم الشحن"],
  delivered: ["Delivered", "تم التوصيل"],
  cancelled: ["Cancelled", "ملغى"],
  order_shipment: ["Shipment %{number}", "الشحنة %{number}"],
  pickup_code: ["Pick-up code", "رمز الاستلام"],
  shipment_cancellation_requested: [
    "You asked to cancel this shipment. We'll tell you soon whether we could stop it.",
    "طلبت إلغاء هذه الشحنة، وسنخبرك قريبًا إن تمكنا من إيقافها.",
  ],

  gift_order: ["A gift", "هدية"],
  not_verified: ["Not verified", "لم يتم التحقق منه"],
  verify_number: ["Verify", "تحقق"],
  otp_form_title_orders: ["Verify your number", "تحقق من رقمك"],
  otp_form_description_orders: [
    "So that our driver can reach you, type in the code that we sent you.",
    "أدخل الرمز الذي أرسلناه إليك ليتمكن السائق من التواصل معك.",
  ],

  orders_period: ["Period", "الفترة"],
  share_your_shopping_experience: ["How was it?", "كيف كانت تجربتك؟"],
  update_address_success: ["Your order goes to the new address.", "سيصل طلبك إلى العنوان الجديد."],
  reschedule_delivery_success: ["Your delivery has a new day.", "تم تغيير يوم التوصيل."],
  reschedule_delivery_error: [
    "We couldn't change the day. Nothing has changed.",
    "لم نتمكن من تغيير اليوم، ولم يتغير شيء.",
  ],
  whatsapp_not_supported_error_msg: [
    "WhatsApp can't be opened on this phone.",
    "لا يمكن فتح واتساب على هذا الهاتف.",
  ],
  verified: ["Your number is verified.", "تم التحقق من رقمك."],

  tracking_details: ["Tracking details", "تفاصيل التتبع"],
  hide_tracking_timeline: ["Show less", "عرض أقل"],
  show_tracking_timeline: ["Show every step", "عرض كل المراحل"],
  cancellation_reason: ["Reason:", "السبب:"],
  delivery_address: ["Delivery address", "عنوان التوصيل"],
  items_summary: [
    { one: "%{count} item", other: "%{count} items" },
    {
      one: "منتج واحد",
      two: "منتجان",
      few: "%{count} منتجات",
      many: "%{count} منتجًا",
      other: "%{count} منتج",
    },
  ],
  items_summary_message: [
    "You can cancel items until they leave our warehouse.",
    "يمكنك إلغاء المنتجات قبل خروجها من المستودع.",
  ],
  tracking_item_id: ["Item", "المنتج"],
  tracking_shipment_id: ["Shipment", "الشحنة"],
  tracking_order_id: ["Order", "الطلب"],
  copy_number: ["Copy the number", "نسخ الرقم"],
  tracking_order_copy_msg: ["Copied", "تم النسخ"],

  reschedule_title: ["Choose another day", "اختر يومًا آخر"],
  updated_delivery_address: ["New delivery address", "عنوان التوصيل الجديد"],
  affected_items: [
    { one: "%{count} item moves", other: "%{count} items move" },
    {
      one: "يتغير توصيل منتج واحد",
      two: "يتغير توصيل منتجين",
      few: "يتغير توصيل %{count} منتجات",
      many: "يتغير توصيل %{count} منتجًا",
      other: "يتغير توصيل %{count} منتج",
    },
  ],
  update_address_disclaimer: [
    "The delivery may take a little longer to the new address.",
    "قد يستغرق التوصيل إلى العنوان الجديد وقتًا أطول قليلًا.",
  ],
  reschedule_delivery_disclaimer: [
    "All of these items come on the new day.",
    "ستصل كل هذه المنتجات في اليوم الجديد.",
  ],
  update_address: ["Change address", "تغيير العنوان"],
  change_delivery_address: ["Change delivery address", "تغيير عنوان التوصيل"],
  address_delay_note: [
    "Another address can delay your order by a day.",
    "قد يؤخر تغيير العنوان طلبك يومًا واحدًا.",
  ],

  locker_code_title: ["Locker code", "رمز الخزانة"],
  locker_code_text: ["Type it in at the locker.", "أدخله على شاشة الخزانة."],
  delivery_code_title: ["Delivery code", "رمز التسليم"],
  delivery_code_text: [
    "Tell it to the driver once you hold your parcel.",
    "أخبر السائق به عند استلام شحنتك.",
  ],

  cancel_items_title: ["Cancel items", "إلغاء منتجات"],
  cancel_items_question: ["What would you like to cancel?", "ما الذي تريد إلغاءه؟"],
  cancel_reason_question: ["Why?", "ما السبب؟"],
  refund_to: ["Refund:", "استرداد المبلغ:"],
  cancel_items_button: [
    { zero: "Cancel items", one: "Cancel %{count} item", other: "Cancel %{count} items" },
    {
      zero: "إلغاء منتجات",
      one: "إلغاء منتج واحد",
      two: "إلغاء منتجين",
      few: "إلغاء %{count} منتجات",
      many: "إلغاء %{count} منتجًا",
      other: "إلغاء %{count} منتج",
    },
  ],
  cancellation_success_text: ["Your items are cancelled.", "تم إلغاء منتجاتك."],
  cancelled_in_part: ["Some items were cancelled", "تم إلغاء بعض المنتجات"],
  cancelled_nothing: ["Nothing could be cancelled", "لم يمكن إلغاء أي منتج"],
  cancelled_items: ["Cancelled", "تم إلغاؤها"],
  not_cancelled_items: ["Already on their way", "في الطريق إليك بالفعل"],
} satisfies Texts;
