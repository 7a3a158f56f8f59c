import type { Dispatch } from "redux";
import type { CatalogSearchQuery } from "../../../src/catalog/CatalogPageData";
import { CatalogService } from "../../../src/catalog/CatalogService";
import { firstPageOf } from "../../../src/catalog/filters/searchChanges";
import type { CmsModuleItem } from "../../../src/cms/CmsPage";
import { StaticPageUtil } from "../../../src/cms/StaticPageUtil";
import { ScreenModel } from "../../../src/store/ScreenModel";
import { ScreenState } from "../../../src/store/states";
import { present } from "../../../src/utils/present";
import { uuid } from "../../../src/utils/uuid";
import { InstantCatalogActions } from "../catalog/InstantCatalogActions";
import type { InstantListing, InstantSortAttribute } from "./InstantListing";

/** How much of the screen another content replaces: the rows, or the side bar beside them as well. */
export type LoadType = "content" | "fullscreen";

export interface LoadOptions {
  /** The customer has gone to another shelf, which is what clearing all filters leads back to from now on. */
  resetInitialSearch?: boolean;
  loadType?: LoadType;
  isRefreshing?: boolean;
}

export type OnLoadDone = () => void;

interface State {
  /** The answer on the screen. */
  catalog: InstantListing;
  /** Its rows, with those of the pages before it. */
  cms: readonly CmsModuleItem[];
  /** For each of the rows, what the answer that brought it is known by to events. */
  analytics: readonly InstantListing["analytics"][];
  screenState: ScreenState;
  loadType: LoadType;
  initialSearch: CatalogSearchQuery;
  /** What is on its way. */
  pendingSearch?: CatalogSearchQuery;
  /** Names this content of the listing to events and to the popups of added products. */
  catalogId: string;
  /** Counts the contents. */
  generation: number;
  isLoadingPage: boolean;
}

/** What the content needs of the screen that shows it. */
interface ListingScreen {
  dispatch: Dispatch;
  scrollToTop(): void;
  onPage(answer: InstantListing, catalogId: string): void;
}

const none = { cms: [], analytics: [] };

/** Those of a further page stand beneath the ones before. */
function rowsOf({ results, analytics }: InstantListing, shown: Pick<State, "cms" | "analytics"> = none) {
  const rows = StaticPageUtil.getFlatModules(present(results), shown.cms);
  return {
    cms: [...shown.cms, ...rows],
    analytics: [...shown.analytics, ...rows.map(() => analytics)],
  };
}

/** A listing's content: pages that follow each other, and whole answers that replace it. The latest wish holds. */
export class InstantListingContent extends ScreenModel<State> {
  private readonly requestedPages = new Set<number>();
  private hasPageFailed = false;
  private turn = 0;
  private isOpen = false;
  /** What pulling down asks for again. */
  private lastLoad: { search: CatalogSearchQuery; resetInitialSearch?: boolean };
  /** The shelf that the customer has gone to, until anything of it has come: filters may be chosen before. */
  private awaitedShelf?: CatalogSearchQuery;

  constructor(
    catalog: InstantListing,
    private readonly screen: ListingScreen,
  ) {
    const search = catalog.search ?? {};
    super({
      catalog,
      ...rowsOf(catalog),
      screenState: ScreenState.SUCCESS,
      loadType: "content",
      initialSearch: search,
      catalogId: uuid(),
      generation: 0,
      isLoadingPage: false,
    });
    this.lastLoad = { search };
  }

  /** The list is on the screen. Answers how to close it, after which answers change nothing. */
  open = (): (() => void) => {
    this.isOpen = true;
    const { catalog, catalogId } = this.state;
    this.screen.dispatch(
      InstantCatalogActions.insertPopupCatIdPair(catalogId, catalog.postATCCMSLimit ?? undefined),
    );
    this.screen.onPage(catalog, catalogId);
    return () => {
      this.isOpen = false;
      this.screen.dispatch(InstantCatalogActions.removePopupCatIdPair(this.state.catalogId));
    };
  };

  loadCatalog = async (
    search: CatalogSearchQuery,
    onDone?: OnLoadDone,
    { resetInitialSearch, loadType, isRefreshing }: LoadOptions = {},
  ): Promise<void> => {
    this.screen.scrollToTop();
    this.turn += 1;
    const mine = this.turn;
    const isWaitedFor = () => this.isOpen && mine === this.turn;
    this.lastLoad = { search, resetInitialSearch };
    if (resetInitialSearch) this.awaitedShelf = firstPageOf(search);
    this.set({
      ...(loadType && { loadType }),
      pendingSearch: search,
      screenState: isRefreshing ? ScreenState.REFRESHING : ScreenState.LOADING,
    });
    try {
      const { data } = await CatalogService.getCatalogData(firstPageOf(search));
      if (isWaitedFor()) this.replace(data, resetInitialSearch);
    } catch {
      if (isWaitedFor()) this.set({ screenState: ScreenState.ERROR, pendingSearch: undefined });
    }
    onDone?.();
  };

  refresh = (): void => {
    const { search, resetInitialSearch } = this.lastLoad;
    const { screenState, loadType } = this.state;
    // Another part of the shop that didn't come is awaited as a whole again: it has its own side bar.
    const isWhole = screenState === ScreenState.ERROR && loadType === "fullscreen";
    void this.loadCatalog(search, undefined, { resetInitialSearch, isRefreshing: !isWhole });
  };

  /** Shows an answer that a filter's screen has fetched. */
  show = (answer: InstantListing): void => {
    this.turn += 1;
    this.lastLoad = { search: answer.search ?? {} };
    this.screen.scrollToTop();
    this.replace(answer);
  };

  sortBy = ({ by, dir }: InstantSortAttribute): void =>
    void this.loadCatalog({ ...this.chosenSearch(), sort: { by, dir } }, undefined, { loadType: "content" });

  /** What the customer has chosen last, also while it is still on its way; another choice begins at its first page. */
  chosenSearch = (): CatalogSearchQuery =>
    firstPageOf(this.state.pendingSearch ?? this.state.catalog.search ?? {});

  loadNextPage = async (): Promise<void> => {
    const { catalog, screenState, generation, catalogId } = this.state;
    const page = (catalog.search?.page ?? 0) + 1;
    if (page > (catalog.nbPages ?? 0) || this.requestedPages.has(page)) return;
    if (screenState !== ScreenState.SUCCESS) return;
    this.requestedPages.add(page);
    this.hasPageFailed = false;
    this.set({ isLoadingPage: true });
    const isStillHere = () => this.isOpen && generation === this.state.generation;
    try {
      const { data }: { data: InstantListing } = await CatalogService.getCatalogData({
        ...catalog.search,
        page,
      });
      if (!isStillHere()) return;
      this.set({ catalog: data, ...rowsOf(data, this.state), isLoadingPage: false });
      this.screen.onPage(data, catalogId);
    } catch {
      if (!isStillHere()) return;
      // The next time that the customer reaches the end asks again.
      this.requestedPages.delete(page);
      this.hasPageFailed = true;
      this.set({ isLoadingPage: false });
    }
  };

  /** Who is at the end already doesn't reach it again: what couldn't be loaded there may come now. */
  resume = (): void => {
    if (this.hasPageFailed) void this.loadNextPage();
  };

  private replace(catalog: InstantListing, resetInitialSearch?: boolean): void {
    const { dispatch } = this.screen;
    dispatch(InstantCatalogActions.removePopupCatIdPair(this.state.catalogId));
    const catalogId = uuid();
    const initialSearch = resetInitialSearch ? (catalog.search ?? {}) : this.awaitedShelf;
    this.awaitedShelf = undefined;
    const popupsSeen = initialSearch ? 0 : undefined;
    dispatch(InstantCatalogActions.updatePopupCatIdPair(catalogId, popupsSeen, catalog.postATCCMSLimit));
    this.requestedPages.clear();
    this.set({
      catalog,
      ...rowsOf(catalog),
      screenState: ScreenState.SUCCESS,
      pendingSearch: undefined,
      isLoadingPage: false,
      catalogId,
      generation: this.state.generation + 1,
      ...(initialSearch && { initialSearch }),
    });
  }
}
