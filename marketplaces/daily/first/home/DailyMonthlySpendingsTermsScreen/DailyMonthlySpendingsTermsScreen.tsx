/*
 * Shows the terms of the monthly rewards in an overlay: a picture, a title and a bulleted list
 * that scrolls by itself. The texts come from numbered translation keys, so the code holds nothing
 * but their numbers. There is no state and no request.
 */
import { ScrollView, useWindowDimensions, View } from "react-native";
import { I18n } from "../../../../../src/i18n/I18n";
import { Image } from "../../../../../src/kit/Image";
import { Overlay } from "../../../../../src/kit/Overlay";
import { Text } from "../../../../../src/kit/Text";
import type { ScreenProps } from "../../../../../src/navigation/screens";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";

/**
 * Each number completes a key, so 3 reads `daily_monthly_spendings_terms_3`, and also serves as
 * the row's React key. A further term needs its translation and its number here.
 */
const NUMBERS = [1, 2, 3, 4, 5, 6, 7];

/** How a month's spending is rewarded. */
export function DailyMonthlySpendingsTermsScreen({ navigator }: ScreenProps) {
  // The hook draws anew when the window changes its size, which keeps the list at half the height:
  // 400 in a window of 800. Without that limit long terms could push the sheet past the screen.
  const { height } = useWindowDimensions();
  return (
    <Overlay scrollsItself navigator={navigator} contentContainerStyle={styles.sheet}>
      {() => (
        <>
          <Image
            source={ThemeManager.icons.dailyMonthlySpendingsTerms()}
            resizeMode="contain"
            style={styles.icon}
          />
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {I18n.t("daily_monthly_spendings_terms_header")}
          </Text>
          <ScrollView style={{ maxHeight: height * 0.5 }} contentContainerStyle={styles.terms}>
            {NUMBERS.map((number) => (
              <View key={number} style={styles.term}>
                <Text style={styles.text}>•</Text>
                <Text allowFontScaling style={[styles.text, styles.grow]}>
                  {I18n.t(`daily_monthly_spendings_terms_${number}`)}
                </Text>
              </View>
            ))}
          </ScrollView>
        </>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  sheet: {
    alignItems: "center",
    gap: 12,
    paddingHorizontal: "$edgeSpacing",
    paddingTop: 24,
    // `||` and not `??`, because an inset of 0 must also fall back to 15; an inset of 34 stays 34.
    paddingBottom: () => ThemeManager.metrics.safeAreaBottomSpacing() || 15,
  },
  icon: { width: 48, height: 48 },
  title: { fontSize: 18, lineHeight: 25, fontWeight: "bold", textAlign: "center" },
  terms: { gap: 10 },
  term: { flexDirection: "row", gap: 8 },
  text: { fontSize: 14, lineHeight: 21 },
  grow: { flex: 1 },
});
