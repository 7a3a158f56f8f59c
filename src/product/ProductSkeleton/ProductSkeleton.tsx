/*
 * Recognises product paths and draws the placeholder shown while a product loads. The test wants
 * /p at the end of the path or right before the query, with or without a slash: /name/SKU/p/?o=X
 * passes, /name/p/more does not.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { LoadingSkeleton } from "../../kit/LoadingSkeleton";
import { ScreenView } from "../../kit/ScreenView";
import { StyleSheet } from "../../theme/StyleSheet";

/** "/a-name/SKU/p/?o=OFFER" */
export const isProductPath = (path = ""): boolean => /\/p\/?(\?|$)/.test(path);

/** The outline of a product's page until the product is there. */
export function ProductSkeleton() {
  // accessible makes the whole outline one element, so a screen reader announces a single loading
  // indicator and not a series of empty blocks.
  return (
    <ScreenView accessible accessibilityRole="progressbar" accessibilityLabel={I18n.t("loading")}>
      <LoadingSkeleton componentStyle={styles.search} />
      <LoadingSkeleton componentStyle={styles.picture} />
      <View style={styles.texts}>
        <LoadingSkeleton componentStyle={styles.brand} />
        <LoadingSkeleton componentStyle={styles.title} />
        <LoadingSkeleton componentStyle={styles.price} />
        <LoadingSkeleton componentStyle={styles.box} />
        <LoadingSkeleton componentStyle={styles.box} />
      </View>
    </ScreenView>
  );
}

/**
 * Sizes are fixed in advance, as there is no content to measure. The picture takes its size from
 * theme variables.
 */
const styles = StyleSheet.create({
  search: { height: 40, marginHorizontal: "$edgeSpacing", marginVertical: 8 },
  picture: {
    alignSelf: "center",
    width: "$productImageWidth",
    height: "$productImageHeight",
    borderRadius: 16,
    marginBottom: 40,
  },
  texts: { gap: 12, paddingHorizontal: "$edgeSpacing" },
  brand: { width: 90, height: 16 },
  title: { height: 20 },
  price: { width: 140, height: 24 },
  box: { height: 52 },
});
