/*
 * Checks the order row by what it shows and what it opens, partly through the cart and checkout
 * components that draw products too. One fake navigator serves all tests, so they look at its last
 * call and not at the number of calls.
 */
import { screen } from "@testing-library/react";
import type { ReactElement } from "react";
import { expect, test } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { press, show } from "../../../shell/testing/showScreen";
import { BundleItem } from "../../cart/BundleItem";
import { ShipmentItem } from "../../checkout/CheckoutV2Shipment/ShipmentItem";
import { OrderLine } from "../../checkout/OrderLine";
import { OrderItem } from "./OrderItem";

const navigator = fakeNavigator();
/**
 * Has no price, no quantity and no isReturnable; the tests add what they need.
 */
const lamp = { offerCode: "a", title: "Lamp", storeName: "Velqor" };
/**
 * Declared const so that kind stays the literal "bundle" and not just any string.
 */
const bundle = { kind: "bundle", bundleCode: "b", items: [lamp] } as const;

// The last value of each case says whether the seller's name is expected: shown in orders and the
// checkout, left out in the cart.
test.each<[string, ReactElement, boolean]>([
  ["an order", <OrderItem key="a" item={lamp} />, true],
  ["the cart", <OrderItem key="b" item={lamp} isCart />, false],
  ["a bundle of the checkout", <OrderLine key="c" item={bundle} navigator={navigator} />, true],
  ["a bundle of the cart", <BundleItem key="d" bundle={bundle} navigator={navigator} />, false],
])("in %s a product may name its seller", async (_, row, isNamed) => {
  await show(row);
  // queryByText gives null where getByText would throw, so one line covers both outcomes.
  expect(screen.queryByText("Velqor") !== null).toBe(isNamed);
});

test.each<[string, (present: object) => ReactElement]>([
  ["an order", (present) => <OrderItem item={present} />],
  ["the session checkout", (present) => <ShipmentItem item={present} />],
])("in %s a present is free, also where its price is a text", async (_, draw) => {
  // The text "0.00" is truthy, so a plain check of unitPrice would draw a price. The missing
  // currency shows that the old price of 50.00 isn't drawn either.
  const { container } = await show(draw({ ...lamp, unitPrice: "0.00", originalPrice: "50.00" }));
  expect(container.textContent).toContain("FREE");
  expect(container.textContent).not.toContain("AED");
});

test("why an item can't be returned is told on request", async () => {
  // The lamp says nothing about returns, which counts as not returnable, so the notice appears.
  await show(<OrderItem item={lamp} navigator={navigator} showReturnability />);
  await press("More information");
  await press("here", "link");
  // Compares just the fields named here; the pushed screen may carry others.
  expect(navigator.push.mock.lastCall).toMatchObject([{ passProps: { unstructured: "/return-policy" } }]);
});

test("a coupon's products are offered only where they can open", async () => {
  const item = { ...lamp, discountTags: [{ discountTagTitle: "10% off", discountCanonicalUrl: "/lamps" }] };
  const { rerender } = await show(<OrderItem item={item} />);
  expect(screen.getByText("10% off")).toBeTruthy();
  // Without a navigator neither the row nor the coupon may be a button.
  expect(screen.queryByRole("button")).toBeNull();
  // The row itself no longer opens, yet the coupon still has the navigator and keeps its button.
  rerender(<OrderItem item={item} navigator={navigator} isClickable={false} />);
  await press("View products");
  expect(navigator.push.mock.lastCall).toMatchObject([{ passProps: { unstructured: "/lamps" } }]);
});
