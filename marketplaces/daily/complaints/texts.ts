/*
 * Holds the words of the complaint screens as pairs, English first and Arabic second, under the
 * keys that I18n.t is called with.
 */
import type { Texts } from "../../../src/i18n/Texts";

/**
 * Only the place in a pair tells the languages apart, so the order must stay and both texts should
 * change together. satisfies checks the pairs against Texts but keeps the exact keys in the type.
 * grocery_issue_filed is used twice, as a heading and as the start of a toast that goes on with
 * the number, as in "We have your report K1", so it has to read well in both. The tests look for
 * some of the English words, such as Send and Okay, and depend on them.
 */
export const texts = {
  grocery_complaint_add_photo: ["Add a photo", "أضف صورة"],
  grocery_complaint_description_label: ["What happened? (optional)", "ماذا حدث؟ (اختياري)"],
  grocery_complaint_items_nothing: [
    "There is nothing in this order that you could report now.",
    "لا يوجد في هذا الطلب ما يمكنك الإبلاغ عنه الآن.",
  ],
  grocery_complaint_items_text: [
    "Choose the items with a problem, and how many of each.",
    "اختر المنتجات التي بها مشكلة وعدد كل منها.",
  ],
  grocery_complaint_items_title: ["Which items?", "أي المنتجات؟"],
  grocery_complaint_not_sent: ["We couldn't send your report", "تعذّر إرسال بلاغك"],
  grocery_complaint_photos_text: [
    "Photos and a few words help us to put it right sooner.",
    "تساعدنا الصور وبضع كلمات على حل المشكلة أسرع.",
  ],
  grocery_complaint_photos_title: ["Show us", "أرنا المشكلة"],
  grocery_complaint_reasons_text: ["Tell us what is wrong with each item.", "أخبرنا بمشكلة كل منتج."],
  grocery_complaint_reasons_title: ["What is wrong?", "ما المشكلة؟"],
  grocery_complaint_send: ["Send", "إرسال"],
  grocery_complaints_action: ["Report a problem", "الإبلاغ عن مشكلة"],
  grocery_complaints_delivered: ["Delivered", "تم التوصيل"],
  grocery_complaints_description: [
    "Choose the order that something is wrong with.",
    "اختر الطلب الذي به مشكلة.",
  ],
  grocery_complaints_empty_button: ["Back to your orders", "العودة إلى طلباتك"],
  grocery_complaints_empty_text: [
    "Once an order has arrived, you can report problems with it here.",
    "يمكنك الإبلاغ عن مشكلات الطلب هنا بعد وصوله.",
  ],
  grocery_complaints_empty_title: ["Nothing to report", "لا يوجد ما يُبلَّغ عنه"],
  grocery_complaints_link: ["Something wrong with an order?", "هل من مشكلة في طلب؟"],
  grocery_complaints_title: ["Report a problem", "الإبلاغ عن مشكلة"],
  grocery_issue_filed: ["We have your report", "استلمنا بلاغك"],
  grocery_okay: ["Okay", "حسنًا"],
  grocery_will_check_issue: [
    "We are sorry. We'll look into it and write to you within a day.",
    "نعتذر عن ذلك. سنراجع الأمر ونكتب إليك خلال يوم.",
  ],
} satisfies Texts;
