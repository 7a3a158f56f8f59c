/*
 * Holds the marketplace's wording for the account pages, the legal links, the order chat and the
 * empty lists of cards and addresses. Screens look a text up by its key through I18n, so a renamed
 * key has to change in both places.
 */
import type { Texts } from "../../../src/i18n/Texts";

export const texts = {
  ht_account_nice_to_meet: ["Nice to meet you!", "سعداء بلقائك!"],
  ht_account_bring_favorites_stores: [
    "Sign in, and the stores you like are at your door in minutes.",
    "سجّل الدخول لتصلك طلباتك من متاجرك المفضلة خلال دقائق.",
  ],
  ht_account_sign_in: ["Sign in", "تسجيل الدخول"],
  ht_account_sign_up: ["Sign Up", "إنشاء حساب"],
  ht_account_my_account: ["My account", "حسابي"],
  ht_account_profile_details: ["Your details", "بياناتك"],
  ht_account_manage_addresses: ["Addresses", "العناوين"],
  ht_account_payment_methods: ["Payment methods", "طرق الدفع"],
  ht_account_support: ["Support", "الدعم"],
  ht_account_help_center: ["Help centre", "مركز المساعدة"],
  ht_account_email_us: ["E-mail us", "راسلنا"],
  ht_account_chat_with_us: ["Chat with us", "تحدث معنا"],
  ht_account_settings: ["Settings", "الإعدادات"],
  ht_account_language: ["Language", "اللغة"],
  ht_account_country: ["Country", "البلد"],
  ht_account_version: ["Version", "الإصدار"],
  ht_account_all_rights_reserved: ["© Hastio. All rights reserved.", "© هاستيو. جميع الحقوق محفوظة."],
  terms_of_sale: ["Terms of sale", "شروط البيع"],
  terms_of_use: ["Terms of use", "شروط الاستخدام"],
  privacy_policy: ["Privacy policy", "سياسة الخصوصية"],

  ht_order_details_chat_support: ["Get help", "المساعدة"],
  ht_order_details_zendesk_initial_message: ["I need help with my order ", "أحتاج مساعدة في طلبي "],

  ht_payment_no_payment: ["No cards yet", "لا توجد بطاقات بعد"],
  ht_payment_add_payment: [
    "Add one when you pay for an order, and we'll keep it here.",
    "أضف بطاقة عند دفع طلبك وسنحفظها هنا.",
  ],
  ht_address_no_address: ["No addresses yet", "لا توجد عناوين بعد"],
  ht_address_add_address: [
    "Tell us where your door is, and we'll find the stores around the corner.",
    "أخبرنا أين بابك لنجد المتاجر القريبة منك.",
  ],
  ht_address_add_new_address: ["Add an address", "أضف عنوانًا"],
} satisfies Texts;
