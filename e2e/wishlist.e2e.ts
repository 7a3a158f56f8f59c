/*
 * Begins signed out, so that the press on a heart leads through the sign-in and is carried out
 * afterwards without a second press. The list is then shared by a link, which a second phone opens
 * without having signed in.
 */
import { expect, test } from "vitest";
import { codeOnPhone, expectNoErrors, front, openPath, shown, usedPhone } from "./phone";

test("who taps a heart signs in with a code, finds it filled, and shares the list with a stranger", async () => {
  const phone = await usedPhone();
  const { page } = phone;
  // Needed by the copy button, and by the test itself, which reads the link back from the
  // clipboard.
  await page.context().grantPermissions(["clipboard-read", "clipboard-write"]);
  await openPath(page, "/mobiles");
  const save = front(page).getByRole("button", { name: "Save to wishlist" });
  await save.first().click();
  await shown(page, "SingleLoginSignUpScreen").getByRole("textbox").fill("layla@mail.example");
  await page.getByRole("button", { name: "Continue" }).click();
  await shown(page, "VerifySignInScreen").getByRole("textbox").first().waitFor();
  await page.keyboard.type(await codeOnPhone(page));
  await front(page).getByText("Saved to My wishlist").waitFor();
  await front(page).getByRole("button", { name: "Remove from wishlist" }).waitFor();

  await openPath(page, "/account/wishlist");
  const lists = shown(page, "WishlistScreen");
  await lists.getByRole("button", { name: "Share this list" }).click();
  await page.getByRole("button", { name: "Copy the link" }).click();
  await lists.getByText("Link copied").waitFor();
  await lists.getByRole("button", { name: "More options" }).first().click();
  // Sharing has to have turned this switch on, as the test never presses it.
  expect(await page.getByRole("switch").getAttribute("aria-checked")).toBe("true");
  const link = await page.evaluate(() => navigator.clipboard.readText());
  expectNoErrors(phone);

  const stranger = await usedPhone();
  // Only the path of the link is used, so the stranger stays on the server under test whatever
  // host the link names.
  await openPath(stranger.page, new URL(link).pathname);
  await shown(stranger.page, "WishlistScreen").getByText("by Layla").waitFor();
});
