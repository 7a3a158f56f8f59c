/*
 * Shows customers their referral code, how inviting works and which friends have ordered. No list
 * of friends is stored: `invitedBy` derives it from the date the account was opened, each time it
 * is asked. The earned sum, the history pages and the question whether the code may be used all
 * build on that list, so they agree with each other.
 */
import type {
  InstantReferral,
  InstantReferralDetails,
  InstantReferralHistoryPage,
} from "../../marketplaces/instant/referrals/InstantReferralsService";
import { accountOf } from "../accounts";
import { amountOf, priceWords, worth } from "../cart/money";
import { chance } from "../catalog/chance";
import { type Call, json, type Routes, readFields } from "../http";
import { speakTo } from "../pages/pieces";
import { pictures } from "../pictures/addresses";
import type { Words } from "../words";
import { instantOrdersOf } from "./orders";

/**
 * Used both for cutting a page out of the list and for counting the pages.
 */
const PER_PAGE = 12;
/** What the customer gets for a friend's first order. */
const REWARD = 15;

/**
 * Picked by position, so changing the order or adding a name gives customers other friends than
 * they saw before. After the eighth the names start again.
 */
const friends: readonly Words[] = [
  { en: "Noor", ar: "نور" },
  { en: "Samir", ar: "سمير" },
  { en: "Hala", ar: "هالة" },
  { en: "Yousef", ar: "يوسف" },
  { en: "Maya", ar: "مايا" },
  { en: "Karim", ar: "كريم" },
  { en: "Dina", ar: "دينا" },
  { en: "Rami", ar: "رامي" },
];

/** Friends come with the years: who joined today has brought nobody yet. */
function invitedBy(call: Call): InstantReferral[] {
  // Without a join date the parse gives NaN, which the `|| 0` below turns into no months and so no
  // friends.
  const { joinDate = "" } = accountOf(call).customer;
  // A month counts as 30 days here and only full ones matter: 100 days make 3.33, so 3 friends. A
  // date in the future gives a negative number, from which `Array.from` makes an empty list.
  const months = Math.floor((Date.now() - Date.parse(joinDate)) / (30 * 24 * 60 * 60 * 1000)) || 0;
  const { en, ar } = priceWords(worth(REWARD, call), call.country);
  // One friend for each month, 30 at most. The weeks follow from the position, not from a date:
  // the first stands at 3 weeks, the second at 5, the thirtieth at 61. That keeps the list newest
  // first without sorting. Arabic needs another plural above ten, hence the choice in the
  // subtitle.
  return Array.from({ length: Math.min(30, months) }, (_, index) => {
    const name = friends[index % friends.length]?.[call.language] ?? "";
    const weeks = 3 + index * 2;
    return {
      title: speakTo(call)(`<b>${name}</b> ordered: ${en} for you`, `طلب <b>${name}</b>: لك ${ar}`),
      subtitle: speakTo(call)(`${weeks} weeks ago`, `قبل ${weeks} ${weeks > 10 ? "أسبوعًا" : "أسابيع"}`),
    };
  });
}

/**
 * Counts the very list that the history shows, so the sum can't drift from it: three friends earn
 * three times the reward.
 */
const earnedBy = (call: Call) => amountOf(invitedBy(call).length * worth(REWARD, call));

function details(call: Call): InstantReferralDetails {
  const say = speakTo(call);
  const { id, firstName = "" } = accountOf(call).customer;
  const { en, ar } = priceWords(worth(REWARD, call), call.country);
  // Built anew on each request, from the first name and a number drawn with the customer's id as
  // seed. Letters outside A to Z are dropped, so a name in Arabic script leaves the number alone,
  // and a changed first name changes the code. A draw of 0.5 gives 100 + 450 = 550; draws from 0
  // up to but not including 1 keep it at three digits.
  const code = `${firstName.toUpperCase().replace(/[^A-Z]/g, "")}${100 + Math.floor(chance(`${id}:code`) * 900)}`;
  // Who has never ordered can't say that it is good.
  const isEnabled = invitedBy(call).length > 0 || instantOrdersOf(call).length > 0;
  // The code is sent even while `isEnabled` is false; `errorMsg` then says when it can be used.
  return {
    referralHeader: {
      bgColor: "#3B2A8F",
      imageUrl: pictures.emoji("1f389"),
      title: say(`${en} for you, ${en} for a friend`, `${ar} لك و${ar} لصديقك`),
      titleColor: "#FFFFFF",
      subtitle: say("For every friend who orders for the first time.", "عن كل صديق يطلب للمرة الأولى."),
      subtitleColor: "#DCD6F7",
    },
    referralCodeComponent: {
      title: say("Your code", "رمزك"),
      referralCode: code,
      isEnabled,
      errorMsg: isEnabled ? "" : say("It's yours after your first order.", "سيكون لك بعد طلبك الأول."),
      shareMsg: say(
        `Groceries in 15 minutes! With my code ${code} your first order is ${en} cheaper.`,
        `بقالة خلال 15 دقيقة! مع رمزي ${code} توفر ${ar} في طلبك الأول.`,
      ),
    },
    referralStepsComponent: {
      title: say("How it works", "كيف يتم ذلك"),
      bgColor: "#FFFFFF",
      steps: [
        {
          icon: pictures.emoji("1f4e4"),
          title: say("Share your code", "شارك رمزك"),
          subtitle: say("With whoever needs something soon.", "مع من يحتاج شيئًا بسرعة."),
        },
        {
          icon: pictures.emoji("1f6cd"),
          title: say("They order", "صديقك يطلب"),
          subtitle: say(`Their first order is ${en} cheaper.`, `ويوفر ${ar} في طلبه الأول.`),
        },
        {
          icon: pictures.emoji("1f4b0"),
          title: say("You earn", "أنت تكسب"),
          subtitle: say(`${en} in credits, the same day.`, `${ar} في رصيدك في اليوم نفسه.`),
        },
      ],
    },
    earnedCreditsComponent: {
      creditsEarned: earnedBy(call),
      subtitle: say("Earned so far", "كسبت حتى الآن"),
    },
    showNotificationsDisabledMsg: true,
    faqComponent: {
      title: say("Questions", "أسئلة"),
      questions: [
        {
          question: say("How many friends can I invite?", "كم صديقًا يمكنني أن أدعو؟"),
          answer: say("As many as you have.", "بقدر ما لديك من أصدقاء."),
        },
        {
          question: say("When do the credits arrive?", "متى يصل الرصيد؟"),
          answer: say("As soon as your friend's order is at their door.", "بمجرد أن يصل طلب صديقك إلى بابه."),
        },
        {
          question: say("Where can I spend them?", "أين يمكنني استخدامه؟"),
          answer: say("In all our shops.", "في جميع متاجرنا."),
        },
      ],
    },
  };
}

/**
 * Pages count from 1, and the route has already turned a missing, unreadable, zero or negative
 * number into 1.
 */
function history(call: Call, pageNo: number): InstantReferralHistoryPage {
  const say = speakTo(call);
  const all = invitedBy(call);
  // With 30 friends the pages hold 12, 12 and 6. A page beyond the last has no referrals but the
  // same totals, and a customer without friends still gets one page, an empty one.
  return {
    title: say("Your friends", "أصدقاؤك"),
    infoPopup: say(
      "A friend stands here once their first order has arrived.",
      "يظهر صديقك هنا بعد وصول طلبه الأول.",
    ),
    summary: { creditsEarned: earnedBy(call), totalReferrals: all.length },
    referrals: all.slice((pageNo - 1) * PER_PAGE, pageNo * PER_PAGE),
    totalPages: Math.max(1, Math.ceil(all.length / PER_PAGE)),
  };
}

/** What customers get for bringing their friends. */
export const routes: Routes = {
  "POST /_svc/instant/referrals/details": (call) => json(details(call)),
  "POST /_svc/instant/referrals/history": (call) =>
    json(history(call, Math.max(1, Number(readFields(call).pageNo) || 1))),
};
