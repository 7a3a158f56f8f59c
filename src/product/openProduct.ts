import { hitPath } from "../kit/ProductBox/hitPath";
import type { ParentContext } from "../kit/ProductBox/ParentContext";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { offerQuery } from "../utils/offerQuery";

interface OpenOptions {
  recommendationToken?: string;
  parentContext?: ParentContext;
}

/** The page of a product that is known by its code, with one of its offers or the server's choice. */
export function openProduct(
  navigator: ScreenNavigator,
  sku: string,
  offerCode?: string,
  options?: OpenOptions,
): void {
  void navigator.push({
    screen: "zarn.DynamicLoaderScreen",
    passProps: {
      unstructured: `${hitPath({ sku })}/${offerQuery(offerCode)}`,
      offerCode,
      ...options,
    },
  });
}
