import { useEffect, useRef } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import config from "../../../src/api/altConfig";
import { IN_APP_URL, ModuleHelper } from "../../../src/cms/ModuleHelper";
import { ModuleWrapper } from "../../../src/cms/ModuleWrapper";
import type { ModuleInputs } from "../../../src/cms/moduleTable";
import type { ProductRow } from "../../../src/cms/products/ProductCarouselModule";
import { isFirstTime } from "../../../src/cms/rowMemory";
import { useKeptPlace } from "../../../src/cms/useKeptPlace";
import { I18n } from "../../../src/i18n/I18n";
import { ImageCDN } from "../../../src/kit/ImageCDN";
import { OptimizedFlatList } from "../../../src/kit/OptimizedFlatList";
import { OptimizedView } from "../../../src/kit/OptimizedView";
import { PriceDiscounted } from "../../../src/kit/Price";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { Marketplace } from "../../../src/marketplace/Marketplace";
import { fill } from "../../../src/theme/fill";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import { ColorUtils } from "../../../src/utils/ColorUtils";
import { snakeCase } from "../../../src/utils/snakeCase";
import type { InstantHit } from "../catalog/InstantHit";
import { InstantProductUrlPrefix } from "../instantConstants";

export interface InstantCarousel extends ProductRow {
  disclaimerText?: string;
  disclaimerTextColor?: string;
}

const GAP = 8;

function Tile({ product, width, onPress }: { product: InstantHit; width: number; onPress: () => void }) {
  const { brand, title = product.name, price, sale_price, size_info, discountPercent, image_key } = product;
  return (
    <Touchable accessibilityLabel={undefined} onPress={onPress} activeOpacity={0.8} style={{ width }}>
      <View style={[styles.picture, { height: Math.round(width * 1.361) }]}>
        <ImageCDN imageKey={image_key} resizeMode="contain" style={fill} />
        <View style={styles.veil} />
        {discountPercent ? (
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
  const { navigator, canonicalUrl, isHomeScreen, isInScreenBounds, analytics } = inputs;
  const item: InstantCarousel = inputs.item;
  const products: readonly InstantHit[] = inputs.products;
  const place = useKeptPlace(item);

  const trackCarouselImpression = (
    kind: "impression" | "scroll" | "click",
    isSeen = true,
    index?: number,
  ) => {
    if (!isInScreenBounds || !isSeen || !isFirstTime(item, `${kind} ${index}`)) return;
    const { titleText, linkText } = item.moduleHeader ?? {};
    AnalyticsZAT.trackInstantCrossMPCarouselImpression(kind, {
      curl: canonicalUrl,
      wn: snakeCase(titleText || linkText || item.name),
      wc: item.widgetCode,
      ix: index,
      sku: index === undefined ? undefined : products[index]?.sku,
      td: inputs.carouselAnalyticsData?.td,
      ed: inputs.carouselAnalyticsData?.ed,
    });
  };
  // What stands on the screen from the start counts once it has come back to it.
  const isShown = isInScreenBounds && products.length > 0;
  const wasShown = useRef(isShown);
  useEffect(() => {
    if (isShown && !wasShown.current) trackCarouselImpression("impression");
    wasShown.current = isShown;
  });

  if (products.length === 0) return null;
  const goToProduct = (product: InstantHit, index: number) => {
    trackCarouselImpression("click", true, index);
    const linkUrl = `${IN_APP_URL}//${config.instantDomain}${InstantProductUrlPrefix}${product.sku}`;
    ModuleHelper.handlePress({ item: product, linkUrl, navigator, canonicalUrl, analytics });
  };
  const { metrics, colors } = ThemeManager;
  const width = Marketplace.isFood()
    ? metrics.instantProductBoxCarouselWidth()
    : metrics.productBoxCarouselWidth();
  const edge = metrics.staticPagePadding();
  const ground = item.bgColor ?? item.widgetBgColor ?? colors.whiteColor();
  const disclaimerColor = ColorUtils.isBrightColor(ground) ? colors.steelColor() : colors.whiteColor();
  return (
    <ModuleWrapper item={item} navigator={navigator} canonicalUrl={canonicalUrl} isHomeScreen={isHomeScreen}>
      <OptimizedView isVisible={isInScreenBounds} height={300}>
        <OptimizedFlatList
          {...place}
          horizontal
          data={products}
          showsHorizontalScrollIndicator={false}
          disableVirtualization
          initialVisibleItems={5}
          initialItemWidth={width + GAP}
          waitForInteraction
          onItemVisibilityChange={(isSeen, index) => trackCarouselImpression("scroll", isSeen, index)}
          renderItem={({ item: product, index }) => (
            <View
              style={{
                marginStart: index === 0 ? edge : GAP,
                marginEnd: index === products.length - 1 ? edge : 0,
              }}
            >
              <Tile product={product} width={width} onPress={() => goToProduct(product, index)} />
            </View>
          )}
        />
        {item.disclaimerText ? (
          <Text style={[styles.disclaimer, { color: item.disclaimerTextColor ?? disclaimerColor }]}>
            *{item.disclaimerText}
          </Text>
        ) : null}
      </OptimizedView>
    </ModuleWrapper>
  );
}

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
  disclaimer: { marginTop: 8, marginHorizontal: "$staticPagePadding", fontSize: 12 },
});
