/*
 * Shows the product that the old device is traded in for, with its price, delivery estimate, flags
 * and rating, and below it a coupon text if there is one. It fetches nothing and keeps no state:
 * all it shows comes from the props. The delivery estimate and the coupon are mark-up, so both go
 * through HtmlView, each with a stylesheet of its own.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { HtmlView } from "../../kit/HtmlView";
import { Image } from "../../kit/Image";
import { ImageCDN } from "../../kit/ImageCDN";
import { PriceDiscounted } from "../../kit/Price";
import { ProductFlag } from "../../kit/ProductFlag";
import { Text } from "../../kit/Text";
import { deliveryEstimateTextStyle } from "../../product/blocks/DeliveryText/textStyles";
import { ProductRating } from "../../reviews/ProductRating";
import { ThemeManager } from "../../theme/ThemeManager";
import { getScoreRating } from "../../utils/getScoreRating";
import type { Purchase } from "../TradeInData";
import { couponStyles, styles } from "./styles";

/**
 * The product and the offer come from Purchase, which the props of the trade-in screen extend too,
 * so that screen can pass its own on unchanged.
 */
interface Props extends Purchase {
  /** Text with mark-up: what the trade-in gives on top. */
  tradeInCoupon?: string;
  /**
   * Comes after the frame's style, so what is set here wins.
   */
  style?: StyleProp<ViewStyle>;
}

/** What the old device is traded in for. */
export function TradeInPurchaseOverview({ product = {}, offer = {}, tradeInCoupon, style }: Props) {
  // The defaults in the signature stand in for a product or an offer that is undefined, but not
  // for null. With the empty product the title, the images and the rating are all undefined, hence
  // the optional chaining below.
  const { image_keys: images, product_title: title, product_rating: rating } = product;
  const { sale_price: salePrice, price, flags, estimated_delivery: delivery } = offer;
  return (
    <View style={[styles.frame, style]}>
      <Text allowFontScaling accessibilityRole="header" style={styles.heading}>
        {I18n.t("trade_in_purchase_title")}
      </Text>
      <View style={styles.row}>
        <View style={styles.picture}>
          <ImageCDN imageKey={images?.[0]} resizeMode="contain" style={styles.image} />
        </View>
        <View style={styles.column}>
          <Text allowFontScaling numberOfLines={2} style={styles.title}>
            {title}
          </Text>
          <PriceDiscounted showDiscountInline salePrice={salePrice} price={price} />
          {delivery ? <HtmlView value={delivery} stylesheet={deliveryEstimateTextStyle} /> : null}
          <View style={styles.flags}>
            <ProductFlag flags={flags} />
            <ProductRating rating={getScoreRating(rating?.value)} count={rating?.count} />
          </View>
        </View>
      </View>
      {tradeInCoupon ? (
        <View style={styles.coupon}>
          <Image source={ThemeManager.icons.tradeinCoupon()} style={styles.couponIcon} />
          <HtmlView value={tradeInCoupon} stylesheet={couponStyles} style={styles.couponText} />
        </View>
      ) : null}
    </View>
  );
}
