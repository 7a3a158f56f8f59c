/*
 * Sends a dress back from the account's list of returns, with a reason, a photo and a consent, and
 * then writes to the seller about it. Each screen is reached by a press on the one before, so a
 * step that fails stops all that follow.
 */
import { expect, test } from "vitest";
import { findBarriers } from "./barriers";
import { openPath, shown, usedPhone } from "./phone";
import { photo } from "./photo";

test("a wrong size goes back with a photo, and the seller answers", async () => {
  const { page } = await usedPhone({ isSignedIn: true });
  await openPath(page, "/account");
  await shown(page, "AccountScreen")
    .getByRole("button", { name: /returns/i })
    .click();

  const returns = shown(page, "ReturnsListScreen");
  await returns.getByRole("button", { name: "Return something" }).click();
  await shown(page, "ReturnableListScreen")
    .getByRole("button", { name: /Midi Dress/ })
    .first()
    .click();
  const form = shown(page, "ReturnsSubmitItemScreen");
  await form.getByRole("button", { name: "Choose a reason" }).click();
  // The reasons open in a dialog that is looked up on the page, not within the form.
  await page.getByRole("dialog").getByText("The size is wrong").click();
  await form.getByRole("button", { name: "Choose what fits best" }).click();
  await page.getByRole("dialog").getByText("Too small").click();
  await form.getByRole("button", { name: /^Yes, / }).click();
  // The wait has to begin before the presses that open the chooser, because an event that fired
  // earlier would be missed. It is awaited only after them, or the test would stand still here.
  const camera = page.waitForEvent("filechooser");
  await form.getByRole("button", { name: "Take a photo" }).click();
  await page.getByRole("button", { name: "Allow", exact: true }).click();
  await (await camera).setFiles(photo);
  // The button to remove the photo shows that the form has taken it, so the return isn't sent
  // without it.
  await form.getByRole("button", { name: "Remove photo 1" }).waitFor();
  await form.getByRole("checkbox").click();
  expect(await findBarriers(page, [], ["label-content-name-mismatch"])).toEqual([]);
  await form.getByRole("button", { name: "Send the return" }).click();

  await shown(page, "ReturnsSubmitItemSuccessScreen").getByRole("button", { name: "More details" }).click();
  await shown(page, "ReturnDetailsScreen")
    .getByRole("button", { name: /Messages with the seller/ })
    .click();
  const chat = shown(page, "ReturnSellerMessagesScreen");
  await chat.getByRole("textbox").fill("Can I keep the bag?");
  await chat.getByRole("button", { name: "Send", exact: true }).click();
  await chat.getByText(/Thank you for your message/).waitFor();
});
