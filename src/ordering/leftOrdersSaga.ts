import { call, delay, takeLatest } from "redux-saga/effects";
import { CustomerActionTypes } from "../account/CustomerActions";
import { openPayment } from "../marketplace/openPayment";
import { unsettledOrders } from "./unsettledOrders";

/** By then the home is there. */
const AFTER_START = 3000;

async function look(): Promise<void> {
  const left = await unsettledOrders.list(unsettledOrders.owner());
  // While a payment is open somebody is at work on it.
  if (left.length === 0 || openPayment.isOpen()) return;
  const { tellLeftOrders } = await import("./leftOrders");
  await tellLeftOrders(left);
}

/** Each start, and each sign-in, may bring back a customer whose last order nobody knows the end of. */
export function* leftOrdersSaga() {
  yield takeLatest(CustomerActionTypes.CUSTOMER_SIGN_IN_SUCCESS, function* () {
    yield delay(AFTER_START);
    yield call(() => look().catch(() => undefined));
  });
}
