/*
 * Gives the wording of the profile screens in two languages, as a map from text key to a pair with
 * the English text first and the Arabic second.
 */
import type { Texts } from "../../../src/i18n/Texts";

/**
 * The order within a pair carries the meaning, so swapping the two would swap the languages.
 * `satisfies` checks the shape but keeps the exact keys in the type.
 */
export const texts = {
  ht_profile_profile_details: ["Your details", "بياناتك"],
  ht_profile_first_name: ["First name", "الاسم الأول"],
  ht_profile_last_name: ["Last name", "اسم العائلة"],
  ht_profile_language: ["Language", "اللغة"],
  ht_profile_edit_info: ["Edit your details", "تعديل بياناتك"],
  ht_profile_mobile_number: ["Mobile number", "رقم الهاتف المحمول"],
  ht_profile_unique_phone: [
    "One number belongs to one account. Riders call it when they are at your door.",
    "لكل حساب رقم واحد، وسيتصل بك السائق عليه عند وصوله إلى بابك.",
  ],
  ht_profile_change_mobile_number: ["Change your mobile number", "تغيير رقم الهاتف المحمول"],
  ht_profile_edit_profile: ["Your name", "اسمك"],
  ht_profile_update: ["Save", "حفظ"],
  ht_profile_verify: ["Send me a code", "أرسل لي رمزًا"],
  ht_profile_required_field: ["This field is required", "هذا الحقل مطلوب"],
  ht_profile_change_password: ["Change your password", "تغيير كلمة المرور"],
  ht_profile_dial_code: ["Country code", "رمز الدولة"],
  ht_profile_area_code: ["Area code", "رمز المنطقة"],
} satisfies Texts;
