/*
 * Runs the shared followOwner saga over the store baskets, inside the caller's own.
 */
import { followOwner } from "../../../src/basket/followOwner";
import { storeBaskets } from "./StoreBasket";

export function* storeBasketsSaga() {
  yield* followOwner(storeBaskets);
}
