/*
 * Draws one advertised product in two sizes, as a full line and as a smaller one for a brand's
 * banner. Both exported components are thin memo wrappers around the same line, so click reports
 * and navigation stay alike. A press reports to both trackers, then opens the product's link.
 */
import { memo } from "react";
import { View } from "react-native";
import { Analytics } from "../../../analytics/Analytics";
import { AnalyticsAds } from "../../../analytics/AnalyticsAds";
import { Image } from "../../../kit/Image";
import { PriceDiscounted } from "../../../kit/Price";
import { ProductFlag } from "../../../kit/ProductFlag";
import { Text } from "../../../kit/Text";
import { Touchable } from "../../../kit/Touchable";
import type { LinkContext } from "../../moduleTable";
import { type AdProduct, openAdPage } from "./records";
import { styles } from "./styles";

export interface AdProductProps extends LinkContext {
  product: AdProduct;
}

/**
 * isSmall lays smallPicture and smallDetails over the normal styles: the picture shrinks from 100
 * by 110 to 70 by 70 and keeps its rounded corners, the details lose their bottom padding.
 */
function ProductLine(props: AdProductProps & { isSmall: boolean }) {
  const { product, isSmall, navigator, canonicalUrl, analytics } = props;
  const { image, title, price, salePrice, flags, link, clickUrls } = product;
  const press = () => {
    // A product without a link still counts the click; toUrl is then undefined and no page opens.
    AnalyticsAds.trackClick(clickUrls);
    Analytics.trackGapt({ type: "click", data: product, fromUrl: canonicalUrl, toUrl: link, analytics });
    openAdPage(navigator, link);
  };
  // A price of 0 or none leaves out the sale price as well, while the flags are still drawn.
  return (
    <Touchable accessibilityLabel={undefined} onPress={press} style={styles.product}>
      <View style={[styles.picture, isSmall && styles.smallPicture]}>
        <Image source={image} resizeMode="contain" style={styles.fill} />
        <View style={[styles.fill, styles.veil]} />
      </View>
      <View style={[styles.details, isSmall && styles.smallDetails]}>
        <Text numberOfLines={2} style={styles.productTitle}>
          {title}
        </Text>
        <View style={styles.priceLine}>
          {price ? (
            <PriceDiscounted
              price={price}
              salePrice={salePrice}
              salePricePrecision={0}
              pricePrecision={0}
              hideCurrency
              style={styles.price}
            />
          ) : null}
          <ProductFlag flags={flags} style={styles.flags} />
        </View>
      </View>
    </Touchable>
  );
}

/** An advertised product. */
export const AdProductItem = memo((props: AdProductProps) => <ProductLine {...props} isSmall={false} />);

/** An advertised product under its brand's banner. */
export const AdBannerProductItem = memo((props: AdProductProps) => <ProductLine {...props} isSmall />);
