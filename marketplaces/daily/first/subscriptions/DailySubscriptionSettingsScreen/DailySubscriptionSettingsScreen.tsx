/*
 * Shows the settings that apply to all subscriptions: address, delivery slot, payment,
 * notifications and pause. The screen keeps its own copy of the subscription data, and all
 * sections and the screens opened from here report to updateState. That one function refreshes the
 * copy and passes the news on to the list that opened the settings, so the two stay in step.
 */
import { useState } from "react";
import { I18n } from "../../../../../src/i18n/I18n";
import { joinWords } from "../../../../../src/i18n/joinWords";
import { ScrollView } from "../../../../../src/kit/ScrollView";
import { Text } from "../../../../../src/kit/Text";
import { oneAtATime } from "../../../../../src/navigation/oneAtATime";
import type { ScreenProps } from "../../../../../src/navigation/screens";
import { leftToRight } from "../../../../../src/utils/leftToRight";
import { useIsHere } from "../../../../../src/utils/useIsHere";
import type { DailySubscriptionsData } from "../DailySubscriptionData";
import { NotificationSettings } from "./NotificationSettings";
import { PauseSettings } from "./PauseSettings";
import { PaymentSettings } from "./PaymentSettings";
import { SettingsSection } from "./SettingsSection";
import { styles } from "./styles";

export interface DailySubscriptionSettingsScreenProps extends ScreenProps {
  /** The list that opened the settings. */
  subscriptionInfo: DailySubscriptionsData;
  /** Gets each new list, or nothing where it has to be read again. */
  onUpdate?: (info?: DailySubscriptionsData) => void;
}

/** What holds for everything that is delivered again and again. */
export function DailySubscriptionSettingsScreen(props: DailySubscriptionSettingsScreenProps) {
  const { navigator, subscriptionInfo, onUpdate } = props;
  // The prop is just the starting value; a later change of subscriptionInfo isn't picked up. New
  // data has to come through updateState.
  const [info, setInfo] = useState(subscriptionInfo);
  // Read from the copy, not from the prop, so address and slot follow each update. Without
  // preferences both are undefined, their texts are empty and neither section offers a change.
  const { address, deliveryTimeSlot } = info.preferences ?? {};
  const isHere = useIsHere();
  // Both openers below go through this wrapper instead of the bare navigator.
  const open = oneAtATime(navigator);

  /** Also where the customer has closed the settings meanwhile: the list must not say what isn't so any more. */
  const updateState = (next?: DailySubscriptionsData) => {
    // An answer without preferences would blank the sections, so the old copy stays on screen in
    // that case.
    if (next?.preferences) setInfo(next);
    // Stands outside the check above: the list is told even when next is undefined, which is its
    // sign to read again.
    onUpdate?.(next);
  };
  // The current address code is read at the press, so after a change the next opening starts from
  // the new address.
  const showAddressSelectScreen = () =>
    void open.showModal({
      screen: "zarn.DailyAddressSelectScreen",
      passProps: {
        isSubscription: true,
        onSubscriptionUpdateSuccess: updateState,
        subscriptionAddressCode: address?.addressCode,
        subscriptionView: "product",
      },
    });
  // With isPreference the slot screen is told that this is the general setting, and it gets the
  // current code as its selection.
  const showDeliverySlotOverlay = () =>
    void open.showOverlay({
      screen: "zarn.DailySubscriptionSlotsScreen",
      passProps: {
        selectedTimeCode: deliveryTimeSlot?.code,
        onUpdateSuccess: updateState,
        isPreference: true,
      },
    });

  // A section gets its onChange just where the data says isChangeAllowed; passing undefined is how
  // a setting is shown as read-only.
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <Text allowFontScaling accessibilityRole="header" style={styles.title}>
        {I18n.t("daily_sub_settings_title")}
      </Text>
      <SettingsSection
        title={I18n.t("daily_sub_settings_delivering_to")}
        onChange={address?.isChangeAllowed ? showAddressSelectScreen : undefined}
      >
        <Text allowFontScaling style={styles.text}>
          {joinWords([address?.streetAddress, address?.area])}
        </Text>
      </SettingsSection>
      <SettingsSection
        title={I18n.t("daily_sub_settings_delivery_slot")}
        onChange={deliveryTimeSlot?.isChangeAllowed ? showDeliverySlotOverlay : undefined}
      >
        <Text allowFontScaling style={styles.text}>
          {leftToRight(deliveryTimeSlot?.name ?? "")}
        </Text>
      </SettingsSection>
      <PaymentSettings navigator={navigator} preferences={info.preferences ?? {}} onUpdate={updateState} />
      <NotificationSettings notifications={info.preferences?.notifications ?? {}} onUpdate={updateState} />
      <PauseSettings
        info={info}
        onUpdate={updateState}
        onPaused={() => {
          // The pause may be confirmed after the customer has left; without this check
          // dismissModal would then be called for a screen that is already gone.
          if (isHere()) void navigator.dismissModal();
        }}
      />
      <Text allowFontScaling style={styles.closing}>
        {I18n.t("daily_sub_settings_confirmation_text")}
      </Text>
    </ScrollView>
  );
}
