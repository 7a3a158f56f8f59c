import { Platform, View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { HapticsView } from "../../../../src/kit/HapticsView";
import { Image } from "../../../../src/kit/Image";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { AndroidHapticsStyles } from "../../../../src/utils/AndroidHapticsStyles";
import { IOSHapticsStyles } from "../../../../src/utils/IOSHapticsStyles";
import { ratingWords } from "../ratingWords";
import type { RatedOrder } from "./RatedOrder";
import { showRatingScreen } from "./showRatingScreen";

interface Props extends RatedOrder {
  /** How many are filled. */
  numOfSelected?: number;
  biggerSize?: boolean;
}

/** Five stars; each opens the rating with so many chosen. */
export function RatingStars({ numOfSelected = 0, biggerSize, ...order }: Props) {
  const size = biggerSize ? 28 : 20;
  return (
    <View style={styles.stars}>
      {ratingWords.map((word, index) => (
        <HapticsView
          key={word}
          hapticsStyle={Platform.OS === "ios" ? IOSHapticsStyles.SOFT : AndroidHapticsStyles.CONFIRM}
        >
          <Touchable
            accessibilityLabel={I18n.t("food_rating_star", { count: index + 1 })}
            onPress={() => showRatingScreen(index + 1, order)}
          >
            <Image
              source={ThemeManager.icons.ratingStars(index < numOfSelected)}
              style={{ width: size, height: size }}
            />
          </Touchable>
        </HapticsView>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ stars: { flexDirection: "row", gap: 20 } });
