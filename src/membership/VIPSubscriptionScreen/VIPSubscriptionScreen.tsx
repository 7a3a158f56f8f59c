/*
 * Shows the landing page's rows above its footer, reloads them when the membership or its payment
 * changes, and opens sheets over them. New contents go through `onceSeen` to `arrive`, which may
 * show the partner's offer and then, once, the overlay for a friend's code. Two refs steer this
 * without a redraw: whether that code is still due, and how many sheets are open.
 */
import { useEffect, useEffectEvent, useRef } from "react";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { ModuleRows } from "../../cms/ModuleRows";
import { FeedbackView } from "../../kit/FeedbackView";
import { ScreenView } from "../../kit/ScreenView";
import { ScrollView } from "../../kit/ScrollView";
import { EventEmitter } from "../../links/EventEmitter";
import { onceSeen } from "../../navigation/onceSeen";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useAppStore } from "../../store/AppHooks";
import { ScreenState } from "../../store/states";
import { membershipParams } from "../membershipParams";
import { ScreenHeader } from "../ScreenHeader";
import { loadPage, useOffers } from "../usePage";
import { VIPToast } from "../VIPToast";
import { VIPUtil } from "../VIPUtil";
import { withoutTabs } from "../withoutTabs";
import { LandingFooter } from "./LandingFooter";

export interface VIPSubscriptionScreenProps extends ScreenProps {
  /** The page that the customer comes from. */
  source?: string;
  /** A friend's code, which came with the link. */
  linkReferralCode?: string;
}

/** The membership's own page, for members and for who may become one. */
export const VIPSubscriptionScreen: ScreenComponent = (props: VIPSubscriptionScreenProps) => {
  const { navigator, source, linkReferralCode } = props;
  const store = useAppStore();
  const page = useOffers((parameters) => loadPage("landing", parameters));
  const { contents, screenState, errorView, changeScreenState, isQuiet } = page;
  // True only where a code came with the link. The first arrival or a failed load clears it, so
  // reloads don't bring the overlay back.
  const isReferralDue = useRef(Boolean(linkReferralCode));
  // A count and not a flag, because sheets can overlap: with two open, closing one goes from 2 to
  // 1 and still holds offers back.
  const sheets = useRef(0);
  /** For a sheet that is about to open over this page. */
  const counted = () => {
    // Counts at the call, so call it only while opening a sheet. Each sheet has to call its
    // `onClosed` exactly once; if it doesn't, the count stays above 0 and no further offer
    // appears.
    sheets.current += 1;
    return {
      onClosed: () => {
        sheets.current -= 1;
      },
    };
  };

  useEffect(() => {
    // Read straight from the store and not selected, so that a later change of loyalty doesn't
    // track the visit again.
    const { loyalty } = store.getState().customer;
    AnalyticsZAT.track("page_zarnone", { ...membershipParams(loyalty), pcurl: source });
  }, [store, source]);

  // The listeners below are registered once; the effect event lets them reach the `page` of the
  // latest render.
  const reload = useEffectEvent(() => void page.reload());
  const showCancelled = () =>
    void navigator.showOverlay({
      screen: "zarn.VIPCancelledOverlayScreen",
      passProps: { reopenCallback: showCancelled, ...counted() },
    });
  const tellCancelled = useEffectEvent(showCancelled);
  useEffect(() => {
    const subscriptions = [
      EventEmitter.onVipMembershipChanged(() => reload()),
      EventEmitter.onVipMembershipFailed(() => reload()),
      EventEmitter.onVipPaymentChanged(() => reload()),
      EventEmitter.onVipMembershipCancelled(() => {
        // The reload is only started here. `tellCancelled` counts its sheet in the same turn, so
        // an offer that arrives with the new contents finds the count at 1 and stays away.
        reload();
        tellCancelled();
      }),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);

  /** Each load brings its offer, but nobody wants one over another, or over a goodbye. */
  const showOffer = useEffectEvent(() => {
    // An empty object counts as no offer, just like a missing one.
    const data = contents?.partnerPopUp;
    if (!data || Object.keys(data).length === 0 || sheets.current > 0) return;
    void navigator.showOverlay({
      screen: "zarn.VIPPartnerOverlayScreen",
      passProps: {
        data,
        // Reopening loads the page again instead of showing the old data, so the offer returns
        // only if the new contents still have one.
        reopenCallback: () => void page.reload(),
        ...counted(),
      },
    });
  });
  const arrive = useEffectEvent(() => {
    // A quiet load holds back just the offer; a friend's code that is due is still shown.
    if (!isQuiet.current) showOffer();
    if (!isReferralDue.current) return;
    isReferralDue.current = false;
    VIPUtil.showReferralsInputOverlay(navigator, linkReferralCode);
  });
  // What `onceSeen` returns serves as the effect's cleanup, which React runs before newer contents
  // are handled and when the screen goes.
  useEffect(() => (contents ? onceSeen(navigator, () => arrive()) : undefined), [contents, navigator]);
  // A code that came to a page that didn't isn't offered later.
  useEffect(() => {
    if (screenState === ScreenState.ERROR) isReferralDue.current = false;
  }, [screenState]);

  // The toast stands outside `FeedbackView`, so it isn't tied to the state shown there and can
  // still speak while the page reloads or has failed.
  return (
    <ScreenView offsetHeader="none" isKeyboardAware>
      <ScreenHeader onBack={() => void navigator.pop()} />
      <FeedbackView state={screenState} errorView={errorView} offsetHeader="none">
        {() => (
          <>
            <ScrollView offsetHeader="none">
              <ModuleRows
                page={contents?.cms}
                navigator={navigator}
                canonicalUrl={contents?.cms?.canonical_url ?? "/zarnone"}
              />
            </ScrollView>
            <LandingFooter
              page={contents ?? {}}
              isOutdated={page.isOutdated}
              navigator={navigator}
              changeScreenState={changeScreenState}
            />
          </>
        )}
      </FeedbackView>
      <VIPToast />
    </ScreenView>
  );
};
VIPSubscriptionScreen.options = withoutTabs;
