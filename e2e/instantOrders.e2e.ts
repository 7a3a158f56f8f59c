/*
 * Follows two quick-delivery orders from one list: the first is cancelled while on its way, the
 * second, already delivered, is rated and then partly refunded. The list and the details are
 * returned to, and have to show what was done on the screens above them. Buttons that send
 * something are pressed twice in a row, and barriers are looked for on the way.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { findBarriers } from "./barriers";
import { said, shown, usedPhone } from "./phone";

const barriers = (page: Page) => findBarriers(page, [], ["label-content-name-mismatch"]);
/**
 * Stands for the phone's own back button, not one on the screen.
 */
const goBack = (page: Page) => page.evaluate(() => window.device.back());

test("an order on its way is taken back, and one that has come is rated and partly refunded", async () => {
  const { page, errors } = await usedPhone({ isSignedIn: true });
  await page.evaluate(() => window.device.openLink("https://quickos.zarn.example/orders"));
  const list = shown(page, "InstantOrdersScreen");
  // Soon a rider has it, and it can't be taken back any more.
  await list.getByRole("button", { name: /Track/ }).click();
  const tracking = shown(page, "InstantOrderTrackingScreen");
  await tracking.getByRole("button", { name: "Cancel order" }).click();
  const sheet = shown(page, "InstantCancelOrderScreen");
  await sheet.getByRole("radio", { name: "I forgot something" }).click();
  expect(await barriers(page)).toEqual([]);
  await sheet.getByRole("button", { name: "Cancel the order" }).dblclick();
  await tracking.getByRole("heading", { name: "Your order is cancelled" }).waitFor();
  await goBack(page);
  // The list was opened before the cancelling, so it has to have taken up the new state.
  await list.getByText("Cancelled").first().waitFor();
  expect(await barriers(page)).toEqual([]);

  await list
    .getByRole("button", { name: /Delivered/ })
    .first()
    .click();
  const details = shown(page, "InstantOrderDetailsScreen");
  await details.getByRole("button", { name: "Rate your order" }).click();
  const form = shown(page, "InstantOrderRatingSubmitScreen");
  await form.getByRole("button", { name: "5 of 5 stars" }).click();
  // The written remark goes with this choice, so it is ticked before the text is filled in.
  await form.getByRole("checkbox", { name: "Something else" }).click();
  await form.getByRole("textbox").fill("Still cold");
  expect(await barriers(page)).toEqual([]);
  await form.getByRole("button", { name: "Send rating" }).dblclick();
  await said(page, "Thank you!");
  // No press closes the thanks; the screen has to go by itself and uncover the details.
  await shown(page, "InstantOrderRatingSuccessScreen").waitFor({ state: "detached" });
  await details.getByText("You rated it").waitFor();
  expect(await barriers(page)).toEqual([]);

  await details.getByRole("button", { name: "Need help?" }).click();
  const help = shown(page, "InstantOrderHelpScreen");
  expect(await barriers(page)).toEqual([]);
  await help.getByRole("button", { name: "Something is wrong with a product" }).click();
  // Only the first product is complained about, which makes the refund a partial one.
  await help.getByRole("button", { name: "What is wrong with it?" }).first().click();
  await shown(page, "ListingOverlayScreen").getByText("It was broken").click();
  expect(await barriers(page)).toEqual([]);
  await help.getByRole("button", { name: "Ask for the money back" }).dblclick();
  // The refund is reached from the same help screen, which offers it once the request has gone
  // through.
  await help.getByRole("button", { name: "See your refund" }).click();
  const refund = shown(page, "InstantRefundInfoScreen");
  await refund.getByRole("button", { name: "Reference" }).click();
  await refund.getByText("Your bank finds the refund by this number.").waitFor();
  expect(await barriers(page)).toEqual([]);
  await refund.getByRole("button", { name: "Close" }).click();
  await help.getByRole("button", { name: "Done" }).click();
  // Scrolling waits for the button and fails without it, so this also checks that the details know
  // of the return.
  await details.getByRole("button", { name: "See the return" }).scrollIntoViewIfNeeded();
  expect(errors).toEqual([]);
});
