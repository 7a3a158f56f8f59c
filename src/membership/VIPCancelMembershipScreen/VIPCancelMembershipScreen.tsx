/*
 * Walks a customer through the server's cancellation pages until they keep the membership or
 * confirm that it ends. Reasons and pages load together, `position` picks the page, and each
 * button's `cta` decides whether it leaves, goes on or cancels. A survey page fills `reasonCode`
 * and `comment`, which `cancel` sends. Once that succeeds, the store is brought up to date and an
 * event goes out before the modal is dismissed. The header's back button and the back key share
 * `goBack`.
 */
import { useEffect, useRef, useState } from "react";
import { View } from "react-native";
import { CustomerActions } from "../../account/CustomerActions";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { showGenericError } from "../../api/showGenericError";
import { untilAnswered } from "../../api/untilAnswered";
import { SafeArea } from "../../device/SafeArea";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { ScreenView } from "../../kit/ScreenView";
import { ScrollView } from "../../kit/ScrollView";
import { EventEmitter } from "../../links/EventEmitter";
import type { ScreenProps } from "../../navigation/screens";
import { useBackKey } from "../../navigation/useBackKey";
import { useAppStore } from "../../store/AppHooks";
import { ScreenState } from "../../store/states";
import { StyleSheet } from "../../theme/StyleSheet";
import { present } from "../../utils/present";
import { toSentenceCase } from "../../utils/toSentenceCase";
import { useIsHere } from "../../utils/useIsHere";
import { ctas } from "../ctas";
import { membershipParams } from "../membershipParams";
import { OfMember } from "../OfMember";
import { CenteredHtml, PagePicture } from "../PagePicture";
import { ScreenHeader } from "../ScreenHeader";
import { StickyFooter } from "../StickyFooter";
import { styles } from "../styles";
import { TouchpointButton } from "../TouchpointButton";
import type { VIPTouchpointButton } from "../TouchpointPages";
import { loadPage, useContents } from "../usePage";
import { VIPService } from "../VIPService";
import { Survey } from "./Survey";

/**
 * Also false for no page at all, as before loading or with an empty list.
 */
const isSurvey = (page?: { pageType?: string }) => page?.pageType === "survey";

/**
 * A function, so that the text is looked up on each render and not once when the module loads.
 */
const title = () => toSentenceCase(I18n.t("vip_manage_membership"));

/** Leads out of the membership, page by page as the server has it. */
export const VIPCancelMembershipScreen = ({ navigator }: ScreenProps) => (
  <OfMember navigator={navigator} title={title()} onBack={() => void navigator.pop()}>
    <Cancellation navigator={navigator} />
  </OfMember>
);

function Cancellation({ navigator }: Pick<ScreenProps, "navigator">) {
  const store = useAppStore();
  // Both requests have to succeed: `Promise.all` rejects as soon as one fails, so no survey can
  // appear whose reasons failed to load.
  const { contents, screenState, errorView, changeScreenState } = useContents(async () => {
    const [reasons, page] = await Promise.all([
      VIPService.getCancellationReasons(),
      loadPage("cancelMembership"),
    ]);
    return { reasons: present(reasons.data?.cancelReasons), pages: present(page.pages) };
  });
  // Until the contents are there, both lists are empty, `page` is undefined and there are no
  // buttons to draw.
  const { reasons = [], pages = [] } = contents ?? {};
  const [position, setPosition] = useState(0);
  const [reasonCode, setReasonCode] = useState("");
  const [comment, setComment] = useState("");
  // A ref takes effect at once, while state would change only with the next render and let a quick
  // second press through.
  const isSending = useRef(false);
  const isHere = useIsHere();
  const page = pages[position];
  const buttons = present(page?.buttons);
  const stickyButtons = present(page?.stickyButtons);

  // `void` keeps the effect from returning what `track` returns, which React would take for a
  // clean-up function.
  useEffect(() => void AnalyticsZAT.track("zarnone_updatemembership_screen"), []);

  const goBack = () => {
    // The way back is shut while the request runs, so its outcome still finds this screen and the
    // answers it was sent with.
    if (isSending.current) return;
    if (position === 0) {
      void navigator.pop();
      return;
    }
    // A step back drops the answers, whichever page it starts from. Whoever returns to the survey
    // has to choose a reason again before confirming.
    setPosition(position - 1);
    setReasonCode("");
    setComment("");
  };
  useBackKey(goBack);

  // With three pages, position 1 leads on to 2; from there 3 >= 3 holds and the press does
  // nothing.
  const goOn = () => {
    // Nothing lies behind the last page.
    if (position + 1 >= pages.length) return;
    // Looks at the page about to show, so the event goes out on each step forward onto a survey,
    // but not on a step back to one.
    if (isSurvey(pages[position + 1])) AnalyticsZAT.track("zarnone_cancellation_screen");
    setPosition(position + 1);
  };
  const cancel = async () => {
    if (isSending.current) return;
    isSending.current = true;
    AnalyticsZAT.track("zarnone_confirm_cancellation", membershipParams(store.getState().customer.loyalty));
    // Any state but SUCCESS disables the buttons other than the confirming one. That one depends
    // on `reasonCode` alone, so `isSending` is what stops a second request.
    changeScreenState(ScreenState.RELOADING);
    try {
      await untilAnswered(() => VIPService.cancelSubscription({ reasonCode, comment }));
    } catch (failure) {
      // Cleared on failure only. After a success it stays set, so neither going back nor
      // confirming does anything while the modal leaves.
      isSending.current = false;
      // Back to SUCCESS and not ERROR: the page returns with the reason and comment still filled
      // in, ready for another try, and the failure is reported separately.
      changeScreenState(ScreenState.SUCCESS);
      showGenericError(getDefaultApiError(failure));
      return;
    }
    // The membership has ended by now, so the store and the listeners are told in any case; only
    // the dismissal depends on `isHere`.
    store.dispatch(CustomerActions.getCustomerLoyalty());
    store.dispatch(CustomerActions.setOneReferralCode(""));
    EventEmitter.vipMembershipCancelled();
    if (isHere()) void navigator.dismissModal();
  };
  // The keys are compared with text from the server. `Object.hasOwn` in `renderButton` keeps a
  // `cta` such as "toString" from finding an inherited method, and an unknown one does nothing.
  const actions: Readonly<Record<string, () => void>> = {
    [ctas.keep]: () => void navigator.dismissModal(),
    [ctas.cancel]: goOn,
    [ctas.confirmCancel]: () => void cancel(),
  };
  const renderButton = (button: VIPTouchpointButton, index: number) => {
    const { cta = "" } = button;
    // Confirming needs a chosen reason; every other button needs the screen to be in SUCCESS.
    const isReady = cta === ctas.confirmCancel ? reasonCode !== "" : screenState === ScreenState.SUCCESS;
    return (
      <TouchpointButton
        key={index}
        button={button}
        disabled={!isReady}
        onPress={() => (Object.hasOwn(actions, cta) ? actions[cta]?.() : undefined)}
      />
    );
  };
  // The scroll view is keyed by `position`, so each page mounts a new one and starts at its top
  // instead of where the last was scrolled to.
  return (
    <ScreenView offsetHeader="none">
      <ScreenHeader title={title()} onBack={goBack} />
      <FeedbackView state={screenState} errorView={errorView} offsetHeader="none">
        {() => (
          <>
            <ScrollView
              key={position}
              offsetHeader="none"
              isKeyboardAware
              keyboardShouldPersistTaps="handled"
              contentContainerStyle={styles.page}
            >
              {isSurvey(page) ? (
                <Survey
                  title={page?.title}
                  reasons={reasons}
                  chosen={reasonCode}
                  onChoose={setReasonCode}
                  comment={comment}
                  onChangeComment={setComment}
                />
              ) : (
                <>
                  <CenteredHtml value={page?.title} />
                  <PagePicture uri={page?.imgUrl} />
                </>
              )}
            </ScrollView>
            {buttons.length > 0 ? (
              <View style={[ownStyles.buttons, stickyButtons.length === 0 && ownStyles.last]}>
                {buttons.map(renderButton)}
              </View>
            ) : null}
            {stickyButtons.length > 0 ? <StickyFooter>{stickyButtons.map(renderButton)}</StickyFooter> : null}
          </>
        )}
      </FeedbackView>
    </ScreenView>
  );
}

/**
 * `last` applies when no sticky footer follows. These buttons are then the lowest thing on the
 * screen and must keep clear of the safe area themselves, which `StickyFooter` otherwise does.
 */
const ownStyles = StyleSheet.create({
  buttons: { gap: 8, paddingVertical: 12, paddingHorizontal: "$edgeSpacing" },
  last: { paddingBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : "$edgeSpacing") },
});
