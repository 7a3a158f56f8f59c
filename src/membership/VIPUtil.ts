/*
 * Turns each way into a membership screen into one call on the navigator that is passed in. Pages
 * are pushed, the plans and the payment open as modals, and the entry of a referral code as an
 * overlay. The results of these calls are dropped, so a caller can't wait for a screen. A changed
 * card is reported through EventEmitter, and a test's configuration decides whether the membership
 * is offered at all.
 */
import { EventEmitter } from "../links/EventEmitter";
import type { AbTest } from "../marketplace/WhoamiData";
import { oneAtATime } from "../navigation/oneAtATime";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";

const options = { bottomTabs: { visible: false } };

/** Opens the screens of the membership. `source` is the page that the customer comes from. */
export class VIPUtil {
  static showLanding(navigator: ScreenNavigator, source: string, linkReferralCode?: string): void {
    void navigator.push({
      screen: "zarn.VIPSubscriptionScreen",
      passProps: { source, linkReferralCode },
      options,
    });
  }

  /** To join, or to change to another plan. */
  static showChangePlan(navigator: ScreenNavigator, source: string, onClose?: () => void): void {
    void navigator.showModal({ screen: "zarn.VIPChangePlanScreen", passProps: { source, onClose }, options });
  }

  static showChangePayment(navigator: ScreenNavigator, source: string): void {
    void navigator.showModal({
      screen: "zarn.VIPPaymentScreen",
      passProps: {
        isUpdatePayment: true,
        source,
        // Drops the title and text that the payment screen passes on success: the event carries
        // none, and its listener in the notices brings its own words.
        onSubscriptionSuccess: () => EventEmitter.vipPaymentChanged(),
      },
      options,
    });
  }

  static showManageMembership(navigator: ScreenNavigator): void {
    // What opens above it doesn't wait until this one has been there for a while.
    const above = oneAtATime({ ...navigator });
    void oneAtATime(navigator).showModal({
      screen: "zarn.VIPManageMembershipScreen",
      passProps: {
        // Both callbacks share the wrapper around a copy of the navigator, not the one that opens
        // this screen.
        showChangePayment: () => VIPUtil.showChangePayment(above, "/zarnone"),
        showChangePlan: () => VIPUtil.showChangePlan(above, "/zarnone"),
      },
    });
  }

  static showInvoice(navigator: ScreenNavigator, url: string | undefined, token: string | undefined): void {
    void navigator.push({
      screen: "zarn.PDFViewerScreen",
      passProps: { url, token, isInvoice: true },
      options: { bottomTabs: { visible: false, drawBehind: true } },
    });
  }

  static showSavings(navigator: ScreenNavigator, source: string): void {
    void navigator.push({ screen: "zarn.VIPSavingsOverviewScreen", passProps: { source }, options });
  }

  static showReferrals(navigator: ScreenNavigator, source: string): void {
    void navigator.push({ screen: "zarn.VIPReferralsScreen", passProps: { source }, options });
  }

  static showPartnerOffer(navigator: ScreenNavigator, campaignCode: string): void {
    void navigator.push({ screen: "zarn.VIPOffersScreen", passProps: { campaignCode }, options });
  }

  static showReferralsInputOverlay(navigator: ScreenNavigator, prefilledReferralCode?: string): void {
    void navigator.showOverlay({
      screen: "zarn.VIPReferralsInputOverlayScreen",
      passProps: { prefilledReferralCode },
      options,
    });
  }

  /** Whether the shop speaks of the membership; only a test can say that it doesn't. */
  static isPassEnabled({ zarn_pass: pass }: Readonly<Record<string, AbTest | undefined>>): boolean {
    // Without a test, a config or an `enabled` in it the membership is on. A value that is there
    // counts by its truthiness, so false or 0 turns it off.
    return Boolean(pass?.config?.enabled ?? true);
  }
}
