/*
 * Shows daily products in the shared `OtherShopCarousel`, giving it three things: how to draw a
 * tile, how to link to a product and how to track an event. Links are built on the daily domain,
 * whatever marketplace the page belongs to, and carry the offer code in their query.
 */
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import config from "../../../../src/api/altConfig";
import { IN_APP_URL } from "../../../../src/cms/ModuleHelper";
import type { ModuleInputs } from "../../../../src/cms/moduleTable";
import { type CarouselEvent, OtherShopCarousel } from "../../../../src/cms/products/OtherShopCarousel";
import type { CatalogHit } from "../../../../src/kit/ProductBox/CatalogHit";
import { hitPath } from "../../../../src/kit/ProductBox/hitPath";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { offerQuery } from "../../../../src/utils/offerQuery";
import { snakeCase } from "../../../../src/utils/snakeCase";
import { DailyTile } from "./DailyTile";

/** Groceries on a page of any marketplace. They open in their own. */
export function ProductCarouselDailyModule(inputs: ModuleInputs) {
  const { item, canonicalUrl, isHomeScreen, parentContext, carouselAnalyticsData } = inputs;
  // Events about the whole row come without a product and send an empty `skuConfig`. The widget's
  // name is the header's title or else its link text in snake case, so "From Daily" becomes
  // "from_daily".
  const track = (kind: CarouselEvent, product?: CatalogHit, position?: number) =>
    AnalyticsZAT.trackCarouselImpression(kind, {
      canonicalUrl,
      widgetName: snakeCase(item.moduleHeader?.titleText || item.moduleHeader?.linkText),
      position,
      productUrl: item.productUrl ?? "",
      skuConfig: product?.sku_config ?? "",
      pageName: isHomeScreen ? "page_home" : parentContext?.plx,
      td: carouselAnalyticsData?.td,
      ed: carouselAnalyticsData?.ed as object | undefined,
    });
  // Goes to the carousel and to each tile, so that the space reckoned for a tile matches the one
  // drawn.
  const width = ThemeManager.metrics.productBoxCarouselWidth();
  return (
    <OtherShopCarousel<CatalogHit>
      inputs={inputs}
      tileWidth={width}
      gap={ThemeManager.metrics.baseSpacing()}
      linkTo={({ url, sku, offer_code }) =>
        `${IN_APP_URL}//${config.dailyDomain}${hitPath({ url, sku })}${offerQuery(offer_code)}`
      }
      onTrack={track}
      renderTile={(product, open) => <DailyTile product={product} width={width} onPress={open} />}
    />
  );
}
