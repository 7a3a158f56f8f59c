/*
 * Builds the module that shows a visitor how this month's spending turns into credits. The
 * thresholds are written in dirhams and go through inShop with the visitor's country, then through
 * amountOf for the figure and priceWords for the words beside it, so both come from one number.
 * Each text is handed to say in English and then in Arabic.
 */
import { amountOf, inShop, priceWords } from "../cart/money";
import { cdn } from "../pictures/addresses";
import { type Asker, speakTo } from "./pieces";
import type { CmsModuleItem } from "./records";

/** The more is spent in a month, the more comes back as credits. */
export function cashbackCampaign(asker: Asker) {
  const say = speakTo(asker);
  const { country, language } = asker;
  // The share is a percentage and the tiers rise: the second one reads "10%" for 500 dirhams. The
  // fixed spent figure of 340 below lies past the first threshold and short of the second.
  const tiers = [
    { dirhams: 200, share: 5 },
    { dirhams: 500, share: 10 },
    { dirhams: 1000, share: 15 },
  ];
  return {
    type: "campaignSpendingModule" as const,
    bgImageUrl: `${cdn}/ground/night.png`,
    headerText: say("<p>Spend more, get <b>more back</b></p>", "<p>أنفق أكثر، استرد <b>أكثر</b></p>"),
    footerText: say("<p>Until the end of the month, as credits</p>", "<p>حتى نهاية الشهر، كرصيد</p>"),
    learnMoreText: say("Learn more", "اعرف المزيد"),
    spent: amountOf(inShop(340, country)),
    tiers: tiers.map(({ dirhams, share }) => ({
      cashback: `${share}%`,
      spend: amountOf(inShop(dirhams, country)),
      spendText: priceWords(inShop(dirhams, country), country)[language],
    })),
    terms: [
      {
        title: say("What counts", "ما الذي يُحتسب؟"),
        description: say(
          "All that you order this month, without delivery and gift cards.",
          "كل ما تطلبه هذا الشهر، دون التوصيل وبطاقات الهدايا.",
        ),
      },
      {
        title: say("When it comes", "متى يصل؟"),
        description: say(
          "Two weeks after your last parcel, in your credits.",
          "بعد أسبوعين من وصول آخر طرد، ضمن رصيدك.",
        ),
      },
      { description: say("What you send back counts no longer.", "ما تعيده إلينا لا يُحتسب.") },
    ],
  } satisfies CmsModuleItem;
}
