/*
 * Draws one reward as a card in one of three looks: still to be earned, earned, or earned and
 * overtaken by a higher one. The two predicates from `tiers` pick the look by comparing the
 * reward's credits and its place in the list with the next reward. Border, background, picture,
 * heading and footer then follow from these two flags, so a new look has to begin there. The store
 * supplies just the currency's name, for the amount in the footer.
 */
import { View } from "react-native";
import { getFormattedPrice } from "../../../../../src/i18n/getFormattedPrice";
import { I18n } from "../../../../../src/i18n/I18n";
import { Image } from "../../../../../src/kit/Image";
import { Price } from "../../../../../src/kit/Price";
import { Text } from "../../../../../src/kit/Text";
import { useAppSelector } from "../../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { amountOf } from "../../../../../src/utils/amountOf";
import type { MonthSpending, SpendingTier } from "../../DailySpendings";
import { isCardDisabled, isCardUnlocked } from "./tiers";

interface Props {
  tier: SpendingTier;
  index: number;
  nextTier: MonthSpending["nextTier"];
  /** Where the next reward stands in the list. */
  nextIndex: number;
}

const { icons } = ThemeManager;
/**
 * Picked by place in the list. The entries are functions, called while drawing. A fourth reward
 * would find `undefined` here and show no picture until it is earned.
 */
const pictures = [
  icons.dailyMonthlySpendingsTierOne,
  icons.dailyMonthlySpendingsTierTwo,
  icons.dailyMonthlySpendingsTierThree,
];

/** What a month's spending earns, and what is still to be spent for it. */
export function TierCard({ tier, index, nextTier, nextIndex }: Props) {
  const currencyName = useAppSelector(({ settings }) => settings.country.currencyName);
  const isUnlocked = isCardUnlocked(tier, nextTier);
  // With three rewards, the last of them next, `nextIndex` is 2: the card at 0 is two away and
  // fades, the card at 1 is one away and keeps its green. With all three earned it is 3, and the
  // card at 2 is the one that stands out.
  const isDisabled = isUnlocked && isCardDisabled(index, nextIndex);
  // Earned cards share one picture, whatever their place; the drawing below leaves it out again
  // for a faded card.
  const picture = isUnlocked ? icons.dailyMonthlySpendingsTierUnlocked : pictures[index];
  const faded = isDisabled && styles.faded;
  return (
    <View style={[styles.card, isUnlocked && styles.unlocked, isDisabled && styles.disabled]}>
      {picture && !isDisabled ? <Image source={picture()} style={styles.picture} /> : null}
      <Text allowFontScaling style={[styles.header, faded]}>
        {I18n.t(
          isUnlocked
            ? "daily_monthly_spendings_tier_header_unlocked"
            : "daily_monthly_spendings_tier_header_default",
        )}
      </Text>
      <Price price={tier.credits} precision={0} style={[styles.credits, faded]} />
      <View style={styles.line} />
      {isUnlocked ? (
        <View style={styles.footer}>
          <Image source={isDisabled ? icons.dailyTickGray() : icons.dailyTick()} style={styles.tick} />
          <Text allowFontScaling style={[styles.footnote, faded]}>
            {I18n.t("daily_monthly_spendings_tier_unlocked")}
          </Text>
        </View>
      ) : (
        <Text allowFontScaling style={styles.footnote}>
          {I18n.t("daily_monthly_spendings_tier_card_footer", {
            amount: getFormattedPrice(amountOf(tier.targetSpending), currencyName, 0),
          })}
        </Text>
      )}
    </View>
  );
}

/**
 * `unlocked` and `disabled` set the same two colours, and the card lists `disabled` last, which is
 * how a faded card loses its green.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    minWidth: 84,
    alignItems: "center",
    justifyContent: "flex-end",
    gap: 6,
    padding: 10,
    borderWidth: 1,
    borderColor: "$borderColor",
    borderRadius: 10,
    backgroundColor: "$whiteColor",
  },
  unlocked: { borderColor: "$greenColor", backgroundColor: "$dailyLightGreen" },
  disabled: { borderColor: "$borderColor", backgroundColor: "$lightGrayColor" },
  picture: { width: 32, height: 32 },
  header: { fontSize: 12, lineHeight: 16, textAlign: "center" },
  credits: { fontSize: 17, fontWeight: "bold" },
  line: { alignSelf: "stretch", height: 1, backgroundColor: "$borderColor" },
  footer: { flexDirection: "row", alignItems: "center", gap: 4 },
  tick: { width: 12, height: 12 },
  footnote: { flexShrink: 1, fontSize: 11, lineHeight: 15, textAlign: "center" },
  faded: { color: "$steelColor" },
});
