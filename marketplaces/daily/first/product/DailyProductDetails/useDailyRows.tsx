/*
 * Puts together the ordered rows of a grocery's page. Much of it comes ready from useSharedRows;
 * this hook adds the head, buying options, policies, the way back to the top and the
 * recommendations, and sets CMS modules between them at four positions. The chosen offer steers
 * the result: it picks the CMS sections and decides between the options and a message.
 */
import { useMemo } from "react";
import { Recommendation } from "../../../../../src/analytics/Recommendation";
import { Recommendations } from "../../../../../src/catalog/Recommendations";
import { StaticPageUtil } from "../../../../../src/cms/StaticPageUtil";
import { I18n } from "../../../../../src/i18n/I18n";
import { Button } from "../../../../../src/kit/Button";
import type { CompoundSection } from "../../../../../src/kit/CompoundFlatList";
import { Image } from "../../../../../src/kit/Image";
import { BuyingOption } from "../../../../../src/product/blocks/BuyingOption";
import { InvalidOfferMessage } from "../../../../../src/product/InvalidOfferMessage";
import { OutOfStockMessage } from "../../../../../src/product/OutOfStockMessage";
import { openProduct } from "../../../../../src/product/openProduct";
import {
  type ProductPageState,
  type Surroundings,
  shownRows,
  useSharedRows,
} from "../../../../../src/product/ProductDetails";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { HeadRow } from "./HeadRow";
import { PoliciesRow } from "./PoliciesRow";

const { TOP, MID_HIGH, MID_LOW, BOTTOM } = StaticPageUtil.cmsPosition;
const { PAGE_DETAIL } = Recommendation.EVENTS;

/** The rows of a grocery's page from top to bottom. */
export function useDailyRows(state: ProductPageState, surroundings: Surroundings): CompoundSection[] {
  const { page, choice } = state;
  const { referenceOf, scrollToReviews, scrollToTop } = surroundings;
  const { product, offer, navigator, recommendationToken, parentContext, storeCode } = page;
  const { brand, brand_code: brandCode, buying_options: buyingOptions } = product;
  // Supplies both finished rows, such as tabs and reviews, and the helpers that the rows below are
  // built with.
  const shared = useSharedRows(state, surroundings);
  const { row, cmsRows, cmsDataAt } = shared;
  // Keeps the CMS sections at one position that list the chosen offer: a section for offers A and
  // B passes while A is chosen and drops out for C.
  const modules = (position: string) =>
    cmsRows(
      position,
      // Here a section names each offer that it is for.
      cmsDataAt(position, ({ offerCodes }) => offerCodes.includes(offer?.offer_code ?? "")),
    );

  // Memoised so that the lists get the same objects until the content, token or brand code
  // changes. The two are opposites: for brand code "x", `others` excludes the tag "x" and `brand`
  // asks for it, so the lists don't repeat each other. The inner `page` is this content, not the
  // product page outside.
  const data = useMemo(() => {
    const page = { ...choice.content, recommendationToken };
    return { others: { ...page, excludeTags: [brandCode] }, brand: { ...page, tags: [brandCode] } };
  }, [choice.content, recommendationToken, brandCode]);
  // The key names the row and also its reference from referenceOf, so the two lists need different
  // ones.
  const recommendations = (key: string, title: string, reported: Readonly<Record<string, unknown>>) =>
    row(
      key,
      <Recommendations
        ref={referenceOf(key)}
        event={PAGE_DETAIL}
        title={title}
        data={reported}
        storeCode={storeCode}
        canonicalUrl={page.canonicalUrl}
        navigator={navigator}
      />,
    );
  // Tells apart two reasons for having no offer: if some variant still has one, the choice is
  // invalid; if none has, the product is out of stock.
  const hasOffers = product.variants.some(({ offers }) => offers.length > 0);

  // The order here is the order on the page. A condition that fails leaves `false` in the list,
  // which shownRows has to cope with. With no offer chosen, the buying options are gone and a
  // message takes the place of the shared options, while policies and recommendations remain.
  return shownRows([
    row(
      "head",
      <HeadRow
        page={page}
        onPressRating={shared.reviews ? scrollToReviews : undefined}
        onToggleZuvira={state.setZuviraSelected}
      />,
    ),
    modules(TOP),
    offer !== undefined &&
      buyingOptions.length > 0 &&
      row(
        "buying",
        <BuyingOption
          sku={product.sku}
          buyingOptions={buyingOptions}
          loadBuyingOption={(sku, offerCode) =>
            openProduct(navigator, sku, offerCode, { recommendationToken, parentContext })
          }
        />,
      ),
    offer ? shared.options : row("none", hasOffers ? <InvalidOfferMessage /> : <OutOfStockMessage />),
    shared.extras,
    modules(MID_HIGH),
    shared.tabs,
    shared.boughtTogether,
    modules(MID_LOW),
    row("policies", <PoliciesRow page={page} />),
    shared.offers,
    shared.reviews,
    row(
      "backToTop",
      <Button
        title={I18n.t("back_to_top")}
        onPress={scrollToTop}
        renderAfter={() => <Image source={ThemeManager.icons.arrowTopBlack()} style={styles.arrow} />}
        style={styles.top}
      />,
    ),
    recommendations("PRODUCT_RECOMMENDATIONS", I18n.t("recommended_products"), data.others),
    Boolean(brand) &&
      recommendations(
        "BRAND_RECOMMENDATIONS",
        I18n.t("brand_recommendations_title", { brandName: brand }),
        data.brand,
      ),
    modules(BOTTOM),
  ]);
}

const styles = StyleSheet.create({
  top: { flexDirection: "row", alignSelf: "center", gap: 8, marginVertical: 12 },
  arrow: { width: 14, height: 14 },
});
