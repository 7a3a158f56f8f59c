/*
 * Checks the order details and the order history through what a customer sees, with a fake server
 * behind them. The answers are keyed by a part of the request's path, such as "details" or
 * "order/list". The cases are mostly about orders that lack something.
 */
import { screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { Refused } from "../../shell/testing/fakeServer";
import { press, showScreen } from "../../shell/testing/showScreen";
import { GiftCardsOrderDetailsScreen } from "./GiftCardsOrderDetailsScreen/GiftCardsOrderDetailsScreen";
import { GiftCardsOrderHistoryScreen } from "./GiftCardsOrderHistoryScreen/GiftCardsOrderHistoryScreen";

test("the value of one card is known where the server writes the total as a text", async () => {
  // The total has to be read as 1000 despite its comma, and 1000 / 2 gives 500.
  const order = { total_amount: "1,000.00", quantity: 2 };
  await showScreen(GiftCardsOrderDetailsScreen, { orderId: "G1" }, { answers: { details: { data: order } } });
  // The \D asks for something other than a digit before the value, so a longer number that ends in
  // 500.00 doesn't pass.
  expect(document.body.textContent).toMatch(/\D500\.00/);
});

test("the way to an order names its number, if it has one", async () => {
  // The second order has no number, so its label must end without a colon or the word "undefined".
  const orders = [{ order_nr: "G1" }, { quantity: 1 }];
  await showScreen(GiftCardsOrderHistoryScreen, {}, { answers: { "order/list": { data: { orders } } } });
  const links = screen.getAllByRole("button", { name: /^More details/ });
  expect(links.map((link) => link.getAttribute("aria-label"))).toEqual(["More details: G1", "More details"]);
});

test("an order that doesn't say of how many cards has no value of one", async () => {
  // The quantity is a text as well. "0" is truthy, so a plain check for a value would let it
  // through to the division.
  const order = { total_amount: "100.00", quantity: "0" };
  await showScreen(GiftCardsOrderDetailsScreen, { orderId: "G1" }, { answers: { details: { data: order } } });
  expect(document.body.textContent).toContain("100.00");
  // queryByText gives null when there is no match, where getByText would throw.
  expect(screen.queryByText("Card value")).toBeNull();
});

test("a card without a text to pass on offers no way to do so", async () => {
  // Only the first card has a text to share. Both can be sent again, so the count of 2 shows that
  // the second card is drawn and merely lacks its copy button.
  const cards = [{ reference_nr: "R1", share_details: "Code 1" }, { reference_nr: "R2" }];
  const answers = { details: { data: { giftcard_list: cards } } };
  await showScreen(GiftCardsOrderDetailsScreen, { orderId: "G1" }, { answers });
  expect(screen.getAllByRole("button", { name: "Send it again" })).toHaveLength(2);
  expect(screen.getAllByRole("button", { name: "Copy" })).toHaveLength(1);
});

test("who was offline gets the filters with the orders", async () => {
  // Both requests are refused at first, so the screen starts with neither orders nor filters.
  const offline = new Refused("Busy", 500);
  const { server } = await showScreen(
    GiftCardsOrderHistoryScreen,
    {},
    { answers: { "order/list": offline, "order/filters": offline } },
  );
  // The replies are replaced before the press, so the one retry must ask for the orders and the
  // filters again. Were only the orders asked for, the name of the filter would not appear.
  server.replies["order/list"] = { data: { orders: [{ order_nr: "G1" }] } };
  server.replies["order/filters"] = { data: { filters: [{ key: "", name: "All gift cards" }] } };
  await press("Try again");
  expect(screen.getByText("All gift cards")).toBeDefined();
});
