/*
 * Draws a framed product picture from its image key and lays a tag and a quantity badge over it
 * where they apply. The size given is the width; the height follows from it, and the badge sits at
 * the bottom, or at the top of an upright picture.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { ImageCDN } from "../../../../src/kit/ImageCDN";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { InstantFreebieTag } from "../../product/InstantFreebieTag";

interface Props {
  imageKey?: string;
  /**
   * Written as x3 for 3; zero or a missing number draws no badge.
   */
  qty?: number;
  isFreebie?: boolean;
  /** Its width, and its height too unless it stands upright. */
  size?: number;
  /** As orders show it. */
  isUpright?: boolean;
}

/**
 * Height for a width of 1: an upright picture of size 100 is 136.4 high, one of the default 76
 * about 103.7.
 */
const UPRIGHT = 1.364;

/** A product of a cart or an order, and how much of it there is. */
export const InstantItemPicture = ({ imageKey, qty, isFreebie, size = 76, isUpright }: Props) => (
  <View style={[styles.frame, { width: size, height: isUpright ? size * UPRIGHT : size }]}>
    <ImageCDN imageKey={imageKey} resizeMode="contain" style={styles.picture} />
    {isFreebie ? <InstantFreebieTag text={I18n.t("free")} style={styles.free} /> : null}
    {qty ? <Text style={[styles.quantity, isUpright && styles.onTop]}>{`x${qty}`}</Text> : null}
  </View>
);

/**
 * The badge of an upright picture lays onTop over quantity. Its bottom has to go back to auto
 * there, since with top and bottom both set the badge would stretch over the height of the frame.
 */
const styles = StyleSheet.create({
  frame: {
    overflow: "hidden",
    borderWidth: 1,
    borderRadius: 8,
    borderColor: "$instantProductBoxBorderGray",
  },
  picture: { width: "100%", height: "100%", borderRadius: 4 },
  free: { position: "absolute", top: 3, start: 3 },
  quantity: {
    position: "absolute",
    bottom: 4,
    end: 4,
    minWidth: 24,
    paddingHorizontal: 5,
    textAlign: "center",
    fontSize: 12,
    fontWeight: "bold",
    borderRadius: 10,
    color: "$whiteColor",
    backgroundColor: "$instantCTAColor",
  },
  onTop: {
    top: 4,
    bottom: "auto",
    color: "$instantCTAColor",
    backgroundColor: "$whiteColor",
    ...ThemeManager.styles.shadow(0.2),
  },
});
