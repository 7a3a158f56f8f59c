/*
 * Leads a newcomer through the first visit to the money pages: the guide, the sharing of contacts,
 * the lookup of a person and a request that a link opens. Each stage waits for something that only
 * its finished screen has and then looks for barriers, so that no half-drawn screen is judged.
 * Errors are collected from the start and compared at the end, which covers the whole way.
 */
import { expect, test } from "vitest";
import { findBarriers } from "./barriers";
import { shown, usedPhone } from "./phone";

/** The colours of tabs that are not selected, and of what is done, waits or has failed. */
const brands = ["#9ba0b1", "#38ae04", "#f3ac30", "#ff5454"];

test("a newcomer finds friends in the phone book, and turns a request down that a link led to", async () => {
  const { page, errors } = await usedPhone({ isSignedIn: true });
  const inPeace = async () => expect(await findBarriers(page, brands, [])).toEqual([]);
  await page.getByRole("button", { name: /^Money/ }).click();
  const guide = shown(page, "MoneyGuideScreen");
  // The guide is one screen with several steps, so the same locator serves each press, and a title
  // that comes twice is pressed twice.
  for (const title of ["Next", "Next", "Get started"])
    await guide.getByRole("button", { name: title }).click();
  const home = shown(page, "MoneyHomeScreen");
  await home.getByRole("button", { name: /Fatima/ }).waitFor();
  await inPeace();

  // Two quick presses, as of an impatient finger, must lead on just as one does.
  await home.getByRole("button", { name: "REQUEST CREDITS", exact: true }).dblclick();
  const contacts = shown(page, "MoneyContactsScreen");
  await contacts.getByRole("button", { name: "Share contacts" }).click();
  await page.getByRole("button", { name: "Allow", exact: true }).click();
  await contacts.getByRole("button", { name: /Huda/ }).waitFor();
  await inPeace();
  await contacts.getByRole("button", { name: "Phone number or e-mail" }).click();
  const lookup = shown(page, "MoneyPhoneNumberOrEmailScreen");
  await lookup.getByRole("textbox", { name: "Phone number" }).fill("055 555 0178");
  // The person found is shown with a masked name: a first letter and asterisks, twice, then a last
  // initial.
  await lookup.getByRole("button", { name: /F\*+ A\* Z/ }).waitFor();
  await inPeace();

  await page.evaluate(() => window.device.openLink("https://money.zarn.example/requests/RQ31775010"));
  await page.getByRole("button", { name: "REJECT", exact: true }).click();
  await shown(page, "MoneyHistoryScreen")
    .getByRole("button", { name: /Lunch|Fatima.*Rejected/s })
    .waitFor();
  await inPeace();
  expect(errors).toEqual([]);
});
