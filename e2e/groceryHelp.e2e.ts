/*
 * Takes a complaint about delivered groceries from the list of orders through the help pages to
 * the refund, with a photo as proof. The link opens the list, and the same locator for it is used
 * again at the end, when the last screen leads back there. Barriers are looked for along the way,
 * errors at the end.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { findBarriers } from "./barriers";
import { shown, usedPhone } from "./phone";
import { photo } from "./photo";

/**
 * Leaves out the rule that an element's accessible name must contain the text seen on it.
 */
const barriers = (page: Page) => findBarriers(page, [], ["label-content-name-mismatch"]);

test("a customer complains about groceries with a photo, once, and has the money back", async () => {
  const { page, errors } = await usedPhone({ isSignedIn: true });
  await page.evaluate(() => {
    // Granted before the flow starts, because no later step answers a question about the camera.
    window.device.setPermission("camera", "granted");
    window.device.openLink("https://daily.zarn.example/orders");
  });
  const orders = shown(page, "GroceryOrdersScreen");
  await orders
    .getByRole("button", { name: /Delivered/ })
    .first()
    .dblclick();
  expect(await barriers(page)).toEqual([]);
  await shown(page, "GroceryOrderDetailsScreen")
    .getByRole("button", { name: /We can help/ })
    .click();
  await shown(page, "GroceryHelpCenterScreen")
    .getByRole("button", { name: /isn't fresh/ })
    .click();
  expect(await barriers(page)).toEqual([]);
  await shown(page, "GroceryHelpDetailScreen").getByRole("button", { name: "Report a problem" }).click();

  const items = shown(page, "GroceryComplaintOrderScreen");
  await items.getByRole("checkbox").first().click();
  expect(await barriers(page)).toEqual([]);
  await items.getByRole("button", { name: "Continue" }).click();
  const reasons = shown(page, "GroceryComplaintDetailsScreen");
  await reasons.getByRole("button", { name: /What is wrong with it/ }).click();
  // The choices are looked up from the page, not from `reasons`, so they may lie outside that
  // screen's element.
  await page.getByRole("radio", { name: "It is damaged" }).click();
  await page.getByRole("button", { name: "Done" }).click();
  await reasons.getByRole("button", { name: "Continue" }).click();

  const last = shown(page, "GroceryComplaintImageUploadScreen");
  await last.getByRole("button", { name: "Add a photo" }).click();
  // The wait for the file chooser has to be running when the button is pressed, or its event could
  // pass unnoticed.
  const [chooser] = await Promise.all([
    page.waitForEvent("filechooser"),
    page.getByRole("button", { name: "TAKE A PHOTO" }).click(),
  ]);
  await chooser.setFiles(photo);
  // Shows that the photo has been added before the complaint is sent.
  await last.getByRole("button", { name: "Remove photo 1" }).waitFor();
  expect(await barriers(page)).toEqual([]);
  await last.getByRole("button", { name: "Send" }).dblclick();
  const end = shown(page, "GroceryComplaintResponseScreen");
  await end.getByText(/are in your credits now/).waitFor();
  expect(await barriers(page)).toEqual([]);
  await end.getByRole("button", { name: "Okay" }).click();
  await orders.waitFor();
  expect(errors).toEqual([]);
});
