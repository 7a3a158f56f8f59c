/*
 * Turns the changing props of one carousel into analytics events, shaped for the marketplace that
 * is selected at that moment. The owner passes new props through update, which compares them with
 * the previous ones to notice an entry or an arrival of products, and reports visible tiles and
 * presses by position. Sets of positions and one flag remember what has been dealt with, for as
 * long as the tracker lives. Private methods build the events, the main shop's from shared page
 * data.
 */
import { FoodAnalytics } from "../../../../marketplaces/food/FoodAnalytics";
import { AnalyticsAds, type SponsoredTile } from "../../../analytics/AnalyticsAds";
import { AnalyticsHelper } from "../../../analytics/AnalyticsHelper";
import { AnalyticsZAT } from "../../../analytics/AnalyticsZAT";
import { GroceryAnalytics } from "../../../analytics/GroceryAnalytics";
import { type CatalogHit, ProductBoxHelper } from "../../../kit/ProductBox";
import { ProductFlag } from "../../../kit/ProductFlag";
import { Marketplace } from "../../../marketplace/Marketplace";
import { appStore } from "../../../store/appStore";
import { snakeCase } from "../../../utils/snakeCase";
import type { ProductCarouselModuleProps } from "./ProductCarouselModule";

/** What tracking reads of the products and restaurants of all marketplaces. */
interface TrackedHit extends CatalogHit, SponsoredTile {
  /**
   * The product's own number, sent as ix by the instant and grocery events; the main shop sends
   * the position in the carousel instead.
   */
  index?: number;
  psku_code?: string;
  label?: { code?: string; type?: string };
  lockedProductDetails?: { modal?: { trackingCode?: string } };
  outletCode?: string;
  ad?: { id?: string };
  delivery?: { iconUrl?: string; fee?: number };
  isFavorite?: boolean;
}

const GROCERY_SKUS = 5;

/**
 * Read anew for each event, so a slot changed in the meantime is the one reported.
 */
const deliverySlot = () => appStore.getState()?.groceryCart.cartData.deliverySlot?.code;

/** The name by which a carousel goes in events: its title or, without one, its link. */
export const widgetNameOf = ({ moduleHeader }: Pick<ProductCarouselModuleProps, "moduleHeader">) =>
  snakeCase(moduleHeader?.titleText || moduleHeader?.linkText);

/** Reports what the customer sees and presses in one carousel, each thing once. */
export class CarouselTracker {
  /**
   * Positions, not SKUs, so a product that stands in two places counts twice.
   */
  private readonly trackedProducts = new Set<number>();
  private readonly trackedClickedProducts = new Set<number>();
  /**
   * Stays false while there are no products, so a carousel that fills later can still be reported.
   */
  private tracked = false;

  /**
   * Reports nothing itself. A filled carousel that is on the screen from the start has no change
   * to notice, so its impression waits until it leaves and enters again.
   */
  constructor(private props: ProductCarouselModuleProps) {}

  /** The carousel has been drawn with these. */
  update(props: ProductCarouselModuleProps): void {
    // Kept before the replacement, as the methods called below read the new props from this.props.
    const previous = this.props;
    this.props = props;
    if (!props.isInScreenBounds) return;
    const hasEntered = !previous.isInScreenBounds;
    // Covers a carousel that was already on the screen when its products came; one that enters
    // with products is covered by the line above.
    const haveProductsArrived = previous.products.length === 0 && props.products.length > 0;
    if (hasEntered || haveProductsArrived) this.trackCarousel();
    // The first two tiles count without a word from the list about visibility. If it names them
    // later, the set of positions stops the repeat.
    if (hasEntered && !Marketplace.isDaily())
      for (const position of [0, 1]) this.trackProduct(true, position);
  }

  /**
   * An arrow property, so it can be passed on as a callback without losing this.
   */
  readonly trackProduct = (isSeen: boolean, position: number): void => {
    const { products, isInScreenBounds } = this.props;
    // A position past the end gives undefined and is turned away below.
    const product = products[position] as TrackedHit | undefined;
    // Stands before the position is noted, so a tile seen off the screen can still be reported
    // later.
    if (!isInScreenBounds || !isSeen || !product || this.trackedProducts.has(position)) return;
    this.trackedProducts.add(position);
    if (Marketplace.isFood()) this.trackOutlet(product, position);
    else if (Marketplace.isZarn()) this.trackMainProduct(product, position);
    else if (Marketplace.isInstant()) this.trackInstantProduct(product);
    else if (Marketplace.isGrocery()) this.trackGroceryProduct(product);
  };

  trackClick(position: number): void {
    const { products, productUrl, isInScreenBounds } = this.props;
    // Noted before the screen is checked, the other way round from trackProduct: a press off the
    // screen sends nothing but uses up the tile's one report.
    if (this.trackedClickedProducts.has(position)) return;
    this.trackedClickedProducts.add(position);
    if (!isInScreenBounds) return;
    // A position without a product still sends a click, with empty strings. Otherwise the
    // carousel's productUrl comes before the product's own url.
    const { url, sku_config } = products[position] ?? {};
    AnalyticsZAT.trackCarouselImpression("click", {
      ...this.carousel(),
      position,
      productUrl: productUrl || url || "",
      skuConfig: sku_config ?? "",
    });
  }

  private trackCarousel(): void {
    const { products, widgetCode = "", productUrl } = this.props;
    if (this.tracked || products.length === 0) return;
    if (Marketplace.isGrocery()) {
      // A product without a SKU drops out and is not replaced: if one of the first five lacks it,
      // four are sent.
      const skus = products.slice(0, GROCERY_SKUS).flatMap(({ sku }) => sku ?? []);
      GroceryAnalytics.trackCarouselImpression(widgetCode, productUrl, skus, deliverySlot());
    } else if (Marketplace.isZarn() || Marketplace.isInstant()) {
      AnalyticsZAT.trackCarouselImpression("impression", {
        ...this.carousel(),
        position: "",
        productUrl: productUrl ?? "",
        skuConfig: "",
      });
    }
    // Set even where the marketplace has no event for the carousel, as for food.
    this.tracked = true;
  }

  private trackMainProduct(product: TrackedHit, position: number): void {
    const { canonicalUrl, productUrl, isHomeScreen, parentContext } = this.props;
    const { flags, deal_tag, nudges, is_bestseller } = product;
    // Only the number 1 turns nudges on. Otherwise the spread adds nothing and deals_nudges is
    // missing from the event altogether.
    const hasNudges = appStore.getState()?.settings.abTests.tag_nudge?.config?.enabled === 1;
    AnalyticsZAT.track("product_impression", {
      curl: canonicalUrl,
      wn: this.widgetName(),
      ix: position,
      skuConfig: product.sku_config,
      offerCode: product.offer_code,
      purl: productUrl,
      pn: isHomeScreen ? "page_home" : (parentContext?.pageName ?? parentContext?.plx),
      ...(product.instant?.sku && { xMP: ["zarninstant"] }),
      ...(hasNudges && {
        deals_nudges: {
          ...(is_bestseller && { popularity: "best_seller" }),
          nudges: nudges?.map(({ text }) => text),
          deal: deal_tag?.text,
        },
      }),
      ...this.pageData(),
      is_dartex: ProductFlag.isDartex(flags),
      service_mode: ProductBoxHelper.getServiceMode(flags),
    });
    // Comes on top of the product impression, and is limited to one per position by the check in
    // trackProduct.
    if (product.is_ad) AnalyticsAds.trackProductBoxItemView(product);
  }

  /**
   * The label and tracking code fields are left out when empty, while phid and wc are sent as
   * empty strings.
   */
  private trackInstantProduct({ index, sku, label, lockedProductDetails }: TrackedHit): void {
    const { parentContext, widgetCode } = this.props;
    const trackingCode = lockedProductDetails?.modal?.trackingCode;
    AnalyticsZAT.track("product_impression", {
      ix: index,
      sku,
      phid: parentContext?.previousHitId ?? "",
      wc: widgetCode ?? "",
      ...(label?.code && { lbc: label.code }),
      ...(label?.type && { lt: label.type }),
      ...(trackingCode && { lcksku: trackingCode }),
    });
  }

  private trackGroceryProduct({ index, sku, psku_code }: TrackedHit): void {
    const { productUrl, widgetCode } = this.props;
    GroceryAnalytics.trackProductImpression({
      ix: index,
      sku,
      psku: psku_code,
      curl: productUrl,
      deliverySlot: deliverySlot(),
      widgetId: widgetCode ?? "",
    });
  }

  /**
   * The widget id carries the position, so code "w" at position 2 gives "w/2", and a missing code
   * gives "/2". The name here does not fall back to the module's name as widgetName does.
   */
  private trackOutlet(outlet: TrackedHit, position: number): void {
    const { widgetCode, canonicalUrl, isHomeScreen } = this.props;
    FoodAnalytics.trackOutletImpression({
      outletCode: outlet.outletCode,
      widgetId: `${widgetCode ?? ""}/${position}`,
      canonicalUrl,
      source: "",
      pageName: isHomeScreen ? "Home_page" : "",
      position,
      widgetName: widgetNameOf(this.props),
      campaignId: outlet.ad?.id,
      isServiceGuarantee: Boolean(outlet.delivery?.iconUrl),
      deliveryFee: outlet.delivery?.fee,
      isFavorite: outlet.isFavorite,
    });
  }

  private widgetName(): string {
    // With neither a title nor a link text in the header, the module's own name is used.
    return widgetNameOf(this.props) || snakeCase(this.props.name);
  }

  /** What the events of the main shop say about the page's answer and that of the products. */
  private pageData() {
    const { moduleData, carouselAnalyticsData, parentContext } = this.props;
    // Gathers what the page's answer holds under "ed" as a list, which is spread into the merge
    // below.
    const found = AnalyticsHelper.searchFlattenDeep(moduleData, "ed");
    // Later sources win, so the products' answer overrides the page's: { shared: "row", own: 1 }
    // and { shared: "answer" } give { shared: "answer", own: 1 }. The empty target keeps the
    // sources unchanged.
    return {
      td: carouselAnalyticsData?.td,
      ed: Object.assign({}, ...found, carouselAnalyticsData?.ed) as object,
      phid: parentContext?.previousHitId,
    };
  }

  /**
   * The part that the impression and the click have in common; the callers add position,
   * productUrl and skuConfig. Off the home screen the page name is plx alone, whereas
   * trackMainProduct tries pageName first.
   */
  private carousel() {
    const { canonicalUrl, isHomeScreen, parentContext, widgetCode } = this.props;
    return {
      canonicalUrl,
      widgetName: this.widgetName(),
      pageName: isHomeScreen ? "page_home" : parentContext?.plx,
      widgetCode,
      ...this.pageData(),
    };
  }
}
