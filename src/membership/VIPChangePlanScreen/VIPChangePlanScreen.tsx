/*
 * Lists the plans on offer as a radio group and lets the customer subscribe to one or go on to
 * cancel. The page from useOffers supplies plans, buttons and note, while the customer's choice
 * lives in local state and is checked against that page on every render. The selected plan is
 * therefore derived, not stored, and it feeds the subscription button. That button reports to the
 * handlers of useSubscriptionEnd, whose close also serves the header and the hardware back button.
 * A membership change announced through EventEmitter loads the page again.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { Alert, BackHandler } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { Image } from "../../kit/Image";
import { ScreenView } from "../../kit/ScreenView";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import { EventEmitter } from "../../links/EventEmitter";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenProps } from "../../navigation/screens";
import { useAppSelector, useAppStore } from "../../store/AppHooks";
import { ScreenState } from "../../store/states";
import { fill } from "../../theme/fill";
import { present } from "../../utils/present";
import { toTitleCase } from "../../utils/toTitleCase";
import { ctas } from "../ctas";
import { membershipParams } from "../membershipParams";
import { ReferralRow } from "../ReferralRow";
import { ScreenHeader } from "../ScreenHeader";
import { StickyFooter } from "../StickyFooter";
import { styles } from "../styles";
import { TouchpointButton } from "../TouchpointButton";
import type { VIPTouchpointButton } from "../TouchpointPages";
import { loadPage, useOffers } from "../usePage";
import { useSubscriptionEnd } from "../useSubscriptionEnd";
import { VIPPlanSelect } from "../VIPPlanSelect";
import { VIPSubscriptionButton } from "../VIPSubscriptionButton";

export interface VIPChangePlanScreenProps extends ScreenProps {
  /**
   * Goes out as pcurl with the opening event and is handed on to the subscription button.
   */
  source?: string;
  /** Where the customer was going before. */
  onClose?: () => void;
}

/** The plans to choose from. */
export function VIPChangePlanScreen({ navigator, source, onClose }: VIPChangePlanScreenProps) {
  const store = useAppStore();
  const background = useAppSelector(({ customer }) => customer.loyalty?.banners?.misc?.gradientBgImage);
  const page = useOffers((parameters) => loadPage("availablePlans", parameters));
  const { contents = {}, screenState, errorView, changeScreenState } = page;
  const { note } = contents;
  const plans = present(contents.plans);
  // The fallback makes this a string in every case, so the comparison with chosen?.referralCode
  // below fails as long as nothing has been chosen.
  const referralCode = useAppSelector(({ customer }) => customer.loyalty?.referralCode) || "";
  /** Holds on the next page, too, if that has the plan. With a friend's code that begins with a choice of its own. */
  const [chosen, setChosen] = useState<{ planCode: string; referralCode: string }>();
  // A choice counts only while the current page lists its plan and doesn't mark it as subscribed.
  // If B was chosen and a reload brings B with isSubscribed true, this turns false and the page's
  // own preselection applies again.
  const isOffered = plans.some(
    ({ planCode, isSubscribed }) => planCode === chosen?.planCode && isSubscribed !== true,
  );
  // The customer's choice wins over the page's preselection, but only under the referral code it
  // was made with. Say the page preselects A and the customer picks B with code X: B stays
  // selected until the code becomes Y, then A is back. Without a choice or a preselected plan this
  // is undefined, and so is plan.
  const selectedPlan =
    isOffered && chosen?.referralCode === referralCode
      ? chosen.planCode
      : plans.find(({ isSelected }) => isSelected === true)?.planCode;
  const choose = (planCode: string | undefined) => {
    // What the page begins with is nobody's choice yet.
    if (planCode && planCode !== selectedPlan) setChosen({ planCode, referralCode });
  };
  const plan = selectedPlan ? plans.find(({ planCode }) => planCode === selectedPlan) : undefined;
  // The caller's onClose runs before the modal is dismissed.
  const end = useSubscriptionEnd(() => {
    onClose?.();
    void navigator.dismissModal();
  });

  // Loyalty is read from the store at the moment of sending, not through a selector. A later
  // change of loyalty thus sends no second event; a new source does.
  useEffect(() => {
    const { loyalty } = store.getState().customer;
    AnalyticsZAT.track("explorebenefits_zarnone", { ...membershipParams(loyalty), pcurl: source });
  }, [store, source]);
  // Returning false passes the press on to the next handler, which matters when another screen
  // lies on top of this one. Returning true tells React Native that the press has been dealt with.
  const goBack = useEffectEvent(() => {
    if (!navigator.screenIsCurrentlyVisible()) return false;
    end.close();
    return true;
  });
  // The listener is added once per mount, and goBack, being an effect event, still sees the
  // navigator and end of the latest render. Without the removal it would go on answering presses
  // after this screen is gone.
  useEffect(() => {
    const subscription = BackHandler.addEventListener("hardwareBackPress", () => goBack());
    return () => subscription.remove();
  }, []);

  // A subscription from another screen has begun: the plans are others now.
  const reload = useEffectEvent(() => {
    // Once end.hasLeft() is true, the event no longer starts a load for this page.
    if (!end.hasLeft()) void page.reload();
  });
  useEffect(() => {
    const subscription = EventEmitter.onVipMembershipChanged(() => reload());
    return () => subscription.remove();
  }, []);

  // Runs only after the alert has been confirmed. It ends nothing by itself: it tracks the wish
  // and opens the cancellation screen.
  const cancel = () => {
    AnalyticsZAT.track("cancel_membership_zarnone", membershipParams(store.getState().customer.loyalty));
    void oneAtATime(navigator).push({ screen: "zarn.VIPCancelMembershipScreen" });
  };
  // The first button has no onPress, so it merely closes the alert; only the second leads on to
  // cancel.
  const askToCancel = () =>
    Alert.alert("", I18n.t("cancel_subscription_confirmation"), [
      { text: I18n.t("alert_cancel"), style: "cancel" },
      { text: I18n.t("alert_ok"), onPress: cancel },
    ]);
  // Draws two kinds of button, the one that subscribes and the one that cancels. A button with
  // another cta yields null and leaves no trace in the footer.
  const renderButton = (button: VIPTouchpointButton, index: number) => {
    // The selected plan's own text comes before the button's. If the plan says "Start trial" and
    // the button "Join", the title is "Start trial", and it changes as another plan is picked.
    if (button.cta === ctas.create) {
      return (
        <VIPSubscriptionButton
          key={index}
          buttonTitle={plan?.buttonText || button.text}
          footerNote={plan?.footerNote}
          navigator={navigator}
          planCode={selectedPlan}
          isTrialValid={plan?.isTrialValid}
          defaultPaymentDetails={contents.defaultPaymentDetails}
          eventType="join_zarnone"
          source={source}
          isOutdated={page.isOutdated}
          changeScreenState={changeScreenState}
          onSuccess={end.onSuccess}
          onFailure={end.onFailure}
          onVerifyRequiredInfo={() => void page.reload()}
        />
      );
    }
    // The subscription button shares this screen state through changeScreenState, so cancelling is
    // blocked whenever either the page or that button has set something other than SUCCESS.
    return button.cta === ctas.cancel ? (
      <TouchpointButton
        key={index}
        button={button}
        isGrey
        disabled={screenState !== ScreenState.SUCCESS}
        onPress={askToCancel}
      />
    ) : null;
  };
  // A plan is drawn as selected only if it has a code: without that check, a plan lacking one
  // would equal an undefined selectedPlan and look chosen. The selection mark appears from two
  // plans up, and plans already subscribed to are disabled.
  return (
    <ScreenView offsetHeader="none" isKeyboardAware>
      <ScreenHeader title={toTitleCase(I18n.t("explore_benefits"))} onClose={end.close} />
      <FeedbackView state={screenState} errorView={errorView} offsetHeader="none">
        {() => (
          <>
            {background ? <Image source={{ uri: background }} resizeMode="cover" style={fill} /> : null}
            <ScrollView
              offsetHeader="none"
              accessibilityRole="radiogroup"
              style={styles.clear}
              contentContainerStyle={styles.plans}
            >
              {plans.map(({ planCode, bannerConfig = {}, isSubscribed, isTrialValid, footerNote }, index) => (
                <VIPPlanSelect
                  key={planCode ?? index}
                  imageUrl={bannerConfig.imageUrl}
                  ratio={bannerConfig.aspectRatio}
                  collapsedPct={bannerConfig.collapsedPct}
                  label={footerNote || planCode}
                  planCode={planCode}
                  isTrialValid={isTrialValid}
                  isSelected={planCode !== undefined && planCode === selectedPlan}
                  showSelection={plans.length > 1}
                  disabled={isSubscribed}
                  selectPlan={choose}
                />
              ))}
              {note ? (
                <Text allowFontScaling style={styles.note}>
                  {note}
                </Text>
              ) : null}
            </ScrollView>
            <StickyFooter>
              {present(contents.buttons).map(renderButton)}
              {plan?.footerNote ? (
                <Text allowFontScaling style={styles.note}>
                  {plan.footerNote}
                </Text>
              ) : null}
              <ReferralRow navigator={navigator} place="explore benefits" />
            </StickyFooter>
          </>
        )}
      </FeedbackView>
    </ScreenView>
  );
}
