/*
 * Fits instant products into the carousel that is shared for products of another shop.
 * `OtherShopCarousel` runs the row and calls back for three things: the link of a product, the
 * drawing of a tile and the reporting of an event. The tile gets its press handler from the
 * carousel, so the opening of products is decided there, from the link built here.
 */
import { View } from "react-native";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import config from "../../../src/api/altConfig";
import { IN_APP_URL } from "../../../src/cms/ModuleHelper";
import type { ModuleInputs } from "../../../src/cms/moduleTable";
import { type CarouselEvent, OtherShopCarousel } from "../../../src/cms/products/OtherShopCarousel";
import type { ProductRow } from "../../../src/cms/products/ProductCarouselModule";
import { I18n } from "../../../src/i18n/I18n";
import { ImageCDN } from "../../../src/kit/ImageCDN";
import { PriceDiscounted } from "../../../src/kit/Price";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { Marketplace } from "../../../src/marketplace/Marketplace";
import { fill } from "../../../src/theme/fill";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import { amountOf } from "../../../src/utils/amountOf";
import { snakeCase } from "../../../src/utils/snakeCase";
import type { InstantHit } from "../catalog/InstantHit";
import { InstantProductUrlPrefix } from "../instantConstants";

/**
 * Purely a drawing of one product; the width comes from outside and the rest of the layout follows
 * from it.
 */
function Tile({ product, width, onPress }: { product: InstantHit; width: number; onPress: () => void }) {
  // `name` steps in when `title` is undefined. Below, brand and title are joined after missing
  // ones are dropped, so a product without a brand shows its title with no stray space.
  const { brand, title = product.name, price, sale_price, size_info, discountPercent, image_key } = product;
  // The picture's height follows its width: 120 gives 163.3, rounded to 163. The discount comes
  // after the veil, so it is drawn over it and not dimmed. A price of undefined drops the price
  // line.
  return (
    <Touchable accessibilityLabel={undefined} onPress={onPress} activeOpacity={0.8} style={{ width }}>
      <View style={[styles.picture, { height: Math.round(width * 1.361) }]}>
        <ImageCDN imageKey={image_key} resizeMode="contain" style={fill} />
        <View style={styles.veil} />
        {amountOf(discountPercent) ? (
          <Text style={styles.discount}>{I18n.t("instant_off", { value: discountPercent })}</Text>
        ) : null}
      </View>
      {price === undefined ? null : <PriceDiscounted price={price} salePrice={sale_price} hideCurrency />}
      <Text style={styles.title} numberOfLines={2}>
        {[brand, title].filter(Boolean).join(" ")}
      </Text>
      {size_info ? <Text style={styles.size}>{size_info}</Text> : null}
    </Touchable>
  );
}

/** Products of the instant marketplace on a page of any other. They open there. */
export function ProductCarouselInstantModule(inputs: ModuleInputs) {
  const { item, canonicalUrl, carouselAnalyticsData } = inputs;
  // Product and position are optional, for events that concern the carousel as a whole; `sku` and
  // `ix` are then undefined.
  const track = (kind: CarouselEvent, product?: InstantHit, position?: number) => {
    const { titleText, linkText } = item.moduleHeader ?? {};
    // The reported name is the first non-empty one of the header's title, its link text and the
    // row's own name, put into snake case. `||` is needed for empty strings to be passed over.
    AnalyticsZAT.trackInstantCrossMPCarouselImpression(kind, {
      curl: canonicalUrl,
      wn: snakeCase(titleText || linkText || (item as ProductRow).name),
      wc: item.widgetCode,
      ix: position,
      sku: product?.sku,
      td: carouselAnalyticsData?.td,
      ed: carouselAnalyticsData?.ed,
    });
  };
  const { metrics } = ThemeManager;
  // Depends on the marketplace the customer is in, not on the one the products belong to.
  const width = Marketplace.isFood()
    ? metrics.instantProductBoxCarouselWidth()
    : metrics.productBoxCarouselWidth();
  // One width goes to both the carousel and the tile; if they differed, the carousel would reckon
  // with tiles of another size than those drawn. The link names the instant domain in full,
  // because the page around it belongs to another marketplace.
  return (
    <OtherShopCarousel<InstantHit>
      inputs={inputs}
      tileWidth={width}
      gap={8}
      linkTo={({ sku }) => `${IN_APP_URL}//${config.instantDomain}${InstantProductUrlPrefix}${sku}`}
      onTrack={track}
      renderTile={(product, open) => <Tile product={product} width={width} onPress={open} />}
    />
  );
}

/**
 * `overflow: "hidden"` with the radius of 8 also clips the discount, which sits flush in the top
 * corner and rounds its opposite one itself.
 */
const styles = StyleSheet.create({
  picture: {
    overflow: "hidden",
    marginBottom: 6,
    borderRadius: 8,
    backgroundColor: "$instantLightGrayColor",
  },
  veil: { ...fill, backgroundColor: "rgba(0, 0, 0, 0.02)" },
  discount: {
    position: "absolute",
    top: 0,
    start: 0,
    paddingHorizontal: 6,
    paddingVertical: 3,
    borderBottomEndRadius: 8,
    fontSize: 11,
    fontWeight: "bold",
    color: "$whiteColor",
    backgroundColor: "$instantRedColor",
  },
  title: { marginTop: 2, lineHeight: 18 },
  size: { fontSize: 12, color: "$steelColor" },
});
