import type { PageAnalytics } from "../../cms/CmsPage";
import type { CatalogHit } from "../../kit/ProductBox";
import { ProductBoxHelper } from "../../kit/ProductBox/ProductBoxHelper";
import { reportHit } from "../../kit/ProductBox/reportHit";
import { Marketplace } from "../../marketplace/Marketplace";
import type { AbTest } from "../../marketplace/WhoamiData";
import { present } from "../../utils/present";
import type { CatalogFacet, CatalogListing } from "../CatalogPageData";
import { deliveryOptions, IS_FBZ } from "../filters/deliveryOptions";
import type { ListingState } from "./listingState";

/** What the customer did to get to the listing. */
export interface ListingOrigin {
  searchQuery?: string;
  /** Which row of the search screen it was, and what had been typed. */
  userInput?: string;
  isImageSearch?: boolean;
  /** Whatever else the opener wants to be told. */
  analytics?: object;
}

/** The first offers of a page, in three texts that reports have room for. */
export function offerLists(hits: CatalogListing["hits"]) {
  const codes = present(hits).map(({ offer_code }) => offer_code);
  const list = (from: number, to: number) => codes.slice(from, to).join(",");
  return { offerList1: list(0, 7), offerList2: list(7, 14), offerList3: list(14, 20) };
}

export const firstConfigs = (hits: CatalogListing["hits"]) =>
  Object.fromEntries(
    present(hits)
      .slice(0, 3)
      .map(({ sku_config }, index) => [`sku_config_${index + 1}`, sku_config]),
  );

const hasDeliveryFilter = (facets: readonly CatalogFacet[]) =>
  deliveryOptions(facets).length > 0 || facets.some(({ code }) => code === IS_FBZ);

/** The view of one page of a listing. */
export function pageReport(
  answer: CatalogListing,
  { hitId, facets }: Pick<ListingState, "hitId" | "facets">,
  { searchQuery, userInput, isImageSearch, analytics }: ListingOrigin,
) {
  const isSearch = isImageSearch || Boolean(searchQuery && userInput);
  return {
    sc: answer.storeInfo?.storeCode,
    curl: answer.canonical_url,
    st: searchQuery,
    se: answer.searchEngine,
    usi: userInput,
    hid: hitId,
    nbh: answer.nbHits,
    ed: answer.analytics?.ed,
    td: answer.analytics?.td,
    pn: answer.search?.page,
    // Of groceries it is also told which search.
    sb: !isSearch ? "browse" : Marketplace.isGrocery() ? userInput : "search",
    ...(Marketplace.has("quickerWays") ? { fd_filter: hasDeliveryFilter(facets) } : {}),
    ...analytics,
  };
}

/** A tile that the customer has seen. */
export function impressionReport(
  hit: CatalogHit,
  index: number,
  { search, canonicalUrl }: Pick<ListingState, "search" | "canonicalUrl">,
  ed: PageAnalytics["ed"],
  abTests: Readonly<Record<string, AbTest>>,
) {
  const { flags, instant, dartex } = hit;
  return {
    ...reportHit(hit, abTests),
    pageNumber: search.page ?? 1,
    pn: "catalog",
    curl: canonicalUrl,
    ix: index,
    ed,
    ...(instant?.sku && { xMP: [Marketplace.supporetedMarketplaces.zarninstant] }),
    is_dartex: Boolean(dartex?.sku_config),
    ...((instant?.sku || dartex?.sku_config) && { banner_type: instant?.sku ? "zarn_instant" : "dartex" }),
    ...(Marketplace.has("quickerWays") && { service_mode: ProductBoxHelper.getServiceMode(flags) }),
  };
}
