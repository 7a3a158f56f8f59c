import { takeEvery } from "redux-saga/effects";
import { showGenericError } from "../../src/api/showGenericError";
import { I18n } from "../../src/i18n/I18n";
import { InstantCartActionTypes, type OnCartDone } from "./instantCart";

const { INSTANT_CART_GET_DATA: _load, ...changes } = InstantCartActionTypes;

/** No cart service stands behind this yet: the customer is told so, and the caller's stepper goes back. */
function refuse({ onDone }: { onDone?: OnCartDone }) {
  showGenericError(I18n.t("instant_cart_unavailable"));
  onDone?.();
}

export function* instantCartSaga() {
  yield takeEvery(Object.values(changes), refuse as () => void);
}
