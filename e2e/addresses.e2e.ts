/*
 * Walks one customer from the home through the address chooser, the map and the form, and back to
 * the home with the new address in use. Each of the three address screens is searched for barriers
 * while it is in front. The findings are gathered by screen and compared only at the end, so
 * trouble on one doesn't hide the others.
 */
import { expect, test } from "vitest";
import { findBarriers } from "./barriers";
import { expectNoErrors, shown, signIn, usedPhone } from "./phone";

test("a customer finds a place on the map, saves an address there and has it delivered to", async () => {
  const phone = await usedPhone({ size: { width: 320, height: 640 } });
  const { page, errors } = phone;
  // The place is set before the home is looked at, because the name of the home's delivery button
  // is expected to carry it.
  await page.evaluate(() => window.device.setPosition({ latitude: 25.0805, longitude: 55.1403 }));
  await signIn(page);
  const home = shown(page, "HomeScreen");
  await home.getByRole("button", { name: "Deliver to Dubai Marina, Dubai" }).click();
  const chooser = shown(page, "AddressSelectScreen");
  await chooser.getByRole("radio", { name: /Home/ }).waitFor();
  const barriers: Record<string, string[]> = { chooser: await findBarriers(page, [], []) };

  await chooser.getByRole("button", { name: "Add a new address" }).click();
  const map = shown(page, "AddressMapScreen");
  await map.getByRole("button", { name: "Dubai Marina Dubai" }).waitFor();
  barriers.map = await findBarriers(page, [], []);
  await map.getByRole("button", { name: "Dubai Marina Dubai" }).click();
  await page.getByRole("textbox").fill("deira");
  await page.getByRole("button", { name: /^Deira/ }).click();
  await map.getByRole("button", { name: "Deira Dubai" }).waitFor();
  await map.getByRole("button", { name: "Confirm location" }).click();

  const form = shown(page, "AddressFormScreen");
  await form.getByRole("textbox", { name: "Street and building" }).fill("Tower 9, floor 2");
  await form.getByRole("textbox", { name: "Phone number" }).fill("2345678");
  barriers.form = await findBarriers(page, [], []);
  // Back to the map, to correct the place: what was entered stays.
  await page.evaluate(() => window.device.back());
  // The form isn't filled in a second time, so the Tower 9 found in the chooser later shows that
  // the entries outlived the way back to the map.
  await map.getByRole("button", { name: "Confirm location" }).click();
  await form.waitFor();
  await form.getByRole("button", { name: "Save address" }).click();

  // Nothing here taps the new address: it has to be chosen already when the chooser comes back.
  await chooser.getByRole("radio", { name: /Tower 9/, checked: true }).waitFor();
  await chooser.getByRole("button", { name: /^confirm$/i }).click();
  await home.getByRole("button", { name: "Deliver to Deira, Dubai" }).waitFor();
  expect(barriers).toEqual({ chooser: [], map: [], form: [] });
  // Messages that mention 404 are left out, and any other error still fails the test.
  expectNoErrors({ page, errors: errors.filter((error) => !error.includes("404")) });
});
