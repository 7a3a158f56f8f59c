/*
 * Tests the back-in-stock marks through a real store, with the two service calls replaced by
 * spies. Each test dispatches actions, settles the spies' promises in a chosen order and reads the
 * marked skus from the state. The order matters most: answers that arrive late must neither wipe
 * out new marks nor mark for the wrong customer.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakePlatform } from "../../shell/testing/fakes";
import { CustomerActions } from "../account/CustomerActions";
import { configureStore } from "../app/configureStore";
import { StoreActionTypes } from "../store/StoreActions";
import { BackInStockSubscriptionActions } from "./BackInStockSubscriptionActions";
import { BackInStockSubscriptionService } from "./BackInStockSubscriptionService";

const load = vi.spyOn(BackInStockSubscriptionService, "getAllSubscribedSkus");
const subscribe = vi.spyOn(BackInStockSubscriptionService, "subscribe");

let store: ReturnType<typeof configureStore>;
const marked = () => Object.keys(store.getState().backInStockSubscription.skuListMap);
const answer = (data: unknown) => load.mockResolvedValueOnce({ data } as never);
/**
 * Waits until the service has been asked, not until it has answered, then lets promise callbacks
 * already queued run. A list still on its way is therefore possible when this returns.
 */
const getList = async () => {
  store.dispatch(BackInStockSubscriptionActions.getSubscribedSkuList());
  await vi.waitFor(() => expect(load).toHaveBeenCalled());
  await Promise.resolve();
};

// A new store for each test keeps marks from leaking over, and mockReset drops leftover answers as
// well as the record of calls.
beforeEach(() => {
  providePlatform(fakePlatform());
  store = configureStore();
  load.mockReset();
  subscribe.mockReset().mockResolvedValue({} as never);
});

test("the server's list replaces the marks; without an answer they stay", async () => {
  store.dispatch(BackInStockSubscriptionActions.updateSubscribedSkuList("c"));
  // The null must be dropped, and "c", marked before the request, must go since the server doesn't
  // name it.
  answer({ skus: ["a", null, "b"] });
  await getList();
  expect(marked()).toEqual(["a", "b"]);
  load.mockRejectedValueOnce(new Error("Down"));
  await getList();
  expect(marked()).toEqual(["a", "b"]);
  // An answer without data still counts as an answer and empties the marks, unlike the rejection
  // above.
  answer(null);
  await getList();
  expect(marked()).toEqual([]);
});

test("a subscription made while the list is on its way is kept", async () => {
  let arrive = (_: unknown) => {};
  load.mockReturnValueOnce(
    new Promise((resolve) => {
      arrive = resolve;
    }) as never,
  );
  await getList();
  // The expectation sits inside the callback to prove that the mark is already in the state when
  // onSuccess runs.
  const onSuccess = vi.fn(() => expect(marked()).toEqual(["new"]));
  store.dispatch(BackInStockSubscriptionActions.subscribe("new", onSuccess));
  await vi.waitFor(() => expect(onSuccess).toHaveBeenCalledOnce());
  arrive({ data: { skus: ["old"] } });
  await vi.waitFor(() => expect(marked()).toEqual(["old", "new"]));
});

test("a refused subscription leaves no mark, nor does one that another customer made", async () => {
  const onFailure = vi.fn();
  const refusal = new Error("Refused");
  subscribe.mockRejectedValueOnce(refusal);
  store.dispatch(BackInStockSubscriptionActions.subscribe("a", undefined, onFailure));
  await vi.waitFor(() => expect(onFailure).toHaveBeenCalledWith(refusal));

  store.dispatch(CustomerActions.signInSuccess({ id: 1 }));
  const onSuccess = vi.fn();
  store.dispatch(BackInStockSubscriptionActions.subscribe("a", onSuccess));
  // The request was sent for customer 1; the reset and the second sign-in happen before its answer
  // is handled. onSuccess is still called, but no mark is added.
  store.dispatch({ type: StoreActionTypes.STORE_RESET_ALL });
  store.dispatch(CustomerActions.signInSuccess({ id: 2 }));
  await vi.waitFor(() => expect(onSuccess).toHaveBeenCalled());
  expect(marked()).toEqual([]);
});
