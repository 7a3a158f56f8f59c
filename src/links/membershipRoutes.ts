/*
 * Opens the membership's screens for links to its landing page, savings, referrals and partner
 * offers. Routes compare the normalized path alone, so a query never decides the match; it reaches
 * a screen only through params. The landing route pushes its screen directly, while the others go
 * through toMember, which puts the sign-in step before the push.
 */
import { decodePart } from "./parseLink";
import { aimedAt, behindSignIn, type Route, type RoutedLink } from "./RoutedLink";

export const membershipPaths = {
  landing: ["/zarnone", "/zarn-one"],
  /** The start of the link that members send to their friends. */
  invitation: "/zarn-one?referral=",
  savings: "/zarn-one-savings",
  referrals: "/zarn-one-referrals",
  /** With a campaign's code behind it. */
  partnerOffer: "/zarn-one-offers/",
};

/**
 * partnerOffer ends in a slash and normalized paths don't, so the address without a code matches
 * no route here. "/zarn-one-offers/A%20B" gives the code "A B".
 */
const { landing, savings, referrals, partnerOffer } = membershipPaths;

/**
 * A missing source becomes "/"; an empty one stays empty.
 */
const sourceOf = ({ event }: RoutedLink) => String(event.trackingParams?.source ?? "/");

const toMember = (matches: Route["matches"], open: Route["open"]): Route => ({
  matches,
  tab: aimedAt,
  open: (link) => {
    // The tab is switched before sign-in is asked for; only the push waits.
    link.navigator.switchToTab(link.tabIndex);
    behindSignIn(link, () => open(link));
  },
});

/** The membership's own page is for everybody; what it has brought is a member's. */
export const membershipRoutes: readonly Route[] = [
  {
    matches: ({ path }) => landing.includes(path),
    tab: aimedAt,
    open: (link) => {
      link.navigator.switchToTab(link.tabIndex);
      // "/zarn-one?referral=AB1" has the path "/zarn-one", so it lands here with "AB1" in params.
      void link.navigator.push({
        screen: "zarn.VIPSubscriptionScreen",
        passProps: { source: sourceOf(link), linkReferralCode: link.params.referral },
      });
    },
  },
  toMember(
    ({ path }) => path === savings,
    (link) =>
      void link.navigator.push({
        screen: "zarn.VIPSavingsOverviewScreen",
        passProps: { source: sourceOf(link) },
      }),
  ),
  toMember(
    ({ path }) => path === referrals,
    (link) =>
      void link.navigator.push({ screen: "zarn.VIPReferralsScreen", passProps: { source: sourceOf(link) } }),
  ),
  toMember(
    ({ path }) => path.startsWith(partnerOffer),
    ({ navigator, path }) =>
      void navigator.push({
        screen: "zarn.VIPOffersScreen",
        passProps: { campaignCode: decodePart(path.slice(partnerOffer.length)) },
      }),
  ),
];
