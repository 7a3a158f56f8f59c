/*
 * Renders the button that reorders an order, and decides when the caller hears that it is done.
 * The request runs in `reorder`; its answer goes through `GroceryUtils`, which may first need the
 * customer to settle missing products. `onSuccess` follows at once or after that step.
 */
import { GroceryAnalytics } from "../../../src/analytics/GroceryAnalytics";
import { I18n } from "../../../src/i18n/I18n";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { present } from "../../../src/utils/present";
import type { GroceryOrderItem } from "../checkout/GroceryCheckoutData";
import { GroceryUtils } from "../GroceryUtils";
import { ReorderButton, type ReorderButtonProps } from "../ReorderButton";
import { reorder } from "./reorder";

type Item = Pick<GroceryOrderItem, "sku">;

interface Props extends Pick<ReorderButtonProps, "style" | "textStyle" | "loaderColor"> {
  orderNr: string;
  navigator: ScreenNavigator;
  /** The order's, where the list tells of a reorder. */
  orderItems?: readonly Item[];
  /** The cart holds the order's products, or those that there are. */
  onSuccess?: () => void;
}

/**
 * An item without a sku adds nothing, as `?? []` is flattened away.
 */
const skusOf = (items: readonly Item[] | null | undefined) => present(items).flatMap(({ sku }) => sku ?? []);

/** Puts all that was in an order into the cart again. */
export function GroceryReorderButton(props: Props) {
  const { orderNr, navigator, orderItems, onSuccess, style, ...look } = props;

  const orderAgain = async (isHere: () => boolean) => {
    const answer = await reorder(orderNr);
    // Without an answer, or once the button is gone, nothing is tracked and nobody is led
    // anywhere.
    if (!answer || !isHere()) return;
    const done = () => onSuccess?.();
    const { isResolution } = GroceryUtils.handleCartResolutionResponse({
      navigator,
      resolutionRes: answer,
      onResolutionContinue: done,
      onResolutionCancel: done,
    });
    if (orderItems) {
      const ordered = skusOf(orderItems);
      // Only a resolution lists what is missing: of A, B and C with B in the answer, A and C are
      // tracked as added.
      const missing = isResolution ? skusOf(answer.items) : [];
      GroceryAnalytics.trackReorderFromList(
        ordered,
        ordered.filter((sku) => !missing.includes(sku)),
      );
    }
    // In a resolution the two callbacks above call `done` instead.
    if (!isResolution) done();
  };
  return (
    <ReorderButton
      {...look}
      title={I18n.t("grocery_buy_again")}
      reorder={orderAgain}
      style={[styles.button, style]}
    />
  );
}

const styles = StyleSheet.create({ button: { backgroundColor: "$lightGreenColor" } });
