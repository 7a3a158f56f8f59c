import type { CategoryNavigationStructure } from "../../../marketplaces/daily/listing/CategoryNavigationStructure";
import type { CmsModuleItem, CmsSection, PageAnalytics } from "../../cms/CmsPage";
import { StaticPageUtil } from "../../cms/StaticPageUtil";
import type { CatalogHit } from "../../kit/ProductBox/CatalogHit";
import type { CrossMPHit } from "../../kit/ProductBox/CrossMPHit";
import { Marketplace } from "../../marketplace/Marketplace";
import { hasMembers } from "../../utils/hasMembers";
import { present } from "../../utils/present";
import { sameEntries } from "../../utils/sameEntries";
import { uuid } from "../../utils/uuid";
import { withoutNulls } from "../../utils/withoutNulls";
import type {
  CatalogFacet,
  CatalogListing,
  CatalogNavPill,
  CatalogSearchQuery,
  MidRollFilterInfo,
  SearchOption,
} from "../CatalogPageData";
import type { QuickFilter } from "../HybridPLP/QuickFilter";

/** What a listing shows. */
export interface ListingState {
  canonicalUrl?: string;
  title?: string;
  nbHits: number;
  nbPages: number;
  search: CatalogSearchQuery;
  /** The changed search that is being loaded: what the customer changes next builds on it. */
  pendingSearch?: CatalogSearchQuery;
  hits: readonly CatalogHit[];
  mpHits?: CrossMPHit;
  facets: readonly CatalogFacet[];
  /** Only food listings have any, even if the list is empty. */
  searchOptions?: readonly SearchOption[];
  navPills: readonly CatalogNavPill[];
  hideNavPills: boolean;
  quickFilters: readonly QuickFilter[];
  categoryNavigationStructure?: CategoryNavigationStructure;
  midRollFilters: readonly MidRollFilterInfo[];
  /** Rows above the tiles, below them, and at the top of a row of them. */
  cms: readonly CmsModuleItem[];
  bottomCms: readonly CmsModuleItem[];
  inlineCms: NonNullable<CatalogListing["inlineCms"]>;
  isLayoutList: boolean;
  /** One entry for each page that was loaded. */
  analyticsDataList: readonly (PageAnalytics | undefined)[];
  isLoadingPage: boolean;
  isRefreshing: boolean;
  /** A change of the delivery is being loaded. */
  isHeaderFilterLoading: boolean;
  disableScrolling: boolean;
  /** New for each answer that replaces the content. */
  screenId: number;
  hitId: string;
}

const flat = (sections: readonly CmsSection[] | undefined) =>
  StaticPageUtil.getFlatModules(present(sections));

/** What is missing from an entry is no reason to show none of them. */
const clean = <Entry>(list: readonly (Entry | null)[] | null | undefined): readonly Entry[] =>
  withoutNulls(present(list));

const hitsOf = ({ hits }: CatalogListing): readonly CatalogHit[] => clean(hits);

/** What an answer says, without what outlives the answer. */
const contentOf = (answer: CatalogListing) => ({
  canonicalUrl: answer.canonical_url ?? undefined,
  title: answer.meta?.title,
  nbHits: answer.nbHits ?? 0,
  nbPages: answer.nbPages ?? 1,
  search: answer.search ?? {},
  pendingSearch: undefined,
  hits: hitsOf(answer),
  mpHits: withoutNulls(answer.mpHits ?? undefined),
  facets: clean(answer.facets),
  searchOptions: answer.searchOptions ? clean(answer.searchOptions) : undefined,
  navPills: clean(answer.navPills).filter(hasMembers),
  hideNavPills: answer.hideNavPills === true,
  quickFilters: clean(answer.quickFilters),
  categoryNavigationStructure: withoutNulls(answer.categoryNavigationStructure ?? undefined),
  // Each card keeps its unapplied choice by its record, which must not come back with a reset.
  midRollFilters: clean(answer.midRollFilters).map((filter) => ({ ...filter })),
  cms: flat(
    answer.cms?.data ?? (Marketplace.isFood() || Marketplace.isGrocery() ? answer.results : undefined),
  ),
  bottomCms: flat(answer.bottomCms?.data),
  analyticsDataList: [answer.analytics],
  isLoadingPage: answer.isCompleteResponse === false,
  isRefreshing: false,
  isHeaderFilterLoading: false,
});

export const firstState = (answer: CatalogListing): ListingState => ({
  ...contentOf(answer),
  inlineCms: answer.inlineCms ?? {},
  isLayoutList: answer.viewType === "list",
  disableScrolling: false,
  screenId: 1,
  hitId: uuid(),
});

/** The rest of a page that came in parts: the customer stays where they are, and rows keep what they have done. */
export function completedState(state: ListingState, answer: CatalogListing): ListingState {
  const content = contentOf(answer);
  return {
    ...state,
    ...content,
    cms: sameEntries(state.cms, content.cms),
    bottomCms: sameEntries(state.bottomCms, content.bottomCms),
  };
}

export const replacedState = (state: ListingState, answer: CatalogListing): ListingState => ({
  ...state,
  ...contentOf(answer),
  screenId: state.screenId + 1,
  hitId: uuid(),
});

export function withNextPage(state: ListingState, answer: CatalogListing): ListingState {
  const sections = Marketplace.isFood() ? present(answer.results) : [];
  const results = StaticPageUtil.getFlatModules(sections, state.cms);
  return {
    ...state,
    nbPages: answer.nbPages ?? state.nbPages,
    search: answer.search ?? state.search,
    hits: [...state.hits, ...hitsOf(answer)],
    cms: results.length > 0 ? [...state.cms, ...results] : state.cms,
    analyticsDataList: [...state.analyticsDataList, answer.analytics],
    isLoadingPage: false,
  };
}

/** The restaurants listed so far. */
export const getOutletCodesLoaded = ({ cms }: ListingState): string[] => [
  ...new Set(cms.flatMap(({ outletCode }) => outletCode ?? [])),
];
