import { call, type SagaReturnType } from "redux-saga/effects";
import { type Keep, takeNewest } from "../../src/api/takeNewest";
import { GroceryCartActions, GroceryCartActionTypes } from "./GroceryCartActions";
import { GroceryCartService } from "./GroceryCartService";

type Request = ReturnType<typeof GroceryCartActions.getCartData>;

function* getCartData({ options, onDone }: Request, keep: Keep) {
  try {
    const { data }: SagaReturnType<typeof GroceryCartService.getCartData> = yield call(
      GroceryCartService.getCartData,
      options,
    );
    yield keep(GroceryCartActions.getCartDataSuccess(data));
    onDone?.(true);
  } catch {
    yield keep(GroceryCartActions.getCartDataFailure());
    onDone?.();
  }
}

export function* groceryCartSaga() {
  yield takeNewest(GroceryCartActionTypes.GROCERY_CART_GET_DATA, getCartData);
}
