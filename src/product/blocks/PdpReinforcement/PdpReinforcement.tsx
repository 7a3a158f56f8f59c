/*
 * Draws an offer's badges in one row of equal columns, each with an icon on a gradient, a title of
 * at most two lines and a thin rule towards the next. A memo around the component compares offer
 * codes alone, so the code decides when the row is drawn again.
 */
import { memo } from "react";
import { I18nManager, View } from "react-native";
import { platform } from "../../../../platform";
import { Image } from "../../../kit/Image";
import { Text } from "../../../kit/Text";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import type { OfferTerms } from "../../ProductDetailData";

export interface PdpReinforcementProps {
  /**
   * The titles serve as keys, so they have to differ within one offer.
   */
  data: NonNullable<OfferTerms["offer_badges"]>;
  /**
   * Read only by the comparison, never drawn. New data under the same code doesn't show, and two
   * missing codes count as equal, so a caller has to change the code along with the data.
   */
  offerCode?: string;
}

/** Reasons to trust the offer, side by side. They are drawn once for each offer. */
export const PdpReinforcement = memo(
  function PdpReinforcement({ data }: PdpReinforcementProps) {
    const { colors } = ThemeManager;
    const { Gradient } = platform.views;
    // The rule follows each badge but the last: with three badges, those at index 0 and 1 have
    // one.
    return (
      <View style={styles.row}>
        {data.map(({ title, icon }, index) => (
          <View key={title} style={styles.badge}>
            <Gradient colors={[colors.zarnGrey4(), colors.whiteColor()]} style={styles.ground}>
              <Image source={icon} resizeMode="contain" style={styles.icon} />
            </Gradient>
            <Text numberOfLines={2} style={styles.title}>
              {title}
            </Text>
            {index < data.length - 1 ? <View style={styles.rule} /> : null}
          </View>
        ))}
      </View>
    );
  },
  (before, after) => before.offerCode === after.offerCode,
);

/**
 * Equal flex gives each badge the same width, and the rule is placed out of the flow so that it
 * takes none of it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", paddingVertical: 12, paddingHorizontal: 8 },
  badge: { flex: 1, alignItems: "center", gap: 4, paddingHorizontal: 4 },
  ground: { width: 44, height: 44, alignItems: "center", justifyContent: "center", borderRadius: 8 },
  icon: { width: 28, height: 28 },
  title: {
    ...ThemeManager.styles.semiboldTextStyle(),
    // Comes after the spread text style, so this size wins over one set there.
    fontSize: () => (I18nManager.isRTL ? 12 : 14),
    lineHeight: 16.8,
    textAlign: "center",
  },
  rule: { position: "absolute", top: 8, bottom: 8, end: 0, width: 1, backgroundColor: "$borderColor" },
});
