/*
 * Lists the warranty and the return policy as rows below each other. The warranty row appears only
 * when the terms have a text for it, and opens the policy page. The return row is there in either
 * case, as a plain statement or as the Returnability block.
 */
import { memo } from "react";
import { View } from "react-native";
import { I18n } from "../../../../../src/i18n/I18n";
import { Image } from "../../../../../src/kit/Image";
import { Text } from "../../../../../src/kit/Text";
import { Touchable } from "../../../../../src/kit/Touchable";
import { Returnability } from "../../../../../src/product/blocks/Returnability";
import { openWebPage } from "../../../../../src/product/openWebPage";
import type { ProductPage } from "../../../../../src/product/ProductDetails";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";

/** What the customer can count on after buying it. */
export const PoliciesRow = memo(function PoliciesRow({ page }: { page: ProductPage }) {
  const { terms, navigator } = page;
  // The default covers only a missing value: undefined reads as returnable, while false and null
  // both lead to the Returnability block. An empty warranty text hides its row just as a missing
  // one does.
  const { warranty, is_returnable = true } = terms;
  const { warrantyCheckmark, returnability, arrowRight } = ThemeManager.icons;
  return (
    <View style={styles.rows}>
      {warranty ? (
        <Touchable
          accessibilityLabel={undefined}
          onPress={() => openWebPage(navigator, "/warranty-policy")}
          style={styles.row}
        >
          <Image source={warrantyCheckmark()} style={styles.icon} />
          <Text allowFontScaling style={styles.text}>
            {warranty}
          </Text>
          <Image source={arrowRight()} style={styles.arrow} />
        </Touchable>
      ) : null}
      {is_returnable ? (
        <View style={styles.row}>
          <Image source={returnability()} style={styles.icon} />
          <Text allowFontScaling style={styles.text}>
            {I18n.t("returnable")}
          </Text>
        </View>
      ) : (
        <Returnability navigator={navigator} style={styles.row} />
      )}
    </View>
  );
});

/**
 * Each row draws the line beneath it and the container the one on top, so the block is closed on
 * both sides with one row or two. Returnability gets the same `row` style to fit in.
 */
const styles = StyleSheet.create({
  rows: { marginTop: 16, borderTopWidth: 1, borderColor: "$borderColor" },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 48,
    paddingHorizontal: "$edgeSpacing",
    borderBottomWidth: 1,
    borderColor: "$borderColor",
  },
  icon: { width: 18, height: 18 },
  text: { flex: 1, fontSize: 13 },
  arrow: { width: 12, height: 12 },
});
