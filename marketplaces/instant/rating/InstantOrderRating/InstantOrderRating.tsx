/*
 * Draws the line about an order's rating: the text that asks for it, the badge with the rating
 * given and the link that changes it. All of it follows from `orderRating`, and no state is kept.
 * The component doesn't ask `isRatingShown` itself; that is for whoever decides whether to render
 * the line.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Image } from "../../../../src/kit/Image";
import { StaticImage } from "../../../../src/kit/StaticImage";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type { InstantOrderRatingInfo } from "../InstantOrderRatingData";

interface Props {
  orderRating: InstantOrderRatingInfo;
  /** For as long as the order can be rated. */
  unratedWrapperStyle?: StyleProp<ViewStyle>;
  /** Told whether the customer changes a rating. */
  onPressRateOrder: (isEditing?: boolean) => void;
}

/**
 * A missing badge, null and `{}` all count as none. One key is enough to count as a badge,
 * whatever its value.
 */
const hasBadge = ({ ratingBadge }: InstantOrderRatingInfo) => Object.keys(ratingBadge ?? {}).length > 0;

/** Whether there is anything to say about an order's rating. */
export const isRatingShown = (orderRating: InstantOrderRatingInfo = {}): boolean =>
  orderRating.canBeRated === true || hasBadge(orderRating);

/** Asks for the rating of an order, or shows it. */
export function InstantOrderRating({ orderRating, unratedWrapperStyle, onPressRateOrder }: Props) {
  const { canBeRated = false, canBeEdited, rateOrderIcon, rateOrderText, rateOrderTextColor } = orderRating;
  const { ratingBadge, editRatingLabel, editRatingLabelColor } = orderRating;
  // Rating and editing are separate permissions. With `canBeRated` alone the row can be pressed
  // and has no badge. With a badge, `canBeEdited` and an `editRatingLabel`, but no `canBeRated`,
  // the row is disabled and the link beside it takes the press.
  const isRated = hasBadge(orderRating);
  // The first press goes through an arrow function so that the press event doesn't arrive as
  // `isEditing`. The link passes true.
  return (
    <View style={styles.line}>
      <Touchable
        accessibilityLabel={undefined}
        disabled={!canBeRated}
        onPress={() => onPressRateOrder()}
        style={[styles.row, canBeRated && unratedWrapperStyle]}
      >
        {rateOrderIcon ? <StaticImage url={rateOrderIcon} width={20} /> : null}
        {rateOrderText ? (
          <HtmlView
            value={rateOrderText}
            stylesheet={{ p: [styles.text, { color: rateOrderTextColor }] }}
            style={styles.words}
          />
        ) : null}
        {isRated ? (
          <View style={[styles.badge, { backgroundColor: ratingBadge?.bgColor }]}>
            <Text style={[styles.rating, { color: ratingBadge?.textColor }]}>{ratingBadge?.rating}</Text>
            <Image source={ThemeManager.icons.instantRatingBadgeStar()} style={styles.star} />
          </View>
        ) : null}
      </Touchable>
      {isRated && canBeEdited && editRatingLabel ? (
        <Touchable accessibilityLabel={undefined} onPress={() => onPressRateOrder(true)} style={styles.row}>
          <HtmlView
            value={editRatingLabel}
            stylesheet={{ p: [styles.text, { color: editRatingLabelColor }] }}
          />
        </Touchable>
      ) : null}
    </View>
  );
}

/**
 * `flexWrap` moves the edit link to a line of its own when it doesn't fit beside the rating.
 * `words` may shrink, so a long text wraps instead of pushing the badge out of the row.
 */
const styles = StyleSheet.create({
  line: { flexShrink: 1, flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: 10 },
  row: { flexShrink: 1, flexDirection: "row", alignItems: "center", gap: 6, minHeight: 36 },
  words: { flexShrink: 1 },
  text: { fontSize: 14 },
  badge: {
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 12,
  },
  rating: { fontSize: 14, fontWeight: "bold" },
  star: { width: 12, height: 12 },
});
