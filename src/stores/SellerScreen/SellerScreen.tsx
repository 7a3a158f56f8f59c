/*
 * Shows a seller's profile, reviews and best-selling products, with a bar for buying the offer the
 * customer came from. useSellerProfile loads the data for partnerCode, and FeedbackView decides by
 * its screenState whether the content or the error with a retry is shown. A purchase goes round in
 * a loop: OfferBar reports the quantity to onAdded, which opens QuickCart, and the attachments
 * chosen there come back to OfferBar through selectedAttachments. Closing QuickCart clears the
 * quantity.
 */
import { useEffect, useRef, useState } from "react";
import { View } from "react-native";
import { Analytics } from "../../analytics/Analytics";
import { AnalyticsBraze } from "../../analytics/AnalyticsBraze";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { QuickCart } from "../../cart/QuickCart";
import { FeedbackView } from "../../kit/FeedbackView";
import type { ParentContext } from "../../kit/ProductBox/ParentContext";
import { ScreenView } from "../../kit/ScreenView";
import { ScrollView } from "../../kit/ScrollView";
import { SnackBarAnimated } from "../../kit/SnackBarAnimated";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import type { OfferData, ProductData, SelectedAttachments } from "../../product/ProductDetailData";
import { CustomerReviews } from "../../reviews/CustomerReviews";
import { ReviewsType } from "../../reviews/CustomerReviewsConstants";
import { SearchBarButton } from "../../search/SearchBarButton";
import { BrandUtil } from "../BrandUtil";
import { OfferBar } from "./OfferBar";
import { ProfileHead } from "./ProfileHead";
import { SellerCards } from "./SellerCards";
import { styles } from "./styles";
import { TopProducts } from "./TopProducts";
import { useSellerProfile } from "./useSellerProfile";

export interface SellerScreenProps extends ScreenProps {
  /**
   * Key of the requests for the profile and the top products, and of the link to all the seller's
   * products.
   */
  partnerCode?: string;
  /** What the customer was looking at; it can be bought from here. */
  offer?: OfferData;
  product?: ProductData;
  storeCode?: string;
  /**
   * Not read by the screen itself; it reaches OfferBar with the other props through the spread.
   */
  isZuviraSelected?: boolean;
  parentContext?: ParentContext;
  recommendationToken?: string;
  /** Where the profile was opened from. */
  source?: string;
}

/** Who a seller is, how well it does, and what else it sells. */
export const SellerScreen: ScreenComponent = (props: SellerScreenProps) => {
  // An empty code stands in for a missing one, so the hook, the tracking and the child views get a
  // string in either case.
  const { partnerCode = "", product, offer, navigator, source } = props;
  const seller = useSellerProfile(partnerCode);
  const { profile } = seller;
  /** How many were just put into the cart. */
  const [added, setAdded] = useState<number>();
  // Kept here because QuickCart sets it and OfferBar, its distant sibling, reads it. It outlives
  // the closing of QuickCart.
  const [selectedAttachments, setSelectedAttachments] = useState<SelectedAttachments>({});
  const goToSellerProducts = () => BrandUtil.goToBrand(navigator, partnerCode);

  // The ref holds on to the values of the first render, so the page view tells what the screen was
  // opened with.
  const opened = useRef({ pac: partnerCode, sku: product?.sku, src: source });
  // Empty dependencies tie the page views to mounting; later changes of props don't send them
  // again.
  useEffect(() => {
    Analytics.trackPage("seller_profile");
    AnalyticsBraze.trackPage("seller_profile");
    AnalyticsZAT.trackPage("seller_profile", opened.current);
  }, []);

  // A quantity other than undefined is what mounts QuickCart below. A second purchase while it is
  // open replaces the number, and the same number again changes nothing on screen but is still
  // tracked.
  const onAdded = (quantity: number) => {
    setAdded(quantity);
    AnalyticsZAT.track("touch_seller_infos_atc", {
      pac: partnerCode,
      sku: product?.sku,
      ofc: offer?.offer_code,
    });
  };

  // OfferBar comes after the ScrollView, so it stays in place while the profile scrolls. The snack
  // bar and QuickCart stand outside FeedbackView, so they don't depend on what it makes of
  // screenState.
  return (
    <ScreenView>
      <FeedbackView
        state={seller.screenState}
        offsetHeader="none"
        errorView={{ message: seller.message, buttonAction: () => void seller.load() }}
      >
        {() => (
          <>
            <SearchBarButton navigator={navigator} style={styles.search} />
            <ScrollView offsetHeader="none" bounces={false} contentContainerStyle={styles.content}>
              <ProfileHead
                profile={profile}
                partnerCode={partnerCode}
                navigator={navigator}
                onPressName={goToSellerProducts}
              />
              <SellerCards profile={profile} partnerCode={partnerCode} navigator={navigator} />
              <View style={styles.reviews}>
                <CustomerReviews
                  reviewsType={ReviewsType.Seller}
                  customerReviews={seller.customerReviews}
                  partnerCode={partnerCode}
                  sku={product?.sku}
                  item={{}}
                  onChangeLanguage={seller.readLanguage}
                  navigator={navigator}
                />
              </View>
              {seller.products && (
                <TopProducts
                  products={seller.products}
                  partnerCode={partnerCode}
                  navigator={navigator}
                  onViewAll={goToSellerProducts}
                />
              )}
            </ScrollView>
            <OfferBar {...props} selectedAttachments={selectedAttachments} onAdded={onAdded} />
          </>
        )}
      </FeedbackView>
      <SnackBarAnimated />
      {added === undefined ? null : (
        <QuickCart
          title={product?.product_title}
          skuConfig={product?.sku}
          offerCode={offer?.offer_code}
          quantity={added}
          navigator={navigator}
          onClose={() => setAdded(undefined)}
          recommendationToken={props.recommendationToken}
          product={product}
          onApplyAttachments={setSelectedAttachments}
          fbtOffers={product?.fbt_offers}
          parentContext={props.parentContext}
          storeCode={props.storeCode}
        />
      )}
    </ScreenView>
  );
};
