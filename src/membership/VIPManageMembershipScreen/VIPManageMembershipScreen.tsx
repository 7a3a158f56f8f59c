/*
 * Shows a member the state of the membership and the buttons that the loaded page asks for. The
 * exported component wraps the inner one in OfMember; the inner one loads the page and draws it.
 * For each button, renderButton picks the look by its cta, and the actions table picks the effect,
 * except for subscribing, which VIPSubscriptionButton handles itself. Closing and the outcome of a
 * subscription go through useSubscriptionEnd, and a change of payment announced through
 * EventEmitter loads the page again.
 */
import { useEffect, useEffectEvent } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { FeedbackView } from "../../kit/FeedbackView";
import { Image } from "../../kit/Image";
import { ScreenView } from "../../kit/ScreenView";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import { EventEmitter } from "../../links/EventEmitter";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenProps } from "../../navigation/screens";
import { getPaymentMethodData } from "../../payment/getPaymentMethodData";
import { useAppStore } from "../../store/AppHooks";
import { ScreenState } from "../../store/states";
import { hasMembers } from "../../utils/hasMembers";
import { lastDigits } from "../../utils/lastDigits";
import { leftToRight } from "../../utils/leftToRight";
import { present } from "../../utils/present";
import { toSentenceCase } from "../../utils/toSentenceCase";
import { ctas } from "../ctas";
import { membershipParams } from "../membershipParams";
import { OfMember } from "../OfMember";
import { CenteredHtml, PagePicture } from "../PagePicture";
import { ScreenHeader } from "../ScreenHeader";
import { StickyFooter } from "../StickyFooter";
import { styles } from "../styles";
import { TouchpointButton } from "../TouchpointButton";
import type { VIPPaymentDetails, VIPTouchpointButton } from "../TouchpointPages";
import { loadPage, useContents } from "../usePage";
import { useSubscriptionEnd } from "../useSubscriptionEnd";
import { VIPSubscriptionButton } from "../VIPSubscriptionButton";
import { VIPToast } from "../VIPToast";
import { VIPUtil } from "../VIPUtil";

export interface VIPManageMembershipScreenProps extends ScreenProps {
  /**
   * Opens the change of payment, which this screen leaves to its caller. Without it, a press on
   * that button only sends the analytics event.
   */
  showChangePayment?: () => void;
  /**
   * Called after this screen's own close, when the member asks for all plans.
   */
  showChangePlan?: () => void;
}

/** What pays for the membership now. */
function CurrentPayment({ details }: { details: VIPPaymentDetails | undefined }) {
  // Details may be missing altogether. The label is still drawn then, but neither picture nor
  // digits follow it.
  const { ccType, ccMasked = "", paymentMethodCode } = details ?? {};
  // The card type is looked up in capitals, so "visa" is sought as "VISA". The payment method's
  // code serves only when there is no card type.
  const method = getPaymentMethodData(ccType?.toUpperCase() || paymentMethodCode);
  return (
    <View style={styles.line}>
      <Text allowFontScaling style={styles.grow}>
        {I18n.t("payment_method")}
      </Text>
      {hasMembers(details) ? (
        <Image
          source={method.image()}
          accessibilityLabel={ccType || method.text}
          resizeMode="contain"
          style={styles.brand}
        />
      ) : null}
      {ccMasked ? (
        <Text allowFontScaling style={styles.bold}>
          {leftToRight(lastDigits(ccMasked))}
        </Text>
      ) : null}
    </View>
  );
}

/** A member's own page: the card, the plan, the invoice, and the way out. */
export const VIPManageMembershipScreen = (props: VIPManageMembershipScreenProps) => (
  <OfMember
    navigator={props.navigator}
    title={toSentenceCase(I18n.t("vip_manage_membership"))}
    onClose={() => void props.navigator.dismissModal()}
  >
    <ManageMembership {...props} />
  </OfMember>
);

/**
 * A component of its own, so that its hooks, and with them the loading and the opening event,
 * start only when OfMember renders its children.
 */
function ManageMembership(props: VIPManageMembershipScreenProps) {
  const { navigator, showChangePayment, showChangePlan } = props;
  const store = useAppStore();
  const page = useContents(() => loadPage("manageMembership"));
  const { contents = {}, screenState, errorView, changeScreenState } = page;
  const buttons = present(contents.buttons);
  const end = useSubscriptionEnd(() => void navigator.dismissModal());
  const calm = oneAtATime(navigator);

  // Reads loyalty when the event is sent and doesn't subscribe to it, so later changes to the
  // membership don't count as another visit.
  useEffect(() => {
    AnalyticsZAT.track("manage_membership_zarnnone", membershipParams(store.getState().customer.loyalty));
  }, [store]);
  // The listener below is added once per mount; through this effect event it still reaches the
  // reload of the latest render.
  const reload = useEffectEvent(() => void page.reload());
  useEffect(() => {
    const subscription = EventEmitter.onVipPaymentChanged(() => reload());
    return () => subscription.remove();
  }, []);

  // Maps a button's cta to what a press does. A new kind of button needs an entry here, or else it
  // is drawn but does nothing when pressed.
  const actions: Readonly<Record<string, () => void>> = {
    [ctas.updatePayment]: () => {
      AnalyticsZAT.track("zarnone_updatepayment");
      showChangePayment?.();
    },
    // This page is told to close first, and only then is the caller asked to show the plans.
    [ctas.allPlans]: () => {
      end.close();
      showChangePlan?.();
    },
    [ctas.ok]: end.close,
    // Address and token are read at the press from the contents of the latest render, so a reload
    // of the page also renews what is opened here.
    [ctas.invoice]: () => {
      AnalyticsZAT.track("zarnone_viewinvoice");
      VIPUtil.showInvoice(calm, contents.invoiceUrl, contents.invoiceToken);
    },
    // Only opens the cancellation screen; the membership isn't touched here.
    [ctas.cancel]: () => {
      AnalyticsZAT.track("zarnone_updatemembership");
      void calm.push({ screen: "zarn.VIPCancelMembershipScreen" });
    },
  };
  const renderButton = (button: VIPTouchpointButton, index: number) => {
    const { cta = "", text } = button;
    // The cta comes with the page's data, so only the table's own keys may match. A plain lookup
    // of "constructor" would find what every object inherits and call it; here that, like a
    // missing cta, does nothing.
    const press = () => (Object.hasOwn(actions, cta) ? actions[cta]?.() : undefined);
    // Subscribes to the plan named by the page, as there is no choice of plans on this screen. It
    // bypasses the actions table: press is not used for it.
    if (cta === ctas.create) {
      return (
        <VIPSubscriptionButton
          key={index}
          buttonTitle={text}
          navigator={navigator}
          planCode={contents.planCode}
          isTrialValid={contents.isTrialValid}
          defaultPaymentDetails={contents.defaultPaymentDetails}
          eventType="resubscribe_membership_zarnone"
          source="/zarnone"
          changeScreenState={changeScreenState}
          onSuccess={end.onSuccess}
          onFailure={end.onFailure}
        />
      );
    }
    // Drawn as an underlined link and not as a touchpoint button, though its press takes the same
    // way through the actions table.
    if (cta === ctas.cancel) {
      return (
        <Button key={index} title={text} onPress={press} style={styles.link} textStyle={styles.underlined} />
      );
    }
    // What pays now stands right above the button that changes it, and above no other. These
    // buttons work only while the screen state is SUCCESS, which the subscription button can
    // change as well.
    return (
      <View key={index} style={styles.group}>
        {cta === ctas.updatePayment ? <CurrentPayment details={contents.defaultPaymentDetails} /> : null}
        <TouchpointButton button={button} disabled={screenState !== ScreenState.SUCCESS} onPress={press} />
      </View>
    );
  };
  // The footer is left out when the page has no buttons. The toast sits beside FeedbackView and
  // not inside it, so it stays mounted whatever the screen state is.
  return (
    <ScreenView offsetHeader="none">
      <ScreenHeader title={toSentenceCase(I18n.t("vip_manage_membership"))} onClose={end.close} />
      <FeedbackView state={screenState} errorView={errorView} offsetHeader="none">
        {() => (
          <>
            <ScrollView offsetHeader="none" contentContainerStyle={styles.page}>
              <CenteredHtml value={contents.pageTitle} />
              {contents.imgTitle ? (
                <Text allowFontScaling style={styles.caption}>
                  {contents.imgTitle}
                </Text>
              ) : null}
              <PagePicture uri={contents.imgUrl} />
            </ScrollView>
            {buttons.length > 0 ? <StickyFooter>{buttons.map(renderButton)}</StickyFooter> : null}
          </>
        )}
      </FeedbackView>
      <VIPToast />
    </ScreenView>
  );
}
