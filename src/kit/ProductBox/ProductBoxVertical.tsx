import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { HtmlView } from "../HtmlView";
import { Image } from "../Image";
import { PriceDiscounted } from "../Price";
import { ProductBoxAddToCart } from "../ProductBoxAddToCart";
import { ProductFlag } from "../ProductFlag";
import { Text } from "../Text";
import { Touchable } from "../Touchable";
import type { CatalogHit } from "./CatalogHit";
import { openHit } from "./openHit";
import type { ProductTileProps, WishlistTileProps } from "./ProductBoxProps";
import { Badge, Rating, TilePicture } from "./parts";
import { WishlistActions } from "./WishlistActions";
import { WishlistLabels } from "./WishlistLabels";

/** A coupon that holds for the product, and how many more there are. */
function CouponStrip({ item }: { item: CatalogHit }) {
  if (!item.discount_tag_title) return null;
  return (
    <View style={styles.couponRow}>
      <View style={styles.coupon}>
        <View style={[styles.punch, styles.punchStart]} />
        <Image source={ThemeManager.icons.discountGreenIcon()} style={styles.couponIcon} />
        <HtmlView
          value={item.discount_tag_title}
          style={styles.couponText}
          stylesheet={{ p: styles.couponWords }}
          nodeComponentProps={{ numberOfLines: 1 }}
        />
        <View style={[styles.punch, styles.punchEnd]} />
      </View>
      {item.discount_tag_count ? <Text style={styles.couponCount}>+{item.discount_tag_count}</Text> : null}
    </View>
  );
}

export function HitPrice({ item, isSmall }: { item: CatalogHit; isSmall?: boolean }) {
  if (item.price === undefined) return null;
  return (
    <PriceDiscounted
      price={item.price}
      salePrice={item.sale_price}
      isCompact
      hideCurrency
      hideOffText
      showDiscountInline
      salePriceStyle={isSmall ? styles.smallPrice : undefined}
      discountRowStyle={styles.discountRow}
      discountStyle={styles.discount}
    />
  );
}

/** The quick add of a hit that is open to it. */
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

export const hitBadge = ({ is_ad, deal_tag, is_bestseller }: CatalogHit) => {
  if (is_ad) return { text: I18n.t("product_ad"), color: "#454A57", background: "#EEF1F7" };
  if (deal_tag)
    return { text: deal_tag.text, color: deal_tag.tag_text_color, background: deal_tag.tag_color };
  return is_bestseller ? { text: I18n.t("product_bestseller") } : undefined;
};

/** The shop's main tile: the picture first, then what it is, how good, how much, and how soon. */
export function ProductBoxVertical(props: WishlistTileProps) {
  const { item, style, imageSizeStyle, isCarousel, isWishlist } = props;
  const badge = hitBadge(item);
  return (
    <View style={[styles.box, style]}>
      <Touchable accessibilityLabel={undefined} onPress={() => void openHit(props)} activeOpacity={0.8}>
        <TilePicture item={item} size={imageSizeStyle}>
          {badge ? <Badge {...badge} style={styles.badge} /> : null}
        </TilePicture>
        {item.brand ? (
          <Text style={styles.brand} numberOfLines={1}>
            {item.brand}
          </Text>
        ) : null}
        <Text style={styles.name} numberOfLines={2}>
          {item.name}
        </Text>
        <Rating rating={item.product_rating} />
        <HitPrice item={item} isSmall={isCarousel} />
        <CouponStrip item={item} />
        <ProductFlag flags={item.flags} style={styles.flag} />
        {item.estimated_delivery_date && !isCarousel ? (
          <Text style={styles.delivery} numberOfLines={1}>
            {I18n.t("product_delivery_by", { date: item.estimated_delivery_date })}
          </Text>
        ) : null}
      </Touchable>
      {isWishlist ? (
        <>
          <WishlistLabels item={item} />
          <WishlistActions {...props} />
        </>
      ) : (
        // Beside the touchable, not in it: a button must not hold another.
        <View
          style={[styles.overPicture, !imageSizeStyle && styles.wide, imageSizeStyle]}
          pointerEvents="box-none"
        >
          <View style={styles.add} pointerEvents="box-none">
            <HitAddToCart {...props} />
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: "$productBoxVerticalWidth" },
  badge: { position: "absolute", top: 8, start: 8, maxWidth: "80%" },
  brand: { marginTop: 8, fontSize: 12, color: "$steelColor" },
  name: { marginTop: 2, marginBottom: 4, minHeight: 36, lineHeight: 18 },
  smallPrice: { fontSize: 15 },
  discountRow: { marginTop: 0 },
  discount: { borderRadius: 4, marginStart: 4 },
  flag: { marginTop: 6 },
  delivery: { marginTop: 2, fontSize: 12, color: "$steelColor" },

  overPicture: { position: "absolute", top: 0, start: 0 },
  wide: { width: "100%", aspectRatio: "1 / $productBoxImageAspectRatio" },
  add: { position: "absolute", bottom: 8, end: 8 },

  couponRow: { flexDirection: "row", alignItems: "center", marginTop: 6 },
  coupon: {
    flexShrink: 1,
    flexDirection: "row",
    alignItems: "center",
    overflow: "hidden",
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderRadius: 4,
    backgroundColor: "$lightGreenColor",
  },
  punch: {
    position: "absolute",
    top: "50%",
    width: 8,
    height: 8,
    marginTop: -4,
    borderRadius: 4,
    backgroundColor: "$whiteColor",
  },
  punchStart: { start: -4 },
  punchEnd: { end: -4 },
  couponIcon: { width: 14, height: 14, marginEnd: 4 },
  couponText: { flexShrink: 1 },
  couponWords: { fontSize: 12, fontWeight: "600", color: "$greenColor" },
  couponCount: { marginStart: 4, fontSize: 12, color: "$greenColor" },
});
