/*
 * Draws a cashback campaign: a header, a bar of what the customer has spent, a mark on it for each
 * tier, and a footer with a button for the terms. The amounts are first made into numbers; the
 * largest tier then sets the scale that the bar and the marks share. A mark is unlocked once the
 * spending reaches its tier. The marks are placed by fixed heights, so the sizes in the code and
 * in the styles have to change together.
 */
import { View } from "react-native";
import type { Frame } from "../../cms/CmsPage";
import type { ModuleInputs } from "../../cms/moduleTable";
import { Button } from "../../kit/Button";
import { HtmlView } from "../../kit/HtmlView";
import { Image } from "../../kit/Image";
import { ProgressBar } from "../../kit/ProgressBar";
import { Text } from "../../kit/Text";
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { amountOf } from "../../utils/amountOf";
import { present } from "../../utils/present";
import type { CampaignTerm } from "../CashbackCampaignTermsScreen";

interface Tier {
  cashback?: string;
  /** What has to be spent for it, and how that is written. */
  spend: number;
  /**
   * Shown in place of the number. Only an absent text falls back to the number.
   */
  spendText?: string;
}

/**
 * What the page's content gives for this module. Nearly all of it is optional, so the drawing
 * below has to do without any missing part.
 */
export interface CashbackCampaign extends Frame {
  bgImageUrl?: string;
  logoUrl?: string;
  /** HTML. */
  headerText?: string;
  footerText?: string;
  learnMoreText?: string;
  /** By the customer, so far. */
  spent?: number;
  tiers?: readonly Tier[];
  terms?: readonly CampaignTerm[];
}

/** The bar goes on behind the last tier by this much of its length. */
const progressMargin = 1.2;
/**
 * Room for two lines under the circle. It is fixed so that the circle's place doesn't depend on
 * how long the text is.
 */
const tierSpendTextHeight = 40;
const tierCircleHeight = 17;
/**
 * The mark is pulled back by half of this, 32, so that its middle and not its edge stands at the
 * tier's amount.
 */
const TIER_WIDTH = 64;

/**
 * From top to bottom: the cashback in a label, the label's tip, the circle with its lock, and the
 * spend. It returns a fragment, as the positioned box around it belongs to the module.
 */
function TierMark({ tier, isUnlocked }: { tier: Tier; isUnlocked: boolean }) {
  const { icons } = ThemeManager;
  return (
    <>
      <View style={styles.cashback}>
        <Text style={styles.cashbackText} numberOfLines={1}>
          {tier.cashback}
        </Text>
      </View>
      <View style={styles.pointer} />
      <View style={styles.circle}>
        <Image
          source={isUnlocked ? icons.dailyMonthlySpendingsTierUnlocked() : icons.locked()}
          style={styles.lock}
        />
      </View>
      <Text style={styles.spend} numberOfLines={2}>
        {tier.spendText ?? tier.spend}
      </Text>
    </>
  );
}

/** Cashback that grows with what the customer spends. */
export function CashbackCampaignModule({ item, navigator }: Pick<ModuleInputs, "item" | "navigator">) {
  const campaign: CashbackCampaign = item;
  const { bgImageUrl, logoUrl, headerText, footerText, learnMoreText, terms } = campaign;
  const spent = amountOf(campaign.spent);
  // Copies the tiers with spend as a number, since it is compared and divided below. Missing tiers
  // are dropped, and a missing list becomes an empty one.
  const tiers = present(campaign.tiers).map((tier) => ({ ...tier, spend: amountOf(tier.spend) }));
  // The amount at the far end of the bar. Tiers of 50 and 100 give 120, so their marks stand at
  // about 41.7% and 83.3%. The 1 keeps it above zero when there are no tiers, as the marks and the
  // bar are measured against it. Spending of 150 is cut to 120, a full bar.
  const whole = progressMargin * Math.max(1, ...tiers.map(({ spend }) => spend));
  const showTerms = () =>
    void navigator.showOverlay({ screen: "zarn.CashbackCampaignTermsScreen", passProps: { terms } });
  // Later children are drawn over earlier ones: the background image has to come first, and the
  // marks after the bar.
  return (
    <View style={styles.module}>
      {bgImageUrl ? <Image source={bgImageUrl} resizeMode="cover" style={fill} /> : null}
      <View style={styles.header}>
        <HtmlView value={headerText} stylesheet={{ p: styles.headerStyle }} style={styles.text} />
        {logoUrl ? <Image source={logoUrl} resizeMode="contain" style={styles.logo} /> : null}
      </View>
      <View style={styles.progress}>
        <ProgressBar
          value={Math.min(spent, whole)}
          max={whole}
          showText="none"
          barHeight={6}
          color={ThemeManager.colors.cashbackCampaignColor()}
          backgroundColor={ThemeManager.colors.whiteColor(0.3)}
        />
        {tiers.map((tier) => (
          <View key={tier.spend} style={[styles.tier, { start: `${(100 * tier.spend) / whole}%` }]}>
            <TierMark tier={tier} isUnlocked={spent >= tier.spend} />
          </View>
        ))}
      </View>
      <View style={styles.footer}>
        <HtmlView value={footerText} stylesheet={{ p: styles.footerStyle }} style={styles.text} />
        <Button
          title={learnMoreText}
          onPress={showTerms}
          style={styles.learnMore}
          textStyle={styles.learnMoreText}
        />
      </View>
    </View>
  );
}

/**
 * Shared by the label and the small square below it. Turned by 45 degrees and pulled up by 5, the
 * square looks like the label's tip only while both have one colour.
 */
const label = "#DFF1DA";

/**
 * For a tier, bottom is (6 - 17) / 2 - 40 = -45.5. Above the 40 of the text the circle then
 * reaches from -5.5 to 11.5, with its middle at 3, half of the bar's 6. That 6 repeats the
 * barHeight given to the ProgressBar, so the two must stay equal.
 */
const styles = StyleSheet.create({
  module: { overflow: "hidden", paddingBottom: 10, backgroundColor: "$charcoalGreyColor" },
  header: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    minHeight: 34,
    paddingHorizontal: 16,
    // A function, because this colour needs an argument, its opacity, which the "$" names used
    // elsewhere here don't carry.
    backgroundColor: () => ThemeManager.colors.whiteColor(0.2),
  },
  text: { flex: 1 },
  headerStyle: { fontSize: 14, color: "$whiteColor" },
  logo: { width: 132, height: 26 },

  progress: { marginTop: 50, marginBottom: 20, marginHorizontal: 16 },
  // The circle lies on the middle of the bar.
  tier: {
    position: "absolute",
    bottom: (6 - tierCircleHeight) / 2 - tierSpendTextHeight,
    width: TIER_WIDTH,
    marginStart: -TIER_WIDTH / 2,
    alignItems: "center",
  },
  cashback: { paddingHorizontal: 6, paddingVertical: 3, borderRadius: 4, backgroundColor: label },
  cashbackText: { fontSize: 10, fontWeight: "bold", color: "$blackColor" },
  pointer: {
    width: 8,
    height: 8,
    marginTop: -5,
    marginBottom: 4,
    transform: [{ rotate: "45deg" }],
    backgroundColor: label,
  },
  circle: {
    width: tierCircleHeight,
    height: tierCircleHeight,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: tierCircleHeight / 2,
    backgroundColor: "$whiteColor",
  },
  lock: { width: 11, height: 11 },
  spend: {
    height: tierSpendTextHeight,
    paddingTop: 4,
    textAlign: "center",
    fontSize: 11,
    fontWeight: "bold",
    color: "$cashbackCampaignColor",
  },

  footer: { flexDirection: "row", alignItems: "center", gap: 10, marginTop: 10, paddingHorizontal: 16 },
  footerStyle: { fontSize: 11, color: "$whiteColor" },
  learnMore: { minWidth: 0, backgroundColor: "transparent" },
  learnMoreText: {
    fontSize: 11,
    fontWeight: "bold",
    textDecorationLine: "underline",
    color: "$cashbackCampaignColor",
  },
});
