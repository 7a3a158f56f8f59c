import { ResponseScreenTypes } from "../../../../../src/api/ResponseScreenTypes";
import { CartActions } from "../../../../../src/cart/CartActions";
import type { CartData, ResolutionData } from "../../../../../src/cart/CartData";
import { CartService, cartBasket } from "../../../../../src/cart/CartService";
import { appStore } from "../../../../../src/store/appStore";
import { isAmount } from "../../../../../src/utils/isAmount";

const isQuestion = (answer: CartData | ResolutionData): answer is ResolutionData =>
  answer.screenType === ResponseScreenTypes.RESOLUTION;

/** The answer needn't be the cart: then that is read. */
function show(answer: CartData | ResolutionData) {
  if (isQuestion(answer)) return CartActions.setCartResolution(answer);
  return isAmount(answer.cartCount)
    ? CartActions.getCartDataSuccess(answer)
    : CartActions.getCartData(undefined, true);
}

/**
 * Puts what was in an order into the cart again. Where the answer is lost, a cart that holds more than before tells
 * that it was done. It ends with `false` where the cart has become somebody else's meanwhile.
 */
export async function reorder(orderNumber: string): Promise<boolean> {
  const before = appStore.getState()?.cart.count;
  const end = await cartBasket.change(
    () => CartService.dailyReorder(orderNumber),
    (cart) => !isQuestion(cart) && before !== undefined && (cart.cartCount ?? 0) > before,
  );
  const answer = end?.answer;
  if (answer) appStore.dispatch(show(answer));
  if (end?.failure) throw end.failure;
  return end !== undefined;
}
