/*
 * Holds the wording of the help area in two languages, under the keys by which texts are looked
 * up. The groups follow the help page, the support tickets and the call back.
 */
import type { Texts } from "../i18n/Texts";

/**
 * The order within a pair carries the meaning: English comes first, Arabic second. A side may also
 * be an object of plural forms, as in `support_ticket_note_left`, where a count of 1 reads "1
 * character left" and 5 reads "5 characters left". Its Arabic side puts the number behind a colon,
 * so one string serves for any count. `%{count}` has to stay as it is on both sides, or the number
 * is not filled in. `satisfies` checks the shape against `Texts` without widening the type, so the
 * exact keys remain known to the compiler.
 */
export const texts = {
  help_title: ["Help", "المساعدة"],
  help_open_order: ["Open the order", "افتح الطلب"],
  help_year: ["Year", "السنة"],
  order_id: ["Order", "الطلب"],
  find_items: ["Find an item", "ابحث عن منتج"],
  empty_filter_orders_title: ["No orders here", "لا توجد طلبات هنا"],
  empty_filter_orders_text: [
    "Try another word, another tab or another year.",
    "جرّب كلمة أخرى أو تبويبًا آخر أو سنة أخرى.",
  ],
  feedback_text: ["Tell us what you think", "أخبرنا برأيك"],
  feedback_success: ["Thank you for telling us.", "شكرًا لإخبارنا."],

  support_ticket_requests: ["Your requests", "طلبات الدعم"],
  support_ticket_new: ["Report a problem", "الإبلاغ عن مشكلة"],
  support_ticket_title: ["What went wrong?", "ما المشكلة؟"],
  support_ticket_subtitle: [
    "Tell us about it, and somebody from our team will look into it.",
    "أخبرنا بالتفاصيل وسيتولى أحد أعضاء فريقنا الأمر.",
  ],
  support_ticket_issue: ["Issue", "المشكلة"],
  support_ticket_sub_issue: ["More exactly", "بالتحديد"],
  support_ticket_choose: ["Choose one", "اختر"],
  select_items: ["Which items?", "أي المنتجات؟"],
  select_items_subtext: ["Mark all that it concerns.", "حدّد كل ما يتعلق به الأمر."],
  support_ticket_note: ["Your note", "ملاحظتك"],
  support_ticket_note_placeholder: ["Anything else that helps us understand", "أي شيء آخر يساعدنا على الفهم"],
  support_ticket_note_left: [
    { one: "%{count} character left", other: "%{count} characters left" },
    "الأحرف المتبقية: %{count}",
  ],
  support_ticket_footnote: [
    "Please don't write card numbers, codes or passwords here.",
    "يرجى عدم كتابة أرقام البطاقات أو الرموز أو كلمات المرور هنا.",
  ],
  support_ticket_submit: ["Send", "إرسال"],
  support_ticket_success_title: ["We're on it", "بدأنا العمل على طلبك"],
  support_ticket_back_to_orders: ["Back to the order", "العودة إلى الطلب"],
  support_ticket_details: ["Your request", "طلب الدعم"],
  support_ticket_items: ["Items", "المنتجات"],
  ticket_ID: ["Request number", "رقم طلب الدعم"],

  call_back_title: ["Where may we call you?", "على أي رقم نتصل بك؟"],
  call_back_button: ["Call me back", "اتصلوا بي"],
  call_back_done_title: ["We'll call you soon", "سنتصل بك قريبًا"],
  call_back_done_text: ["Please keep your phone close.", "يرجى إبقاء هاتفك قريبًا منك."],
  call_back_no_phone_title: ["No number yet", "لا يوجد رقم بعد"],
  call_back_no_phone_text: [
    "Add your phone number, and we'll be able to call you.",
    "أضف رقم هاتفك لنتمكن من الاتصال بك.",
  ],
} satisfies Texts;
