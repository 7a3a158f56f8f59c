/*
 * Draws one star of a rating as a pressable picture and hands its own number back on a press. It
 * keeps no state: the parent decides through `isFilled` which stars are filled, so a press changes
 * nothing here until the parent renders again.
 */
import { type ImageStyle, Platform, type StyleProp, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { ThemeManager } from "../../theme/ThemeManager";
import { AndroidHapticsStyles } from "../../utils/AndroidHapticsStyles";
import { IOSHapticsStyles } from "../../utils/IOSHapticsStyles";
import { HapticsView } from "../HapticsView";
import { Image, type ImageSource } from "../Image";
import { Touchable } from "../Touchable";

interface Props {
  /** From 1 to 5. */
  index: number;
  isFilled?: boolean;
  size: number;
  /** In place of the usual star. */
  source?: ImageSource;
  /**
   * Blocks the press; the picture itself looks the same, so any dimming has to come from the
   * styles.
   */
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Comes after the square of `size` in the list, so a width or height given here wins.
   */
  starStyle?: StyleProp<ImageStyle>;
  onPress: (index: number) => void;
}

/** A star to press, which the finger feels. */
export const StarButton = ({
  index,
  isFilled = false,
  size,
  source,
  disabled,
  style,
  starStyle,
  onPress,
}: Props) => (
  <HapticsView hapticsStyle={Platform.OS === "ios" ? IOSHapticsStyles.SOFT : AndroidHapticsStyles.CONFIRM}>
    <Touchable
      accessibilityLabel={I18n.t("star_of_five", { count: index })}
      disabled={disabled}
      onPress={() => onPress(index)}
      style={style}
    >
      <Image
        source={source ?? ThemeManager.icons.ratingStars(isFilled)}
        style={[{ width: size, height: size }, starStyle]}
      />
    </Touchable>
  </HapticsView>
);
