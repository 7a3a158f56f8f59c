import { expect, test } from "vitest";
import { findBarriers } from "./barriers";
import { newPhone, openPath, passOnboarding, shown, signIn } from "./phone";

test("an express order is followed on the map, another comes a day later, and a third has an invoice", async () => {
  const { page } = await newPhone();
  await passOnboarding(page);
  await signIn(page);
  await openPath(page, "/account/orders");
  const orders = shown(page, "OrdersV2Screen");
  const tracking = shown(page, "OrderTrackingDetailsScreen");

  await orders.getByText("Arriving within 10 minutes").click();
  await tracking.getByTitle("Your driver").waitFor({ state: "attached" });
  expect(await findBarriers(page, [], [])).toEqual([]);
  await tracking.getByRole("button", { name: "Back" }).click();

  await orders.getByRole("button", { name: "Change day" }).first().click();
  await shown(page, "ShipmentRescheduleScreen").getByRole("radio").nth(3).click();
  await page.getByRole("dialog").getByRole("button", { name: "SAVE" }).click();
  await shown(page, "OrderConfirmChangesScreen").getByRole("button", { name: "CONFIRM" }).click();
  await orders.getByText("Your delivery has a new day.").waitFor();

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
