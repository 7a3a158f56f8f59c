/*
 * Draws one tile, a square picture with a centred caption, for both the category and the
 * department grid. The height follows from size and the font alone, not from the text, so tiles
 * with short and long names line up.
 */
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { HTImage } from "../kit/HTImage";
import { HTColors, HTFontSizes, HTSpacing } from "../theme/tokens";

export interface HTCategoryItemProps {
  /**
   * Read out as the label too. Without a space it gets a single line, so a long word is cut short
   * instead of broken across two.
   */
  text?: string;
  image?: string;
  onPress: () => void;
  /** Each side of the picture. */
  size: number;
}

/** Two lines of text, and the room above them. */
const CAPTION = HTFontSizes.level6 * 2.5 + HTSpacing.level6;

/** A picture with a word or two below it. */
export const HTCategoryItem = ({ text = "", image, onPress, size }: HTCategoryItemProps) => (
  <Touchable
    accessibilityLabel={text}
    onPress={onPress}
    style={[styles.tile, { width: size, height: size + CAPTION }]}
  >
    <HTImage source={image} style={{ width: size, height: size }} otherProps={{ resizeMode: "cover" }} />
    <Text numberOfLines={text.includes(" ") ? 2 : 1} style={[styles.caption, { width: size }]}>
      {text}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  tile: { alignItems: "center" },
  caption: {
    marginTop: HTSpacing.level6,
    color: HTColors.fontPrimary,
    fontSize: HTFontSizes.level6,
    lineHeight: 16,
    textAlign: "center",
  },
});
