/*
 * Supplies the building blocks of a product page: finished rows that shops have in common, and the
 * functions to make further rows in the same manner. The result is an object and not a list, since
 * the caller decides on order and on which rows to show. Rows that depend on data may be false or
 * undefined, and shownRows removes those once the caller has put its array together. Everything is
 * derived from the page state on each render; only CMS groups and bought-together offers are
 * memoised.
 */
import { type ReactNode, useMemo } from "react";
import { View } from "react-native";
import type { CartActions } from "../../cart/CartActions";
import { FrequentlyBoughtTogether } from "../../cart/FrequentlyBoughtTogether";
import type { CmsModuleItem } from "../../cms/CmsPage";
import type { useVisibility } from "../../cms/useVisibility";
import { type CompoundSection, section } from "../../kit/CompoundFlatList";
import { ErrorBoundary } from "../../kit/ErrorBoundary";
import { CustomerReviews } from "../../reviews/CustomerReviews";
import { useAppSelector } from "../../store/AppHooks";
import { ThemeManager } from "../../theme/ThemeManager";
import { useSameEntries } from "../../utils/useSameEntries";
import { Offers } from "../Offers";
import type { FbtOfferData } from "../ProductDetailData";
import { type CmsGroupData, cmsGroups, getFilteredCmsData } from "./cmsRows";
import { type ProductPage, renderKeys } from "./page";
import { CmsGroup, ExtrasRow, OptionsRow, TabsRow } from "./rows";
import { styles } from "./styles";
import { useCustomerReviews } from "./useCustomerReviews";
import type { ProductPageState } from "./useProductPage";

/** What the page around the rows gives them. */
export interface Surroundings {
  cartActions: Pick<typeof CartActions, "addToCart">;
  /**
   * Called with a row's key. The same key must name the same row on each render, or the ref would
   * be attached to something else.
   */
  referenceOf: ReturnType<typeof useVisibility>["referenceOf"];
  scrollToReviews: () => void;
  scrollToTop: () => void;
  say: (message: string) => void;
}

/** What a page is made of; a row that the product has nothing for is left out. */
export type PageRows = readonly (CompoundSection | false | undefined)[];
/**
 * Removes exactly false and undefined, which is what conditions such as offer && row(...) or
 * length > 0 && row(...) leave behind. The order of the rest is unchanged.
 */
export const shownRows = (rows: PageRows): CompoundSection[] =>
  rows.filter((one) => one !== undefined && one !== false);

/** The offer on the page, and what others buy with it. */
function getFrequentOffersWithSelectedOffer({ product, offer }: ProductPage): FbtOfferData[] {
  // Both an offer and at least one companion are required; otherwise the empty list makes
  // boughtTogether false.
  if (!offer || product.fbt_offers.length === 0) return [];
  const { brand, product_title: title, image_keys } = product;
  // Starts with the page's own offer, completed with the product's brand, title and first picture,
  // so one companion gives a list of two. The added fields follow the spread and override equal
  // names.
  return [{ ...offer, image_key: image_keys[0], brand, title, sku: offer.sku_config }, ...product.fbt_offers];
}

/** The rows that the product pages of all shops have. Each shop puts them in its own order, among its own. */
export function useSharedRows(state: ProductPageState, surroundings: Surroundings) {
  const { page, choice } = state;
  const { cartActions, referenceOf } = surroundings;
  const { product, variant, offer, navigator, parentContext, storeCode, canonicalUrl } = page;
  const offerCode = offer?.offer_code;
  const country = useAppSelector(({ settings }) => settings.country);
  const [customerReviews, readReviewsAgain] = useCustomerReviews(product.reviews);
  // Grouping is repeated only for another product object. The offer plays no part here; it is
  // applied when a position is asked for.
  const groups = useSameEntries(useMemo(() => cmsGroups(product), [product]));
  const fbtOffers = useMemo(() => getFrequentOffersWithSelectedOffer(page), [page]);

  /** Under a key of its own, so that it stays itself while others come and go. What breaks breaks alone. */
  const row = (key: string, content: ReactNode): CompoundSection =>
    section({
      keyExtractor: () => key,
      renderItem: () => <ErrorBoundary subject={page}>{content}</ErrorBoundary>,
    });
  // isShown lets a caller rule out whole groups before position and offer are looked at. Left out,
  // it accepts every group.
  const cmsDataAt = (position: string, isShown: (group: CmsGroupData) => boolean = () => true) =>
    getFilteredCmsData(groups.filter(isShown), position, offerCode);
  const cmsRows = (name: string, data: readonly (readonly CmsModuleItem[])[]): CompoundSection => {
    // The key is the name plus the group's place in data, such as lower-1 for the second. It
    // serves both the list and referenceOf, so groups at the same index in two sections still have
    // different refs. indexOf goes by identity, so only arrays taken from data have a place.
    const keyOf = (items: readonly CmsModuleItem[]) => `${name}-${data.indexOf(items)}`;
    return section<readonly CmsModuleItem[]>({
      data,
      keyExtractor: keyOf,
      renderItem: (items, index) => (
        <CmsGroup
          ref={referenceOf(keyOf(items))}
          items={items}
          index={index}
          navigator={navigator}
          canonicalUrl={canonicalUrl}
          storeCode={storeCode}
          screenWidth={ThemeManager.metrics.screenWidth() - 32}
          analytics={choice.content.analytics}
        />
      ),
    });
  };

  // options is built even without an offer; whether to show it is up to the caller. extras needs
  // an offer, boughtTogether a non-empty list and reviews a loaded answer. boughtTogether is keyed
  // by offer code and SKU, so choosing another offer mounts it afresh.
  return {
    row,
    cmsDataAt,
    cmsRows,
    options: row(
      "options",
      <OptionsRow
        page={page}
        isLoading={state.isSelectOptionLoading}
        onSelectOption={state.onSelectOption}
        onSelectVariant={state.onSelectVariant}
        trackVersionGuide={state.reports.trackVersionGuide}
      />,
    ),
    extras:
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
    tabs: row("tabs", <TabsRow product={product} offerCode={offerCode} />),
    boughtTogether:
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
    offers: row(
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
    reviews:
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
  };
}
