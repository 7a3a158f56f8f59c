/*
 * Gathers the quick shop's routes into one table and answers those for settings and payment
 * itself. Routes for the session, orders and referrals are spread in first, so a path written
 * again further down would replace theirs. The popups about products go through answer, which
 * reads the fields and wraps the result as JSON, while their content comes from ./details.
 * Settings and payment depend on who is calling.
 */
import type { InstantPaymentConfig } from "../../marketplaces/instant/cart/InstantCartService";
import type { InstantConfigData } from "../../marketplaces/instant/config/InstantConfigService";
import { PaymentMethods } from "../../src/payment/PaymentMethods";
import { currentAccount } from "../accounts";
import { amountOf } from "../cart/money";
import { creditsLeft } from "../credits";
import { isDeviceVerified } from "../deviceVerification";
import { type Call, type Fields, json, type Routes, readFields } from "../http";
import { isMember } from "../membership/members";
import { bannerPicture, campaignBanner, speakTo } from "../pages/pieces";
import { pictures } from "../pictures/addresses";
import { afterAdding, bundleDetails, discountDetails, freebieDetails, picks } from "./details";
import { routes as orders } from "./orderRoutes";
import { routes as referrals } from "./referrals";
import { routes as session } from "./session";

/**
 * Texts follow the caller's language, and the banner for Zarn One depends on membership: members
 * get one picture, others the one that invites them to save. The rest is the same for both.
 */
function config(call: Call): InstantConfigData {
  const say = speakTo(call);
  return {
    onboarding: {
      onboardingKey: "tips-after-the-order",
      popUp: {
        title: say("Thank your rider on the way", "اشكر المندوب وهو في الطريق"),
        imageUrl: pictures.emoji("1f6f5"),
        desc: say(
          "You can now tip <b>after</b> you have ordered, too.",
          "يمكنك الآن إعطاء الإكرامية <b>بعد</b> الطلب أيضًا.",
        ),
        ctaText: say("Order something", "اطلب شيئًا"),
        ctaUrl: "/page/trending",
        closeText: say("Good to know", "من الجيد معرفة ذلك"),
      },
    },
    account: {
      referrals: {
        menuItem: { icon: pictures.emoji("1f91d"), title: say("Invite friends", "ادعُ أصدقاءك") },
        bannerImage: bannerPicture("little-things", "strip", call),
        bannerCode: "account-referrals",
        url: "/referrals",
      },
      vip: {
        menuItem: { icon: pictures.emoji("1f451"), title: say("Zarn One", "زارن ون") },
        bannerImage: bannerPicture(isMember(call) ? "members-year" : "members-save", "strip", call),
        bannerCode: "account-vip",
        url: "/zarnone",
      },
      additionalMenuItems: [
        {
          icon: pictures.emoji("1f4e6"),
          title: say("Giving something back", "إرجاع المنتجات"),
          url: "/returns",
        },
      ],
      cms: [
        {
          modules: [
            {
              type: "bannerModuleStrip",
              outerSpacing: { top: 12, bottom: 12 },
              banners: [campaignBanner("members-save", "strip", call, "instant-account")],
            } as object,
          ],
        },
      ],
    },
  };
}

/**
 * Turns a function of fields and call into a route handler, so that those functions needn't know
 * about requests or JSON. A notFound thrown inside passes through, as nothing here catches it.
 */
const answer = (answerOf: (fields: Fields, call: Call) => object) => (call: Call) =>
  json(answerOf(readFields(call), call));

/** The quick shop's cart, what explains its products, and what it adds to the account. */
export const routes: Routes = {
  ...session,
  ...orders,
  ...referrals,
  "GET /_svc/catalog/instant-picks": (call) => json({ results: picks(call) }),
  "POST /_svc/catalog/post-atc-cms": answer(afterAdding),
  "POST /_svc/instant/discount/details": answer(discountDetails),
  "POST /_svc/instant/bundle/details": answer(bundleDetails),
  "POST /_svc/instant/freebie/details": answer(freebieDetails),
  "POST /_svc/instant/config": (call) => json(config(call)),

  "GET /_svc/mp-payment-public/config": (call) => {
    // A guest gets a balance of 0 and an unverified device without either being looked up, because
    // both tests stop at isCustomer.
    const isCustomer = currentAccount(call) !== undefined;
    // satisfies checks the names and types against what the shop's pages expect, at compile time
    // only.
    return json({
      zarn_credits_balance: isCustomer ? amountOf(creditsLeft(call)) : 0,
      is_device_verified: isCustomer && isDeviceVerified(call),
      available_payment_methods: [PaymentMethods.CC, PaymentMethods.APPLE_PAY, PaymentMethods.COD],
    } satisfies InstantPaymentConfig);
  },
};
