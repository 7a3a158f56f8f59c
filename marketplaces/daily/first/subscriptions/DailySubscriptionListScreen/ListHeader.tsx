/*
 * Draws the row of two buttons above the subscription list, one wide with a title and one with
 * just an icon. It keeps no state and navigates nowhere itself: a press goes straight to the
 * matching callback, so the parent decides what opens. Icons are theme functions called while
 * rendering.
 */
import { View } from "react-native";
import { I18n } from "../../../../../src/i18n/I18n";
import { Button } from "../../../../../src/kit/Button";
import { Image } from "../../../../../src/kit/Image";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";

interface Props {
  onSettings: () => void;
  onCalendar: () => void;
}

/**
 * The calendar button has an image as its child and no title, so its accessibilityLabel is the
 * text a screen reader has to go by.
 */
export function ListHeader({ onSettings, onCalendar }: Props) {
  const { dailySubscriptionSettings, dailySubscriptionCalendar } = ThemeManager.icons;
  return (
    <View style={styles.header}>
      <Button
        title={I18n.t("daily_sub_settings")}
        renderBefore={() => <Image source={dailySubscriptionSettings()} style={styles.icon} />}
        onPress={onSettings}
        style={[styles.button, styles.wide]}
        textStyle={styles.text}
      />
      <Button accessibilityLabel={I18n.t("daily_sub_calendar")} onPress={onCalendar} style={styles.button}>
        <Image source={dailySubscriptionCalendar()} style={styles.icon} />
      </Button>
    </View>
  );
}

/**
 * The wide style adds flex: 1 to the settings button, which takes the width left over; the
 * calendar button stays at its 48 minimum.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: "row",
    gap: 10,
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: "$borderColor",
  },
  button: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    minWidth: 48,
    minHeight: 48,
    borderWidth: 1,
    borderColor: "$borderColor",
    borderRadius: 8,
  },
  wide: { flex: 1 },
  icon: { width: 20, height: 20 },
  text: { fontSize: 14, fontWeight: "bold" },
});
