import { appStore } from "../../../src/store/appStore";
import { isAmount } from "../../../src/utils/isAmount";
import { GroceryCartActions } from "../GroceryCartActions";
import type { GroceryCartData, GroceryResolutionResponse } from "../GroceryCartData";
import { GroceryCartService, groceryBasket, isGroceryCart } from "../GroceryCartService";
import { unitsIn } from "../unitsIn";

/** An answer without the number of its lines may list what the cart didn't take. */
const isCart = (answer: unknown): answer is GroceryCartData =>
  isGroceryCart(answer) && isAmount(answer.count);

/**
 * Puts what was in an order into the cart, and ends with nothing where the cart has become somebody else's meanwhile.
 * Where the answer is lost, a cart that holds more than before tells that it was done.
 */
export async function reorder(orderNr: string): Promise<GroceryResolutionResponse | undefined> {
  const { cartCode, count = 0 } = appStore.getState()?.groceryCart.cartData ?? {};
  const end = await groceryBasket.change(
    () => GroceryCartService.reorder(orderNr),
    (cart) => isGroceryCart(cart) && cartCode !== undefined && unitsIn(cart) > count,
  );
  if (isCart(end?.answer)) appStore.dispatch(GroceryCartActions.setCartData(end.answer));
  if (end?.failure) throw end.failure;
  return end?.answer as GroceryResolutionResponse | undefined;
}
