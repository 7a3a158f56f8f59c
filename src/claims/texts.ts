/*
 * The wording of the claim screens in English and Arabic, looked up by key through I18n.t.
 */
import type { Texts } from "../i18n/Texts";

/**
 * In each pair English comes first and Arabic second; swapping them would show the wrong language.
 * A placeholder such as %{value} has to stay in both: a minimum of 5 gives "At least 5
 * characters". The check with satisfies tests the shape but keeps the exact keys in the type.
 * Tests find buttons by the English words, for example "Send the claim", so a new wording has to
 * be carried over there.
 */
export const texts = {
  see_claims_from: ["Claims from", "مطالبات سنة"],
  file_new_claim: ["New claim", "مطالبة جديدة"],
  claim: ["Claim", "المطالبة"],
  claim_requested: ["Requested on", "تاريخ الطلب:"],
  claim_address_title: ["Pick-up address", "عنوان الاستلام"],
  claim_request_status: ["Status:", "الحالة:"],
  claim_order_number: ["Order", "الطلب"],
  claim_imie: ["Serial number", "الرقم التسلسلي"],
  claim_reason: ["What is wrong", "المشكلة"],
  claims_more_details: ["More details", "المزيد من التفاصيل"],
  claim_reason_title: ["What is wrong", "المشكلة"],
  claims_additional_info: ["Your note", "ملاحظتك"],
  claims_no_additional_info: ["You didn't add anything.", "لم تضف أي ملاحظة."],

  claim_select_item: ["Which item needs help?", "أي منتج يحتاج إلى مساعدة؟"],
  select_reason: ["What is wrong with it?", "ما المشكلة؟"],
  select_claim_type: ["What should we do?", "ماذا تريد أن نفعل؟"],
  claim_available_until: ["Available until", "متاح حتى"],
  claims_note_describe_issue: ["Describe the problem", "صف المشكلة"],
  claims_note_placeholder: ["When did it begin, and what happens?", "متى بدأت، وماذا يحدث؟"],
  claims_min_characters: ["At least %{value} characters", "%{value} أحرف على الأقل"],
  submit_claim_request: ["Send the claim", "إرسال المطالبة"],
  claim_select_address: ["Where can we pick it up?", "من أين نستلم المنتج؟"],
  claim_success_header: ["We've got your claim", "وصلتنا مطالبتك"],
  claim_success_text: [
    "We look at it now, and tell you when a driver comes.",
    "نراجعها الآن وسنخبرك بموعد وصول المندوب.",
  ],
  claim_success_button: ["Back to your claims", "العودة إلى المطالبات"],
} satisfies Texts;
