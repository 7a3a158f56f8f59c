/*
 * Holds the English and Arabic texts of the order pages, grouped by the page or purpose they
 * serve. Other code picks an entry by key and then a language, as trackActions does with
 * trackWords.summary[language]. Both imports are types only, so the tables bring in no other
 * module at run time. Some texts carry <b> tags, so they have to be shown as markup.
 */
import type { Words } from "../words";
import type { Stage } from "./record";

/**
 * The key type lists each stage and the two extra steps, so a new Stage without words here fails
 * to compile. timelineOf relies on that and looks up its step without a fallback.
 */
export const stageWords: Record<Stage | "placed" | "cancelled", Words> = {
  placed: { en: "Order placed", ar: "تم استلام الطلب" },
  processing: { en: "Processing", ar: "قيد المعالجة" },
  confirmed: { en: "Confirmed", ar: "تم التأكيد" },
  packed: { en: "Packed", ar: "تم التغليف" },
  dispatched: { en: "On its way", ar: "في الطريق" },
  out_for_delivery: { en: "Out for delivery", ar: "خرج للتوصيل" },
  delivered: { en: "Delivered", ar: "تم التوصيل" },
  cancelled: { en: "Cancelled", ar: "ملغى" },
};

/**
 * Keyed by the code kept in an item's cancelled field, which is a plain string, so a lookup can
 * miss and callers need a fallback. Renaming a key takes the text away from orders already
 * cancelled with it.
 */
export const reasons: Record<string, Words> = {
  mind: { en: "I changed my mind", ar: "غيّرت رأيي" },
  price: { en: "I found it for less", ar: "وجدته بسعر أقل" },
  late: { en: "It takes too long", ar: "يستغرق وقتًا طويلًا" },
  mistake: { en: "I ordered it by mistake", ar: "طلبته بالخطأ" },
};

/**
 * With satisfies, each entry is checked against Words while the exact keys stay known, so a
 * misspelt words.cancelItem fails to compile. Annotating it as Record<string, Words>, like
 * reasons, would let it through.
 */
export const words = {
  processing: { en: "In progress", ar: "قيد التنفيذ" },
  completed: { en: "Completed", ar: "المكتملة" },
  recent: { en: "Last 3 months", ar: "آخر 3 أشهر" },
  reschedule: { en: "Change day", ar: "تغيير اليوم" },
  changeAddress: { en: "Change address", ar: "تغيير العنوان" },
  change: { en: "Change", ar: "تغيير" },
  callDriver: { en: "Call driver", ar: "اتصل بالسائق" },
  deliveryCode: { en: "Delivery code", ar: "رمز التسليم" },
  live: { en: "Follow live", ar: "تتبع مباشر" },
  cancelItems: { en: "Cancel items", ar: "إلغاء منتجات" },
  onItsWay: {
    en: "Your parcel is on its way and can't be changed any more.",
    ar: "شحنتك في الطريق ولا يمكن تغييرها الآن.",
  },
  reviewProduct: { en: "Rate the product", ar: "قيّم المنتج" },
  reviewProductText: { en: "Help others choose", ar: "ساعد الآخرين على الاختيار" },
  reviewDelivery: { en: "Rate the delivery", ar: "قيّم التوصيل" },
  reviewDeliveryText: { en: "How did it arrive?", ar: "كيف وصلك؟" },
  contactless: { en: "Leave at my door", ar: "اتركه عند بابي" },
  contactlessText: { en: "The driver rings and steps back.", ar: "يرن السائق الجرس ويبتعد." },
} satisfies Record<string, Words>;

/** Of the page that follows a parcel. */
export const trackWords = {
  summary: { en: "Order summary", ar: "ملخص الطلب" },
  summaryText: { en: "Payment, invoice and all items", ar: "الدفع والفاتورة وكل المنتجات" },
  proof: { en: "Proof of delivery", ar: "إثبات التسليم" },
  cancelShipment: { en: "Cancel shipment", ar: "إلغاء الشحنة" },
  location: { en: "Show on map", ar: "عرض على الخريطة" },
  chat: { en: "Chat", ar: "محادثة" },
} satisfies Record<string, Words>;

/**
 * These are labels only, with no place for an amount or a currency inside the text, so the figure
 * has to be given beside them.
 */
export const summaryWords = {
  invoice: { en: "Payment summary", ar: "ملخص الدفع" },
  subtotal: { en: "Subtotal", ar: "المجموع الفرعي" },
  coupon: { en: "Coupon", ar: "القسيمة" },
  delivery: { en: "Delivery", ar: "التوصيل" },
  customs: { en: "Import fees", ar: "رسوم الاستيراد" },
  cash: { en: "Cash on delivery", ar: "الدفع عند الاستلام" },
  donation: { en: "Donation", ar: "التبرع" },
  credits: { en: "Your credits", ar: "رصيدك" },
  free: { en: "Free", ar: "مجانًا" },
  total: { en: "Total", ar: "الإجمالي" },
  withTax: { en: "Includes VAT", ar: "شامل ضريبة القيمة المضافة" },
} satisfies Record<string, Words>;

/** Of the list that comes page by page. */
export const listWords = {
  all: { en: "All", ar: "الكل" },
  AUTO_CHECKOUT: { en: "Ordered for you", ar: "طلبات تلقائية" },
  AUTO_DELIVERY: { en: "Subscriptions", ar: "اشتراكات" },
  MANUAL_CHECKOUT: { en: "Ordered by you", ar: "طلباتك" },
} satisfies Record<string, Words>;

/** Of the page with everything about an order. */
export const detailsWords = {
  oneParcel: { en: "Everything in one parcel", ar: "كل المنتجات في طرد واحد" },
  gift: {
    en: "This order is a <b>gift</b>. No prices are in the parcel.",
    ar: "هذا الطلب <b>هدية</b>. لا توجد أسعار داخل الطرد.",
  },
  seller: { en: "Rate the seller", ar: "قيّم البائع" },
  sellerText: { en: "Was everything as described?", ar: "هل كان كل شيء كما وُصف؟" },
  more: { en: "You may also like", ar: "قد يعجبك أيضًا" },
} satisfies Record<string, Words>;
