/*
 * Shows how many spins are left, as a red badge between two pieces of a sentence. While the number
 * loads, a spinner takes its place in the badge alone, and the words around it stay.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Text } from "../../kit/Text";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { WHEEL_RED } from "../look";
import { SpinTheWheelLoader } from "../SpinTheWheelLoader";

interface Props {
  /**
   * The words after the badge still use `remainingSpins` meanwhile, which is 0 if none was given.
   */
  remainingSpins?: number;
  isLoading?: boolean;
}

export const SpinTheWheelRemainingSpins = ({ remainingSpins = 0, isLoading }: Props) => (
  <View style={styles.row}>
    <Text allowFontScaling style={styles.text}>
      {I18n.t("stw_you_have")}
    </Text>
    <View style={styles.badge}>
      {isLoading ? (
        <SpinTheWheelLoader size={28} color={ThemeManager.colors.whiteColor()} />
      ) : (
        <Text style={styles.count}>{I18n.toNumber(remainingSpins, { precision: 0 })}</Text>
      )}
    </View>
    <Text allowFontScaling style={styles.text}>
      {I18n.t("stw_spins_remaining", { count: remainingSpins })}
    </Text>
  </View>
);

/**
 * With a minimum width of 36 and a radius of 18 the badge is a circle for a short number and
 * widens for a longer one.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 8 },
  text: { fontSize: 18, fontWeight: "600" },
  badge: {
    alignItems: "center",
    justifyContent: "center",
    minWidth: 36,
    height: 36,
    borderRadius: 18,
    backgroundColor: WHEEL_RED,
  },
  count: { fontSize: 20, fontWeight: "bold", color: "$whiteColor" },
});
