/*
 * Shows a product from data that is already loaded: pictures, name, price, delivery date and
 * description, followed by the CMS modules of the product. The modules are the rows of the list,
 * and `Details` is its header, so both scroll as one and the details appear even when there are no
 * modules. `Details` picks one offer out of all variants, and that offer decides the price, the
 * delivery date or the sold-out text.
 */
import { memo, useMemo } from "react";
import { View } from "react-native";
import { Module } from "../../cms/Module";
import { StaticPageUtil } from "../../cms/StaticPageUtil";
import { useVisibility } from "../../cms/useVisibility";
import { I18n } from "../../i18n/I18n";
import { FlatList } from "../../kit/FlatList";
import { HtmlView } from "../../kit/HtmlView";
import { ImageCDN } from "../../kit/ImageCDN";
import { PriceDiscounted } from "../../kit/Price";
import { Slider } from "../../kit/Slider";
import { Text } from "../../kit/Text";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { ProductDetailData } from "../../product/ProductDetailData";
import { StoreNav } from "../../stores/StoreNav";
import { ThemeManager } from "../../theme/ThemeManager";
import { styles } from "./styles";

interface Props {
  content: ProductDetailData;
  /** The offer that the customer chose on the way here. */
  offerCode?: string;
  navigator: ScreenNavigator;
  onStoreTabPress?: (path: string) => void;
}

/** What a product is and what it costs, until its own page is there. */
export const PlainProduct = memo(function PlainProduct(props: Props) {
  const { content, navigator } = props;
  // The handler goes to the list and the refs go to its rows, matched by index, so both have to
  // come from the same call.
  const { handler, referenceOf } = useVisibility();
  // Missing CMS data counts as no rows. The flattening is repeated only when `content` is another
  // object, so data changed in place would not show.
  const rows = useMemo(() => StaticPageUtil.getFlatModules(content.product?.cms?.data ?? []), [content]);
  return (
    <FlatList
      data={rows}
      ListHeaderComponent={<Details {...props} />}
      viewabilityConfigCallbackPairs={handler.viewabilityConfigCallbackPairs}
      keyExtractor={(_row, index) => String(index)}
      renderItem={({ item, index }) => (
        <Module
          ref={referenceOf(index)}
          item={item}
          index={index}
          navigator={navigator}
          canonicalUrl={content.canonical_url}
        />
      )}
    />
  );
});

/**
 * Gets the props of `PlainProduct` unchanged, as the header of its list.
 */
function Details({ content, offerCode, navigator, onStoreTabPress }: Props) {
  // The defaults stand in for fields that are undefined, and without a product all of them are.
  // What isn't named here stays in `about`, from which the bullets and the long description are
  // read.
  const { product_title, brand, image_keys = [], variants = [], ...about } = content.product ?? {};
  // One list in the order of the variants; a variant without offers adds nothing.
  const offers = variants.flatMap((variant) => variant.offers ?? []);
  // With offers "A" and "B", the code "B" picks "B", and a code that matches neither falls back to
  // "A". Without offers this is undefined, hence the optional access below.
  const offer = offers.find(({ offer_code }) => offer_code === offerCode) ?? offers[0];
  // Only an undefined price means sold out: a price of 0 is still drawn as a price. The slider's
  // item width has to match the width of `styles.page`, which is the screen's, for a page to fill
  // one step.
  return (
    <View>
      <StoreNav storeInfo={content.storeInfo} onPressTab={onStoreTabPress} navigator={navigator} />
      <Slider
        views={image_keys.map((key) => (
          <View key={key} style={styles.page}>
            <ImageCDN
              imageKey={key}
              resizeMode="contain"
              accessibilityLabel={product_title}
              style={styles.picture}
            />
          </View>
        ))}
        itemWidth={ThemeManager.metrics.screenWidth()}
        shouldShowPageIndicator
      />
      <View style={styles.card}>
        {brand ? (
          <Text allowFontScaling style={styles.brand}>
            {brand}
          </Text>
        ) : null}
        <Text allowFontScaling accessibilityRole="header" style={styles.title}>
          {product_title}
        </Text>
        {offer?.price === undefined ? (
          <Text allowFontScaling style={styles.soldOut}>
            {I18n.t("product_sold_out")}
          </Text>
        ) : (
          <PriceDiscounted
            price={offer.price}
            salePrice={offer.sale_price}
            showDiscountInline
            showVATMessage
          />
        )}
        {offer?.estimated_delivery_date ? (
          <Text allowFontScaling style={styles.delivery}>
            {I18n.t("product_delivery_by", { date: offer.estimated_delivery_date })}
          </Text>
        ) : null}
        {about.feature_bullets?.map((bullet) => (
          <Text key={bullet} allowFontScaling style={styles.bullet}>
            • {bullet}
          </Text>
        ))}
        <HtmlView value={about.long_description} style={styles.description} />
      </View>
    </View>
  );
}
