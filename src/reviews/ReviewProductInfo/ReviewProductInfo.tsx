/*
 * Shows the product under review with its picture, title and delivery text, and below it the
 * seller. It only draws what it is given and loads nothing itself. The seller's row can be left
 * out, as the product review form does, where the opinion is about the product alone.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { HtmlView } from "../../kit/HtmlView";
import { Image } from "../../kit/Image";
import { ImageCDN } from "../../kit/ImageCDN";
import { Text } from "../../kit/Text";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import type { PurchasedItem } from "../ReviewRecords";

interface Props {
  /**
   * May be left out or hold only some of the fields, so the box can be drawn before the product is
   * known.
   */
  product?: Partial<PurchasedItem>;
  /**
   * Counts as true when left out; a caller has to pass false to hide the seller.
   */
  shouldShowSeller?: boolean;
}

/** What a review is about, and who sold it. */
export function ReviewProductInfo({ product = {}, shouldShowSeller = true }: Props) {
  // The default of {} steps in for undefined, not for null: a null product would throw at this
  // line. Missing fields come out as undefined and are handed on as they are.
  const { imageKey, title, estimatedDelivery, storeName } = product;
  return (
    <View style={styles.container}>
      <Text style={styles.bold}>{I18n.t("review_product_header")}</Text>
      <View style={styles.product}>
        <ImageCDN imageKey={imageKey} resizeMode="contain" style={styles.picture} />
        <View style={styles.texts}>
          <Text numberOfLines={2}>{title}</Text>
          <HtmlView value={estimatedDelivery} stylesheet={{ p: styles.delivery }} />
        </View>
      </View>
      {shouldShowSeller ? (
        <View style={styles.seller}>
          <Text>{I18n.t("review_from_seller")}</Text>
          <Image source={ThemeManager.icons.reviewSeller()} style={styles.sellerIcon} />
          <Text numberOfLines={1} style={[styles.bold, styles.texts]}>
            {storeName}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

/**
 * The style texts is shared by the column beside the picture and the seller's name; its flex makes
 * both take the remaining width, so long titles and names are cut by their line limits. The
 * delivery style reaches the HTML through its p tags, so text outside a p doesn't get it.
 */
const styles = StyleSheet.create({
  container: { gap: 10 },
  bold: { fontWeight: "bold" },
  product: {
    flexDirection: "row",
    gap: 12,
    padding: 10,
    borderWidth: 1,
    borderColor: "$borderColor",
    borderRadius: 8,
  },
  picture: { width: 52, height: 60 },
  texts: { flex: 1, gap: 4 },
  delivery: { fontSize: 12, color: "$steelColor" },
  seller: { flexDirection: "row", alignItems: "center", gap: 8 },
  sellerIcon: { width: 24, height: 24, borderRadius: 12 },
});
