/*
 * Draws one star that answers a press with haptics and hands on its index. It keeps no state: the
 * parent says through isFilled which picture to show, so a press changes the star only when the
 * parent draws it anew.
 */
import { Platform } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { HapticsView } from "../../../src/kit/HapticsView";
import { Image } from "../../../src/kit/Image";
import { Touchable } from "../../../src/kit/Touchable";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import { AndroidHapticsStyles } from "../../../src/utils/AndroidHapticsStyles";
import { IOSHapticsStyles } from "../../../src/utils/IOSHapticsStyles";

interface Props {
  /** From 1 to 5. */
  index: number;
  /**
   * Left out, it counts as false.
   */
  isFilled?: boolean;
  size: number;
  /**
   * Gets the star's own index, so that one handler can serve a whole row.
   */
  onPress: (index: number) => void;
}

/** A star to press, which the finger feels. */
export const StarButton = ({ index, isFilled = false, size, onPress }: Props) => (
  <HapticsView hapticsStyle={Platform.OS === "ios" ? IOSHapticsStyles.SOFT : AndroidHapticsStyles.CONFIRM}>
    <Touchable
      accessibilityLabel={I18n.t("food_rating_star", { count: index })}
      onPress={() => onPress(index)}
    >
      <Image source={ThemeManager.icons.ratingStars(isFilled)} style={{ width: size, height: size }} />
    </Touchable>
  </HapticsView>
);
