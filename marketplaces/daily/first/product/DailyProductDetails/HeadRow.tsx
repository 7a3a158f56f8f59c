/*
 * Lays out the top of a grocery's page, from sharing and pictures through name and price to
 * instalments, subscription and extras. Nearly all of it comes from the `page` prop; the
 * instalment settings and the cart line are read from the store. It keeps no state itself: a press
 * on the rating and the Zuvira switch are passed up through callbacks. Without an offer the
 * product is still shown, while the price, notes and freebies are left out.
 */
import { memo } from "react";
import { View } from "react-native";
import { Zuvira } from "../../../../../src/cart/Zuvira";
import { IsActiveScreen } from "../../../../../src/cms/IsActiveScreen";
import { DailyDealTimer } from "../../../../../src/kit/DailyDealTimer";
import { Image } from "../../../../../src/kit/Image";
import { PriceDiscounted } from "../../../../../src/kit/Price";
import { ProductFlag } from "../../../../../src/kit/ProductFlag";
import { Text } from "../../../../../src/kit/Text";
import { EMITag } from "../../../../../src/payment/EMITag";
import { BestSellerTag } from "../../../../../src/product/blocks/BestSellerTag";
import { OfferNotes } from "../../../../../src/product/blocks/OfferNotes";
import { Tag } from "../../../../../src/product/blocks/Tag";
import { FavouriteAndShare } from "../../../../../src/product/FavouriteAndShare";
import { Freebie } from "../../../../../src/product/Freebie";
import { Gallery } from "../../../../../src/product/Gallery";
import type { ProductPage } from "../../../../../src/product/ProductDetails";
import { ProductRating } from "../../../../../src/reviews/ProductRating";
import { useAppSelector } from "../../../../../src/store/AppHooks";
import { EMITagTypes } from "../../../../../src/store/statuses";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { currentPrice } from "../../../../../src/utils/currentPrice";
import { getScoreRating } from "../../../../../src/utils/getScoreRating";
import { DailyUtil } from "../../../DailyUtil";
import { DailyProductSubscription } from "../../subscriptions/DailyProductSubscription";

interface Props {
  page: ProductPage;
  /**
   * Left undefined by useDailyRows when the page has no reviews row to scroll to.
   */
  onPressRating?: () => void;
  onToggleZuvira: (isSelected: boolean) => void;
}

/** What it is, what it costs, and what comes with it. */
export const HeadRow = memo(function HeadRow({ page, onPressRating, onToggleZuvira }: Props) {
  // `offer` may be undefined here. EMITag, Zuvira and the subscription are rendered all the same
  // and get undefined for what would come from it.
  const { product, offer, terms, navigator, storeCode, overallRating } = page;
  // Subscribed to here, so the instalment tag follows a change of settings even though memo sees
  // the same props.
  const emi = useAppSelector(({ settings }) => settings.emi);
  // Selects this offer's line alone, so that changes to other lines of the cart needn't render the
  // row again. Zuvira gets it next to the page's own choice in isZuviraSelected.
  const item = useAppSelector(({ cart }) => cart.itemsMap[offer?.offer_code ?? ""]);
  // Decides what stands first among the tags: a valid deal time shows the timer, anything else the
  // catalog tag, so the two don't appear together. The time is also the timer's key, so a new
  // deadline starts a new timer instead of updating the running one.
  const expires = offer?.deal_expires;
  return (
    <View>
      <FavouriteAndShare
        offer={offer}
        navigator={navigator}
        parentContext={page.parentContext}
        storeCode={storeCode}
        productTitle={product.product_title}
        canonicalUrl={page.canonicalUrl}
      />
      <View style={styles.tags}>
        {DailyUtil.isValidDealTimer(expires) ? (
          <DailyDealTimer key={expires} expires={expires} />
        ) : (
          <Tag catalogTag={product.catalog_tag} catalogTagType={product.catalog_tag_type} />
        )}
        {offer?.is_bestseller ? <BestSellerTag /> : null}
      </View>
      <Gallery key={product.sku} product={product} navigator={navigator} />
      {ProductFlag.isInstant(offer?.flags) ? (
        <View style={styles.instant}>
          <Image source={ThemeManager.icons.dailyInstantTag()} style={styles.instantTag} />
        </View>
      ) : null}
      <View style={styles.info}>
        {product.brand ? <Text style={styles.brand}>{product.brand}</Text> : null}
        <Text allowFontScaling accessibilityRole="header" style={styles.title}>
          {product.product_title}
        </Text>
        <View style={styles.row}>
          {offer?.price === undefined ? null : (
            <PriceDiscounted
              price={offer.price}
              salePrice={offer.sale_price}
              showDiscountInline
              showVATMessage
              salePriceStyle={styles.price}
              style={styles.prices}
            />
          )}
          <ProductRating
            rating={getScoreRating(overallRating.score)}
            count={overallRating.count}
            onPressReviews={onPressRating}
          />
        </View>
        {offer ? <OfferNotes offer={offer} /> : null}
      </View>
      <EMITag
        showLink
        emi={emi}
        navigator={navigator}
        price={currentPrice(offer?.price, offer?.sale_price)}
        type={EMITagTypes.PDP}
        emiValue={offer?.emi_value}
        interestPercentage={offer?.interest_percentage}
      />
      <IsActiveScreen.Consumer>
        {(isActive) => (
          <DailyProductSubscription
            key={product.sku}
            product={product}
            offer={offer}
            navigator={navigator}
            isActiveScreen={isActive}
          />
        )}
      </IsActiveScreen.Consumer>
      <Zuvira
        pdpMessage={terms.zuvira_message}
        pdpZuviraState={page.isZuviraSelected}
        onToggleZuvira={onToggleZuvira}
        offerCode={offer?.offer_code}
        item={item}
      />
      {offer ? <Freebie zarnFreebies={offer.freebies} navigator={navigator} /> : null}
    </View>
  );
});

/**
 * The minimum height of `tags` keeps its place when there is nothing to show in it, so the gallery
 * below doesn't move up. `prices` may shrink, which React Native views don't do by default, so
 * long prices give way to the rating beside them.
 */
const styles = StyleSheet.create({
  tags: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    minHeight: 24,
    marginTop: 10,
    marginHorizontal: "$edgeSpacing",
  },
  instant: { marginHorizontal: "$edgeSpacing" },
  instantTag: { width: 24, height: 24 },
  info: { gap: 6, paddingHorizontal: "$edgeSpacing", paddingTop: 8 },
  brand: { fontSize: 13, color: "$steelColor" },
  title: { fontSize: 18, lineHeight: 24, fontWeight: "bold" },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 12 },
  prices: { flexShrink: 1 },
  price: { fontSize: 20 },
});
