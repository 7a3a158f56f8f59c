/*
 * Runs the store on a fake phone with fake timers, to hold down what becomes of actions that were
 * dispatched before the late parts came. Each test starts with the marketplace slice and no
 * workers, dispatches, calls `complete` with more parts, and then compares what the workers wrote
 * down or what the state holds.
 */
import type { UnknownAction } from "redux";
import { put, takeEvery } from "redux-saga/effects";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { type FakePlatform, fakePlatform } from "../../shell/testing/fakes";
import { marketplaceReducer } from "../marketplace/marketplaceSlice";
import { DeferredDeeplinkActions, deferredDeeplinkReducer } from "../store/deferredDeeplink";
import { createStore } from "./createStore";
import type { Worker } from "./serveWith";

let phone: FakePlatform;
beforeEach(() => {
  vi.useFakeTimers();
  phone = fakePlatform();
  providePlatform(phone);
  return () => vi.useRealTimers();
});

const nothingYet = { slices: { marketplace: marketplaceReducer }, workers: [] };

/** Writes down what it serves, and answers each request with another action. */
function worker(name: string, served: string[], load = async () => {}): Worker {
  const saga = function* () {
    yield takeEvery([`${name}_ASK`, `${name}_ANSWER`, "SIGN_OUT"], function* ({ type, id }: UnknownAction) {
      served.push(`${type} ${id}`);
      // Only the request is answered. The saga hears its own answer too, and would go round
      // forever if it answered that as well.
      if (type === `${name}_ASK`) yield put({ type: `${name}_ANSWER`, id });
    });
  };
  return {
    actions: { ASK: `${name}_ASK` },
    load: async () => {
      await load();
      return saga;
    },
  };
}

test("what comes late serves every request since the start, in order, also when its code fails to come at first", async () => {
  const { store, complete } = createStore(nothingYet);
  const [cart, orders]: [string[], string[]] = [[], []];
  // The counter falls to 2, 1 and 0 on three failing calls and to -1 on the fourth, which
  // succeeds: hence four calls below.
  let failures = 3;
  const load = vi.fn(async () => {
    failures -= 1;
    if (failures >= 0) throw new Error("offline");
  });
  // Comes before the first request of either worker, so neither of the lists below has it.
  // `SIGN_OUT 2` follows a cart request and is in the cart's list only.
  store.dispatch({ type: "SIGN_OUT", id: 0 });
  store.dispatch({ type: "CART_ASK", id: 1 });
  store.dispatch({ type: "SIGN_OUT", id: 2 });
  complete({ ...nothingYet, workers: [worker("CART", cart, load), worker("ORDERS", orders)] });
  store.dispatch({ type: "ORDERS_ASK", id: 3 });
  store.dispatch({ type: "CART_ASK", id: 4 });
  await vi.advanceTimersByTimeAsync(500);
  // One worker's missing code holds up no other.
  expect([cart, orders]).toEqual([[], ["ORDERS_ASK 3", "ORDERS_ANSWER 3"]]);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(load).toHaveBeenCalledTimes(4);
  // The kept requests come first, in the order of their dispatch, and the answers to them after
  // that.
  expect(cart).toEqual(["CART_ASK 1", "SIGN_OUT 2", "CART_ASK 4", "CART_ANSWER 1", "CART_ANSWER 4"]);
  // Nothing is awaited from here on: a worker whose code is there serves within the dispatch
  // itself.
  store.dispatch({ type: "CART_ASK", id: 5 });
  expect(cart.slice(5)).toEqual(["CART_ASK 5", "CART_ANSWER 5"]);
});

test("a slice that comes late knows what was dispatched before, and leaves the others as they are", () => {
  const { store, complete } = createStore(nothingYet);
  const { marketplace } = store.getState();
  store.dispatch(DeferredDeeplinkActions.setDeeplink("/cart"));
  complete({ slices: { deferredDeeplink: deferredDeeplinkReducer }, workers: [] });
  expect(store.getState()).toEqual({ marketplace, deferredDeeplink: { deeplink: "/cart" } });
  // The very same object, not just an equal one, so whatever compares by reference sees no change.
  expect(store.getState().marketplace).toBe(marketplace);
});
