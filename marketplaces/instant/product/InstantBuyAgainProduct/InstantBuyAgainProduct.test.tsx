/*
 * Checks the tile through what the customer sees: the quantity it reports, the prices it shows and
 * the notice for a full cart.
 */
import { screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { press, show } from "../../../../shell/testing/showScreen";
import { InstantBuyAgainProduct } from ".";

/**
 * With 3 allowed and 1 in the cart, 2 more can be wanted.
 */
const milk = { sku: "M", title: "Milk", price: 8, max_qty: 3, qtyInCart: 1 };

test("it tells how many more are wanted, up to what the cart may hold, and asks no server", async () => {
  const onSelectQuantity = vi.fn();
  const draw = (qtyDesired: number) => (
    <InstantBuyAgainProduct product={{ ...milk, qtyDesired }} onSelectQuantity={onSelectQuantity} />
  );
  // The mock changes no props, so the quantity stays 0 until the rerender below.
  const { server, rerender } = await show(draw(0), { marketplace: "zarninstant" });
  await press("One more: Milk");
  expect(onSelectQuantity.mock.calls).toEqual([["M", 1]]);
  // Two wanted fills the room, so adding must be disabled.
  rerender(draw(2));
  expect(screen.getByRole("button", { name: "One more: Milk" }).getAttribute("aria-disabled")).toBe("true");
  expect(server.asked).toEqual([]);
});

test.each([
  [{ price: undefined, offerPrice: 6 }, /6\.00/],
  [{ sale_price: 7, offerPrice: 7 }, /7\.00.*8\.00/],
])("it shows what it costs now: %j", async (prices, shown) => {
  // The first case falls back to offerPrice; in the second the sale price stands before the old
  // 8.00.
  const { container } = await show(
    <InstantBuyAgainProduct product={{ ...milk, ...prices }} onSelectQuantity={vi.fn()} />,
  );
  expect(container.textContent).toMatch(shown);
});

test("what is all in the cart says so", async () => {
  // 3 of 3 leaves no room.
  await show(<InstantBuyAgainProduct product={{ ...milk, qtyInCart: 3 }} onSelectQuantity={vi.fn()} />);
  expect(screen.getByText("All in your cart")).toBeTruthy();
});
