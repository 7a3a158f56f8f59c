/*
 * Draws a star for each of the ratingWords and opens the rating screen with the number pressed.
 * With numOfSelected at 3, the indexes 0 to 2 are filled. The two display props are split off
 * first, so only the order itself is passed on.
 */
import { View } from "react-native";
import { StarButton } from "../../../../src/kit/StarButton";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ratingWords } from "../ratingWords";
import type { RatedOrder } from "./RatedOrder";
import { showRatingScreen } from "./showRatingScreen";

interface Props extends RatedOrder {
  /** How many are filled. */
  numOfSelected?: number;
  biggerSize?: boolean;
}

/** Five stars; each opens the rating with so many chosen. */
export const RatingStars = ({ numOfSelected = 0, biggerSize, ...order }: Props) => (
  <View style={styles.stars}>
    {ratingWords.map((word, index) => (
      <StarButton
        key={word}
        index={index + 1}
        isFilled={index < numOfSelected}
        size={biggerSize ? 28 : 20}
        onPress={(stars) => showRatingScreen(stars, order)}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ stars: { flexDirection: "row", gap: 20 } });
