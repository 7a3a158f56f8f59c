/*
 * Shows the price, rating, deal, notes and seller of the chosen offer, or a message when no offer
 * is given. ProductInfo makes that choice and hands the offer on to Offer, which lays out the
 * parts and opens the overlays for the price and the import fees. The fields come straight from
 * the offer and no state is kept here. `memo` skips a new render while all props stay the same, so
 * callers gain from passing stable objects and callbacks.
 */
import { memo } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../../analytics/AnalyticsZAT";
import { I18n } from "../../../i18n/I18n";
import { PriceDiscounted } from "../../../kit/Price";
import { GlobalVATMessage } from "../../../kit/VATMessage";
import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import { ProductRating } from "../../../reviews/ProductRating";
import { Seller, type SellerProps } from "../../../stores/Seller";
import { getScoreRating } from "../../../utils/getScoreRating";
import { Deal } from "../../blocks/Deal";
import { OfferNotes } from "../../blocks/OfferNotes";
import { InvalidOfferMessage } from "../../InvalidOfferMessage";
import { OutOfStockMessage } from "../../OutOfStockMessage";
import type { OfferData, ProductData } from "../../ProductDetailData";
import type { OverallRating } from "../../reviewsOfProduct";
import { styles } from "./styles";

/**
 * These three are not used here; they are only passed on to Seller.
 */
interface Props extends Pick<SellerProps, "isZuviraSelected" | "parentContext" | "recommendationToken"> {
  product: ProductData;
  offer?: OfferData;
  reviews: OverallRating;
  navigator: ScreenNavigator;
  storeCode?: string;
  flags?: readonly string[];
  /** Shows what stands behind the rating. */
  onPressRating?: () => void;
}

/** What the chosen offer costs and who sells it; without one, why. */
export const ProductInfo = memo(function ProductInfo(props: Props) {
  const { product, offer } = props;
  // The offer is passed again after the spread because the check has narrowed its type, and Offer
  // requires one.
  if (offer) return <Offer {...props} offer={offer} />;
  // Tells two cases apart. If any variant still has an offer, the message is that the chosen one
  // is invalid; if all variants have empty lists, or there are no variants, the product is out of
  // stock.
  const someOfferExists = product.variants.some(({ offers }) => offers.length > 0);
  return (
    <View style={styles.block}>{someOfferExists ? <InvalidOfferMessage /> : <OutOfStockMessage />}</View>
  );
});

/**
 * What is not named here gathers in `page`, from which Seller gets its three fields by name. A
 * prop newly added to Props does not reach Seller by itself.
 */
function Offer({
  offer,
  reviews,
  navigator,
  storeCode,
  flags,
  product,
  onPressRating,
  ...page
}: Props & { offer: OfferData }) {
  const { price, sale_price, was_price_source: priceInfoText, global } = offer;

  // Reports the tap with the offer's own codes, then opens the overlay with the text on where the
  // earlier price comes from.
  const showPriceInfo = () => {
    AnalyticsZAT.track("info_click", { info_type: "msrp", sku: offer.sku_config, ofc: offer.offer_code });
    void navigator.showOverlay({ screen: "zarn.PriceInfoOverlayScreen", passProps: { priceInfoText } });
  };
  // `global` is optional to the type, hence the `?.`, but the only way here is the VAT message,
  // which is drawn only when `global` is set.
  const openImportFeeDetailsScreen = () =>
    void navigator.showOverlay({
      screen: "zarn.GlobalFeeDetailsScreen",
      passProps: { priceSummary: global?.details, disclaimer: global?.disclaimer_text, flags },
    });

  // The price is compared with undefined and not tested for truth, so a price of 0 is still shown.
  // Without a price the rating stays in the row alone. Deal needs no condition around it, since it
  // draws nothing itself when its stock is 0.
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        {price === undefined ? null : (
          <PriceDiscounted
            price={price}
            salePrice={sale_price}
            showDiscountInline
            showVATMessage
            priceInfoAction={showPriceInfo}
            salePriceStyle={styles.salePrice}
            saleCurrencyStyle={styles.saleCurrency}
            priceStyle={styles.price}
            discountStyle={styles.discount}
            style={styles.prices}
          />
        )}
        <ProductRating
          rating={getScoreRating(reviews.score)}
          count={reviews.count}
          onPressReviews={onPressRating}
        />
      </View>
      <Deal
        gross={offer.deal_stock_gross}
        net={offer.deal_stock_net}
        dealStarts={offer.deal_starts}
        expires={offer.deal_expires}
      />
      {global ? (
        <GlobalVATMessage message={I18n.t("global_vat_message")} onHelpPress={openImportFeeDetailsScreen} />
      ) : null}
      <OfferNotes offer={offer} />
      <Seller
        isShort
        offer={offer}
        navigator={navigator}
        storeCode={storeCode}
        isZuviraSelected={page.isZuviraSelected}
        parentContext={page.parentContext}
        recommendationToken={page.recommendationToken}
        product={product}
      />
    </View>
  );
}
