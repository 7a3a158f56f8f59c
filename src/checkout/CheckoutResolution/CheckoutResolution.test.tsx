/*
 * Renders the resolution with a real store and fake callbacks, and checks two things: that each
 * server action leads to the right callback, and that the reason is shown exactly once.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { configureStore } from "../../app/configureStore";
import type { ResolutionData } from "../../cart/CartData";
import { CheckoutResolution } from "./CheckoutResolution";

const navigator = fakeNavigator();
const orderPreview = vi.fn();
const changeAddress = vi.fn();

// The mocks are shared by all tests, so their recorded calls are wiped each time, or one row's
// preview would count in the next.
beforeEach(() => {
  providePlatform(fakePlatform());
  vi.clearAllMocks();
});

const show = (resolution: ResolutionData) =>
  render(
    <Provider store={configureStore()}>
      <CheckoutResolution
        resolution={resolution}
        navigator={navigator}
        orderPreview={orderPreview}
        changeAddress={changeAddress}
      />
    </Provider>,
  );

/**
 * Builds the expected `mock.calls`: a list of calls, each a list of arguments, so one call with
 * one wish is wrapped twice.
 */
const toPreview = (wish: object) => [[wish]];

// Each row gives the action, the expected preview calls, then how often the address change and the
// return to the root are expected. The last row is an unknown action, which must do nothing.
test.each([
  ["goto-checkout", toPreview({ paymentMethod: "nopayment" }), 0, 0],
  ["reset-payment", toPreview({ paymentMethod: "nopayment" }), 0, 0],
  ["reset-shipping", toPreview({ shippingMethod: undefined, shippingPreferences: {} }), 0, 0],
  ["reset-address", [], 1, 0],
  ["goto-cart", [], 0, 1],
  ["api", toPreview({ action: { cancel: "N1" } }), 0, 0],
  ["something-new", [], 0, 0],
])("%s", (action, previews, addresses, carts) => {
  show({ actions: [{ action, label: "Go on", params: { cancel: "N1" } }] });
  // The component puts labels in capitals, so "Go on" is found as "GO ON".
  fireEvent.click(screen.getByRole("button", { name: "GO ON" }));
  expect(orderPreview.mock.calls).toEqual(previews);
  expect([changeAddress.mock.calls.length, navigator.popToRoot.mock.calls.length]).toEqual([
    addresses,
    carts,
  ]);
});

// One case has items and the other has none, because the text is drawn in a different place for
// each.
test.each([
  [{ message: "Too heavy", items: [{ offerCode: "o1", title: "Kettle" }] }],
  [{ error: "Too heavy", items: [] }],
])("says once why the order can't be placed", (resolution) => {
  show(resolution);
  expect(screen.getAllByText("Too heavy")).toHaveLength(1);
});
