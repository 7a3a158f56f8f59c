import { call, delay, takeLatest } from "redux-saga/effects";
import { CustomerActionTypes } from "../account/CustomerActions";
import { openPayment } from "../marketplace/openPayment";
import { unsettledOrders } from "./unsettledOrders";

/** By then the home is there. */
const AFTER_START = 3000;

async function look(start: number): Promise<void> {
  const orders = await unsettledOrders.list(unsettledOrders.owner());
  // What was ordered since is told by the screen that ordered it.
  const left = orders.filter(({ since }) => since < start);
  // While a payment is open somebody is at work on it.
  if (left.length === 0 || openPayment.isOpen()) return;
  const { tellLeftOrders } = await import("./leftOrders");
  await tellLeftOrders(left);
}

/** Each start, and each sign-in, may bring back a customer whose last order nobody knows the end of. */
export function* leftOrdersSaga() {
  const { CUSTOMER_SIGN_IN_SUCCESS, CUSTOMER_VERIFY_SIGN_IN_SUCCESS } = CustomerActionTypes;
  yield takeLatest([CUSTOMER_SIGN_IN_SUCCESS, CUSTOMER_VERIFY_SIGN_IN_SUCCESS], function* () {
    const start = Date.now();
    yield delay(AFTER_START);
    yield call(() => look(start).catch(() => undefined));
  });
}
