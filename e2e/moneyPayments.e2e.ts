/*
 * Pays into and out of the wallet in two ways that can go wrong: sending more than the balance
 * holds, and topping up while the bank asks and an answer gets lost. Both tests enter through the
 * same helper and keep the wallet's home it returns, because the balance shown there at the end
 * tells whether the money moved as it should. Presses are doubled or repeated on purpose where a
 * payment could go out twice.
 */
import { expect, test } from "vitest";
import { findBarriers } from "./barriers";
import { type Phone, shown, usedPhone } from "./phone";

/**
 * Expects the guide of a first visit and skips it, so it works once per phone. What it returns is
 * a locator, which finds the wallet's home again after other screens have covered it.
 */
async function openWallet({ page }: Phone) {
  await page.getByRole("button", { name: /^Money/ }).click();
  await shown(page, "MoneyGuideScreen").getByRole("button", { name: "Skip" }).click();
  return shown(page, "MoneyHomeScreen");
}

test("credits that the balance doesn't cover go out with a card and a code, and once", async () => {
  const phone = await usedPhone({ isSignedIn: true, os: "android" });
  const { page, errors } = phone;
  const inPeace = async () => expect(await findBarriers(page, ["#9ba0b1"], [])).toEqual([]);
  const home = await openWallet(phone);
  await home.getByRole("button", { name: /Fatima/ }).click();

  const amount = shown(page, "MoneySendAmountSelectionScreen");
  // Goes through the text character by character: 7, 0, 0. The exact name keeps a key from
  // matching other buttons that merely contain its digit.
  for (const key of "700") await amount.getByRole("button", { name: key, exact: true }).click();
  await amount.getByRole("button", { name: /^Message/ }).click();
  const message = shown(page, "MoneyAddMessageScreen");
  await message.getByRole("textbox").fill("For the boat");
  await inPeace();
  await message.getByRole("button", { name: "ADD MESSAGE" }).click();
  await inPeace();
  await amount.getByRole("button", { name: "Continue" }).dblclick();

  const sheet = shown(page, "MoneyInsufficientCreditsScreen");
  await sheet.getByRole("button", { name: "Choose a card to go on" }).click();
  await sheet.getByPlaceholder("CVV").fill("123");
  await sheet.getByRole("button", { name: "Use this card" }).click();
  await inPeace();
  await sheet.getByRole("button", { name: "FINISH PAYMENT" }).dblclick();

  const code = shown(page, "MoneyOtpScreen");
  await code.getByText("layla@mail.example").waitFor();
  await inPeace();
  // The message may come later than the screen, so this polls until the newest one has a code.
  // Polling hands no value back, hence the second reading below.
  await expect.poll(() => page.evaluate(() => window.device.messages().at(-1)?.code)).toBeTruthy();
  const digits = await page.evaluate(() => window.device.messages().at(-1)?.code ?? "");
  await code.getByRole("textbox").first().fill(digits);
  // Measured while the button is still there, since the taps below go to this place on the glass
  // and not to the button. Fifteen taps with pauses of 100 ms go on for at least 1.5 seconds, past
  // the change to the receipt.
  const confirm = await code.getByRole("button", { name: "Confirm" }).boundingBox();
  // Where it was, the receipt has a way home: who can't wait isn't led away from it.
  for (let tap = 0; confirm && tap < 15; tap++) {
    await page.mouse.click(confirm.x + confirm.width / 2, confirm.y + confirm.height / 2);
    await page.waitForTimeout(100);
  }

  const result = shown(page, "MoneySendCreditsSuccessScreen");
  await result.getByText("AED 700.00").waitFor();
  await inPeace();
  // What lies behind has been sent.
  await page.evaluate(() => window.device.back());
  // Pressing this after going back shows that the receipt stayed in front.
  await result.getByRole("button", { name: "BACK TO HOME" }).click();
  // No digit may stand before the zero: "AED 0.00" matches, but "AED 640.00" doesn't, as `\D*`
  // stops at the 6. The balance is thus used up and the card pays the rest.
  await home
    .getByText(/^\D*0\.00$/)
    .first()
    .waitFor();
  expect(errors).toEqual([]);
});

test("a top-up whose bank asks first arrives, though an answer was lost on the way", async () => {
  const phone = await usedPhone({ isSignedIn: true });
  const { page } = phone;
  const home = await openWallet(phone);
  await home.getByRole("button", { name: "Add credits" }).click();
  const amount = shown(page, "MoneyTopupAmountSelectionScreen");
  await amount.getByRole("radio", { name: /200/ }).click();
  await amount.getByRole("button", { name: "Continue" }).click();
  const sheet = shown(page, "MoneyTopupCreditsScreen");
  await sheet.getByRole("radio", { name: /3155/ }).click();
  await sheet.getByPlaceholder("CVV").fill("123");
  await sheet.getByRole("button", { name: "Use this card" }).click();
  // Asked of the test server before the payment is finished, so that the trouble is in place when
  // the completing request goes out.
  await page.evaluate(() =>
    fetch("/net/api-app.zarn.example/trouble", {
      method: "POST",
      body: JSON.stringify({ "paymentintent/complete": "answer" }),
    }),
  );
  await sheet.getByRole("button", { name: "FINISH PAYMENT" }).click();
  // The page is still on its way up, where a finger would miss it.
  await page.frameLocator("iframe").getByRole("button", { name: "Confirm the payment" }).press("Enter");
  await shown(page, "MoneyTopupCreditsSuccessScreen").getByText("Your credits are here").waitFor();
  await page.getByRole("button", { name: "BACK TO HOME" }).click();
  // A second 200 would take the balance past this sum, so it also shows that the top-up was
  // counted once.
  await home.getByText("840.00").first().waitFor();
});
