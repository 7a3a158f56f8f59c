// @vitest-environment node
import { expect, test } from "vitest";
import { helpPages } from "./helpPages";
import { ask } from "./testing";

/**
 * Calls that name no visitor share "curious", so a sign-in made by one of them holds for the next.
 */
const post = (path: string, body: object, visitor = "curious") =>
  ask(`/_svc/${path}`, { method: "POST", body, visitor });

test("every way on leads to a page, and going back forgets what came after", async () => {
  // Gathers the targets of options and of orderPage. Button codes are left out, since they name
  // something in the app and not a page.
  const ways = Object.values(helpPages).flatMap(({ options = [], orderPage }) => [
    ...options.map(([next]) => next),
    ...(orderPage ? [orderPage] : []),
  ]);
  for (const code of ways) expect(helpPages).toHaveProperty(code);
  const historyAfter = async (code: string, pageHistory: string[]) =>
    (await post(`smartassist/page/${code}`, { pageHistory })).data.page.page_history;
  expect(await historyAfter("refunds", ["start"])).toEqual(["start", "refunds"]);
  // "start" is found at index 0, so everything before it is an empty list and only the page itself
  // remains.
  expect(await historyAfter("start", ["start", "refunds"])).toEqual(["start"]);
  expect((await post("smartassist/page/nowhere", {})).status).toBe(404);
});

test("only a customer files tickets, and only about an order of their own", async () => {
  const ticket = { refType: "order", refCode: "N1", issueCode: "late", additionalNote: "", itemNrs: [] };
  expect((await post("order/ticket", ticket)).status).toBe(401);
  await post("customer-v1/auth/signin", { email: "layla@mail.example", password: "sunny-day-7" });
  // The same ticket now gets past the sign-in check and fails on the order, which this customer
  // doesn't have.
  expect((await post("order/ticket", ticket)).status).toBe(404);
});
