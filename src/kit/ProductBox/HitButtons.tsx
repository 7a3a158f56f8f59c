import type { ReactNode } from "react";
import { View } from "react-native";
import { Marketplace } from "../../marketplace/Marketplace";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { Favourite } from "../Favourite";
import { ProductBoxAddToCart } from "../ProductBoxAddToCart";
import { About } from "../Touchable";
import { canQuickAdd } from "./openHit";
import type { ProductTileProps } from "./ProductBoxProps";

/** The quick add of a hit that is open to it. It stands beside the tile's touchable: none may hold another. */
export function HitAddToCart({ item, navigator, parentContext, onAddToCart }: ProductTileProps) {
  if (!canQuickAdd(item)) return null;
  return (
    <ProductBoxAddToCart
      offerCode={item.offer_code}
      skuConfig={item.sku_config}
      price={item.price}
      salePrice={item.sale_price}
      brand={item.brand}
      flags={item.flags}
      quantityMin={item.stock_minimum_quantity}
      recommendationToken={item.recommendationToken}
      parentContext={parentContext}
      navigator={navigator}
      onATCDone={() => item.sku && onAddToCart?.(item.sku, 1, parentContext?.canonicalUrl)}
    />
  );
}

/** Lists are kept by the main shop alone. */
function HitFavourite({ item, navigator, parentContext, storeCode }: ProductTileProps) {
  const { sku_config: skuConfig, offer_code: offerCode, sku = "" } = item;
  if (!Marketplace.has("wishlist") || !skuConfig || !offerCode) return null;
  return (
    <Favourite
      offerCode={offerCode}
      skuConfig={skuConfig}
      sku={sku}
      price={item.price}
      salePrice={item.sale_price}
      flags={item.flags}
      navigator={navigator}
      parentContext={parentContext}
      storeCode={storeCode}
      containerStyle={styles.heart}
    />
  );
}

interface PictureButtonsProps extends ProductTileProps {
  /** Of a marketplace with a cart of its own. */
  stepper?: ReactNode;
}

/** What can be pressed over the picture that a tile begins with: the heart above, the cart below. */
export const PictureButtons = ({ stepper, ...props }: PictureButtonsProps) => (
  <About value={props.item.name}>
    <View
      style={[styles.picture, !props.imageSizeStyle && styles.wide, props.imageSizeStyle]}
      pointerEvents="box-none"
    >
      <View style={styles.top}>
        <HitFavourite {...props} />
      </View>
      <View style={styles.bottom} pointerEvents="box-none">
        {stepper ?? <HitAddToCart {...props} />}
      </View>
    </View>
  </About>
);

const styles = StyleSheet.create({
  picture: { position: "absolute", top: 0, start: 0 },
  wide: { width: "100%", aspectRatio: "1 / $productBoxImageAspectRatio" },
  top: { position: "absolute", top: 6, end: 6 },
  bottom: { position: "absolute", bottom: 8, end: 8 },
  heart: { borderRadius: 15, backgroundColor: () => ThemeManager.colors.whiteColor(0.85) },
});
