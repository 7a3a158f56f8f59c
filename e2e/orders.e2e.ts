import { expect, test } from "vitest";
import { newPhone, openPath, passOnboarding, shown, signIn } from "./phone";

test("one item of three is cancelled, and the others still come", async () => {
  const { page } = await newPhone();
  await passOnboarding(page);
  await signIn(page);
  const number = await page.evaluate(async () => {
    const answer = await fetch("/net/api-app.zarn.example/_svc/order/api/v2/orders");
    const [{ data }] = (await answer.json()).dataGroups;
    return data.find((one: { type?: string }) => one.type !== "dartex").orderNr;
  });
  await openPath(page, `/account/orders/${number}`);
  const order = shown(page, "OrderDetailsScreen");
  await order.getByRole("button", { name: "Cancel items" }).click();
  const form = shown(page, "OrderCancelItemsScreen");
  await form.getByRole("checkbox").first().click();
  expect(await form.getByRole("checkbox").count()).toBe(3);
  await form.getByRole("radio").first().click();
  await form.getByRole("button", { name: "Cancel 1 item" }).click();
  await order.getByText("Your items are cancelled.").waitFor();
  await order.getByRole("heading", { name: "CANCELLED" }).waitFor();
  await order.getByRole("button", { name: "Cancel items" }).click();
  await form.getByRole("checkbox").nth(1).waitFor();
  expect(await form.getByRole("checkbox").count()).toBe(2);
});
