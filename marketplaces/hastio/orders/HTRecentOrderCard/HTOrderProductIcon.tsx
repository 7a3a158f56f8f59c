/*
 * A small framed square for the recent order's row, with either a product's picture or a short
 * text in it. Both kinds share the frame, so the text lines up with the pictures.
 */
import { View } from "react-native";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { leftToRight } from "../../../../src/utils/leftToRight";
import type { HTProductData } from "../../catalog/HTProductData";
import { HTImage } from "../../kit/HTImage";
import { HTColors, HTFontSizes, HTSpacing } from "../../theme/tokens";

interface HTOrderProductIconProps {
  product?: HTProductData;
  /** Stands where there is no product, such as "+3". */
  text?: string;
}

/**
 * The product wins if both are given. "contain" fits the whole picture into its square and keeps
 * its proportions.
 */
export const HTOrderProductIcon = ({ product, text }: HTOrderProductIconProps) => (
  <View style={styles.frame}>
    {product ? (
      <HTImage source={product.images?.[0]} style={styles.picture} otherProps={{ resizeMode: "contain" }} />
    ) : (
      <Text style={styles.text}>{leftToRight(text)}</Text>
    )}
  </View>
);

/**
 * The border counts towards the 44, which leaves 42 inside; a picture of 36 then has 3 on each
 * side.
 */
const styles = StyleSheet.create({
  frame: {
    alignItems: "center",
    justifyContent: "center",
    width: 44,
    height: 44,
    borderWidth: 1,
    borderRadius: HTSpacing.level4,
    borderColor: HTColors.indicatorBackground,
    backgroundColor: HTColors.white,
  },
  picture: { width: 36, height: 36 },
  text: {
    fontSize: HTFontSizes.level7,
    fontWeight: "bold",
    textAlign: "center",
    color: HTColors.fontPrimary,
  },
});
