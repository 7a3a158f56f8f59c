/*
 * Holds the checkout's wording as pairs, English first and Arabic second. Nothing but the position
 * tells the languages apart, so the order inside a pair matters. `satisfies` checks the table
 * against Texts and still keeps its exact keys in the type, which a plain annotation would widen.
 */
import type { Texts } from "../i18n/Texts";

/**
 * The lost_order texts follow an order whose answer didn't arrive. The title and message are for
 * the time while the server is being asked, lost_order_open is for a search that ended without a
 * result, and the two lost_order_none texts are for an order that isn't there. Only the last ones
 * invite the customer to order again and say that nothing was paid, so they are true only once it
 * is certain that no order exists.
 */
export const texts = {
  checkout_back_to_cart: ["Back to the cart", "العودة إلى العربة"],
  lost_order_title: ["Checking your order", "نتحقق من طلبك"],
  lost_order_message: [
    "We lost the connection and don't know yet whether your order arrived. Please don't order again: we're asking now, which may take a minute.",
    "انقطع الاتصال ولا نعرف بعد إن كان طلبك قد وصل. من فضلك لا تطلب مرة أخرى: نحن نتحقق الآن، وقد يستغرق ذلك دقيقة.",
  ],
  lost_order_open: [
    "We couldn't find out yet whether your order arrived. Please don't order again before we know.",
    "لم نتمكن بعد من معرفة إن كان طلبك قد وصل. من فضلك لا تطلب مرة أخرى قبل أن نتأكد.",
  ],
  lost_order_none_title: ["Your order didn't reach us", "لم يصلنا طلبك"],
  lost_order_none: [
    "Nothing was ordered and nothing was paid. You can place it again now.",
    "لم يُطلب شيء ولم يُدفع أي مبلغ. يمكنك تأكيد الطلب مرة أخرى الآن.",
  ],
  checkout_switch_to_collection: ["Collect it instead", "استلمه بنفسك"],
  checkout_switch_to_address: ["Deliver it instead", "التوصيل إلى عنوان"],
  drop_at: ["Drop at", "التسليم في"],
  checkout_summary: ["Order summary", "ملخص الطلب"],
  checkout_verify_button: ["Verify your phone", "تأكيد رقم هاتفك"],
  checkout_verify_email_button: ["Verify your e-mail", "تأكيد بريدك الإلكتروني"],
  place_order_button: ["Place order", "تأكيد الطلب"],
  checkout_payment_method: ["How do you want to pay?", "كيف تريد الدفع؟"],
  checkout_add_new_card: ["Add a card", "إضافة بطاقة"],
  checkout_use_credits: ["Use your credits", "استخدم رصيدك"],
  shipping_preferences_title: ["How should it come?", "كيف تفضّل التوصيل؟"],
  shipping_method: ["Delivery speed", "سرعة التوصيل"],
  learn_more_close: ["Got it", "فهمت"],
  checkout_not_returnable: ["Can't be returned", "غير قابل للإرجاع"],
  cvv: ["CVV", "رمز الأمان"],
  payment_method_not_eligible: [
    "You can't pay this order that way. Please choose another.",
    "لا يمكنك دفع هذا الطلب بهذه الطريقة. من فضلك اختر طريقة أخرى.",
  ],
  resolution_question: ["What would you like to do?", "ماذا تريد أن تفعل؟"],
  order_confirmation_title: ["Thank you! Your order is placed", "شكرًا لك! تم تأكيد طلبك"],
  order_confirmation_message: ["We'll tell you when it is on its way.", "سنخبرك عندما يكون في الطريق إليك."],
  order_confirmation_shipments_header: ["Your parcels", "طرودك"],
  order_confirmation_view_order: ["See my orders", "عرض طلباتي"],
} satisfies Texts;
