/*
 * Shows a strip with the server's message, a bar for this month's spending, and the two amounts
 * between which the bar runs. The spending comes in as props, and spendingProgress gives both ends
 * and the fraction between them. A press opens the screen with the monthly spendings.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Loader } from "../../../../src/kit/Loader";
import { Price } from "../../../../src/kit/Price";
import { ProgressBar } from "../../../../src/kit/ProgressBar";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { spendingProgress } from "./spendingProgress";
import type { MonthlySpending } from "./useMonthlySpending";

interface Props extends Pick<MonthlySpending, "currentMonthSpending" | "isLoadingMonthlySpending"> {
  navigator: ScreenNavigator;
}

/** How near this month's groceries are to the next reward. */
export function MonthlySpendingTracker(props: Props) {
  const { navigator, currentMonthSpending, isLoadingMonthlySpending } = props;
  // This comes before the question about the tier, because without data there is no tier yet, and
  // the strip would be missing while it loads.
  if (isLoadingMonthlySpending) {
    return (
      <View style={styles.box}>
        <Loader size={30} />
      </View>
    );
  }
  // Hides the strip when there is no data, no next tier, or none that can be reached. Below this
  // line the spending is certain to be there.
  if (!currentMonthSpending?.nextTier?.isUpgradable) return null;
  // The fraction becomes whole percents for the bar, so 0.256 is shown as 26. The ends are written
  // without decimals.
  const { start, end, progress } = spendingProgress(currentMonthSpending);
  const { greenColor, zarnGrey3 } = ThemeManager.colors;
  return (
    <Touchable
      accessibilityLabel={undefined}
      onPress={() => void oneAtATime(navigator).push({ screen: "zarn.DailyMonthlySpendingsScreen" })}
      style={styles.box}
    >
      <HtmlView value={currentMonthSpending.message} stylesheet={{ p: styles.message }} />
      <ProgressBar
        value={Math.round(progress * 100)}
        color={greenColor()}
        backgroundColor={zarnGrey3()}
        showText="none"
      />
      <View style={styles.ends}>
        <Price price={start} precision={0} style={styles.end} />
        <Text style={styles.link}>{I18n.t("daily_learn_my_rewards")}</Text>
        <Price price={end} precision={0} style={styles.end} />
      </View>
    </Touchable>
  );
}

/**
 * The loader stands in the same box as the content, so its least height keeps what lies below from
 * jumping much.
 */
const styles = StyleSheet.create({
  box: {
    minHeight: 76,
    paddingVertical: 8,
    justifyContent: "center",
    gap: 6,
    paddingHorizontal: "$edgeSpacing",
    borderBottomWidth: 1,
    borderColor: "$borderColor",
    backgroundColor: "$whiteColor",
  },
  message: { fontSize: 12, textAlign: "center" },
  ends: { flexDirection: "row", justifyContent: "space-between", gap: 8 },
  end: { fontSize: 11 },
  link: { fontSize: 12, textDecorationLine: "underline" },
});
