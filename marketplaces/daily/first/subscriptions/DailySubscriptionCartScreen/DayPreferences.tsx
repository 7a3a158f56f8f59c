/*
 * Draws the line with a day's time slot and address, each of which opens its own screen for
 * changing it. Both screens get the same onUpdate callback, through which the changed data returns
 * to the owner of the week. Nothing is stored here, so the line changes only when new props
 * arrive.
 */
import { View } from "react-native";
import { Image } from "../../../../../src/kit/Image";
import { Text } from "../../../../../src/kit/Text";
import { Touchable } from "../../../../../src/kit/Touchable";
import { oneAtATime } from "../../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { leftToRight } from "../../../../../src/utils/leftToRight";
import type { DailySubscriptionDay, DailySubscriptionsData } from "../DailySubscriptionData";
import { styles } from "./styles";

interface Props {
  navigator: ScreenNavigator;
  deliveryDate: string;
  /**
   * May be undefined, which counts as a day without slot and address.
   */
  preferences: DailySubscriptionDay["preferences"];
  onUpdate: (info?: DailySubscriptionsData) => void;
}

/** When a day's delivery comes, and where. */
export function DayPreferences({ navigator, deliveryDate, preferences = {}, onUpdate }: Props) {
  const { deliveryTimeSlot, address } = preferences;
  const { dailyArrowDownGreen, dailySubPreferenceAddress, arrowDownLocation } = ThemeManager.icons;
  // One of the two is enough to draw the line; without both there would be only an empty bar with
  // a border.
  if (!deliveryTimeSlot && !address) return null;

  // The slot screen is told the date and the code of the present slot, so it knows which day is
  // meant and what is chosen now.
  const showDeliverySlotOverlay = () =>
    void oneAtATime(navigator).showOverlay({
      screen: "zarn.DailySubscriptionSlotsScreen",
      passProps: { selectedTimeCode: deliveryTimeSlot?.code, deliveryDate, onUpdateSuccess: onUpdate },
    });
  // Unlike the slot screen, this one gets no date. The "week" view is asked for because the answer
  // goes to a screen that reads subsWeek.
  const showAddressSelectScreen = () =>
    void oneAtATime(navigator).showModal({
      screen: "zarn.DailyAddressSelectScreen",
      passProps: {
        isSubscription: true,
        onSubscriptionUpdateSuccess: onUpdate,
        subscriptionAddressCode: address?.addressCode,
        subscriptionView: "week",
      },
    });
  // A missing isChangeAllowed counts as not allowed: the part is still shown, but it is disabled
  // and has no arrow.
  return (
    <View style={styles.preferences}>
      {deliveryTimeSlot ? (
        <Touchable
          accessibilityLabel={undefined}
          disabled={!deliveryTimeSlot.isChangeAllowed}
          onPress={showDeliverySlotOverlay}
          style={styles.preference}
        >
          <Text>
            {" "}
            <Text style={styles.slot}>{leftToRight(deliveryTimeSlot.name ?? "")}</Text>
          </Text>
          {deliveryTimeSlot.isChangeAllowed ? (
            <Image source={dailyArrowDownGreen()} style={styles.arrow} />
          ) : null}
        </Touchable>
      ) : null}
      {address ? (
        <Touchable
          accessibilityLabel={undefined}
          disabled={!address.isChangeAllowed}
          onPress={showAddressSelectScreen}
          style={[styles.preference, styles.atEnd]}
        >
          <Image source={dailySubPreferenceAddress()} style={styles.icon} />
          <Text numberOfLines={1} style={styles.area}>
            {address.area}
          </Text>
          {address.isChangeAllowed ? <Image source={arrowDownLocation()} style={styles.arrow} /> : null}
        </Touchable>
      ) : null}
    </View>
  );
}
