/*
 * Turns a tapped tile into a push of the loader screen, with the product's path and its offer and
 * recommendation token. The push goes through oneAtATime, and its result is dropped on purpose
 * with void.
 */
import type { CatalogHit } from "../../../../src/kit/ProductBox/CatalogHit";
import { hitPath } from "../../../../src/kit/ProductBox/hitPath";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";

type Hit = Pick<CatalogHit, "url" | "sku" | "offer_code" | "recommendationToken">;

/** Opens the page of a product that a small tile shows. */
export const openHit = (
  navigator: ScreenNavigator,
  { url, sku, offer_code: offerCode, recommendationToken }: Hit,
) =>
  void oneAtATime(navigator).push({
    screen: "zarn.DynamicLoaderScreen",
    passProps: { unstructured: hitPath({ url, sku }), offerCode, recommendationToken },
  });
