/*
 * Holds the words of the account screens under the keys that the screens and field descriptions
 * name. Each entry is a pair, English first and Arabic second, and the position alone tells the
 * languages apart, so a swapped pair would show the wrong one. Some keys serve several screens:
 * sign_up is the submit button of one form and the link on two others. The English words matter to
 * the sign-in tests too, which find fields and buttons by them, such as "Continue" and "Send
 * another code".
 */
import type { Texts } from "../i18n/Texts";

/**
 * Names in %{} are filled in by the caller and must be the same in both languages: with a time of
 * 0:30, code_resend_wait reads "You can ask for another code in 0:30". phone_attempts_left has
 * forms by count instead, named after the usual plural categories: 3 is "other" in English but
 * "few" in Arabic, and 11 is "many" there. Its forms carry markup, so they need a place that
 * renders it. satisfies checks the shape yet keeps the exact keys in the type, which an annotation
 * would widen.
 */
export const texts = {
  continue: ["Continue", "متابعة"],
  sign_in: ["Sign in", "تسجيل الدخول"],
  sign_up: ["Sign up", "إنشاء حساب"],
  one_step_sign_in_title: ["Good to see you", "سعداء برؤيتك"],
  one_step_sign_up_title: ["Let's get you started", "لنبدأ معًا"],
  email_or_phone: ["E-mail address or phone number", "البريد الإلكتروني أو رقم الهاتف"],
  sign_up_phone_error: [
    "A new account begins with an e-mail address. Add your phone number later.",
    "يبدأ الحساب الجديد ببريد إلكتروني. أضف رقم هاتفك لاحقًا.",
  ],
  select_country_code: ["Choose your country", "اختر بلدك"],
  phone_login_disclaimer: [
    "Your network may charge you for the message with the code.",
    "قد تفرض شبكتك رسومًا على الرسالة التي تحمل الرمز.",
  ],

  otp_sign_in: ["Code", "الرمز"],
  password_sign_in: ["Password", "كلمة المرور"],
  otp_sign_in_title: ["Enter your code", "أدخل الرمز"],
  otp_sign_in_hint: ["We've sent it to %{to}.", "أرسلناه إلى %{to}."],
  password_sign_in_title: ["Enter your password", "أدخل كلمة المرور"],
  password_sign_in_hint: ["It opens the account of %{to}.", "تفتح حساب %{to}."],
  code_resend: ["Send another code", "إرسال رمز آخر"],
  code_resend_wait: ["You can ask for another code in %{time}", "يمكنك طلب رمز آخر خلال %{time}"],
  common_password: ["Password", "كلمة المرور"],
  password_placeholder: ["Your password", "كلمة مرورك"],
  password_disclaimer_title: ["Use a password?", "استخدام كلمة مرور؟"],
  password_disclaimer_message: [
    "A code is safer: nobody can guess it, and there is nothing to remember.",
    "الرمز أكثر أمانًا: لا يمكن لأحد تخمينه، ولا داعي لتذكّره.",
  ],
  continue_with_password: ["Continue with password", "المتابعة بكلمة المرور"],

  phone_verification_title: ["Confirm your number", "أكّد رقمك"],
  phone_verification_text: [
    "Enter the code that we've just sent to this number.",
    "أدخل الرمز الذي أرسلناه إلى هذا الرقم.",
  ],
  phone_add_title: ["Confirm your phone number", "أكّد رقم هاتفك"],
  phone_change: ["Change", "تغيير"],
  phone_change_title: ["Your phone number", "رقم هاتفك"],
  phone_change_text: [
    "We send a code to it, to be sure that it's yours.",
    "سنرسل إليه رمزًا لنتأكد من أنه رقمك.",
  ],
  phone_verify: ["Confirm", "تأكيد"],
  phone_verified_title: ["Your number is confirmed", "تم تأكيد رقمك"],
  phone_call_me: ["Call me with the code", "اتصلوا بي وأخبروني بالرمز"],
  phone_skip: ["Skip for now", "تخطٍّ الآن"],
  phone_attempts_left: [
    {
      one: "<p>You can ask for <b>one</b> more code.</p>",
      other: "<p>You can ask for <b>%{count}</b> more codes.</p>",
    },
    {
      one: "<p>يمكنك طلب <b>رمز واحد</b> آخر.</p>",
      two: "<p>يمكنك طلب <b>رمزين</b> آخرين.</p>",
      few: "<p>يمكنك طلب <b>%{count}</b> رموز أخرى.</p>",
      many: "<p>يمكنك طلب <b>%{count}</b> رمزًا آخر.</p>",
      other: "<p>يمكنك طلب <b>%{count}</b> رمز آخر.</p>",
    },
  ],

  otp_verification: ["Confirm it's you", "أكّد هويتك"],
  otp_code: ["Code", "الرمز"],
  email_otp_form_description: [
    "We've sent a code to %{email}. It keeps your credits safe on this phone.",
    "أرسلنا رمزًا إلى %{email}. فهو يحمي رصيدك على هذا الهاتف.",
  ],
  security_settings_screen_title: ["Security", "الأمان"],
  account_deletion: ["Delete your account", "حذف حسابك"],
  account_deletion_message: [
    "Your orders, lists and addresses go with it, and nobody can bring them back.",
    "تُحذف معه طلباتك وقوائمك وعناوينك، ولا يمكن لأحد استعادتها.",
  ],
  delete_account: ["Delete my account", "حذف حسابي"],

  signup_form_title: ["Create your account", "أنشئ حسابك"],
  common_email: ["E-mail", "البريد الإلكتروني"],
  common_first_name: ["First name", "الاسم الأول"],
  common_last_name: ["Last name", "اسم العائلة"],
  email_placeholder: ["you@example.com", "بريدك الإلكتروني"],
  first_name_placeholder: ["Layla", "ليلى"],
  last_name_placeholder: ["Haddad", "حداد"],
  forgot_password: ["Forgot your password?", "نسيت كلمة المرور؟"],
  reset_password: ["Send a new password", "إرسال كلمة مرور جديدة"],
  reset_password_text: [
    "Tell us your e-mail address, and a new password is on its way.",
    "اكتب بريدك الإلكتروني لنرسل إليك كلمة مرور جديدة.",
  ],
  dont_have_account: ["New here?", "جديد هنا؟"],
  already_have_account: ["Have an account?", "لديك حساب؟"],
  reset_password_sent: [
    "If there is an account with this address, a mail with a new password is on its way.",
    "إن كان هناك حساب بهذا البريد، فستصلك رسالة بكلمة مرور جديدة.",
  ],
  update_password_success: ["Your password has been changed.", "تم تغيير كلمة المرور."],
} satisfies Texts;
