/*
 * Subscribes to one product for two weekdays, pauses the deliveries, and leaves the product out of
 * a single day. The parts build on each other: the list, the settings and the week's cart all show
 * the subscription made at the beginning. Another product in that cart serves to show that only
 * the chosen one was left out.
 */
import { expect, test } from "vitest";
import { expectNoErrors, shown, startAnew, usedPhone } from "./phone";

test("a family subscribes to its cheese, takes less of it next week, and none while it is away", async () => {
  const phone = await usedPhone({ isSignedIn: true });
  const { page } = phone;
  await startAnew(page, () => window.device.setFirstGroceries(true));
  await shown(page, "HomeScreen").waitFor();
  await page.evaluate(() => window.device.openLink("https://daily.zarn.example/dairy/"));

  await page.getByText("Halloumi").first().click();
  const subscribe = page.getByRole("button", { name: "Subscribe", exact: true });
  await subscribe.last().click();
  // A locator is resolved anew at each use, so this stands for the subscription's dialog now and
  // for the dialogs of the two dates later.
  const sheet = page.getByRole("dialog");
  for (const day of ["Monday", "Thursday"]) await sheet.getByRole("checkbox", { name: day }).click();
  await sheet.getByRole("button", { name: "Subscribe", exact: true }).click();
  await page.getByText("You're subscribed").waitFor();
  await page.getByRole("button", { name: "Later" }).click();

  await page.getByRole("button", { name: "Manage: Next automatic delivery" }).click();
  const list = shown(page, "DailySubscriptionListScreen");
  await list.getByText("Halloumi").waitFor();
  await list.getByRole("button", { name: "Delivery settings" }).click();
  const settings = shown(page, "DailySubscriptionSettingsScreen");
  await settings.getByRole("button", { name: "Take a break" }).click();
  // Nothing is picked in either dialog, so the pause runs between the dates that they propose.
  for (const field of [/^From/, /^Until/]) {
    await settings.getByRole("button", { name: field }).click();
    await sheet.getByRole("button", { name: "Done" }).click();
    // Both fields open a dialog that this same locator finds. The first has to be gone before the
    // second is opened, or "Done" could be looked for in the one that is closing.
    await sheet.waitFor({ state: "detached" });
  }
  await settings.getByRole("button", { name: "Pause my deliveries" }).click();
  await list.getByText("Your deliveries are paused").waitFor();

  await page.getByRole("tab", { name: "Cart" }).click();
  await page.getByRole("button", { name: "Your automatic deliveries this week" }).click();
  const week = shown(page, "DailySubscriptionCartScreen");
  // Their cheese comes on both days. The first of them can't be changed any more on the evening before.
  await week
    .getByRole("radio", { name: /^(Monday|Thursday)/ })
    .last()
    .click();
  await week.getByRole("button", { name: /^Leave out.*Halloumi/ }).click();
  await week.getByText("Halloumi").waitFor({ state: "detached" });
  expectNoErrors(phone);
  // count() doesn't wait, so it comes after the cheese has disappeared. The milk has to be left
  // exactly once.
  expect(await week.getByText("Full-Fat Milk").count()).toBe(1);
});
