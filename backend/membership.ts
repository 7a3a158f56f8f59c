import type { CustomerMembership } from "../src/account/CustomerLoyalty";
import type { VIPTouchpointPage } from "../src/membership/VIPService";
import { type Call, json, type Routes } from "./http";
import { bannerPicture } from "./pages/pieces";

/** What the membership says about itself in the places of the app that ask. */
const pages: Record<string, (call: Call) => VIPTouchpointPage> = {
  landing: (call) => ({
    title: { en: "Zarn One pays for itself", ar: "زارن ون يوفر أكثر مما يكلف" }[call.language],
    savingsTitle: { en: "Saved per member last month", ar: "ما وفّره كل عضو الشهر الماضي" }[call.language],
    savings: 240,
    savingsBgImageUrl: bannerPicture("members-save", "cover", call),
    savingsButtonText: { en: "See how", ar: "اعرف كيف" }[call.language],
  }),
};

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
