/*
 * Pushes the page of a product, found by the path that hitPath makes from its sku, without waiting
 * for the push.
 */
import { hitPath } from "../../../src/kit/ProductBox/hitPath";
import { oneAtATime } from "../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";

export const openProduct = (navigator: ScreenNavigator, sku = "") =>
  void oneAtATime(navigator).push({
    screen: "zarn.DynamicLoaderScreen",
    passProps: { unstructured: hitPath({ sku }) },
  });
