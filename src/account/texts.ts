import type { Texts } from "../i18n/Texts";

export const texts = {
  reset_password_sent: [
    "If there is an account with this address, a mail with a new password is on its way.",
    "إن كان هناك حساب بهذا البريد، فستصلك رسالة بكلمة مرور جديدة.",
  ],
  update_password_success: ["Your password has been changed.", "تم تغيير كلمة المرور."],
} satisfies Texts;
