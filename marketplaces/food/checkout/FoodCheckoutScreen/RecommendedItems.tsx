/*
 * Offers up to six inexpensive dishes that aren't in the basket yet. The menu is sorted once per
 * restaurant data, then filtered against the basket on each render, so a dish leaves the row as
 * soon as it is ordered.
 */
import { useMemo } from "react";
import { RequestState } from "../../../../src/store/states";
import { amountOf } from "../../../../src/utils/amountOf";
import { present } from "../../../../src/utils/present";
import type { FoodMenuItemData } from "../../FoodMenuData";
import type { FoodRestaurantMappedData } from "../../FoodRestaurantData";
import { FoodRecommendedItems } from "../../summary/FoodRecommendedItems";
import type { FoodCheckout } from "../FoodCheckout";
import { type CheckoutPartProps, useCheckoutState } from "../useCheckoutState";

/**
 * Applied after the dishes in the basket are taken out, so the next cheapest move up to fill the
 * row.
 */
const most = 6;

/** The least expensive dishes of the menu: what is easily added, like drinks and sides. Last what is sold out. */
const smallDishesOf = ({ restaurant, menuItemsMap }: FoodRestaurantMappedData): FoodMenuItemData[] => {
  const codes = present(restaurant.menu?.categories).flatMap(({ items }) => present(items));
  // The set keeps a dish listed in two categories from appearing twice, and codes without an entry
  // in the map drop out. A sold out dish at 2 comes after an available one at 9, since price only
  // decides between equals.
  return [...new Set(codes)]
    .flatMap((code) => menuItemsMap[code] ?? [])
    .sort(
      (one, other) =>
        Number(one.isOos ?? false) - Number(other.isOos ?? false) ||
        amountOf(one.price) - amountOf(other.price),
    );
};

/** The restaurant's page adds the dish, and asks for its options where it has any. */
async function addRecommended(checkout: FoodCheckout, itemCode: string): Promise<void> {
  // The shared request state also disables the other parts that watch it, until `finally` releases
  // them even after a failure.
  checkout.set({ requestState: RequestState.LOADING });
  try {
    await checkout.visit.onRecommendedItemPress?.(itemCode, checkout.takeSession, 1);
  } finally {
    checkout.set({ requestState: RequestState.SUCCESS });
  }
}

export function RecommendedItems({ checkout }: CheckoutPartProps) {
  const { data, restaurantData, requestState } = useCheckoutState(checkout);
  const small = useMemo(() => smallDishesOf(restaurantData), [restaurantData]);
  // Without a handler from the page that opened the checkout nothing could be added.
  if (!checkout.visit.onRecommendedItemPress) return null;
  const ordered = new Set(present(data?.items).map(({ itemCode }) => itemCode));
  return (
    <FoodRecommendedItems
      items={small.filter(({ itemCode }) => !ordered.has(itemCode)).slice(0, most)}
      disabled={requestState === RequestState.LOADING}
      onAdd={(itemCode) => void addRecommended(checkout, itemCode)}
    />
  );
}
