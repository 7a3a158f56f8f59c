import { oneAtATime } from "../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import type { InstantHit } from "../catalog/InstantHit";

interface Opened {
  item: Pick<InstantHit, "sku" | "isCustomizable">;
  /** In the cart. */
  quantity: number;
  /** What the product's page is told, or the screen where it is put together. */
  productProps: object;
  /** What the list of its choices in the cart is told. */
  summaryProps: object;
}

/** A press on a product: its page, or where it is sold with a choice, the choice or those already made. */
export function openInstantProduct(navigator: ScreenNavigator, opened: Opened): void {
  const { sku = "", isCustomizable } = opened.item;
  const { showOverlay, showModal } = oneAtATime(navigator);
  const passProps = { sku, ...opened.productProps };
  if (!isCustomizable) {
    void showOverlay({ screen: "zarn.InstantProductDetailsScreen", passProps });
  } else if (opened.quantity === 0) {
    void showModal({ screen: "zarn.InstantCustomizationScreen", passProps });
  } else {
    void showOverlay({
      screen: "zarn.InstantCustomizationsSummaryScreen",
      passProps: { sku, ...opened.summaryProps },
    });
  }
}
