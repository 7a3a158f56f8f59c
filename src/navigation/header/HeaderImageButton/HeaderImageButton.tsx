/*
 * Draws a picture button of 40 by 40 for the top bar, with the picture centred in it. Without
 * `onPress` a press has no effect.
 */
import type { ImageStyle, StyleProp } from "react-native";
import { I18n } from "../../../i18n/I18n";
import { Image, type ImageSource } from "../../../kit/Image";
import { Touchable } from "../../../kit/Touchable";
import { StyleSheet } from "../../../theme/StyleSheet";

export interface HeaderImageButtonProps {
  /**
   * A function, called at each render, so the picture is looked up then and not when the props are
   * made.
   */
  image: () => ImageSource;
  onPress?: () => void;
  imageStyle?: StyleProp<ImageStyle>;
  /** Without one the button stands for more options. */
  accessibilityLabel?: string;
}

export function HeaderImageButton({
  image,
  onPress,
  imageStyle,
  accessibilityLabel,
}: HeaderImageButtonProps) {
  return (
    <Touchable
      accessibilityLabel={accessibilityLabel ?? I18n.t("more_options")}
      onPress={() => onPress?.()}
      style={styles.button}
    >
      <Image source={image()} style={imageStyle} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { width: 40, height: 40, alignItems: "center", justifyContent: "center" },
});
