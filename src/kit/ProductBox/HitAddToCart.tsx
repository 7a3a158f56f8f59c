import { View } from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";
import { ProductBoxAddToCart } from "../ProductBoxAddToCart";
import { ProductFlag } from "../ProductFlag";
import type { ProductTileProps } from "./ProductBoxProps";

/** The quick add of a hit that is open to it. It stands beside the tile's touchable: none may hold another. */
export function HitAddToCart({ item, navigator, parentContext, onAddToCart }: ProductTileProps) {
  if (item.is_buyable === false || !ProductFlag.isQuickATC(item.flags)) return null;
  return (
    <ProductBoxAddToCart
      offerCode={item.offer_code}
      skuConfig={item.sku_config}
      price={item.price}
      salePrice={item.sale_price}
      brand={item.brand}
      flags={item.flags}
      quantityMin={item.quantity_min}
      recommendationToken={item.recommendationToken}
      parentContext={parentContext}
      navigator={navigator}
      onATCDone={() => item.sku && onAddToCart?.(item.sku, 1, parentContext?.canonicalUrl)}
    />
  );
}

/** The same over the picture that a tile begins with. */
export const PictureAddToCart = (props: ProductTileProps) => (
  <View
    style={[styles.picture, !props.imageSizeStyle && styles.wide, props.imageSizeStyle]}
    pointerEvents="box-none"
  >
    <View style={styles.corner} pointerEvents="box-none">
      <HitAddToCart {...props} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  picture: { position: "absolute", top: 0, start: 0 },
  wide: { width: "100%", aspectRatio: "1 / $productBoxImageAspectRatio" },
  corner: { position: "absolute", bottom: 8, end: 8 },
});
