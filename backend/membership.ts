/*
 * Answers the app's questions about membership: whether the customer is a member, and what the
 * places that promote it should show. Each place has a function that builds its texts, pictures
 * and links from the call, so the language is chosen anew for each request. The touchpoints route
 * calls just the functions that the request names and returns their results under the same names.
 */
import type { CustomerMembership, MembershipBanners } from "../src/account/CustomerLoyalty";
import type { VIPTouchpointPage } from "../src/membership/VIPService";
import { type Call, json, type Routes } from "./http";
import { bannerPicture } from "./pages/pieces";
import { cdn, pictures } from "./pictures/addresses";

/** What the membership says about itself in the places of the app that ask. */
const pages: Record<string, (call: Call) => VIPTouchpointPage | MembershipBanners[keyof MembershipBanners]> =
  {
    // Takes the whole call, as bannerPicture needs it, where the other places need only the
    // language.
    landing: (call) => ({
      title: { en: "Zarn One pays for itself", ar: "زارن ون يوفر أكثر مما يكلف" }[call.language],
      savingsTitle: { en: "Saved per member last month", ar: "ما وفّره كل عضو الشهر الماضي" }[call.language],
      savings: 240,
      savingsBgImageUrl: bannerPicture("members-save", "cover", call),
      savingsButtonText: { en: "See how", ar: "اعرف كيف" }[call.language],
    }),
    // The text is sent with "[icon]" still in it, in both languages, and the icon's address goes
    // beside it.
    account: ({ language }) => ({
      headerButton: {
        title: { en: "Zarn One", ar: "زارن ون" }[language],
        icon: pictures.emoji("1f451"),
        color: "#FFF3C4",
      },
      headerPill: {
        title: { en: "Free delivery [icon]", ar: "توصيل مجاني [icon]" }[language],
        icon: pictures.emoji("1f451"),
        color: "#FFF3C4",
        animation: `${cdn}/animation/${language}/arrow.json`,
      },
    }),
    // The banner is an animation file with its own version for each language. Its link is written
    // out again in misc, so the two have to change together.
    cart: ({ language }) => ({
      topBannerImageUrl: `${cdn}/animation/${language}/members.json`,
      topBannerImageRatio: 44.44,
      topBannerLink: "/zarnone",
      freeInvoiceMessage: { en: "Free with Zarn One", ar: "مجانًا مع زارن ون" }[language],
      cheaperInvoiceMessage: { en: "Less with Zarn One", ar: "أقل مع زارن ون" }[language],
    }),
    misc: ({ language }) => ({
      bwIcon: pictures.emoji("1f451"),
      zarnColorIcon: `${cdn}/membership/logo.png`,
      colorIcon: pictures.emoji("1f451"),
      landingPageIcon: pictures.emoji("1f451"),
      checkoutRadioIcon: `${cdn}/animation/${language}/arrow.json`,
      arrowAnimation: `${cdn}/animation/${language}/arrow.json`,
      pdpLinkText: "[icon]",
      pdpLinkUrl: "/zarnone",
    }),
  };

/**
 * For "pages=cart,misc,other" the answer holds cart and misc; names that aren't known are left out
 * without an error. Without the parameter the answer is an empty object. Object.hasOwn keeps out
 * names that every object inherits, such as "toString".
 */
export const routes: Routes = {
  /** Nobody is a member yet. */
  "GET /_svc/mp-vip-api-v1/membership": () =>
    json({
      isLoyalCustomer: false,
      planCode: "",
      onTrialPeriod: false,
      referralCode: "",
      isCallbackEnabled: true,
    } satisfies CustomerMembership),

  "GET /_svc/mp-vip-api-v1/touchpoints": (call) =>
    json(
      Object.fromEntries(
        (call.query.get("pages") ?? "")
          .split(",")
          .flatMap((key) => (Object.hasOwn(pages, key) ? [[key, pages[key]?.(call)]] : [])),
      ),
    ),
};
