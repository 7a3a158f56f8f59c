/*
 * Pairs each referral text in English with its Arabic counterpart, in that order. The satisfies
 * check holds the table to Texts while the exact keys stay known to the compiler. The bold tags of
 * the notification warning belong in both languages.
 */
import type { Texts } from "../../../src/i18n/Texts";

export const texts = {
  instant_referral_code_copied: ["Code copied", "تم نسخ الرمز"],
  instant_copy_referral_code: ["Copy your code", "نسخ رمزك"],
  instant_notifications_disabled_warning: [
    "We can't tell you when a friend has ordered. <b>Allow notifications</b>",
    "لا يمكننا إخبارك عندما يطلب صديق. <b>السماح بالإشعارات</b>",
  ],
  instant_credits_earned: ["Credits earned", "الرصيد المكتسب"],
  instant_total_referrals: ["Friends invited", "الأصدقاء المدعوون"],
  instant_about_this_list: ["About this list", "عن هذه القائمة"],
  instant_empty_referrals_title: ["Nobody yet", "لا أحد حتى الآن"],
  instant_empty_referrals_message: [
    "As soon as a friend orders with your code, you'll see it here.",
    "ستراه هنا بمجرد أن يطلب صديق برمزك.",
  ],
} satisfies Texts;
