/*
 * Covers both sides of reviews: one buyer filters them by language and votes for one, another
 * rates something from a past order. The first test has to scroll down a page that is still
 * growing before it can open the reviews. The second takes its order from the server's answer and
 * works through the form in Arabic, up to the photo in the sent review.
 */
import { expect, test } from "vitest";
import { findBarriers } from "./barriers";
import { openPath, shown, usedPhone } from "./phone";

test("a buyer reads what others think, in their own language, and finds it helpful", async () => {
  const { page } = await usedPhone({ isSignedIn: true, path: "/uae-en/phone/Z00001V/p/" });
  const more = page.getByRole("button", { name: "VIEW MORE" }).last();
  // What is drawn ahead may still move away, while the rows above it arrive.
  const isPressed = () =>
    more
      .evaluate((button) => button.getBoundingClientRect().bottom < innerHeight, null, { timeout: 100 })
      .then((isInSight) => isInSight && more.click({ timeout: 1000 }).then(() => true))
      .catch(() => false);
  // The wheel turns what lies under the pointer, so the pointer is put over the page first.
  await page.mouse.move(200, 400);
  // Each round scrolls 300 pixels further until the button is above the window's lower edge and
  // has taken the press. A button that isn't there yet, or moves during the press, only counts as
  // a failed try. The loop has no limit of its own but the test's timeout.
  while (!(await isPressed())) {
    await page.mouse.wheel(0, 300);
    await page.waitForTimeout(100);
  }
  const reviews = shown(page, "ReviewsScreen");
  await reviews.getByRole("radio", { name: "العربية" }).click();
  await reviews.getByRole("radio", { name: "العربية", checked: true }).waitFor();
  await reviews
    .getByRole("button", { name: /^Helpful/ })
    .first()
    .click();
  await reviews.getByText("Thanks for your vote").waitFor();
  expect(await findBarriers(page, [], [])).toEqual([]);
});

test("what came is rated with a photo, and stands among the other reviews", async () => {
  const { page } = await usedPhone({ isSignedIn: true, language: "ar" });
  // Fetched inside the page, so that the path is resolved against the page's own address. It takes
  // the first order of the second group, whose number then makes up the path of the order's
  // screen.
  const order = await page.evaluate(async () => {
    const answer = await fetch("/net/api-app.zarn.example/_svc/order/api/v2/orders");
    return (await answer.json()).dataGroups[1].data[0];
  });
  await openPath(page, `/account/orders/${order.orderNr}`);
  await shown(page, "OrderDetailsScreen")
    .getByRole("button", { name: /قيّم المنتج/ })
    .click();
  const form = shown(page, "ReviewProductScreen");
  await form.getByRole("button", { name: /^4/ }).click();
  // The stars are confirmed by themselves, before any text is written.
  await form.getByText("حُفظ").waitFor();
  await form.getByRole("textbox").first().fill("جميل");
  await form.getByRole("textbox").last().fill("مقاسه مضبوط.");
  await form.getByRole("button", { name: "أضف صورًا" }).click();
  await page.getByRole("button", { name: "اختر من صورك" }).click();
  await page.getByRole("button", { name: "السماح", exact: true }).click();
  await page.getByRole("button", { name: "ساعة" }).click();
  await page.getByRole("button", { name: "أضف المحددة" }).click();
  await form.getByRole("button", { name: "حذف الصورة 1" }).waitFor();
  expect(await findBarriers(page, [], [])).toEqual([]);
  await form.getByRole("button", { name: "إرسال التقييم" }).click();
  await form.getByText("شكرًا على تقييمك!").waitFor();
  await form.getByRole("button", { name: "الصورة 1" }).waitFor();
});
