import { takeEvery } from "redux-saga/effects";
import { CartActionTypes } from "../cart/CartActions";
import { StoreActionTypes } from "../store/StoreActions";
import type { Basket } from "./Basket";

/** Nothing of one customer's basket, or of one marketplace's store, reaches the next. */
export function* followOwner(basket: Pick<Basket<unknown>, "forget" | "leave">) {
  yield takeEvery([CartActionTypes.CART_CLEAR, StoreActionTypes.STORE_RESET_ALL], ({ type }) =>
    type === CartActionTypes.CART_CLEAR ? basket.forget() : basket.leave(),
  );
}
