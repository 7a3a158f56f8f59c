/*
 * Draws a box with a link to support and picks its target from the customer in the store. A
 * customer with callbacks enabled gets the overlay that asks for a call; otherwise the help centre
 * opens outside the app. The choice is made from the value of the latest render, so a change in
 * the store needs no remount.
 */
import { Linking, type StyleProp, type ViewStyle } from "react-native";
import config from "../../api/altConfig";
import { I18n } from "../../i18n/I18n";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppSelector } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";

export interface ReviewContactSupportProps {
  navigator: ScreenNavigator;
  /**
   * Comes after the box's own style, so its values win.
   */
  style?: StyleProp<ViewStyle>;
}

/** Under a review that can't be changed any more: somebody to talk to about the order. */
export function ReviewContactSupport({ navigator, style }: ReviewContactSupportProps) {
  // Undefined while the store holds no loyalty data, which leads to the help centre just as false
  // does.
  const canBeCalled = useAppSelector(({ customer }) => customer.loyalty?.isCallbackEnabled);
  const open = () => {
    if (canBeCalled) {
      void navigator.showOverlay({ screen: "zarn.LoyaltyCallMeBackScreen" });
      return;
    }
    // With the language "en" the address ends in /hc/en/categories/4409424142743. Only the
    // language part of the locale goes in.
    const page = `${config.helpCentreUrl}/hc/${I18n.parsedLocale().lang}/categories/4409424142743`;
    // openURL rejects when nothing can open the address. The press then simply has no effect.
    Linking.openURL(page).catch(() => undefined);
  };
  return (
    <Touchable accessibilityLabel={undefined} onPress={open} style={[styles.box, style]}>
      <Text allowFontScaling>
        {I18n.t("reviews_problem_with_order")}{" "}
        <Text allowFontScaling style={styles.link}>
          {I18n.t("reviews_contact_support")}
        </Text>
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: 44,
    justifyContent: "center",
    padding: 12,
    borderRadius: 8,
    backgroundColor: "$lightBlueColor",
  },
  link: { textDecorationLine: "underline", color: "$blueColor" },
});
