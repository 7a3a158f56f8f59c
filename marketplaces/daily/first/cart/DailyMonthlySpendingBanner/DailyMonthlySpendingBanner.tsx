/*
 * Shows a card with a ring that fills as the month's spending nears the next tier, the credits of
 * that tier inside it, and the server's message beside it. The spending comes in as props,
 * spendingProgress turns it into a fraction, and the fraction sets how much of the green circle is
 * drawn. While the data loads, a loader holds the place, and without a tier to reach nothing is
 * drawn. A press opens the screen with the monthly spendings.
 */
import { View } from "react-native";
import Svg, { Circle } from "react-native-svg";
import { I18n } from "../../../../../src/i18n/I18n";
import { HtmlView } from "../../../../../src/kit/HtmlView";
import { Image } from "../../../../../src/kit/Image";
import { Loader } from "../../../../../src/kit/Loader";
import { Text } from "../../../../../src/kit/Text";
import { Touchable } from "../../../../../src/kit/Touchable";
import { oneAtATime } from "../../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import { useAppSelector } from "../../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { toAmount } from "../../../../../src/utils/toAmount";
import { spendingProgress } from "../spendingProgress";
import type { MonthlySpending } from "../useMonthlySpending";

interface Props extends Pick<MonthlySpending, "currentMonthSpending" | "isLoadingMonthlySpending"> {
  navigator: ScreenNavigator;
}

const size = 72;
const thickness = 5;
/**
 * A stroke lies half on either side of its path, so the radius leaves room for it: (72 - 5) / 2 =
 * 33.5, and 33.5 + 2.5 reaches exactly the edge at 36.
 */
const radius = (size - thickness) / 2;
/**
 * The way round the circle, about 210.5, in the same units as the dashes below.
 */
const length = 2 * Math.PI * radius;

/** What the customer gets back for this month's groceries, as a reason to fill an empty cart. */
export function DailyMonthlySpendingBanner(props: Props) {
  const { navigator, currentMonthSpending, isLoadingMonthlySpending } = props;
  const currency = useAppSelector(({ settings }) => settings.country.currencyName);
  const { nextTier, message } = currentMonthSpending ?? {};
  // Loading is asked first, since a missing tier says nothing until the answer is in.
  if (!isLoadingMonthlySpending && !nextTier?.isUpgradable) return null;
  // Old data gives way to the loader too while a new answer is awaited. Once loading is over, the
  // check above has made sure of the data, and the second half tells the compiler so.
  if (isLoadingMonthlySpending || !currentMonthSpending) {
    return (
      <View style={[styles.card, styles.loading]}>
        <Loader size={30} style={styles.loader} />
      </View>
    );
  }
  const { colors, icons } = ThemeManager;
  // The green circle is one dash followed by a gap of a full round, so the pattern can't begin
  // again. With a progress of 0.25 the dash is about 52.6 of 210.5, a quarter of the ring.
  const { progress } = spendingProgress(currentMonthSpending);
  const circle = { cx: size / 2, cy: size / 2, r: radius, fill: "none", strokeWidth: thickness };
  return (
    <Touchable
      accessibilityLabel={undefined}
      onPress={() => void oneAtATime(navigator).push({ screen: "zarn.DailyMonthlySpendingsScreen" })}
      style={styles.card}
    >
      <View style={styles.ring}>
        <Svg width={size} height={size} style={styles.turned}>
          <Circle {...circle} stroke={colors.zarnGrey3()} />
          <Circle {...circle} stroke={colors.greenColor()} strokeDasharray={[progress * length, length]} />
        </Svg>
        <Text style={styles.credits}>{toAmount(nextTier?.credits)}</Text>
        <Text style={styles.currency}>{currency}</Text>
      </View>
      <View style={styles.texts}>
        <Text allowFontScaling style={styles.title}>
          {I18n.t("daily_spending_banner_title")}
        </Text>
        <HtmlView value={message} stylesheet={{ p: styles.message }} />
        <View style={styles.way}>
          <Text style={styles.link}>{I18n.t("daily_learn_my_rewards")}</Text>
          <Image source={icons.arrowRight()} style={styles.arrow} />
        </View>
      </View>
    </Touchable>
  );
}

/**
 * The least height belongs to the card in both states, so the page moves less when the loader
 * makes way. The drawing is placed absolutely, which lets the credits and the currency stand in
 * the middle of the ring. Where loading is added, it comes after card and wins over its alignment.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    alignItems: "center",
    gap: 14,
    minHeight: 104,
    margin: "$edgeSpacing",
    padding: 14,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: "$borderColor",
    backgroundColor: "$whiteColor",
    ...ThemeManager.styles.shadow(0.1),
  },
  loading: { alignItems: "flex-start", justifyContent: "center" },
  loader: { marginTop: 16 },
  ring: { width: size, height: size, alignItems: "center", justifyContent: "center" },
  /** It begins at the top. */
  turned: { position: "absolute", transform: [{ rotate: "-90deg" }] },
  credits: { fontSize: 19, ...ThemeManager.styles.semiboldTextStyle() },
  currency: { fontSize: 9 },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: 15, fontWeight: "bold" },
  message: { fontSize: 13, lineHeight: 18 },
  way: { flexDirection: "row", alignItems: "center", gap: 4 },
  link: { fontSize: 12, fontWeight: "bold", textDecorationLine: "underline" },
  arrow: { width: 7, height: 7 },
});
