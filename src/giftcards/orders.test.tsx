import { screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { showScreen } from "../../shell/testing/showScreen";
import { GiftCardsOrderDetailsScreen } from "./GiftCardsOrderDetailsScreen/GiftCardsOrderDetailsScreen";
import { GiftCardsOrderHistoryScreen } from "./GiftCardsOrderHistoryScreen/GiftCardsOrderHistoryScreen";

test("the value of one card is known where the server writes the total as a text", async () => {
  const order = { total_amount: "1,000.00", quantity: 2 };
  await showScreen(GiftCardsOrderDetailsScreen, { orderId: "G1" }, { answers: { details: { data: order } } });
  expect(document.body.textContent).toMatch(/\D500\.00/);
});

test("the way to an order names its number, if it has one", async () => {
  const orders = [{ order_nr: "G1" }, { quantity: 1 }];
  await showScreen(GiftCardsOrderHistoryScreen, {}, { answers: { "order/list": { data: { orders } } } });
  const links = screen.getAllByRole("button", { name: /^More details/ });
  expect(links.map((link) => link.getAttribute("aria-label"))).toEqual(["More details: G1", "More details"]);
});
