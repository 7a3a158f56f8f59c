/*
 * Draws a strip in the cart that opens the screen of the coming subscription deliveries. It
 * appears when the marketplace is the daily one and the cart in the store says that subscriptions
 * are available; otherwise it takes no space. Navigation goes through `oneAtATime`, as it does
 * elsewhere in these components.
 */
import { I18n } from "../../../../../src/i18n/I18n";
import { Image } from "../../../../../src/kit/Image";
import { Text } from "../../../../../src/kit/Text";
import { Touchable } from "../../../../../src/kit/Touchable";
import { Marketplace } from "../../../../../src/marketplace/Marketplace";
import { oneAtATime } from "../../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import { useAppSelector } from "../../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";

/** From the cart to what is delivered by itself in the coming week. */
export function DailySubscriptionCartButton({ navigator }: { navigator: ScreenNavigator }) {
  // Selects the single flag and not the whole cart, so other changes to the cart do not draw the
  // strip again. As a hook it has to run before the early return below.
  const isDailySubAvailable = useAppSelector(({ cart }) => cart.isDailySubAvailable);
  // An undefined flag hides the strip just as false does.
  if (!Marketplace.isDaily() || !isDailySubAvailable) return null;
  const { dailySubscriptionCartButton, arrowRightThick } = ThemeManager.icons;
  return (
    <Touchable
      accessibilityLabel={undefined}
      onPress={() =>
        void oneAtATime(navigator).push({ screen: "zarn.DailySubscriptionCartScreen", passProps: {} })
      }
      style={styles.strip}
    >
      <Image source={dailySubscriptionCartButton()} style={styles.icon} />
      <Text allowFontScaling style={styles.text}>
        {I18n.t("daily_cart_subscription_button")}
      </Text>
      <Image source={arrowRightThick()} style={styles.arrow} />
    </Touchable>
  );
}

/**
 * The thick accent edge is set by `borderStart` and not by left, so it follows the reading
 * direction and stands on the right in Arabic. The text takes the free width and pushes the arrow
 * to the far end.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    minHeight: 52,
    marginHorizontal: "$edgeSpacing",
    marginVertical: 12,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderStartWidth: 4,
    borderColor: "$borderColor",
    borderStartColor: "$accentColor",
    borderRadius: 6,
    backgroundColor: "$whiteColor",
  },
  icon: { width: 22, height: 22 },
  text: { flex: 1, fontSize: 14, lineHeight: 20 },
  arrow: { width: 14, height: 14 },
});
