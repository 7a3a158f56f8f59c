/*
 * Builds a complete product page as an ordered array of list sections, from the top row down to
 * the recommendation carousels. The hooks come first and fetch or derive what the rows need:
 * country, reviews, recommendations, CMS groups and offers bought together. Small local builders
 * then wrap content into sections, and one array literal fixes the order and decides which rows
 * apply. Events travel the other way: rows call handlers from state, the state changes, and the
 * next render builds the array again.
 */
import { type ReactNode, useMemo } from "react";
import { View } from "react-native";
import { Recommendation, type RecommendedList } from "../../analytics/Recommendation";
import type { CartActions } from "../../cart/CartActions";
import { FrequentlyBoughtTogether } from "../../cart/FrequentlyBoughtTogether";
import { Recommendations } from "../../catalog/Recommendations";
import type { CmsModuleItem } from "../../cms/CmsPage";
import { StaticPageUtil } from "../../cms/StaticPageUtil";
import type { useVisibility } from "../../cms/useVisibility";
import { I18n } from "../../i18n/I18n";
import { type CompoundSection, section } from "../../kit/CompoundFlatList";
import { ErrorBoundary } from "../../kit/ErrorBoundary";
import { CustomerReviews } from "../../reviews/CustomerReviews";
import { useAppSelector } from "../../store/AppHooks";
import { Seller } from "../../stores/Seller";
import { ThemeManager } from "../../theme/ThemeManager";
import { useSame } from "../../utils/useSame";
import { PdpReinforcement } from "../blocks/PdpReinforcement";
import { Offers } from "../Offers";
import type { FbtOfferData } from "../ProductDetailData";
import { cmsGroups, getFilteredCmsData } from "./cmsRows";
import { type ProductPage, renderKeys } from "./page";
import {
  BuyingOptionsRow,
  CmsGroup,
  CouponsRow,
  DeliveryRow,
  ExtrasRow,
  OptionsRow,
  ProvidersRow,
  SavingsRow,
  ServiceRow,
  TabsRow,
  TopRow,
} from "./rows";
import { styles } from "./styles";
import { useCustomerReviews } from "./useCustomerReviews";
import type { ProductPageState } from "./useProductPage";
import { useRecommendedProducts } from "./useRecommendedProducts";

/**
 * These are the means that belong to the screen and not to the product. The rows only pass them
 * on, so the screen keeps ownership of refs, scrolling and messages.
 */
interface Surroundings {
  cartActions: Pick<typeof CartActions, "addToCart">;
  referenceOf: ReturnType<typeof useVisibility>["referenceOf"];
  /**
   * Reaches the CMS groups only; undefined is passed through as it is.
   */
  isActiveScreen?: boolean;
  scrollToReviews: () => void;
  say: (message: string) => void;
}

const { cmsPosition } = StaticPageUtil;
const { PAGE_DETAIL } = Recommendation.EVENTS;

/** The offer on the page, and what others buy with it. */
function getFrequentOffersWithSelectedOffer({ product, offer }: ProductPage): FbtOfferData[] {
  // Without companions the list is empty even though an offer is selected, so the row is dropped
  // instead of showing the page's own offer alone.
  if (!offer || product.fbt_offers.length === 0) return [];
  const { brand, product_title: title, image_keys } = product;
  // The selected offer goes first, followed by the product's list: two companions give three
  // entries. An offer lacks the product's details in the shape needed here, so brand, title and
  // the first picture are copied from the product, and sku is taken from sku_config. These fields
  // come after the spread and therefore win over equal names in the offer.
  return [{ ...offer, image_key: image_keys[0], brand, title, sku: offer.sku_config }, ...product.fbt_offers];
}

/** The rows of the page from top to bottom. */
export function useRows(state: ProductPageState, surroundings: Surroundings): CompoundSection[] {
  const { page, choice, reports, hitId } = state;
  const { cartActions, referenceOf, isActiveScreen, scrollToReviews, say } = surroundings;
  const { product, variant, offer, terms, navigator, parentContext, storeCode, canonicalUrl } = page;
  // Undefined when nothing is on offer. The CMS filter, the tabs and the reviews all receive it in
  // that case too, so they have to cope without a code.
  const offerCode = offer?.offer_code;
  const country = useAppSelector(({ settings }) => settings.country);
  // While customerReviews is undefined the reviews row is left out altogether. readReviewsAgain is
  // handed on as the handler for a change of language.
  const [customerReviews, readReviewsAgain] = useCustomerReviews(product.reviews);
  const lists = useRecommendedProducts(product);
  // Grouping depends on the product alone and is kept until another product object arrives. The
  // choice of offer comes in later, in cmsDataAt, so switching offers filters the same groups
  // again without regrouping them.
  const groups = useMemo(() => cmsGroups(product), [product]);
  // Depends on the whole page, so any new page object rebuilds the list, even if product and offer
  // are the same.
  const fbtOffers = useMemo(() => getFrequentOffersWithSelectedOffer(page), [page]);
  // Becomes the parentContext of the carousels, so that a product opened from one can refer to
  // this page's hit.
  const recommendationContext = useSame({ previousHitId: hitId });

  /** Under a key of its own, so that it stays itself while others come and go. What breaks breaks alone. */
  const row = (key: string, content: ReactNode): CompoundSection =>
    section({
      // The key ignores its argument because the section stands for a single row. It has to be
      // unique among all rows of the list.
      keyExtractor: () => key,
      // content was already created when the row was built; rendering only puts the boundary
      // around it.
      renderItem: () => <ErrorBoundary subject={page}>{content}</ErrorBoundary>,
    });
  // Narrows the memoised groups by position and current offer on each call, so the result follows
  // the offer without a memo of its own.
  const cmsDataAt = (position: string) => getFilteredCmsData(groups, position, offerCode);
  const cmsRows = (name: string, data: readonly (readonly CmsModuleItem[])[]): CompoundSection =>
    section<readonly CmsModuleItem[]>({
      data,
      // indexOf compares by identity, so items must be one of the arrays in data. Three groups
      // under "upper" get upper-0, upper-1 and upper-2; the name keeps them apart from those under
      // "lower". The number is a position, so a group's key shifts when one before it disappears.
      keyExtractor: (items) => `${name}-${data.indexOf(items)}`,
      renderItem: (items, index) => (
        <CmsGroup
          ref={referenceOf(index)}
          items={items}
          index={index}
          navigator={navigator}
          canonicalUrl={canonicalUrl}
          isActiveScreen={isActiveScreen}
          storeCode={storeCode}
          screenWidth={ThemeManager.metrics.screenWidth() - 32}
          analytics={choice.content.analytics}
        />
      ),
    });
  // The outer key places the row in the list. The inner one, the number of products, mounts the
  // carousel afresh when that number changes, for instance from 0 to 8 when the recommendations
  // arrive. Leaving out store means the page's storeCode.
  const recommendations = (key: string, title: string, list: RecommendedList, store = storeCode) =>
    row(
      key,
      <Recommendations
        key={list.products.length}
        ref={referenceOf(key)}
        event={PAGE_DETAIL}
        title={title}
        availableProducts={list.products}
        carouselAnalyticsDataProps={list.analytics}
        storeCode={store}
        canonicalUrl={canonicalUrl}
        parentContext={recommendationContext}
        navigator={navigator}
      />,
    );

  // Conditions must end in false or undefined to drop a row; a bare length of 0 would pass the
  // filter below, hence the comparisons with 0. Offer badges need at least two entries for a row.
  // The options stay without an offer if back in stock is enabled. The bought-together block is
  // keyed by offer code and SKU, so another offer mounts it anew and its internal state starts
  // over.
  const rows: (CompoundSection | false | undefined)[] = [
    row("top", <TopRow page={page} onPressRating={scrollToReviews} />),
    offer &&
      row(
        renderKeys.ESTIMATED_DELIVERY,
        <DeliveryRow ref={referenceOf(renderKeys.ESTIMATED_DELIVERY)} page={page} offer={offer} />,
      ),
    product.buying_options.length > 0 && row(renderKeys.BUYER_OPTIONS, <BuyingOptionsRow page={page} />),
    row(
      "coupons",
      <CouponsRow
        ref={referenceOf("coupons")}
        page={page}
        reports={reports}
        onToggleZuvira={state.setZuviraSelected}
        say={say}
      />,
    ),
    row("providers", <ProvidersRow page={page} />),
    row("savings", <SavingsRow page={page} />),
    (terms.offer_badges?.length ?? 0) > 1 &&
      row("reinforcement", <PdpReinforcement data={terms.offer_badges ?? []} offerCode={offerCode} />),
    cmsRows(
      "upper",
      cmsDataAt(cmsPosition.MID_HIGH).flatMap((items) => items.map((item) => [item])),
    ),
    row("service", <ServiceRow page={page} />),
    (offer !== undefined || page.isBackInStockEnabled) &&
      row(
        "options",
        <OptionsRow
          page={page}
          isLoading={state.isSelectOptionLoading}
          onSelectOption={state.onSelectOption}
          onSelectVariant={state.onSelectVariant}
          trackVersionGuide={reports.trackVersionGuide}
        />,
      ),
    offer &&
      row(
        "extras",
        <ExtrasRow
          page={page}
          offer={offer}
          cartActions={cartActions}
          selectedAttachments={choice.selectedAttachments}
          onSelectAttachment={state.onSelectAttachment}
        />,
      ),
    row("tabs", <TabsRow product={product} offerCode={offerCode} />),
    cmsRows("lower", cmsDataAt(cmsPosition.MID_LOW)),
    fbtOffers.length > 0 &&
      row(
        renderKeys.FREQUENTLY_BOUGHT_TOGETHER,
        <FrequentlyBoughtTogether
          key={`${offerCode}-${offer?.sku_config}`}
          ref={referenceOf(renderKeys.FREQUENTLY_BOUGHT_TOGETHER)}
          fbtOffers={fbtOffers}
          navigator={navigator}
          parentContext={parentContext}
          buyDisabled={page.flurraDealIsLocked}
          storeCode={storeCode}
          parentSku={offer?.sku_config}
          canonicalUrl={canonicalUrl}
        />,
      ),
    row(
      "seller",
      <Seller
        navigator={navigator}
        offer={offer}
        storeCode={storeCode}
        isZuviraSelected={page.isZuviraSelected}
        recommendationToken={page.recommendationToken}
        product={product}
        parentContext={parentContext}
        style={styles.seller}
      />,
    ),
    row(
      renderKeys.OFFERS,
      <Offers
        navigator={navigator}
        variant={variant}
        product={product}
        onSelectOffer={state.onSelectOffer}
        country={country}
        offer={offer}
        reviews={page.overallRating}
        parentContext={parentContext}
        storeCode={storeCode}
      />,
    ),
    customerReviews !== undefined &&
      row(
        renderKeys.REVIEWS,
        <View style={styles.reviews}>
          <CustomerReviews
            customerReviews={customerReviews}
            onChangeLanguage={readReviewsAgain}
            navigator={navigator}
            sku={product.sku}
            item={{ image_key: product.image_keys[0], brand: product.brand, name: product.product_title }}
            offerCode={offerCode}
          />
        </View>,
      ),
  ];

  const sponsored = I18n.t("recommended_sponsored_pdp");
  // The brand carousel needs a brand for its title. A product without one gets two carousels, with
  // another heading over the similar products.
  const recommended = product.brand
    ? [
        recommendations(
          renderKeys.PRODUCT_RECOMMENDATIONS,
          I18n.t("recommended_products"),
          lists.similarProductsData,
        ),
        recommendations(
          renderKeys.BRAND_RECOMMENDATIONS,
          I18n.t("brand_recommendations_title", { brandName: product.brand }),
          lists.sameBrandProductsData,
        ),
        recommendations(renderKeys.SPONSORED_RECOMMENDATIONS, sponsored, lists.sponsoredProductsData),
      ]
    : [
        recommendations(
          renderKeys.PRODUCT_RECOMMENDATIONS,
          I18n.t("recommended_products_pdp"),
          lists.similarProductsData,
        ),
        recommendations(renderKeys.SPONSORED_RECOMMENDATIONS, sponsored, lists.sponsoredProductsData, ""),
      ];
  // Only the conditional rows are filtered. The carousels are added as they are and keep their
  // places while their lists are still empty.
  return [...rows.filter((one) => one !== undefined && one !== false), ...recommended];
}
