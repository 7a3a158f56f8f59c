/*
 * Tells the customer in a sheet that the highest number of items for one complaint is reached, and
 * that another complaint can be submitted. The limit comes from whoever opens the sheet and goes
 * into the text alone; nothing is counted or enforced here. The button closes the sheet.
 */
import { I18n } from "../../../../../src/i18n/I18n";
import { Image } from "../../../../../src/kit/Image";
import { Overlay, useSheet } from "../../../../../src/kit/Overlay";
import { Text } from "../../../../../src/kit/Text";
import type { ScreenProps } from "../../../../../src/navigation/screens";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { GroceryButton } from "../../../ScreenFooter";

export interface DailyComplainItemsLimitationScreenProps extends ScreenProps {
  limit: number;
}

/** A complaint can't be about more items. */
export function DailyComplainItemsLimitationScreen(props: DailyComplainItemsLimitationScreenProps) {
  const { navigator, limit } = props;
  // The props in sheet and the close function belong together: the Overlay must get the former for
  // the button's close to act on it.
  const { sheet, close: onClose } = useSheet();
  return (
    <Overlay {...sheet} navigator={navigator} hideCloseButton contentContainerStyle={styles.sheet}>
      {() => (
        <>
          <Image source={ThemeManager.icons.dailyInfoIcon()} style={styles.icon} />
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {I18n.t("daily_count_reached_title")}
          </Text>
          <Text allowFontScaling style={styles.text}>
            {I18n.t("daily_count_reached_text", { limit })}
          </Text>
          <Text allowFontScaling style={styles.text}>
            {I18n.t("daily_submit_another")}
          </Text>
          <GroceryButton title={I18n.t("daily_got_it")} onPress={onClose} style={styles.button} />
        </>
      )}
    </Overlay>
  );
}

/**
 * The button stretches itself because the sheet centres its children, which would otherwise leave
 * it as narrow as its title. The bottom padding is 20 more than the safe area.
 */
const styles = StyleSheet.create({
  sheet: {
    alignItems: "center",
    gap: 10,
    paddingHorizontal: "$edgeSpacing",
    paddingTop: 24,
    paddingBottom: "$safeAreaBottomSpacing + 20",
  },
  icon: { width: 40, height: 40 },
  title: { fontSize: 18, fontWeight: "bold", textAlign: "center" },
  text: { fontSize: 14, lineHeight: 20, textAlign: "center" },
  button: { alignSelf: "stretch", marginTop: 10 },
});
