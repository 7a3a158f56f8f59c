/*
 * Turns what is shown of a listing into reports for the analytics services, choosing the service
 * by marketplace. The state of the content is read at the moment of each call, so reports carry
 * the hit id, search and URL of that moment. The first answer goes through track; an answer that
 * takes its place goes through trackReplaced, which also clears the memory of products seen. Tiles
 * and filter cards are reported as the list finds them in view.
 */
import { FoodAnalytics } from "../../../marketplaces/food/FoodAnalytics";
import { Analytics } from "../../analytics/Analytics";
import { AnalyticsAds } from "../../analytics/AnalyticsAds";
import { AnalyticsBraze } from "../../analytics/AnalyticsBraze";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { GroceryAnalytics } from "../../analytics/GroceryAnalytics";
import { MidRollFilterImpressionTracker } from "../../analytics/MidRollFilterImpressionTracker";
import { ProductImpressionTracker } from "../../analytics/ProductImpressionTracker";
import { PromotionImpressionTracker } from "../../analytics/PromotionImpressionTracker";
import { Recommendation } from "../../analytics/Recommendation";
import type { CatalogHit } from "../../kit/ProductBox";
import { Marketplace } from "../../marketplace/Marketplace";
import { appStore } from "../../store/appStore";
import type { CatalogListing } from "../CatalogPageData";
import type { ListingContent } from "./ListingContent";
import { firstConfigs, impressionReport, type ListingOrigin, offerLists, pageReport } from "./listingReports";
import { type FilterRow, getFinalProductIndex, type TileRow } from "./listingRows";

const PAGE = "catalog";

/** Reports what the customer sees of one listing, each thing once until the listing shows something else. */
export class ListingTracker {
  /**
   * Open to callers, because the list reports the items of the quick filters through it directly.
   */
  readonly promotions = new PromotionImpressionTracker();
  /**
   * Remembers which products were reported; destroying it lets the same ones be reported again.
   */
  private readonly products = new ProductImpressionTracker();
  private readonly cards = new MidRollFilterImpressionTracker();
  private isPageTracked = false;

  /**
   * The origin is a function, so each report asks for it afresh and does not keep an early answer.
   */
  constructor(
    private readonly content: ListingContent,
    private readonly origin: () => ListingOrigin,
  ) {}

  /**
   * Called bare, it reports the first answer, and a second such call stops at the flag. With
   * isForced the flag is passed over.
   */
  track(answer: CatalogListing = this.content.initialData, isForced = false): void {
    if (this.isPageTracked && !isForced) return;
    const { canonical_url, hits, searchEngine } = answer;
    if (Marketplace.isFood()) {
      FoodAnalytics.trackPageCatalog({ canonicalUrl: canonical_url });
      return;
    }
    const { hitId } = this.content.state;
    const { userInput } = this.origin();
    Analytics.trackPage(PAGE, { hitId, ...offerLists(hits), searchEngine, userInput }, answer);
    AnalyticsBraze.trackPage(PAGE, { ...firstConfigs(hits), canonical_url });
    Recommendation.track(Recommendation.EVENTS.PAGE_CATALOG, answer);
    this.zudTrack(answer);
    this.isPageTracked = true;
  }

  /** One page of the listing, for the shop's own tracker. */
  zudTrack(answer: CatalogListing): void {
    // Both branches send the same report, built from this answer and the present state.
    const report = pageReport(answer, this.content.state, this.origin());
    if (Marketplace.isGrocery()) GroceryAnalytics.trackPLPPageView(report);
    else AnalyticsZAT.trackPage(PAGE, report);
  }

  /**
   * Forced, as the flag is normally set by then. Afterwards the products start from nothing, so a
   * product also in the new answer counts as seen anew.
   */
  trackReplaced(answer: CatalogListing): void {
    this.track(answer, true);
    this.products.destroy();
  }

  trackTiles({ rowData, rowIndex }: TileRow, perRow: number): void {
    const { state } = this.content;
    const abTests = appStore.getState()?.settings.abTests ?? {};
    for (const [place, tile] of rowData.entries()) {
      // The tile of mpHits is no single product and has nothing to report here. It still holds its
      // place, so the tiles after it keep the position they are drawn at.
      if (tile === state.mpHits) continue;
      const hit = tile as CatalogHit;
      // The same reckoning as for the drawn tile: with two in a row, the first tile of row 1 is at
      // position 3.
      const index = getFinalProductIndex(rowIndex, place, perRow);
      if (Marketplace.isGrocery()) {
        this.products.trackGroceryProducts({
          ix: index,
          sku: hit.sku,
          psku: hit.psku_code,
          curl: state.canonicalUrl ?? "",
          pageNum: state.search.page ?? 1,
        });
      } else {
        // The whole row takes the data of its first tile: with two in a row, row 1 asks for place
        // 2, counted from 0.
        const ed = this.content.analyticsAt(rowIndex * perRow)?.ed;
        this.products.track(impressionReport(hit, index, state, ed, abTests));
      }
      if (hit.is_ad) AnalyticsAds.trackProductBoxItemView(hit);
    }
  }

  trackCard({ filterInfo, filterPosition, midRollFilterOptions }: FilterRow, index: number): void {
    const { canonicalUrl, search } = this.content.state;
    this.cards.track({
      curl: canonicalUrl,
      st: search.q,
      filterTitle: filterInfo.type,
      filterPosition,
      midRollFilterOptions,
      index,
    });
  }

  trackCardClick(name: string, { filterInfo, filterPosition }: FilterRow, more?: object): void {
    const { canonicalUrl, search } = this.content.state;
    // The fields in more come last, so one of the same name would replace a field set here.
    AnalyticsZAT.track(name, {
      curl: canonicalUrl,
      st: search.q,
      filter_title: filterInfo.type,
      filter_position: filterPosition,
      ...more,
    });
  }
}
