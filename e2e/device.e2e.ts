import { expect, test } from "vitest";
import { expectNoErrors, shown, usedPhone } from "./phone";

test("window.device does with the phone what a person would", async () => {
  const phone = await usedPhone();
  const { page } = phone;
  const restart = (action: () => void) => Promise.all([page.waitForEvent("load"), page.evaluate(action)]);

  await restart(() => window.device.setPlatform("android"));
  await shown(page, "HomeScreen").waitFor();
  await page.evaluate(() => window.device.back());
  await page.getByText("Press back again to leave the app").waitFor();
  await page.evaluate(() => window.device.back());
  await page.getByText("The app is in the background").waitFor();
  await page.evaluate(() => window.device.foreground());

  await restart(() => window.device.showTextKeys(true));
  await page.getByRole("tab", { name: "tab_home" }).waitFor();
  const told = await page.evaluate(() => window.device.events().map(({ destination }) => destination));
  for (const destination of ["analytics", "attribution", "crashReporter"])
    expect(told).toContain(destination);

  await restart(() => window.device.reset());
  await shown(page, "OnboardingScreen").waitFor();
  expectNoErrors(phone);
});
