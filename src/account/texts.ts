import type { Texts } from "../i18n/Texts";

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

  reset_password_sent: [
    "If there is an account with this address, a mail with a new password is on its way.",
    "إن كان هناك حساب بهذا البريد، فستصلك رسالة بكلمة مرور جديدة.",
  ],
  update_password_success: ["Your password has been changed.", "تم تغيير كلمة المرور."],
} satisfies Texts;
