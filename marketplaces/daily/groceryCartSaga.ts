import { call, put, type SagaReturnType, takeEvery } from "redux-saga/effects";
import { GroceryCartActions, GroceryCartActionTypes } from "./GroceryCartActions";
import { GroceryCartService } from "./GroceryCartService";

function* getCartData({ options, onDone }: ReturnType<typeof GroceryCartActions.getCartData>) {
  try {
    const { data }: SagaReturnType<typeof GroceryCartService.getCartData> = yield call(
      GroceryCartService.getCartData,
      options,
    );
    yield put(GroceryCartActions.getCartDataSuccess(data));
    onDone?.(true);
  } catch {
    yield put(GroceryCartActions.getCartDataFailure());
    onDone?.();
  }
}

export function* groceryCartSaga() {
  yield takeEvery(GroceryCartActionTypes.GROCERY_CART_GET_DATA, getCartData);
}
