/*
 * Holds the account page's texts as pairs, English first and Arabic second. Placeholders such as
 * %{formattedJoinDate} must be spelled alike in both.
 */
import type { Texts } from "../../../src/i18n/Texts";

export const texts = {
  grocery_hello_guest: ["Hello!", "مرحبًا!"],
  grocery_hello_guest_subtext: [
    "Sign in, and we remember what you buy every week.",
    "سجّل الدخول لنتذكر ما تشتريه كل أسبوع.",
  ],
  grocery_hello_user_subtext: ["With us since %{formattedJoinDate}", "معنا منذ %{formattedJoinDate}"],
  grocery_modal_header_payment_cards: ["Your cards", "بطاقاتك"],
  contact_us: ["Contact us", "تواصل معنا"],
  version: ["Version", "الإصدار"],
} satisfies Texts;
