/*
 * Mounts the coupon switch as a product page would, presses it and looks at who hears of it: the
 * page's callback or the store. The store has the real reducer but no middleware, so a request
 * stays open until a test calls its `onDone` by hand.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { legacy_createStore } from "redux";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakePlatform } from "../../../shell/testing/fakes";
import { rootReducer } from "../../app/configureStore";
import { Zuvira } from "./Zuvira";

beforeEach(() => providePlatform(fakePlatform()));

/**
 * Without an item the offer counts as not yet in the cart. The switch is pressed once before this
 * returns, so tests start from the first press.
 */
function show(item?: { offerCode: string; zuvira: { state: string } }) {
  const store = legacy_createStore(rootReducer);
  const dispatch = vi.spyOn(store, "dispatch");
  const onToggleZuvira = vi.fn();
  const element = (offerCode: string) => (
    <Provider store={store}>
      <Zuvira
        inPdp
        offerCode={offerCode}
        item={item}
        pdpMessage="5% off"
        pdpZuviraState={false}
        onToggleZuvira={onToggleZuvira}
      />
    </Provider>
  );
  const { rerender } = render(element("a"));
  fireEvent.click(screen.getByRole("switch"));
  // `change` renders the same tree with another offer code and leaves the item as it was, so the
  // code alone makes the difference.
  return { dispatch, onToggleZuvira, change: (offerCode: string) => rerender(element(offerCode)) };
}

test("what isn't in the cart yet takes its coupon along later", () => {
  const { dispatch, onToggleZuvira } = show();
  expect(onToggleZuvira).toHaveBeenCalledExactlyOnceWith(true);
  expect(dispatch).not.toHaveBeenCalled();
});

test("in the cart the coupon changes at once; a late answer says nothing about another offer", () => {
  const { dispatch, onToggleZuvira, change } = show({ offerCode: "a", zuvira: { state: "available" } });
  // The callback travels inside the action, which lets the test answer in place of the server.
  const [[request]] = dispatch.mock.calls as unknown as [[{ onDone: (isDone?: true) => void }]];
  expect(request).toMatchObject({
    type: "CART_SET_ITEM_ZUVIRA",
    data: { offerCode: "a", isSelected: true },
  });
  // The first request is still open, so a second press must not send another.
  fireEvent.click(screen.getByRole("switch"));
  expect(dispatch).toHaveBeenCalledOnce();
  // The answer for "a" arrives when the strip already stands for "b", and the page must not be
  // told.
  change("b");
  act(() => request.onDone(true));
  expect(onToggleZuvira).not.toHaveBeenCalled();
});
