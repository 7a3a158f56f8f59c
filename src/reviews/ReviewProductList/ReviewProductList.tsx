/*
 * Shows up to three products side by side, with a count of those left over, and opens an overlay
 * with the full list. The whole row is one touch target, which is active only when something is
 * left over. Each product carries a NotAsDescribed marker, fed with the review lines and the
 * label. The overlay gets the same lines and label, so that its list can carry the same markers.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { ImageCDN } from "../../kit/ImageCDN";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { NotAsDescribed } from "../NotAsDescribed";
import type { ReviewedItem, ReviewLine } from "../ReviewRecords";

interface Props {
  /**
   * Filtered by present before counting, so the number of leftovers refers to the entries that are
   * really shown.
   */
  products: readonly ReviewedItem[];
  /**
   * Not read here, only handed to the markers and the overlay.
   */
  reviewLines?: readonly ReviewLine[];
  title?: string;
  notAsDescribedLabel?: string;
  navigator: ScreenNavigator;
  /**
   * Told when the customer opens the full list, just before the overlay is shown.
   */
  onShowFullList?: () => void;
}

/**
 * Used for both the cut and the count; the two must agree, or the number after the plus would be
 * wrong.
 */
const mostShown = 3;

/** The first products of a seller or a parcel, and the way to the others. */
export function ReviewProductList(props: Props) {
  const { reviewLines, title, notAsDescribedLabel, navigator, onShowFullList } = props;
  const products = present(props.products);
  // With 5 products this is 2, shown as +2. With 3 it is 0 and with 1 it is -2: then there is no
  // number and the row can't be pressed.
  const further = products.length - mostShown;
  // Passes all the products, not just the leftovers, so the first three appear again in the
  // overlay. The title changes from that of the strip to a general one.
  const showAll = () => {
    onShowFullList?.();
    void navigator.showOverlay({
      screen: "zarn.ReviewProductList",
      passProps: { reviewLines, notAsDescribedLabel, title: I18n.t("all_products"), products },
    });
  };
  return (
    <View style={styles.strip}>
      <Text style={styles.title}>{title}</Text>
      <Touchable accessibilityLabel={undefined} disabled={further <= 0} onPress={showAll} style={styles.row}>
        {products.slice(0, mostShown).map((product, index) => (
          <View key={`${index} ${product.skuConfig}`} style={styles.product}>
            <View style={styles.line}>
              <ImageCDN imageKey={product.imageKey} resizeMode="contain" style={styles.picture} />
              <View style={styles.texts}>
                {product.brand ? (
                  <Text numberOfLines={1} style={styles.brand}>
                    {product.brand}
                  </Text>
                ) : null}
                <Text numberOfLines={2} style={styles.name}>
                  {product.title}
                </Text>
              </View>
            </View>
            <View style={styles.marker}>
              <NotAsDescribed product={product} reviewLines={reviewLines} label={notAsDescribedLabel} />
            </View>
          </View>
        ))}
        {further > 0 ? <Text style={styles.more}>+{further}</Text> : null}
      </Touchable>
    </View>
  );
}

/**
 * Products share the row's width equally through flex, so a single one takes it all. The marker
 * keeps a height of at least 15, so a product with little or nothing to mark stays level with its
 * neighbours.
 */
const styles = StyleSheet.create({
  strip: { gap: 8 },
  title: { fontSize: 14, ...ThemeManager.styles.semiboldTextStyle() },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  product: { flex: 1, gap: 4 },
  line: { flexDirection: "row", alignItems: "center", gap: 6 },
  picture: { width: 33, height: 46 },
  texts: { flex: 1 },
  brand: { fontSize: 11, fontWeight: "bold" },
  name: { fontSize: 11 },
  marker: { minHeight: 15 },
  more: { fontSize: 16, fontWeight: "bold", color: "$blueColor" },
});
