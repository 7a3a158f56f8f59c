import { type Stepper, useStepper } from "../../../src/basket/useStepper";
import { useAppDispatch } from "../../../src/store/AppHooks";
import { InstantCartActions } from "./InstantCartActions";
import type { InstantCartData, InstantCartLine } from "./InstantCartData";
import { instantBasket } from "./InstantCartService";

interface Settings {
  /** How many of the product the cart's other lines hold. The most that there may be is counted over all of them. */
  elsewhere: number;
  onUpdateQty: (cart?: InstantCartData) => void;
  /** The line is asked out of the cart. */
  onRemove?: () => void;
}

/** Whether the line has choices, which set it apart from others of the same product. */
export const isCustomized = (
  line: InstantCartLine,
): line is InstantCartLine & Required<Pick<InstantCartLine, "itemCode">> =>
  line.itemCode !== undefined && Boolean(line.isCustomizable || line.selectedModifiers?.length);

/** Plus and minus for one line of the cart. */
export function useLineQuantity(line: InstantCartLine, settings: Settings): Stepper {
  const { sku, qty, qtyMax } = line;
  const { elsewhere, onUpdateQty, onRemove } = settings;
  const dispatch = useAppDispatch();
  return useStepper({
    basket: instantBasket,
    line: isCustomized(line) ? `line ${line.itemCode}` : sku,
    quantity: qty,
    most: qtyMax === undefined ? undefined : qtyMax - elsewhere,
    pause: 500,
    change: (wanted, onEnd) => {
      const onDone = (_?: true, cart?: InstantCartData) => {
        onEnd();
        onUpdateQty(cart);
      };
      if (!isCustomized(line)) {
        dispatch(
          wanted > 0
            ? InstantCartActions.setItemQty({ sku, qty: wanted }, onDone)
            : InstantCartActions.removeFromCart({ sku }, onDone),
        );
      } else if (wanted > 0) {
        dispatch(
          InstantCartActions.setCustomizationQty({ sku, itemCode: line.itemCode, qty: wanted }, onDone),
        );
      } else {
        dispatch(InstantCartActions.removeCustomizationFromCart({ sku, itemCode: line.itemCode }, onDone));
      }
      if (wanted <= 0) onRemove?.();
    },
  });
}
