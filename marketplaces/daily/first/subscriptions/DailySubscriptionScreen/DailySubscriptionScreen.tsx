/*
 * Loads the subscription data of one sku and shows it in a sheet with up to two tabs, a repeating
 * subscription or a single scheduled delivery. The loaded record feeds everything: which tabs
 * exist, which one starts, and the discount badge on top. Both forms report success to the same
 * finish function, which passes the answer to the caller's onSuccess.
 */
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { useRecord } from "../../../../../src/api/useRecord";
import { I18n } from "../../../../../src/i18n/I18n";
import { FeedbackView } from "../../../../../src/kit/FeedbackView";
import { Overlay, useSheet } from "../../../../../src/kit/Overlay";
import { Text } from "../../../../../src/kit/Text";
import type { ScreenProps } from "../../../../../src/navigation/screens";
import { ScreenState } from "../../../../../src/store/states";
import { useIsHere } from "../../../../../src/utils/useIsHere";
import { DailySchedule } from "../DailySchedule";
import { DailySubscription } from "../DailySubscription";
import type { DailySubscriptionSkuData } from "../DailySubscriptionData";
import { DailySubscriptionService } from "../DailySubscriptionService";
import { FormTab } from "./FormTab";
import { FormTabs } from "./FormTabs";
import { styles } from "./styles";

export interface DailySubscriptionScreenProps extends ScreenProps {
  sku?: string;
  offerCode?: string;
  /** Shows only what is subscribed, to change it. */
  isSubProductView?: boolean;
  /**
   * Called after a successful change whether or not the sheet is still open, so the caller must
   * not count on this screen being there.
   */
  onSuccess: (data: DailySubscriptionSkuData) => void;
}

/**
 * Lives outside the component and so is the same function on every render, which gives useRecord a
 * stable loader.
 */
const load = async (sku: string) => {
  const { data } = await DailySubscriptionService.getSubscriptionData(sku);
  // The response body is an envelope with a data field of its own, hence the two steps. The cast
  // hides that the inner value may be null or undefined, so readers of the record still have to
  // allow for that.
  return { data: data?.data as DailySubscriptionSkuData };
};

/** Has a product brought again and again, or once. */
export function DailySubscriptionScreen(props: DailySubscriptionScreenProps) {
  const { navigator, sku = "", offerCode, isSubProductView = false, onSuccess } = props;
  const { data, screenState, message, load: reload } = useRecord(load, sku);
  // Before the record is there, both fall back to empty values, and the code below needs no
  // further checks.
  const { subProduct = {}, subWeek: scheduleInfo = [] } = data ?? {};
  // An empty object means that no subscription is offered, so the test counts keys; the object
  // itself is truthy either way.
  const hasSubscription = Object.keys(subProduct).length > 0;
  // Stays undefined until a tab is pressed. With isSubProductView the tabs are hidden, so the data
  // alone decides.
  const [picked, setPicked] = useState<FormTab>();
  // Worked out on each render and not stored, because the data arrives after the first one. An
  // empty subProduct gives SCHEDULE; once a filled one is loaded this turns to SUBSCRIPTION,
  // unless the customer has picked. As an initial state it would be stuck at the value from before
  // loading.
  const activeTab = picked ?? (hasSubscription ? FormTab.SUBSCRIPTION : FormTab.SCHEDULE);
  // Height of the subscription form as last laid out, given to the schedule as its minimum. If the
  // first measured 420, the second gets at least 420, so switching tabs doesn't make the sheet
  // jump smaller. It is 0 while the subscription form hasn't been shown.
  const [minTabHeight, setMinTabHeight] = useState(0);
  const { sheet, leaveFor } = useSheet();
  const isHere = useIsHere();
  // The Overlay shows the loading itself; FeedbackView is therefore told DEFAULT meanwhile, and
  // would otherwise get the loading state as well.
  const isLoading = screenState === ScreenState.LOADING;

  // An answer left out becomes an empty object, so onSuccess gets an object in that case too.
  const finish = (answer: DailySubscriptionSkuData = {}) => {
    const tell = () => onSuccess(answer);
    // Somebody may have closed the sheet before the answer came.
    if (isHere()) leaveFor(tell);
    else tell();
  };
  // Takes the second stage: stages 5 and 10 give 10. With a single stage, or none, it is undefined
  // and the badge isn't drawn.
  const [, highest] = subProduct.subDiscount?.stages ?? [];
  const isSchedule = activeTab === FormTab.SCHEDULE;

  return (
    <Overlay
      scrollsItself
      {...sheet}
      navigator={navigator}
      accessibilityLabel={I18n.t("daily_subscription_tab")}
      animationArbitraryHeight={550}
      isLoading={isLoading}
      contentContainerStyle={[styles.sheet, isLoading && styles.loading]}
    >
      {() => (
        <FeedbackView
          offsetHeader="none"
          state={isLoading ? ScreenState.DEFAULT : screenState}
          errorView={{ message, buttonAction: () => void reload(), errorViewStyle: styles.failure }}
        >
          {() => (
            <>
              {highest !== undefined && !isSubProductView ? (
                <View style={[styles.top, isSchedule && styles.quietTop]}>
                  <Text numberOfLines={1} style={styles.topText}>
                    {I18n.t("daily_subscription_discount", { value: highest })}
                  </Text>
                </View>
              ) : null}
              {isSubProductView ? null : (
                <FormTabs
                  active={activeTab}
                  hasSubscription={hasSubscription}
                  hasSchedule={scheduleInfo.length > 0}
                  onPick={setPicked}
                />
              )}
              <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
                {isSchedule ? (
                  <DailySchedule
                    sku={sku}
                    subscriptionInfo={subProduct}
                    scheduleInfo={scheduleInfo}
                    onScheduleSuccess={finish}
                    minHeight={minTabHeight}
                  />
                ) : (
                  <DailySubscription
                    sku={sku}
                    offerCode={offerCode}
                    subscriptionInfo={subProduct}
                    onSubscriptionSuccess={finish}
                    onLayout={({ nativeEvent }) => setMinTabHeight(nativeEvent.layout.height)}
                  />
                )}
              </ScrollView>
            </>
          )}
        </FeedbackView>
      )}
    </Overlay>
  );
}

// Makes the tab names reachable from the component, as the folder's index exports the screen and
// its props but not FormTab.
DailySubscriptionScreen.tab = FormTab;
