/*
 * Draws one selectable row by handing its label, state and press handler to `RadioRow`, with an
 * optional picture as the row's child. It keeps no selection of its own, so the parent has to pass
 * a new `isSelected` after `onSelect`.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { Image, type ImageSource } from "../../../../src/kit/Image";
import { RadioRow } from "../../../../src/kit/RadioRow";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { HTFontSizes } from "../../theme/tokens";

interface HTRadioBtnProps {
  isSelected: boolean;
  label: string;
  onSelect: () => void;
  /** Stands at the end. */
  imageSource?: ImageSource;
  customStyle?: StyleProp<ViewStyle>;
}

/** One of several ways to pay. */
export const HTRadioBtn = ({ isSelected, label, onSelect, imageSource, customStyle }: HTRadioBtnProps) => (
  <RadioRow
    isSelected={isSelected}
    title={label}
    titleStyle={styles.label}
    onPress={onSelect}
    style={customStyle}
  >
    {imageSource ? <Image source={imageSource} resizeMode="contain" style={styles.image} /> : null}
  </RadioRow>
);

/**
 * With `contain` a picture is scaled to fit inside this 40 by 24 box, so one of other proportions
 * is neither cropped nor stretched.
 */
const styles = StyleSheet.create({
  label: { fontSize: HTFontSizes.level7 },
  image: { width: 40, height: 24 },
});
