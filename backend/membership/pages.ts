/*
 * Builds the texts, pictures and buttons of the membership's pages, one function for each page
 * name, called by the touchpoints route with the request. What a page says depends on three cases:
 * a guest, a signed-in customer without a plan, and a member. Price, trial and wording of an offer
 * come from offerOf, so the landing, the payment sheet and the plan list agree with each other.
 * Building a page joins, charges and cancels nothing; that takes the routes' own requests. The one
 * thing written to the member here is the landing's count of visits.
 */
import type { MembershipBanners } from "../../src/account/CustomerLoyalty";
import type { TouchpointPages, VIPTouchpointButton } from "../../src/membership/TouchpointPages";
import { fils, priceWords } from "../cart/money";
import { dateText } from "../clock";
import { customerOf } from "../customer";
import { type Call, notFound } from "../http";
import { issueInvoice } from "../invoices";
import { bannerPicture, campaignBanner, section, speakTo } from "../pages/pieces";
import { members as benefits } from "../pages/zarn";
import { cardsOf } from "../paymentCards";
import { cdn, pictures } from "../pictures/addresses";
import { ratioOf } from "../pictures/posters";
import { isInvitation, issueCode, partners } from "./codes";
import { isMember, type Member, memberHere, memberOf } from "./members";
import { findPlan, plans, priceOfPlan, trialDays } from "./plans";
import { savingsOf } from "./savings";

const violet = "#5039B8";
const white = "#FFFFFF";
const ink = "#1D1E24";
/**
 * The three looks share one shape, which the type below takes from this one. Filled is the default
 * for a button; the others are for choices that should stand back.
 */
const filled = { color: violet, borderColor: violet, textColor: white };
const outlined = { color: white, borderColor: violet, textColor: violet };
const quiet = { color: white, borderColor: "#D9DCE4", textColor: ink };

type Look = typeof filled;
const button = (cta: string, text: string, look: Look = filled): VIPTouchpointButton => ({
  cta,
  text,
  ...look,
});

const logo = `${cdn}/membership/logo.png`;

/** What the page proposes to pay with: what pays now, else the customer's usual card. */
function paymentOf(call: Call, member: Member | undefined) {
  // Guests have no cards to propose, so the page's payment details are missing for them.
  if (!member) return undefined;
  const cards = cardsOf(call);
  const { paymentMethodCode = "cc_zarnpay", idPaymentCard } = member.payment ?? {};
  // Returned before the cards are looked at, as this way to pay has none.
  if (paymentMethodCode === "apple_pay") return { paymentMethodCode };
  // A stored card that is no longer in the list falls back to the default one, and so does a
  // member who hasn't paid yet. With neither, the result is undefined.
  const card = cards.find(({ id }) => id === idPaymentCard) ?? cards.find(({ isDefault }) => isDefault);
  return card && { paymentMethodCode, idPaymentCard: card.id, ccType: card.ccType, ccMasked: card.ccMasked };
}

/**
 * Words the offer for one plan, with the friend's code from the query taken into account. A new
 * customer with a valid code reads of 60 days, one without reads of 30. Once the trial is spent
 * the days are 0 and the text asks to join for the full price. An undefined plan code also gives
 * the yearly plan, which manageMembership relies on.
 */
function offerOf(call: Call, planCode = "one_year") {
  const say = speakTo(call);
  const member = memberHere(call);
  const plan = findPlan(planCode);
  const days = trialDays(isInvitation(call.query.get("referralCode"), call));
  // A guest has no member and so counts as somebody who hasn't tried it.
  const isTrialValid = !member?.hasTried;
  const price = plan ? priceOfPlan(plan, call.country, call.language) : "";
  return {
    planCode,
    isTrialValid,
    days: isTrialValid ? days : 0,
    text: isTrialValid
      ? say(`Try ${days} days free`, `جرّبها ${days} يومًا مجانًا`)
      : say("Join now", "انضم الآن"),
    note: isTrialValid
      ? say(
          `Free for ${days} days, then ${price}. Leave whenever you like.`,
          `مجانًا لمدة ${days} يومًا، ثم ${price}. يمكنك المغادرة متى شئت.`,
        )
      : say(`${price}. Leave whenever you like.`, `${price}. يمكنك المغادرة متى شئت.`),
  };
}

/** A plan as a picture, with what it costs. */
const tileOf = ({ language, country }: Call, planCode: string, days: number) =>
  `${cdn}/membership/${language}/${country}/${planCode}/${days}.png`;

/**
 * Bills what the running days were bought with, not the plan chosen since. Who joins for a year
 * and then changes to a month still gets the invoice of the year. A change during the trial keeps
 * isTrial, so that invoice stays at 0.00.
 */
function invoiceOf(call: Call, member: Member) {
  const plan = findPlan(member.paidPlanCode);
  // An empty object adds nothing when it is spread into the page, so the invoice fields are
  // missing.
  if (!plan) return {};
  // The invoice is in English whatever the page's language, and the price's non-breaking space
  // becomes a plain one.
  const price = member.isTrial ? "0.00" : priceOfPlan(plan, call.country, "en").replace("\u00a0", " ");
  return {
    invoiceUrl: "https://api-app.zarn.example/_svc/com-documents/invoice-token-json",
    invoiceToken: issueInvoice([["Zarn One"], [], [plan.name.en, price]]),
  };
}

/**
 * Ties each page name to a function that returns that page's own type, for touchpoints and banners
 * alike. A page with a wrong field fails to compile.
 */
type Pages = { [Key in keyof TouchpointPages]: (call: Call) => TouchpointPages[Key] } & {
  [Key in keyof MembershipBanners]: (call: Call) => MembershipBanners[Key];
};

export const pages: Partial<Pages> = {
  // Speaks in three voices: to a member with savings, to a member who hasn't saved yet, and to
  // everybody else, for whom the savings are what they would have been. The fields for joining are
  // added only for those who aren't members.
  landing: (call) => {
    const say = speakTo(call);
    const member = memberHere(call);
    // Reading this page changes the member, so each request for it counts, this one included. The
    // pop-up below needs a count from 3 to 6: at two requests a showing, that is the second and
    // the third showing. A subscription on the list, even a refused one, ends it.
    if (member) member.visits += 1;
    const isIn = isMember(call);
    const { planCode, isTrialValid, days, text, note } = offerOf(call);
    // Stricter than not being a member: who tried it and left gets the other banner.
    const isNew = !isIn && !member?.hasTried;
    // The first module of the shared benefits page is left out, as this page puts its own hero
    // there. Parts without modules add nothing.
    const [, ...others] =
      benefits(call).data?.flatMap((part) => ("modules" in part ? (part.modules ?? []) : [])) ?? [];
    const { total: saved = 0 } = savingsOf(call);
    // Without this a new member would read that the membership pays for itself next to savings of
    // 0.
    const isFresh = isIn && saved === 0;
    return {
      title: isFresh
        ? say("It starts with your next order", "تبدأ من طلبك القادم")
        : isIn
          ? say("It pays for itself", "عضوية تدفع ثمنها")
          : say("It would pay for itself", "عضوية تعوّض ثمنها"),
      savingsTitle: isFresh
        ? say("You've saved so far", "وفّرت حتى الآن")
        : isIn
          ? say("You've saved this year", "وفّرت هذه السنة")
          : say("You'd have saved this year", "كنت ستوفر هذه السنة"),
      savings: saved,
      savingsBgImageUrl: bannerPicture("members-save", "cover", call),
      savingsButtonText: say("See how", "اعرف كيف"),
      pageTitle: say(
        "Free delivery on <b>every express order</b>, and thousands of things for less.",
        "توصيل مجاني على <b>كل طلب سريع</b>، وآلاف المنتجات بسعر أقل.",
      ),
      imgUrl: bannerPicture("members-save", "hero", call),
      cms: {
        canonical_url: "/zarnone",
        data: [
          section([
            {
              type: "bannerModuleStrip",
              outerSpacing: { top: 0 },
              banners: [campaignBanner(isNew ? "members-save" : "members-year", "hero", call, "members")],
            },
          ]),
          ...(member ? [section([{ type: "vipSavingsModule" }])] : []),
          section([
            {
              type: "bannerModuleStrip",
              banners: [campaignBanner("members-coffee", "wide", call, "members")],
            },
            ...others,
          ]),
        ],
      },
      ...(!isIn && {
        planCode,
        isTrialValid,
        footerNote: note,
        buttons: [button("/create", text)],
        defaultPaymentDetails: paymentOf(call, member),
      }),
      // Who comes back and still has not joined hears of it twice. The page asks again for the savings that it shows.
      ...(!isIn &&
        member &&
        member.subscriptions.length === 0 &&
        member.visits >= 3 &&
        member.visits <= 6 && {
          partnerPopUp: {
            specialPlanBanner: tileOf(call, planCode, days),
            planCode,
            isTrialValid,
            defaultPaymentDetails: paymentOf(call, member),
            buttons: [button("/create", text)],
          },
        }),
    };
  },

  // Works for guests too. The subscribe button repeats the offer's text, so the referral code has
  // to be in this request's query as well, or the button promises 30 days instead of 60.
  payment: (call) => {
    const say = speakTo(call);
    return {
      button: {
        subscribe: button("/create", offerOf(call).text),
        update: button("/create", say("Use this from now on", "استخدمها من الآن")),
      },
      footerNote: say(
        "Your bank may show a payment of 1, which never leaves your account.",
        "قد يعرض البنك عملية بقيمة 1 لا تُخصم من حسابك.",
      ),
      selectCardTopImageUrl: bannerPicture("members-save", "strip", call),
      selectCardTopImageRatio: ratioOf("strip"),
      addCardTopImageUrl: bannerPicture("members-save", "strip", call),
      addCardTopImageRatio: ratioOf("strip"),
    };
  },

  // Serves joining and changing alike. For a member the buttons and notes speak of a change at the
  // next renewal, for others of the offer.
  availablePlans: (call) => {
    const say = speakTo(call);
    const member = memberHere(call);
    // Undefined for a guest and empty for a customer without a plan. Both are falsy, and the
    // choices below treat them the same.
    const own = member?.planCode;
    // The plan selected at first is one that the customer doesn't have: with the yearly plan it is
    // the monthly one, and without a plan it is the first in the list.
    const first = plans.find(({ code }) => code !== own)?.code;
    // For those without a plan this date means nothing, but the sentence with it is shown only to
    // members.
    const renewal = dateText(member?.renewsAt ?? 0, call);
    return {
      note: say("Prices include VAT.", "الأسعار شاملة ضريبة القيمة المضافة."),
      defaultPaymentDetails: paymentOf(call, member),
      plans: plans.map((plan) => {
        const { code, name } = plan;
        const { isTrialValid, days, text, note } = offerOf(call, code);
        const price = priceOfPlan(plan, call.country, call.language);
        // Nothing is due before the renewal because a change keeps renewsAt and takes effect once
        // the running days are over.
        const change = say(
          `${price} from ${renewal}. Until then you pay nothing.`,
          `${price} ابتداءً من ${renewal}، ولا تدفع شيئًا قبل ذلك.`,
        );
        // After a used trial the days are 0, so the picture's address ends in 0.png rather than in
        // 30.png or 60.png.
        return {
          planCode: code,
          isSelected: code === first,
          isSubscribed: code === own,
          isTrialValid,
          buttonText: own ? say("Change to this plan", "الانتقال إلى هذه الباقة") : text,
          footerNote: `${name[call.language]}. ${own ? change : note}`,
          bannerConfig: {
            imageUrl: tileOf(call, code, days),
            aspectRatio: 62,
            collapsedPct: 0.42,
          },
        };
      }),
      buttons: [
        button("/create", say("Join", "انضم")),
        ...(own ? [button("/cancel", say("Leave Zarn One", "مغادرة زارن ون"), quiet)] : []),
      ],
    };
  },

  // Needs a signed-in customer, unlike the pages that use memberHere. It has two faces: an
  // invitation to come back for those without a plan, and the running membership with its invoice
  // for members.
  manageMembership: (call) => {
    const say = speakTo(call);
    const member = memberOf(call);
    const plan = findPlan(member.planCode);
    if (!plan) {
      // Proposes the plan that was asked for last. Without any subscription the code is undefined,
      // and offerOf takes the yearly plan.
      const { planCode, isTrialValid, text, note } = offerOf(call, member.subscriptions.at(-1)?.planCode);
      return {
        pageTitle: say("You can come back <b>whenever you like</b>.", "يمكنك العودة <b>متى شئت</b>."),
        imgUrl: bannerPicture("members-save", "card", call),
        planCode,
        isTrialValid,
        footerNote: note,
        defaultPaymentDetails: paymentOf(call, member),
        buttons: [button("/create", member.hasTried ? say("Join again", "انضم مجددًا") : text)],
      };
    }
    const renewal = dateText(member.renewsAt, call);
    // The price is that of the plan chosen now, while the date is the end of the days already
    // running. After a change in the trial the title therefore reads free until the old date, then
    // the new price.
    const price = priceOfPlan(plan, call.country, call.language);
    return {
      pageTitle: `<b>${plan.name[call.language]}</b>`,
      imgTitle: member.isTrial
        ? say(`Free until ${renewal}, then ${price}`, `مجانًا حتى ${renewal}، ثم ${price}`)
        : say(`${price}, next on ${renewal}`, `${price}، الدفعة القادمة ${renewal}`),
      imgUrl: bannerPicture("members-save", "card", call),
      defaultPaymentDetails: paymentOf(call, member),
      ...invoiceOf(call, member),
      buttons: [
        button("/update-payment", say("Change the card", "تغيير البطاقة"), outlined),
        button("/all-plans", say("Change the plan", "تغيير الباقة"), outlined),
        button("/pdf-link", say("See the invoice", "عرض الفاتورة"), quiet),
        button("/cancel", say("Leave Zarn One", "مغادرة زارن ون")),
      ],
    };
  },

  // Two steps, first what would be lost and then the question why. Showing them ends nothing; the
  // plan is cleared by the cancel request.
  cancelMembership: (call) => {
    const say = speakTo(call);
    // A guest gets no plan code here, and the sentence about the days left is dropped.
    const { planCode, renewsAt = 0 } = memberHere(call) ?? {};
    const until = dateText(renewsAt, call);
    const { total = 0 } = savingsOf(call);
    const saved = priceWords(fils(total), call.country)[call.language];
    // Used on both steps. On the first it is the filled button, on the second it takes the quiet
    // look and leaving is the filled one.
    const stay = button("/continue", say("Stay a member", "البقاء عضوًا"));
    // The title is put together from the sentences that apply. Savings of 0 and a missing plan are
    // falsy and get filtered out, so at least the sentence about delivery remains.
    return {
      pages: [
        {
          pageType: "info",
          title: [
            total && say(`You've saved <b>${saved}</b> this year.`, `وفّرت <b>${saved}</b> هذه السنة.`),
            say("Without Zarn One delivery costs again.", "بدون زارن ون يعود التوصيل مدفوعًا."),
            planCode &&
              say(
                `The days that you have left, until <b>${until}</b>, are lost.`,
                `تفقد أيامك المتبقية حتى <b>${until}</b>.`,
              ),
          ]
            .filter(Boolean)
            .join(" "),
          imgUrl: bannerPicture("members-save", "card", call),
          stickyButtons: [stay, button("/cancel", say("Leave all the same", "المغادرة على أي حال"), quiet)],
        },
        {
          pageType: "survey",
          title: say("Why are you leaving?", "ما سبب مغادرتك؟"),
          stickyButtons: [
            button("/confirm-cancel", say("Leave now", "المغادرة الآن")),
            { ...stay, ...quiet },
          ],
        },
      ],
    };
  },

  // Holds the words around the savings but no amounts: those come from the savings route, which
  // takes the year. The placeholder in the text stays as it is here.
  savings: (call) => {
    const say = speakTo(call);
    const info = (experience: string) => ({ icon: pictures.switcher(experience), experience });
    // Takes the first of each month, which exists in all twelve; the year has no effect on the
    // names.
    const months = Array.from({ length: 12 }, (_, month) =>
      new Intl.DateTimeFormat(call.language === "ar" ? "ar-AE" : "en-GB", { month: "short" }).format(
        new Date(2026, month, 1),
      ),
    );
    // Only members are told that it has saved them something. The currency is named just for the
    // Emirates, elsewhere the subtitle is empty.
    return {
      title: isMember(call)
        ? say("Zarn One has saved you", "وفّرت لك زارن ون")
        : say("Zarn One would have saved you", "كانت زارن ون ستوفر لك"),
      titleFontSize: 18,
      months,
      maxBarHeight: 120,
      breakdownTitle: say("Month by month", "شهرًا بشهر"),
      breakdownSubtitle: call.country === "AE" ? say("in dirhams", "بالدرهم") : "",
      mpInfo: {
        shop: info("zarn"),
        groceries: info("daily"),
        food: info("food"),
        quick: info("zarninstant"),
      },
      savingsText: say(
        "<b>[placeholder]</b> on delivery and prices",
        "<b>[placeholder]</b> على التوصيل والأسعار",
      ),
      noSavingsText: say("Nothing this month", "لا شيء هذا الشهر"),
      savingsPushText: say("Order now", "اطلب الآن"),
      buttons: [button("/ok", say("Good to know", "حسنًا"))],
    };
  },

  referrals: (call) => {
    const say = speakTo(call);
    // A join date that can't be read gives NaN. That fails the comparison below, so the customer
    // counts as new, with no friends.
    const age = Date.now() - Date.parse(customerOf(call).joinDate ?? "");
    // Who has just joined has brought nobody yet.
    const friends = age > 30 * 24 * 60 * 60 * 1000 ? 2 : 0;
    // The key has to be the name of a field in dynamicData, as that is where the tile's number is.
    const tile = (title: string, key: string, icon: string) => ({
      title,
      key,
      iconUrl: pictures.emoji(icon),
      borderColor: "#CDC1FA",
      backgroundColor: "#F6F3FF",
    });
    // The days earned follow from the friends at 30 each: two friends make 60, none make 0.
    return {
      title: say("60 days free for them, 30 for you", "60 يومًا مجانًا لهم و30 لك"),
      headerImageUrl: bannerPicture("members-invite", "wide", call),
      headerImageRatio: ratioOf("wide"),
      stats: {
        rows: [
          [
            tile(say("Friends who joined", "أصدقاء انضموا"), "referredCount", "1f46b"),
            tile(say("Free days earned", "أيام مجانية كسبتها"), "totalDaysEarned", "1f381"),
          ],
        ],
      },
      dynamicData: { referredCount: friends, totalDaysEarned: 30 * friends },
      referralCode: issueCode(call),
      referralMessage: say(
        "Join me on Zarn One: delivery is free, and so are your first 60 days.",
        "انضم إليّ في زارن ون: التوصيل مجاني، وأول 60 يومًا أيضًا.",
      ),
      referralCodeCopyText: say("Copy", "نسخ"),
      referralCodeCopiedText: say("Copied", "تم النسخ"),
      buttons: [
        button("/whatsapp", "WhatsApp", { color: "#17753A", borderColor: "#17753A", textColor: white }),
        button("/share", say("Share", "مشاركة"), quiet),
      ],
    };
  },

  // The 60 and 30 are written out in the text, so they have to change along with trialDays.
  referralsOverlay: (call) => {
    const say = speakTo(call);
    return {
      title: say("Did a friend invite you?", "هل دعاك صديق؟"),
      subTitle: say("Their code makes your start longer.", "رمزه يمنحك بداية أطول."),
      benefitsMessage: say("60 days free, not 30", "60 يومًا مجانًا بدلًا من 30"),
      button: button("", say("Continue", "متابعة")),
    };
  },

  // The code in the query picks the partner. The voucher is there only if this customer has
  // claimed it, because the claim route stores it in the member's vouchers under the same campaign
  // code.
  offers: (call) => {
    const say = speakTo(call);
    const code = call.query.get("campaignCode") ?? "";
    // Own keys only, so a code such as toString finds no partner.
    const partner = Object.hasOwn(partners, code) ? partners[code as keyof typeof partners] : undefined;
    // Fails the request as a whole, even if other pages were asked for with it.
    if (!partner) throw notFound();
    const { en, ar } = partner.name;
    return {
      bodyImageUrl: bannerPicture("members-coffee", "wide", call),
      exclusiveVoucherCode: memberHere(call)?.vouchers.get(code),
      claimCodeButton: button("", say("Get my code", "احصل على رمزي")),
      partnerButton: {
        ...button("", say(`Go to ${en}`, `الذهاب إلى ${ar}`), outlined),
        link: partner.link,
      },
      codeCopyText: say("Copy", "نسخ"),
      codeCopiedText: say("Copied", "تم النسخ"),
      cms: {
        canonical_url: `/zarn-one-offers/${code}`,
        data: [
          section([
            {
              type: "expandableTextModule",
              title: say("A coffee on us, every week", "قهوة مجانية كل أسبوع"),
              canonicalUrl: "/zarn-one-offers",
              rows: [
                {
                  header: say("How it works", "كيف تستخدمها"),
                  body: say(
                    "Get your code, copy it, and enter it when you order. It holds for a month.",
                    "احصل على رمزك وانسخه وأدخله عند الطلب. الرمز صالح لمدة شهر.",
                  ),
                  isCollapsed: false,
                },
              ],
            },
          ]),
        ],
      },
    };
  },

  // The account's entry to the membership, the same for members and others. The mark in the pill's
  // title shows where the icon belongs, which comes in a field of its own.
  account: (call) => {
    const say = speakTo(call);
    return {
      headerButton: { title: say("Zarn One", "زارن ون"), icon: pictures.emoji("1f451"), color: "#FFF3C4" },
      headerPill: {
        title: say("Free delivery [icon]", "توصيل مجاني [icon]"),
        icon: pictures.emoji("1f451"),
        color: "#FFF3C4",
        animation: `${cdn}/animation/${call.language}/arrow.json`,
      },
      cms: {
        data: [
          section([
            {
              type: "bannerModuleStrip",
              banners: [campaignBanner("members-save", "strip", call, "account")],
            },
          ]),
        ],
      },
    };
  },
  // The banner that advertises joining is left out for members. The two messages stay for both.
  cart: (call) => {
    const say = speakTo(call);
    return {
      ...(!isMember(call) && {
        topBannerImageUrl: `${cdn}/animation/${call.language}/members.json`,
        topBannerImageRatio: 44.44,
        topBannerLink: "/zarnone",
      }),
      freeInvoiceMessage: say("Free with Zarn One", "مجانًا مع زارن ون"),
      cheaperInvoiceMessage: say("Less with Zarn One", "أقل مع زارن ون"),
    };
  },
  // Stepping past the offer stays possible: the quiet button goes on to the checkout.
  cartOverlay: (call) => {
    const say = speakTo(call);
    return {
      title: say("Your delivery could be free", "يمكن أن يكون توصيلك مجانيًا"),
      buttons: [
        button("/all-plans", say("See the plans", "عرض الباقات")),
        button("/continue", say("Go to checkout", "متابعة الدفع"), quiet),
      ],
    };
  },
  // Icons and small texts that don't belong to one page. Who isn't a member can still use a
  // friend's code, and that includes guests and those who left.
  misc: (call) => ({
    bwIcon: pictures.emoji("1f451"),
    zarnColorIcon: logo,
    colorIcon: pictures.emoji("1f451"),
    landingPageIcon: logo,
    homepageIcon: logo,
    homepageIconRatio: 340,
    showHomepageIcon: true,
    toastIcon: pictures.emoji("1f451"),
    gradientBgImage: `${cdn}/ground/plum.png`,
    checkoutRadioIcon: `${cdn}/animation/${call.language}/arrow.json`,
    arrowAnimation: `${cdn}/animation/${call.language}/arrow.json`,
    pdpLinkText: "[icon]",
    pdpLinkUrl: "/zarnone",
    isReferralEligible: !isMember(call),
    referralPrompt: { en: "Did a friend invite you?", ar: "هل دعاك صديق؟" }[call.language],
  }),
};
