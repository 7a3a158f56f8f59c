/*
 * Follows what a customer can do with orders already placed: watch one on the map, move another to
 * a later day, open an invoice and cancel a single item. The first test returns to the same list
 * between its orders, while the second asks the server for an order number and opens that order
 * directly. Changes are confirmed by a short message, and the cancellation also by what the form
 * offers afterwards.
 */
import { expect, test } from "vitest";
import { findBarriers } from "./barriers";
import { openPath, said, shown, usedPhone } from "./phone";

test("an express order is followed on the map, another comes a day later, and a third has an invoice", async () => {
  const { page } = await usedPhone({ isSignedIn: true });
  await openPath(page, "/account/orders");
  const orders = shown(page, "OrdersV2Screen");
  const tracking = shown(page, "OrderTrackingDetailsScreen");

  await orders.getByText("Arriving within 10 minutes").click();
  // The marker needs only to be in the document, as a map may place it where it doesn't count as
  // visible.
  await tracking.getByTitle("Your driver").waitFor({ state: "attached" });
  expect(await findBarriers(page, [], [])).toEqual([]);
  await tracking.getByRole("button", { name: "Back" }).click();

  await orders.getByRole("button", { name: "Change day" }).first().click();
  // Counting starts at zero, so this is the fourth day on offer.
  await shown(page, "ShipmentRescheduleScreen").getByRole("radio").nth(3).click();
  await page.getByRole("dialog").getByRole("button", { name: "SAVE" }).click();
  await shown(page, "OrderConfirmChangesScreen").getByRole("button", { name: "CONFIRM" }).click();
  await said(page, "Your delivery has a new day.");

  await orders
    .getByText(/^Delivered /)
    .first()
    .click();
  await tracking.getByText("Order summary").click();
  const summary = shown(page, "OrderSummaryScreen");
  await summary.getByRole("button", { name: "View invoice" }).waitFor();
  expect(await findBarriers(page, [], [])).toEqual([]);
  await summary.getByRole("button", { name: "View invoice" }).click();
  await shown(page, "PDFViewerScreen").getByRole("button", { name: "Share" }).waitFor();
});

test("one item of three is cancelled, and the others still come", async () => {
  const { page } = await usedPhone({ isSignedIn: true });
  // Fetched inside the page, so the request carries the session of the signed-in customer.
  const number = await page.evaluate(async () => {
    const answer = await fetch("/net/api-app.zarn.example/_svc/order/api/v2/orders");
    const [{ data }] = (await answer.json()).dataGroups;
    // Takes the first order in the first group that isn't of this type; one without a type counts
    // too. With no such order the test stops here.
    return data.find((one: { type?: string }) => one.type !== "dartex").orderNr;
  });
  await openPath(page, `/account/orders/${number}`);
  const order = shown(page, "OrderDetailsScreen");
  await order.getByRole("button", { name: "Cancel items" }).click();
  const form = shown(page, "OrderCancelItemsScreen");
  // The click waits for the form, but `count` doesn't wait, so the order of these two lines
  // matters.
  await form.getByRole("checkbox").first().click();
  expect(await form.getByRole("checkbox").count()).toBe(3);
  await form.getByRole("radio").first().click();
  await form.getByRole("button", { name: "Cancel 1 item" }).click();
  await said(page, "Your items are cancelled.");
  await order.getByRole("heading", { name: "CANCELLED" }).waitFor();
  await order.getByRole("button", { name: "Cancel items" }).click();
  // Waiting for the second box lets the list fill before it is counted: three items less the
  // cancelled one leave two.
  await form.getByRole("checkbox").nth(1).waitFor();
  expect(await form.getByRole("checkbox").count()).toBe(2);
});
