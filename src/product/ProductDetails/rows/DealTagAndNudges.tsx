import { memo } from "react";
import { I18nManager, View } from "react-native";
import { platform } from "../../../../platform";
import { Text } from "../../../kit/Text";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import { NudgeTag } from "../../blocks/NudgeTag";
import type { NudgeData, OfferData } from "../../ProductDetailData";

/** A third of the colour; only colours in six digits take the two that say so. */
const faint = (color: string) =>
  /^#[\da-f]{6}$/i.test(color) ? `${color}59` : ThemeManager.colors.whiteColor();

/** The offer's deal in its own colour, and beside it short reasons to buy. */
export const DealTagAndNudges = memo(function DealTagAndNudges({ offer }: { offer?: OfferData }) {
  const { deal_tag: tag, nudges = [] } = offer ?? {};
  if (!tag?.text) {
    return nudges.length > 0 ? (
      <View style={styles.row}>
        <Nudges nudges={nudges} />
      </View>
    ) : null;
  }
  const { defaultTagColor, defaultTagTextColor, whiteColor } = ThemeManager.colors;
  const color = tag.tag_color || defaultTagColor();
  const ground = [nudges.length > 0 ? faint(color) : whiteColor(), whiteColor()];
  const { Gradient } = platform.views;
  return (
    <View style={styles.row}>
      <View style={[styles.tag, { backgroundColor: color }]}>
        <Text numberOfLines={1} style={[styles.text, { color: tag.tag_text_color || defaultTagTextColor() }]}>
          {tag.text}
        </Text>
      </View>
      <View style={[styles.edge, { borderTopColor: color }]} />
      <Gradient
        colors={I18nManager.isRTL ? ground.toReversed() : ground}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.nudges}
      >
        {nudges.length > 0 ? <Nudges nudges={nudges} /> : null}
      </Gradient>
    </View>
  );
});

const Nudges = ({ nudges }: { nudges: readonly NudgeData[] }) => (
  <NudgeTag
    nudges={nudges}
    offsetValue={20}
    enteringDuration={400}
    exitingDuration={550}
    iconWidth={14}
    containerStyle={styles.ticker}
  />
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", height: 26, marginHorizontal: "$edgeSpacing", marginTop: 10 },
  tag: {
    maxWidth: "60%",
    justifyContent: "center",
    paddingStart: 10,
    paddingEnd: 6,
    borderTopStartRadius: 4,
    borderBottomStartRadius: 4,
  },
  text: { fontSize: 12, fontWeight: "bold" },
  /** The slanted end of the tag, over the ground of the reasons. */
  edge: {
    zIndex: 1,
    width: 0,
    height: 0,
    borderTopWidth: 26,
    borderEndWidth: 10,
    borderEndColor: "transparent",
  },
  /** No wider than the room beside the tag, where a long one ends in dots. */
  ticker: { minWidth: 0, flexShrink: 1, height: 26, justifyContent: "center" },
  nudges: { flex: 1, justifyContent: "center", marginStart: -10, paddingStart: 18, overflow: "hidden" },
});
