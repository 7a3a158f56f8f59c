/*
 * Shows a row with a switch for whether orders are placed automatically, as the cart in the store
 * has it. A press changes nothing by itself: it opens an overlay that explains the other mode, and
 * onClose is passed along as that overlay's onConfirm. The face moves only once the store holds
 * another experience, so it can't run ahead of the cart.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { I18n } from "../../../../../src/i18n/I18n";
import { Image } from "../../../../../src/kit/Image";
import { SwitchFace } from "../../../../../src/kit/Switch";
import { Text } from "../../../../../src/kit/Text";
import { Touchable } from "../../../../../src/kit/Touchable";
import { Marketplace } from "../../../../../src/marketplace/Marketplace";
import { oneAtATime } from "../../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import { useAppSelector } from "../../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { isAutoCheckout } from "../../../isAutoCheckout";

interface Props {
  navigator: ScreenNavigator;
  /** The mode has changed. */
  onClose?: () => void;
  /**
   * Leaves out the picture before the text; the text takes the free width either way.
   */
  shouldHideIcon?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Whether the shop orders by itself. A press explains what the other way means, and asks. */
export function DailyExperienceSwitch({ navigator, onClose, shouldHideIcon, style }: Props) {
  const isEnabled = useAppSelector(({ cart }) => cart.isDailyExperienceSwitchEnabled);
  const isAuto = useAppSelector(({ cart }) => isAutoCheckout(cart.dailyExperience));
  // This stands after the selectors because hooks have to run in the same order on each render.
  // Outside the daily marketplace, or while the cart doesn't enable the switch, nothing is drawn
  // and no space is taken.
  if (!Marketplace.isDaily() || !isEnabled) return null;
  return (
    <Touchable
      accessibilityLabel={undefined}
      accessibilityRole="switch"
      aria-checked={isAuto}
      onPress={() =>
        void oneAtATime(navigator).showOverlay({
          screen: "zarn.DailyExperienceSwitchScreen",
          passProps: { onConfirm: onClose },
        })
      }
      style={[styles.row, style]}
    >
      {shouldHideIcon ? null : (
        <Image source={ThemeManager.icons.dailyExperienceSwitch()} style={styles.icon} />
      )}
      <Text allowFontScaling style={styles.text}>
        {I18n.t("daily_switch_auto_checkout")}
      </Text>
      <SwitchFace value={isAuto} {...ThemeManager.styles.baseSwitchStyles()} />
    </Touchable>
  );
}

/**
 * The row is at least 48 high, so it remains easy to press when the icon is hidden. A style given
 * by the parent comes after these and wins.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    minHeight: 48,
    paddingHorizontal: "$edgeSpacing",
    borderBottomWidth: 1,
    borderColor: "$borderColor",
    backgroundColor: "$whiteColor",
  },
  icon: { width: 25, height: 25 },
  text: { flex: 1, fontSize: 14, fontWeight: "bold" },
});
