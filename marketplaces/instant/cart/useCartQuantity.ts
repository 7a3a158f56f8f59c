import { type Stepper, useStepper } from "../../../src/basket/useStepper";
import { useAppDispatch, useAppSelector } from "../../../src/store/AppHooks";
import { InstantCartActions, type OnCartDone } from "./InstantCartActions";
import { instantBasket } from "./InstantCartService";
import { instantGetCartQty } from "./instantUtils";

/** What a stepper changes the quantity of. */
export type Goods = { sku: string } | { bundleCode: string };

/** Several at once, from quick presses, are set and not added. */
function changeOf(goods: Goods, wanted: number, inCart: number, onDone: OnCartDone) {
  const isFirst = wanted === 1 && inCart === 0;
  if ("sku" in goods) {
    if (wanted <= 0) return InstantCartActions.removeFromCart(goods, onDone);
    const item = { ...goods, qty: wanted };
    return isFirst ? InstantCartActions.addToCart(item, onDone) : InstantCartActions.setItemQty(item, onDone);
  }
  if (wanted <= 0) return InstantCartActions.removeBundleFromCart(goods, onDone);
  const bundle = { ...goods, qty: wanted };
  return isFirst
    ? InstantCartActions.addBundleToCart(bundle, onDone)
    : InstantCartActions.setBundleQty(bundle, onDone);
}

interface Line {
  goods: Goods;
  most?: number;
  /** How long further presses are waited for. */
  pause?: number;
  /** The goods are asked into the cart, or out of it. */
  onAdd(quantity: number): void;
  onRemove(): void;
}

/** The rule by which every stepper of the marketplace changes its server-held cart. */
export function useCartQuantity(line: Line): Stepper & { quantity: number } {
  const { goods, most, pause = 500 } = line;
  const dispatch = useAppDispatch();
  const quantity = useAppSelector(({ instantCart: { cartData } }) => {
    if ("bundleCode" in goods) {
      return cartData.bundles?.find(({ bundleCode }) => bundleCode === goods.bundleCode)?.qty ?? 0;
    }
    // What comes free can't be taken out: it would hold the stepper fast.
    const lines = cartData.itemsMap.get(goods.sku)?.filter(({ isFreebie }) => !isFreebie);
    return instantGetCartQty(lines, goods.sku);
  });
  const stepper = useStepper({
    basket: instantBasket,
    line: "sku" in goods ? goods.sku : `bundle ${goods.bundleCode}`,
    quantity,
    most,
    pause,
    change: (wanted, onEnd) => {
      dispatch(changeOf(goods, wanted, quantity, onEnd));
      if (wanted <= 0) line.onRemove();
      else if (quantity === 0) line.onAdd(wanted);
    },
  });
  return { ...stepper, quantity };
}
