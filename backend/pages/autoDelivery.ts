import { explaining } from "./goodMorning";

/** How subscriptions of the grocery shop work. */
export const autoDelivery = explaining(
  "auto-delivery",
  { en: "Automatic deliveries", ar: "التوصيلات التلقائية" },
  [
    {
      title: { en: "Choose your days", ar: "اختر أيامك" },
      text: {
        en: "Milk every Monday and Thursday, nappies on the first of the month: you say what comes when.",
        ar: "الحليب كل اثنين وخميس، والحفاضات أول الشهر: أنت تحدد ما يصل ومتى.",
      },
    },
    {
      title: { en: "Pay less each time", ar: "ادفع أقل في كل مرة" },
      text: {
        en: "Every delivery of a subscription is cheaper, and later ones often even more so.",
        ar: "كل توصيلة من اشتراكك أرخص، ويزيد التوفير غالبًا مع الوقت.",
      },
    },
    {
      title: { en: "Change your mind until the evening before", ar: "غيّر رأيك حتى مساء اليوم السابق" },
      text: {
        en: "More or less on one day, another time, a break while you are away: all of it until 8 in the evening.",
        ar: "كمية أكثر أو أقل ليوم واحد، أو موعد آخر، أو إيقاف مؤقت أثناء سفرك: كل ذلك حتى الثامنة مساءً.",
      },
    },
  ],
);
