/*
 * Shows an icon, a translated lead-in and the server's delivery text in one row, or nothing if
 * that text is missing or empty. The lead-in comes from the store: one wording for automatic
 * checkout, and the manual one for any other value of `dailyExperience`.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { useAppSelector } from "../../store/AppHooks";
import { DailyExperiences } from "../../store/DailyExperiences";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { Image } from "../Image";
import { Text } from "../Text";

interface Props {
  /** In the server's words. */
  estimatedDelivery: string | undefined;
  style?: StyleProp<ViewStyle>;
}

/** When a grocery comes: by itself, or once it is ordered. */
export function DailyEstimatedDeliveryTag({ estimatedDelivery, style }: Props) {
  // Selecting a boolean rather than the cart spares the tag a render when other parts of the cart
  // change. The hook has to stay above the early return.
  const isAuto = useAppSelector(({ cart }) => cart.dailyExperience === DailyExperiences.AUTO_CHECKOUT);
  if (!estimatedDelivery) return null;
  return (
    <View style={[styles.row, style]}>
      <Image source={ThemeManager.icons.dailyEstimatedDeliveryTag()} style={styles.icon} />
      <Text style={styles.text}>
        {I18n.t(isAuto ? "daily_estimated_delivery_tag_auto" : "daily_estimated_delivery_tag_manual")}{" "}
        <Text style={styles.day}>{estimatedDelivery}</Text>
      </Text>
    </View>
  );
}

/**
 * `flexShrink` lets a long text wrap beside the icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 4 },
  icon: { width: 15, height: 15 },
  text: { flexShrink: 1, fontSize: 12 },
  day: { color: "$dailyDarkGreen" },
});
