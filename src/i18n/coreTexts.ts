import type { Texts } from "./Texts";

/** What the whole app says: names, tabs, alerts, failures. Texts of one feature stand in its own folder. */
export const texts = {
  zarn: ["zarn", "زارن"],
  daily: ["Daily", "ديلي"],
  food: ["Food", "فود"],
  instant: ["Instant", "إنستانت"],
  money: ["Money", "موني"],
  hastio: ["Hastio", "هاستيو"],

  KSA: ["Saudi Arabia", "السعودية"],
  UAE: ["United Arab Emirates", "الإمارات"],
  EGY: ["Egypt", "مصر"],

  hello: ["Hello", "مرحبًا", { english: "Ahlan", arabic: "أهلًا" }],
  hello_guest: [
    "Hello! Nice to meet you",
    "مرحبًا! سعداء بلقائك",
    { english: "Ahlan! Nice to meet you", arabic: "أهلًا! نورتنا" },
  ],
  signin_form_title: [
    "Welcome back!",
    "مرحبًا بعودتك!",
    { english: "Ahlan! Welcome back!", arabic: "أهلًا! نورتنا من جديد" },
  ],

  tab_home: ["Home", "الرئيسية"],
  tab_categories: ["Categories", "الفئات"],
  tab_deals: ["Deals", "العروض"],
  tab_items: ["My items", "مشترياتي"],
  tab_favorites: ["Favourites", "المفضلة"],
  tab_account: ["Account", "الحساب"],
  tab_account_zarn: ["Account", "حسابي"],
  tab_cart: ["Cart", "العربة"],
  tab_cart_zarn: ["Cart", "العربة"],
  instant_tab_category: ["Categories", "الفئات"],
  instant_tab_trending: ["Trending", "الأكثر رواجًا"],
  food_tab_offers: ["Offers", "العروض"],
  money_history_tab: ["History", "السجل"],
  money_splash_screen_title: ["Money moves in seconds", "أموالك تصل في ثوانٍ"],
  money_splash_screen_subtitle: [
    "Send, request and top up credits with just a phone number.",
    "أرسل الرصيد واطلبه واشحنه برقم هاتف فقط.",
  ],
  ht_bottom_bar_home: ["Home", "الرئيسية"],
  ht_bottom_bar_orders: ["Orders", "الطلبات"],
  ht_bottom_bar_search: ["Search", "البحث"],
  ht_bottom_bar_account: ["Account", "الحساب"],
  zur_play: ["Play", "العب"],

  alert_ok: ["OK", "حسنًا"],
  alert_cancel: ["Cancel", "إلغاء"],
  alert_leave: ["Leave", "مغادرة"],
  common_cancel: ["Cancel", "إلغاء"],
  common_done: ["Done", "تم"],
  back: ["Back", "رجوع"],
  edit: ["Edit", "تعديل"],
  retry: ["Try again", "حاول مرة أخرى"],
  back_btn_exit: ["Press back again to leave the app", "اضغط رجوع مرة أخرى للخروج من التطبيق"],
  late_link_title: ["Open your link now?", "هل تريد فتح الرابط الآن؟"],
  late_link: ["It came while you were paying.", "وصل أثناء الدفع."],
  late_link_open: ["Open it", "فتح"],
  late_link_stay: ["Stay here", "البقاء هنا"],
  unsaved_review_changes_title: ["Leave without saving?", "المغادرة دون حفظ؟"],
  unsaved_review_changes_message: [
    "What you wrote in your review will be lost.",
    "سيُفقد ما كتبته في مراجعتك.",
  ],

  generic_error_title: ["Sorry", "عذرًا"],
  fatal_no_experience: [
    "The shop can't open right now. Please try again in a moment.",
    "يتعذّر فتح المتجر الآن. يُرجى المحاولة مرة أخرى بعد قليل.",
  ],
  common_something_went_wrong: [
    "Something went wrong. Please try again.",
    "حدث خطأ ما. يُرجى المحاولة مرة أخرى.",
  ],
  common_request_failed: [
    "We couldn't reach the shop. Check your connection and try again.",
    "تعذّر الاتصال بالمتجر. تحقق من اتصالك بالإنترنت وحاول مرة أخرى.",
  ],
  too_many_requests: [
    "That was a little too quick. Wait a moment, then try again.",
    "محاولات كثيرة في وقت قصير. انتظر لحظة ثم حاول مرة أخرى.",
  ],

  change_location: ["Change location", "تغيير الموقع"],
  move_to_zarn: ["Go to zarn", "الانتقال إلى زارن"],
  daily_otp_skip_message: [
    "We need your verified phone number to deliver your groceries. Skip this for now?",
    "نحتاج إلى رقم هاتف موثّق لتوصيل مشترياتك. هل تريد التخطي الآن؟",
  ],
} satisfies Texts;
