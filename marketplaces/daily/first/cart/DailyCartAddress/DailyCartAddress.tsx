/*
 * Draws the bar at the top of the cart with the delivery address, or an invitation to choose one.
 * The address comes from the cart in the store, so the bar follows a change made elsewhere without
 * any prop. A press goes through the customer status check first and then opens the address list
 * as a modal.
 */
import { I18nManager, View } from "react-native";
import { customerStatusHandler } from "../../../../../src/account/customerStatusHandler";
import { I18n } from "../../../../../src/i18n/I18n";
import { joinWords } from "../../../../../src/i18n/joinWords";
import { Image } from "../../../../../src/kit/Image";
import { Text } from "../../../../../src/kit/Text";
import { Touchable } from "../../../../../src/kit/Touchable";
import { oneAtATime } from "../../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import { useAppSelector } from "../../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";

interface Props {
  navigator: ScreenNavigator;
  /** Something has been scrolled beneath it. */
  shouldShowShadow: boolean;
}

/** Where the cart goes. A press lets the customer choose another address. */
export function DailyCartAddress({ navigator, shouldShowShadow }: Props) {
  // Without an address both parts are undefined, the joined words are empty, and the invitation to
  // choose takes their place.
  const { streetAddress, area } = useAppSelector(({ cart }) => cart.dailyAddress) ?? {};
  // Goes through `oneAtATime` so that quick repeated presses do not stack modals; `void` drops the
  // promise, as nothing waits for it.
  const showAddresses = () =>
    void oneAtATime(navigator).showModal({ screen: "zarn.DailyAddressSelectScreen" });
  // Guests have none to choose from.
  const onChangeAddress = () => customerStatusHandler(navigator, onChangeAddress, showAddresses);
  const { deliveryLocation, arrowRightThick } = ThemeManager.icons;
  return (
    <Touchable
      accessibilityLabel={undefined}
      onPress={onChangeAddress}
      style={[styles.bar, shouldShowShadow && styles.shadow]}
    >
      <View style={styles.place}>
        <View style={styles.pin}>
          <Image source={deliveryLocation()} style={styles.icon} />
        </View>
        <Text numberOfLines={1} style={styles.text}>
          {joinWords([streetAddress, area]) || I18n.t("daily_cart_choose_address")}
        </Text>
      </View>
      <View style={styles.down}>
        <Image source={arrowRightThick()} style={styles.arrow} />
      </View>
    </Touchable>
  );
}

/**
 * The bar reaches up behind the status bar, so that height is part of both its minimum height and
 * its top padding. With a status bar of 20 it is at least 64 high and its content starts at 29.
 * The `zIndex` keeps its shadow above the list that is drawn after it.
 */
const styles = StyleSheet.create({
  bar: {
    zIndex: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: "$statusBarHeight + 44",
    paddingTop: "$statusBarHeight + 9",
    paddingBottom: 9,
    paddingHorizontal: "$edgeSpacing",
    borderBottomWidth: 1,
    borderColor: "$borderColor",
    backgroundColor: "$whiteColor",
  },
  shadow: ThemeManager.styles.shadow(0.16),
  place: { maxWidth: "90%", flexShrink: 1, flexDirection: "row", alignItems: "center" },
  pin: { width: 25 },
  icon: { width: 18, height: 18 },
  text: { flexShrink: 1, fontSize: 14, fontWeight: "bold" },
  /** The arrow itself turns round in Arabic. */
  down: { transform: () => [{ rotate: I18nManager.isRTL ? "-90deg" : "90deg" }] },
  arrow: { width: 12, height: 12 },
});
