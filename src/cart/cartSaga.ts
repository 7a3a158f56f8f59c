import { takeEvery } from "redux-saga/effects";
import { showGenericError } from "../api/showGenericError";
import { I18n } from "../i18n/I18n";
import type { CartActions } from "./CartActions";
import { CartActionTypes } from "./CartActions";

/** No cart service stands behind this yet: the customer is told so, and the caller's button comes back. */
function refuse({ onDone }: ReturnType<typeof CartActions.addToCart>) {
  showGenericError(I18n.t("cart_add_unavailable"));
  onDone?.();
}

export function* cartSaga() {
  yield takeEvery(CartActionTypes.CART_ADD_PRODUCT, refuse);
}
