/*
 * Holds the trade-in texts by key, each as a pair with English first and Arabic second. Nothing
 * but the position tells the two languages apart, so swapped entries would still pass the type
 * check. A placeholder such as %{number} has to be spelled alike in both.
 */
import type { Texts } from "../i18n/Texts";

/**
 * `satisfies` at the end checks the table against Texts but keeps the type of what is written
 * here, so the exact keys stay known to whoever imports it.
 */
export const texts = {
  trade_in_how_it_works: ["How trade-in works", "كيف يعمل الاستبدال"],
  trade_in_in_short: [
    "Tell us which device you have. We bring the new one, fetch the old one and pay you its value.",
    "أخبرنا بجهازك. نوصل الجديد ونستلم القديم وندفع لك قيمته.",
  ],
  trade_in_skip: ["Skip", "تخطَّ"],
  trade_in_next: ["Next", "التالي"],
  trade_in_start: ["Choose my device", "اختر جهازي"],
  trade_in_screen_title: ["Trade in", "استبدال"],
  trade_in_brand: ["Which brand is your old device?", "ما علامة جهازك القديم؟"],
  trade_in_model: ["Which model?", "أي طراز؟"],
  trade_in_see_all: ["See all", "عرض الكل"],
  trade_in_address_title: ["We fetch it here", "نستلمه من هنا"],
  trade_in_review_button: ["See what it is worth", "اعرف قيمته"],
  trade_in_unavailable_title: ["We can't fetch it there", "لا يمكننا استلامه من هناك"],
  trade_in_unavailable_description: [
    "Trade-in isn't available at this address yet. Is there another one?",
    "الاستبدال غير متاح في هذا العنوان بعد. هل لديك عنوان آخر؟",
  ],
  trade_in_change_address_button: ["Change address", "غيّر العنوان"],
  trade_in_purchase_title: ["For this", "مقابل هذا"],
  trade_in_value_title: ["What it is worth", "قيمته"],
  trade_in_value_description: [
    "We check your device when we fetch it. Its condition decides what you get.",
    "نفحص جهازك عند استلامه، وحالته تحدد ما تحصل عليه.",
  ],
  trade_in_to_checkout: ["Continue to checkout", "تابع إلى الدفع"],
  trade_in_order_title: ["Trade-in %{number}", "الاستبدال %{number}"],
  trade_in_wallet: ["See my credits", "عرض رصيدي"],
} satisfies Texts;
