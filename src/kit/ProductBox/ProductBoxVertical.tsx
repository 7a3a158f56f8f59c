/*
 * Draws one catalogue hit as an upright tile, for plain lists, carousels, cards and wishlists
 * alike. Picture and facts share one pressable that calls openHit, while the buttons over the
 * picture, the wishlist labels and the wishlist foot are siblings of it with presses of their own.
 * The flags decide what is left out: a carousel drops the delivery date and the quicker way, and a
 * wishlist trades the picture's buttons for labels and a foot. HitPrice is exported because the
 * horizontal tile shows its price the same way.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Marketplace } from "../../marketplace/Marketplace";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { currentPrice } from "../../utils/currentPrice";
import { HtmlView } from "../HtmlView";
import { Image } from "../Image";
import { PriceDiscounted } from "../Price";
import { ProductFlag } from "../ProductFlag";
import { Text } from "../Text";
import { About, Touchable } from "../Touchable";
import { Variants } from "../Variants";
import type { CatalogHit } from "./CatalogHit";
import { HitBadge } from "./HitBadge";
import { PictureButtons } from "./HitButtons";
import { openHit } from "./openHit";
import { ProductBoxHelper } from "./ProductBoxHelper";
import type { WishlistTileProps } from "./ProductBoxProps";
import { Rating, TilePicture, widthInRow } from "./parts";
import { QuickerWay } from "./QuickerWay";
import { WishlistFoot } from "./WishlistFoot";
import { WishlistLabels } from "./WishlistLabels";

/** A coupon that holds for the product, and how many more there are. */
function CouponStrip({ item }: { item: CatalogHit }) {
  // A missing or empty title drops the whole strip, the count included. The title goes through
  // HtmlView because it may hold mark-up, and is held to one line. A count of 3 is shown as "+3";
  // a count of 0 or none shows nothing.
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
          nodeComponentProps={{ numberOfLines: 1, allowFontScaling: false }}
        />
        <View style={[styles.punch, styles.punchEnd]} />
      </View>
      {item.discount_tag_count ? <Text style={styles.couponCount}>+{item.discount_tag_count}</Text> : null}
    </View>
  );
}

/**
 * Passes both prices to PriceDiscounted, each with a precision of its own. The small form is for
 * carousels: it shrinks the sale price and also changes the second argument of the precision
 * lookup.
 */
export function HitPrice({ item, isSmall }: { item: CatalogHit; isSmall?: boolean }) {
  const { price, sale_price: salePrice } = item;
  // Only undefined hides the price; a price of 0 is still drawn.
  if (price === undefined) return null;
  // Taken off the helper and called without it, so getPricePrecision must not rely on `this`. The
  // sale price's precision is worked out from currentPrice rather than from salePrice, which may
  // be missing.
  const { getPricePrecision } = ProductBoxHelper;
  return (
    <PriceDiscounted
      price={price}
      salePrice={salePrice}
      pricePrecision={getPricePrecision(price)}
      salePricePrecision={getPricePrecision(currentPrice(price, salePrice), !isSmall)}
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

/** The shop's main tile: the picture first, then what it is, how good, how much, and how soon. */
export function ProductBoxVertical(props: WishlistTileProps) {
  // The styles below are merged in order and later ones win: the default width, then the width for
  // numPerRow, then the card's look, and last the list's own style, which can override them all.
  // The undefined and false entries are skipped.
  const { item, style, imageSizeStyle, isCarousel, isWishlist, isCardStyle } = props;
  // Only an is_buyable of exactly false counts as sold out; a hit without the field is treated as
  // buyable. For a sold-out hit the variants are left out, because TilePicture lays its sold-out
  // strip across the bottom of the picture, where they would stand. The labels and foot of a
  // wishlist come after the inner View, so they are placed against the whole tile and not against
  // the picture and its facts.
  return (
    <View style={[styles.box, widthInRow(props), isCardStyle && styles.card, style]}>
      {/* The buttons stand over the picture, whatever room the tile keeps around it. */}
      <View>
        <Touchable accessibilityLabel={undefined} onPress={() => void openHit(props)} activeOpacity={0.8}>
          <TilePicture item={item} size={imageSizeStyle} isPLP={props.isPLP}>
            <HitBadge item={item} />
            {item.is_buyable === false ? null : <Variants groups={item.groups} style={styles.variants} />}
          </TilePicture>
          <View style={isCardStyle && styles.cardFacts}>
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
            {/* There everything comes within minutes. */}
            {Marketplace.isInstant() ? null : <ProductFlag flags={item.flags} style={styles.flag} />}
            {item.estimated_delivery_date && !isCarousel ? (
              <Text style={styles.delivery} numberOfLines={1}>
                {I18n.t("product_delivery_by", { date: item.estimated_delivery_date })}
              </Text>
            ) : null}
            {isCarousel ? null : <QuickerWay item={item} style={styles.quicker} />}
          </View>
        </Touchable>
        {isWishlist ? null : <PictureButtons {...props} />}
      </View>
      {isWishlist ? (
        <>
          <WishlistLabels item={item} />
          <About value={item.name}>
            <WishlistFoot {...props} />
          </About>
        </>
      ) : null}
    </View>
  );
}

/**
 * The minHeight of 36 on name is two lines of 18, so a one-line name takes as much height as a
 * two-line one and the ratings of neighbouring tiles stay level. The coupon's notches are circles
 * of 8 shifted out by 4: half of each is clipped by the coupon's hidden overflow, and the other
 * half looks like a bite out of the edge. They are painted in $whiteColor, so the effect needs a
 * white ground behind the strip. The marginTop of -4 centres them on the 50% line.
 */
const styles = StyleSheet.create({
  box: { width: "$productBoxVerticalWidth" },
  card: {
    overflow: "hidden",
    paddingBottom: 8,
    borderWidth: 1,
    borderColor: "$instantProductBoxBorderGray",
    borderRadius: 12,
    backgroundColor: "$whiteColor",
  },
  cardFacts: { paddingHorizontal: 8 },
  variants: { position: "absolute", bottom: 8, start: 8 },
  brand: { marginTop: 8, fontSize: 12, color: "$steelColor" },
  name: { marginTop: 2, marginBottom: 4, minHeight: 36, lineHeight: 18 },
  smallPrice: { fontSize: 15 },
  discountRow: { marginTop: 0 },
  discount: { borderRadius: 4, marginStart: 4 },
  flag: { marginTop: 6 },
  delivery: { marginTop: 2, fontSize: 12, color: "$steelColor" },
  quicker: { marginTop: 6, marginStart: -4 },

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
