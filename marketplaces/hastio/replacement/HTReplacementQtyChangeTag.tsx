/*
 * Draws the old count struck through, an arrow and the new count in a dark pill. To a screen
 * reader the pill is one element with one label: for 3 before and 2 now it reads "2 instead of 3",
 * not two loose numbers.
 */
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Image } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { leftToRight } from "../../../src/utils/leftToRight";
import { Icons } from "../theme/Icons";
import { HTColors, HTFontSizes, HTSpacing } from "../theme/tokens";

/** How many were ordered, and how many there are. */
export const HTReplacementQtyChangeTag = ({ prevQty, newQty }: { prevQty: number; newQty: number }) => (
  <View
    accessible
    accessibilityLabel={I18n.t("ht_replacement_qty", { before: prevQty, now: newQty })}
    style={styles.pill}
  >
    <View style={styles.before}>
      <Text style={[styles.text, styles.struck]}>{leftToRight(`x${prevQty}`)}</Text>
    </View>
    <Image source={Icons.rightArrowWhite()} style={styles.arrow} />
    <Text style={styles.text}>{leftToRight(`x${newQty}`)}</Text>
  </View>
);

/**
 * A radius of 100 keeps the ends fully round for any height up to 200. `struck` adds only the line
 * and relies on `text` for size and colour.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: "row",
    alignItems: "center",
    gap: HTSpacing.level3,
    paddingHorizontal: HTSpacing.level5,
    paddingVertical: HTSpacing.level2,
    borderRadius: 100,
    backgroundColor: HTColors.black,
  },
  before: {
    paddingHorizontal: HTSpacing.level3,
    borderWidth: 1,
    borderStyle: "dashed",
    borderRadius: HTSpacing.level4,
    borderColor: HTColors.white,
  },
  text: { fontSize: HTFontSizes.level6, fontWeight: "bold", color: HTColors.white },
  struck: { textDecorationLine: "line-through" },
  arrow: { width: 12, height: 12 },
});
