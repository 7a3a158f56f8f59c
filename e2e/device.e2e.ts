/*
 * Tries the controls of window.device one after another on a single phone and looks for the effect
 * of each on the screen or in the recorded events. The last step is the reset, because it leads
 * back to the onboarding.
 */
import { expect, test } from "vitest";
import { expectNoErrors, said, shown, startAnew, usedPhone } from "./phone";

test("window.device does with the phone what a person would", async () => {
  const phone = await usedPhone();
  const { page } = phone;
  await startAnew(page, () => window.device.setPlatform("android"));
  await shown(page, "HomeScreen").waitFor();
  // The second press has to follow soon.
  await page.evaluate(() => {
    // Both presses go in one call, so no trip between test and browser can come between them.
    window.device.back();
    window.device.back();
  });
  await said(page, "Press back again to leave the app");
  await page.getByText("The app is in the background").waitFor();
  await page.evaluate(() => window.device.foreground());

  await startAnew(page, () => window.device.showTextKeys(true));
  // With text keys shown, the tab goes by its key instead of its words.
  await page.getByRole("tab", { name: "tab_home" }).waitFor();
  const told = await page.evaluate(() => window.device.events().map(({ destination }) => destination));
  for (const destination of ["analytics", "attribution", "crashReporter"])
    expect(told).toContain(destination);

  await startAnew(page, () => window.device.reset());
  await shown(page, "OnboardingScreen").waitFor();
  expectNoErrors(phone);
});
