import { useState } from "react";
import { useAppDispatch, useAppSelector } from "../../src/store/AppHooks";
import { InstantCartActions, type InstantCartData, type OnCartDone } from "./instantCart";

/** What a stepper changes the quantity of. */
export type Goods = { sku: string } | { bundleCode: string };

/** How many a cart answer holds. */
export function quantityIn({ items, bundles }: InstantCartData, goods: Goods): number {
  const line =
    "sku" in goods
      ? items.find(({ sku }) => sku === goods.sku)
      : bundles?.find(({ bundleCode }) => bundleCode === goods.bundleCode);
  return line?.qty ?? 0;
}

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

interface Events {
  /** The goods are asked into the cart, or out of it. */
  onAdd(quantity: number): void;
  onRemove(): void;
}

/** The rule by which every stepper of the marketplace changes its server-held cart. */
export function useCartQuantity(goods: Goods, { onAdd, onRemove }: Events) {
  const dispatch = useAppDispatch();
  const quantity = useAppSelector(({ instantCart: { cartData } }) =>
    "sku" in goods ? (cartData.itemQtyMap.get(goods.sku) ?? 0) : quantityIn(cartData, goods),
  );
  const [isLoading, setLoading] = useState(false);
  const onSelectQuantity = (wanted: number, show?: (quantity: number) => void) => {
    setLoading(true);
    const onDone: OnCartDone = (isDone, cart) => {
      setLoading(false);
      show?.(isDone && cart ? quantityIn(cart, goods) : quantity);
    };
    dispatch(changeOf(goods, wanted, quantity, onDone));
    if (wanted <= 0) onRemove();
    else if (quantity === 0) onAdd(wanted);
  };
  return { quantity, isLoading, onSelectQuantity };
}
