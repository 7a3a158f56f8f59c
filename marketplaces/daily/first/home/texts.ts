/*
 * Holds the wording of the home in two languages, as pairs under a key: English first, Arabic
 * second. Most of it is plain text, some has placeholders written as %{name}, and the order count
 * has a form for each plural category. The check with satisfies keeps the exact keys in the type,
 * so they stay known to code that uses them.
 */
import type { Texts } from "../../../../src/i18n/Texts";

/**
 * A placeholder has to be spelled alike in both languages, as one value fills either text. For the
 * order count English needs two forms and Arabic six: by the usual plural rules 2 takes "two",
 * which has no digit in it, 3 takes "few", 11 takes "many" and 100 takes "other". English has no
 * form for zero, so 0 reads "0 orders". The seven terms state rules to the customer, so both
 * languages must change together.
 */
export const texts = {
  daily_earliest_delivery: ["Earliest delivery", "أقرب توصيل"],
  daily_no_delivery_slot_available: ["No times left", "لا مواعيد متاحة"],
  daily_cutoff_timer_text: ["We order for you in", "نطلب نيابةً عنك خلال"],

  daily_order_again: ["Order again", "اطلب مرة أخرى"],
  daily_see_all: ["See all", "عرض الكل"],
  my_items: ["Items", "المنتجات"],
  my_orders: ["Orders", "الطلبات"],
  daily_sub_tab: ["Subscriptions", "الاشتراكات"],

  daily_video_maximize: ["Show the video on the whole screen", "عرض الفيديو على الشاشة كاملة"],
  daily_video_minimize: ["Make the video small", "تصغير الفيديو"],
  daily_video_controls: ["Controls of the video", "أدوات التحكم في الفيديو"],

  daily_monthly_spendings_title: ["Your groceries in %{month}", "مشترياتك في %{month}"],
  daily_monthly_spendings_rewards: ["Your rewards", "مكافآتك"],
  daily_monthly_spendings_statements: ["Month by month", "شهرًا بشهر"],
  daily_monthly_spendings_tier_header_default: ["Get back", "تسترد"],
  daily_monthly_spendings_tier_header_unlocked: ["You get back", "ستسترد"],
  daily_monthly_spendings_tier_card_footer: ["when you spend %{amount}", "عند إنفاق %{amount}"],
  daily_monthly_spendings_tier_unlocked: ["Earned", "حصلت عليها"],
  daily_monthly_spendings_order_count: [
    { one: "%{count} order", other: "%{count} orders" },
    {
      zero: "لا طلبات",
      one: "طلب واحد",
      two: "طلبان",
      few: "%{count} طلبات",
      many: "%{count} طلبًا",
      other: "%{count} طلب",
    },
  ],
  daily_monthly_spendings_order_info: ["Order %{orderId}", "الطلب %{orderId}"],
  daily_monthly_spendings_terms_header: ["How rewards work", "كيف تعمل المكافآت"],
  daily_monthly_spendings_terms_1: [
    "All groceries that are delivered to you within a month count.",
    "تُحتسب كل المشتريات التي تصلك خلال الشهر.",
  ],
  daily_monthly_spendings_terms_2: ["Every month begins at zero.", "يبدأ كل شهر من الصفر."],
  daily_monthly_spendings_terms_3: [
    "The highest reward that you reach is yours. Lower ones are not added to it.",
    "تحصل على أعلى مكافأة تصل إليها، ولا تُضاف إليها المكافآت الأدنى.",
  ],
  daily_monthly_spendings_terms_4: [
    "Rewards come as credits, in the first week of the next month.",
    "تصلك المكافآت كرصيد في الأسبوع الأول من الشهر التالي.",
  ],
  daily_monthly_spendings_terms_5: [
    "Delivery fees and what your credits have paid don't count.",
    "لا تُحتسب رسوم التوصيل ولا ما دُفع من رصيدك.",
  ],
  daily_monthly_spendings_terms_6: [
    "What you return is taken off the month in which you bought it.",
    "يُخصم ما تعيده من الشهر الذي اشتريته فيه.",
  ],
  daily_monthly_spendings_terms_7: [
    "We may change the rewards from the next month on, and tell you before.",
    "قد نغيّر المكافآت ابتداءً من الشهر التالي، وسنخبرك قبل ذلك.",
  ],
} satisfies Texts;
