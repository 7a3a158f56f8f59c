import { getDefaultApiError } from "../../api/getDefaultApiError";
import { showGenericError } from "../../api/showGenericError";
import type { PageAnalytics } from "../../cms/CmsPage";
import { Marketplace } from "../../marketplace/Marketplace";
import { isSameData } from "../../utils/isSameData";
import { toAmount } from "../../utils/toAmount";
import type { CatalogListing, CatalogSearchQuery } from "../CatalogPageData";
import { CatalogService } from "../CatalogService";
import { codesOf, firstPageOf, isOn } from "../filters/searchChanges";
import {
  completedState,
  firstState,
  getOutletCodesLoaded,
  type ListingState,
  replacedState,
  withNextPage,
} from "./listingState";

/** What the content needs of the screen that shows it. */
export interface ListingScreen {
  isImageSearch?: boolean;
  scrollToTop(): void;
  /** Given an answer that has replaced the content. */
  onReplaced(answer: CatalogListing): void;
  onNextPage(answer: CatalogListing): void;
}

const deliveryOf = (search: CatalogSearchQuery) => [
  isOn(search, "is_fbz"),
  codesOf(search.f?.fulfillment)[0],
  isOn(search, "is_earliest_delivery"),
  isOn(search, "is_instant_delivery"),
];

/** Whether two searches differ in how the products are delivered, which is set above the listing. */
export const isHeaderFilterChange = (one: CatalogSearchQuery, other: CatalogSearchQuery): boolean =>
  deliveryOf(one).join() !== deliveryOf(other).join();

const today = () => new Date().toDateString();

/** The content of a listing: pages that follow each other, and whole answers that replace it. */
export class ListingContent {
  state: ListingState;
  /** Nobody listens any more once the listing is gone; answers that still come change nothing. */
  private readonly listeners = new Set<() => void>();
  private readonly pagesLoaded = new Set<number>();
  private outletCodesLoaded: readonly string[] = [];
  private hasPageFailed = false;
  /** Other content is on its way by another request: no next page of this one is wanted. */
  isHeld = false;
  /** Of several searches the last that was asked for holds, whichever answer comes first. */
  private turn = 0;
  /** Changes with each answer taken, so that a next page never joins another listing. */
  private content = {};

  /** On which the initial answer came: what it says of tomorrow holds for that day. */
  private initialDay = today();
  /** The answer that the content began with, which further pages have followed. */
  private shown: CatalogListing;

  constructor(
    /** What a reset brings back. */
    public initialData: CatalogListing,
    private readonly screen: () => ListingScreen,
  ) {
    this.shown = initialData;
    this.state = firstState(initialData);
  }

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  getState = (): ListingState => this.state;

  /** What the customer has chosen last, also while it is still being loaded. */
  chosenSearch = (): CatalogSearchQuery => this.state.pendingSearch ?? this.state.search;

  /** What came with the page of the tile at this place, counted from 0. */
  analyticsAt(place: number): PageAnalytics | undefined {
    return this.state.analyticsDataList[Math.floor(place / (this.initialData.search?.limit || 1))];
  }

  /** The light answer of a home page is followed by the whole one. */
  complete(answer: CatalogListing): void {
    if (answer === this.initialData || !answer.isCompleteResponse) return;
    const isStillLight = this.shown === this.initialData && this.shown.isCompleteResponse === false;
    this.begin(answer);
    if (isStillLight) this.take(answer, completedState(this.state, answer));
  }

  /** Loads a changed search in place of the content. `done` hears whether it is shown now. */
  getCatalogData = async (
    search: CatalogSearchQuery,
    done?: (isShown: boolean) => void,
    isFromCard = false,
  ): Promise<void> => {
    const screen = this.screen();
    const isHeaderFilterLoading = isHeaderFilterChange(this.state.search, search);
    if (!isHeaderFilterLoading && !isFromCard) screen.scrollToTop();
    this.turn += 1;
    const mine = this.turn;
    const isWaitedFor = () => this.listeners.size > 0 && mine === this.turn;
    this.change({ pendingSearch: search, isHeaderFilterLoading });
    let isShown = false;
    try {
      const { data } = await CatalogService.getCatalogData(firstPageOf(search), screen.isImageSearch);
      if (isWaitedFor()) {
        this.replace(data);
        const { search: initialSearch, storeInfo } = this.initialData;
        const isInitial = isSameData(firstPageOf(search), firstPageOf(initialSearch ?? {}));
        if (isInitial && this.isOld()) this.begin({ ...data, storeInfo });
        isShown = true;
      }
    } catch (error) {
      if (isWaitedFor()) {
        this.change({ pendingSearch: undefined, isHeaderFilterLoading: false, isRefreshing: false });
        if (isFromCard) showGenericError(getDefaultApiError(error));
      }
    }
    done?.(isShown);
  };

  /** Shows an answer that was fetched elsewhere. */
  show = (answer: CatalogListing): void => {
    // A search that is still on its way is older than what the customer has just chosen.
    this.turn += 1;
    this.replace(answer);
  };

  /** Brings back what the content began with. On another day it is loaded again. */
  reset = (): void => {
    this.show(this.initialData);
    if (this.isOld()) this.refreshData();
  };

  refreshData = (): void => {
    this.change({ isRefreshing: true });
    void this.getCatalogData(this.chosenSearch());
  };

  loadNextPage = async (): Promise<void> => {
    if (this.isHeld) return;
    const { search, nbPages } = this.state;
    const isDishSearch = Marketplace.isFood() && search.type === "dish";
    const excludeOutletCodes = getOutletCodesLoaded(this.state);
    const page = (toAmount(search.page) ?? 1) + 1;
    const codesBefore = this.outletCodesLoaded;
    if (isDishSearch) {
      if (excludeOutletCodes.join() === codesBefore.join()) return;
      this.outletCodesLoaded = excludeOutletCodes;
    } else if (page > nbPages || this.pagesLoaded.has(page)) return;
    this.pagesLoaded.add(page);
    this.hasPageFailed = false;
    this.change({ isLoadingPage: true });
    const { content } = this;
    const isStillHere = () => this.listeners.size > 0 && content === this.content;
    try {
      const { isImageSearch } = this.screen();
      const { data } = await CatalogService.getCatalogData(
        { ...search, page, excludeOutletCodes: Marketplace.isGrocery() ? undefined : excludeOutletCodes },
        isImageSearch,
      );
      if (!isStillHere()) return;
      this.set(withNextPage(this.state, data));
      this.screen().onNextPage(data);
    } catch {
      if (!isStillHere()) return;
      // The next time that the customer reaches the end asks again.
      this.pagesLoaded.delete(page);
      this.outletCodesLoaded = codesBefore;
      this.hasPageFailed = true;
      this.change({ isLoadingPage: false });
    }
  };

  /** The customer is back, or wants to see more: what could not be loaded at the end of the list may come now. */
  resume = (): void => {
    if (this.hasPageFailed) void this.loadNextPage();
  };

  togglePageScrolling = (disableScrolling: boolean): void => {
    if (disableScrolling !== this.state.disableScrolling) this.change({ disableScrolling });
  };

  toggleLayout = (): void => this.change({ isLayoutList: !this.state.isLayoutList });

  private begin(answer: CatalogListing): void {
    this.initialData = answer;
    this.initialDay = today();
  }

  private isOld = (): boolean => this.initialDay !== today();

  private replace(answer: CatalogListing): void {
    this.take(answer, replacedState(this.state, answer));
    this.screen().onReplaced(answer);
  }

  private take(answer: CatalogListing, state: ListingState): void {
    this.shown = answer;
    this.content = {};
    this.pagesLoaded.clear();
    this.outletCodesLoaded = [];
    this.set(state);
  }

  private change(changes: Partial<ListingState>): void {
    this.set({ ...this.state, ...changes });
  }

  private set(state: ListingState): void {
    this.state = state;
    for (const listener of this.listeners) listener();
  }
}
