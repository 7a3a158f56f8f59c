/*
 * Holds the words of lists in English and Arabic: what stands in place of an empty one, the units
 * of a countdown and the page of a slider. An empty view has a title and a message under a shared
 * prefix, and some have a button as well. The countdown has its units twice, as words and as short
 * letters. Some views share their wording but not their keys, such as the two carts' titles, so a
 * change to one leaves the other as it was.
 */
import type { Texts } from "../i18n/Texts";

/**
 * English comes first in each pair, then Arabic. The short Arabic units begin with a space and the
 * English ones don't: the space is part of the text, and trimming it would join the unit to
 * whatever stands before it. Each unit has a single form, whatever the number, so 1 and 5 get the
 * same word. `%{page}` and `%{count}` must keep their names in both languages, though their place
 * in the sentence is free. A new empty view needs both its title and its message here to match the
 * others.
 */
export const texts = {
  empty_view_error_title: ["That didn't load", "تعذّر التحميل"],
  empty_view_error_message: [
    "Check your connection, then try again.",
    "تحقق من اتصالك بالإنترنت ثم حاول مرة أخرى.",
  ],
  empty_view_search_title: ["No matches", "لا توجد نتائج"],
  empty_view_search_message: [
    "Check the spelling, or try a shorter or more general word.",
    "تحقق من الكتابة، أو جرّب كلمة أقصر أو أعمّ.",
  ],
  empty_view_orders_title: ["No orders yet", "لا توجد طلبات بعد"],
  empty_view_orders_message: [
    "When you order something, you can follow it here.",
    "عندما تطلب شيئًا، يمكنك متابعته من هنا.",
  ],
  empty_view_favorites_title: ["Nothing saved yet", "لا توجد عناصر محفوظة بعد"],
  empty_view_favorites_message: [
    "Tap the heart on anything you like to find it here again.",
    "اضغط على القلب بجانب ما يعجبك لتجده هنا مجددًا.",
  ],
  empty_view_payment_cards_title: ["No saved cards", "لا توجد بطاقات محفوظة"],
  empty_view_payment_cards_message: [
    "Save a card when you pay, and the next order takes seconds.",
    "احفظ بطاقتك عند الدفع ليكتمل طلبك التالي في ثوانٍ.",
  ],
  empty_view_return_requests_title: ["No returns", "لا توجد مرتجعات"],
  empty_view_return_requests_message: ["Returns that you ask for appear here.", "تظهر طلبات الإرجاع هنا."],
  empty_view_return_tracking_title: ["Nothing on its way back", "لا يوجد ما يُعاد حاليًا"],
  empty_view_return_tracking_message: [
    "Once a return is picked up, you can follow it here.",
    "بعد استلام المرتجع يمكنك متابعته من هنا.",
  ],
  empty_view_returnables_title: ["Nothing to return", "لا يوجد ما يمكن إرجاعه"],
  empty_view_returnables_message: [
    "None of your items can be returned right now.",
    "لا يمكن إرجاع أي من مشترياتك في الوقت الحالي.",
  ],
  empty_view_returnables_button: ["Read the return policy", "اقرأ سياسة الإرجاع"],
  empty_view_returnables_addresses_title: ["No address for the pickup", "لا يوجد عنوان للاستلام"],
  empty_view_returnables_addresses_message: [
    "Add an address where we can pick up your return.",
    "أضف عنوانًا لنستلم منه المرتجع.",
  ],
  empty_view_addresses_title: ["No saved addresses", "لا توجد عناوين محفوظة"],
  empty_view_addresses_message: [
    "Add one, and we'll know where to deliver.",
    "أضف عنوانًا لنعرف أين نوصل طلباتك.",
  ],
  empty_view_addresses_button: ["Add an address", "إضافة عنوان"],
  empty_view_zarn_credits_title: ["No transactions yet", "لا توجد معاملات بعد"],
  empty_view_zarn_credits_message: [
    "Credits that you get and spend appear here.",
    "يظهر هنا الرصيد الذي تحصل عليه وتنفقه.",
  ],
  empty_view_sign_in_required_title: ["Sign in to see what's yours", "سجّل الدخول لرؤية ما يخصك"],
  empty_view_sign_in_required_message: [
    "Your orders and everything else are where you left them.",
    "طلباتك وكل ما يخصك كما تركته.",
  ],
  empty_view_sign_in_required_button: ["Sign in", "تسجيل الدخول"],
  empty_view_items_title: ["No items here yet", "لا توجد منتجات هنا بعد"],
  empty_view_items_message: [
    "Items that you buy are kept here for next time.",
    "نحتفظ هنا بالمنتجات التي تشتريها للمرة القادمة.",
  ],
  empty_view_claim_requests_title: ["No warranty claims", "لا توجد مطالبات ضمان"],
  empty_view_claim_requests_message: [
    "Is something broken that is under warranty? We'll help.",
    "هل تعطّل منتج لا يزال تحت الضمان؟ سنساعدك.",
  ],
  empty_view_claim_requests_button: ["Start a claim", "تقديم مطالبة"],
  empty_view_claimables_title: ["Nothing under warranty", "لا توجد منتجات تحت الضمان"],
  empty_view_claimables_message: [
    "None of your items can be claimed for right now.",
    "لا يمكن تقديم مطالبة لأي من مشترياتك حاليًا.",
  ],
  empty_view_claim_addresses_title: ["No address for the pickup", "لا يوجد عنوان للاستلام"],
  empty_view_claim_addresses_message: [
    "Add an address where we can pick up the item.",
    "أضف عنوانًا لنستلم منه المنتج.",
  ],
  empty_view_followed_stores_title: ["You follow no stores yet", "لا تتابع أي متجر بعد"],
  empty_view_followed_stores_message: [
    "Follow a store to hear of its offers first.",
    "تابع متجرًا لتصلك عروضه أولًا.",
  ],
  empty_view_bank_transfers_title: ["No transfers yet", "لا توجد تحويلات بعد"],
  empty_view_bank_transfers_message: [
    "Credits that you move to your bank appear here.",
    "يظهر هنا الرصيد الذي تحوّله إلى حسابك البنكي.",
  ],
  empty_view_bank_accounts_title: ["No bank account", "لا يوجد حساب بنكي"],
  empty_view_bank_accounts_message: [
    "Add your account to move credits to your bank.",
    "أضف حسابك لتحويل الرصيد إلى البنك.",
  ],
  empty_view_bank_accounts_button: ["Add a bank account", "إضافة حساب بنكي"],
  empty_view_empty_cart_title: ["Your cart is empty", "عربتك فارغة"],
  empty_view_empty_cart_message: ["Add what you need, and it waits here.", "أضف ما تحتاجه وستجده هنا."],
  empty_view_verified_phone_numbers_title: ["No verified phone number", "لا يوجد رقم هاتف موثّق"],
  empty_view_verified_phone_numbers_message: [
    "Verify your phone number in your profile first.",
    "وثّق رقم هاتفك في ملفك الشخصي أولًا.",
  ],
  empty_view_instant_empty_cart_title: ["Your cart is empty", "عربتك فارغة"],
  empty_view_instant_empty_cart_message: [
    "Add something, and it's with you in minutes.",
    "أضف شيئًا وسيصلك خلال دقائق.",
  ],

  timer_days: ["days", "يوم"],
  timer_hours: ["hours", "ساعة"],
  timer_minutes: ["min", "دقيقة"],
  timer_seconds: ["sec", "ثانية"],
  timer_days_short: ["d", " ي"],
  timer_hours_short: ["h", " س"],
  timer_minutes_short: ["m", " د"],
  timer_seconds_short: ["s", " ث"],

  slider_page: ["Page %{page} of %{count}", "الصفحة %{page} من %{count}"],
} satisfies Texts;
