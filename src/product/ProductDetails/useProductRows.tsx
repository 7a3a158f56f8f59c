/*
 * Puts a product page together as a flat array of list sections in display order. useSharedRows
 * supplies ready rows and the helpers to build more; this hook places them among its own, drops
 * those that don't apply and appends the recommendation carousels. State brings the data and the
 * selection handlers, surroundings the refs, scrolling and messages. All hooks run before any row
 * is chosen, because their order may not depend on the product.
 */
import { Recommendation, type RecommendedList } from "../../analytics/Recommendation";
import { Recommendations } from "../../catalog/Recommendations";
import { StaticPageUtil } from "../../cms/StaticPageUtil";
import { I18n } from "../../i18n/I18n";
import type { CompoundSection } from "../../kit/CompoundFlatList";
import { Seller } from "../../stores/Seller";
import { useSame } from "../../utils/useSame";
import { PdpReinforcement } from "../blocks/PdpReinforcement";
import { renderKeys } from "./page";
import {
  BuyingOptionsRow,
  CouponsRow,
  DeliveryRow,
  ProvidersRow,
  SavingsRow,
  ServiceRow,
  TopRow,
} from "./rows";
import { styles } from "./styles";
import type { ProductPageState } from "./useProductPage";
import { useRecommendedProducts } from "./useRecommendedProducts";
import { type Surroundings, shownRows, useSharedRows } from "./useSharedRows";

const { cmsPosition } = StaticPageUtil;
const { PAGE_DETAIL } = Recommendation.EVENTS;

/** The rows of the main shop's page from top to bottom. */
export function useProductRows(state: ProductPageState, surroundings: Surroundings): CompoundSection[] {
  const { page, reports, hitId } = state;
  const { referenceOf, scrollToReviews, say } = surroundings;
  const { product, offer, terms, navigator, parentContext, storeCode, canonicalUrl } = page;
  const offerCode = offer?.offer_code;
  const lists = useRecommendedProducts(product);
  // Recommended products are told this page's hitId as their previousHitId, not the parentContext
  // that the page itself was opened with.
  const recommendationContext = useSame({ previousHitId: hitId });
  const shared = useSharedRows(state, surroundings);
  const { row, cmsRows, cmsDataAt } = shared;

  // The list's length is the inner key, so a carousel is mounted afresh when its size changes, say
  // from 0 products to 8 once the answer arrives. The store default applies only when the argument
  // is undefined.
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

  // Array order is screen order. One offer badge gives no reinforcement row, two do. The upper CMS
  // groups are split into single items, so [[a, b], [c]] becomes [[a], [b], [c]], while the lower
  // ones keep their grouping. onPressRating is set only when there is a reviews row to scroll to.
  const rows = shownRows([
    row("top", <TopRow page={page} onPressRating={shared.reviews ? scrollToReviews : undefined} />),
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
    (offer !== undefined || page.isBackInStockEnabled) && shared.options,
    shared.extras,
    shared.tabs,
    cmsRows("lower", cmsDataAt(cmsPosition.MID_LOW)),
    shared.boughtTogether,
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
    shared.offers,
    shared.reviews,
  ]);

  const sponsored = I18n.t("recommended_sponsored_pdp");
  // Without a brand there is no name to put in the brand title, so two carousels follow instead of
  // three, the first under a different title.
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
  // The carousels don't pass through shownRows: their rows are there from the first render, even
  // while the lists are empty.
  return [...rows, ...recommended];
}
