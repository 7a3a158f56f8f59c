// @vitest-environment node
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { GroceryOrderData, UnitNumber } from "../../marketplaces/daily/checkout/GroceryCheckoutData";
import type { GroceryOrderComplaintData } from "../../marketplaces/daily/complaints/GroceryComplaintData";
import type { GroceryCartData } from "../../marketplaces/daily/GroceryCartData";
import type { GroceryHelpCenterContent } from "../../marketplaces/daily/help/GroceryHelpCenterContent";
import type { GroceryOrderList } from "../../marketplaces/daily/orders/GroceryOrderList";
import { products } from "../catalog/products";
import { addsUp, ask as send } from "../testing";

const minute = 60_000;
const shop = "https://api-grocery.zarn.example/_svc/order";
let visitor = "";

/**
 * A body makes it a POST, even an empty object; without one it is a GET. The headers in more are
 * spread last, so a test can switch the locale.
 */
async function ask<Answer>(path: string, body?: object | string, more: Record<string, string> = {}) {
  const headers = { "x-locale": "en-ae", ...more };
  const method = body ? "POST" : "GET";
  const { status, data } = await send(`${shop}/${path}`, { method, headers, body, visitor });
  return { status, data: data as Answer };
}
const orderOf = async (orderNr: string) => (await ask<GroceryOrderData>("order/get", { orderNr })).data;
/**
 * Counted in hundredths and rounded, so that balances can be compared exactly in spite of floating
 * point.
 */
const credits = async () => {
  const address = "https://api-grocery.zarn.example/_svc/payments-public/config";
  return Math.round((await send(address, { visitor })).data.zarnCreditsBalance * 100);
};

/** Four products, two of each, paid with the customer's credits. */
async function placeOrder(couponCode = ""): Promise<string> {
  // The tests lean on this finding four products: one counts four items, and others read the
  // second line.
  const shelf = products
    .filter(({ shelf, stock, price }) => shelf === "groceries" && stock > 12 && price.AE.price < 10)
    .slice(0, 4);
  for (const { sku } of shelf) await ask("cart/item/add", { pskuCode: `p${sku}`, qty: 2 });
  await ask("cart/coupon/set", { couponCode });
  await ask("cart/payment-method/set", { paymentMethodCode: "cod", useCredits: true });
  // Read after the coupon and the payment method are set, because the total sent with the order
  // has to be the one the cart shows at the end.
  const { data: cart } = await ask<{ orderTotal: number }>("cart/get", {});
  return (await ask<{ orderNr: string }>("order/place", { total: cart.orderTotal })).data.orderNr;
}

// Only Date is faked, so requests and promises run as usual while a test moves the clock that
// orders go by. The random visitor keeps one test's cart and orders apart from another's.
beforeEach(async () => {
  vi.useFakeTimers({ toFake: ["Date"], now: new Date("2026-03-04T08:00:00Z") });
  visitor = `orders-${Math.random()}`;
  const body = { email: "layla@mail.example", password: "sunny-day-7" };
  await send("/_svc/customer-v1/auth/signin", { method: "POST", body, visitor });
});
afterEach(() => vi.useRealTimers());

/**
 * Sections without items are left out, so the tests name just those with something in them.
 */
const namesOf = ({ itemSections }: GroceryOrderData) =>
  itemSections?.filter(({ items }) => items?.length).map(({ title }) => title);

test("an order moves on with time, loses what was sold out, and ends with its photo and its invoice", async () => {
  const nr = await placeOrder("HELLO10");
  const stages = [];
  // The steps add up, so the order is looked at after 0, 3, 6 and 9 minutes.
  for (const minutes of [0, 3, 3, 3]) {
    vi.advanceTimersByTime(minutes * minute);
    const order = await orderOf(nr);
    stages.push([order.statusCodeLogistics?.name, namesOf(order), order.isInvoiceReady]);
  }
  const gone = "Sold out when we packed";
  expect(stages).toEqual([
    ["Received", ["Ordered"], false],
    ["Being packed", ["Not packed yet", "Packed", gone], false],
    ["On the way", ["On the way", gone], false],
    ["Delivered", ["Delivered", gone], true],
  ]);
  const { itemSections } = await orderOf(nr);
  expect(itemSections?.[0]?.podSections?.[0]?.pod).toMatch(/doorstep/);

  const { data } = await ask<{ invoiceUrl: string }>("order/invoice", { orderNr: nr });
  // Opened as a different visitor, since the address alone must be enough to read the invoice.
  const invoice = await send(data.invoiceUrl, { visitor: "somebody else" });
  expect(String(invoice.data)).toMatch(/^%PDF/);
  // The coupon and the sold-out units make this more than a plain sum: the rows have to reach the
  // total with both taken into account.
  expect(addsUp(invoice.data)).toBe(true);
});

test("units are cancelled once, and only before they are packed", async () => {
  const nr = await placeOrder();
  const before = await orderOf(nr);
  const items = before.itemSections?.[0]?.items ?? [];
  const [itemNr = ""] = items[1]?.itemNrs ?? [];
  const cancel = (...itemNrs: UnitNumber[]) =>
    ask("order/cancel-items", { orderNr: nr, itemNrs, reasonCode: "mistake" });
  expect((await cancel(itemNr)).status).toBe(200);
  // A unit that is cancelled already is refused with a conflict, so it can't lower the total
  // twice.
  expect((await cancel(itemNr)).status).toBe(409);
  const after = await orderOf(nr);
  const price = items[1]?.price ?? 0;
  // Two units of this product were ordered and one was cancelled, so the total falls by the price
  // of one.
  expect(after.orderTotal).toBeCloseTo((before.orderTotal ?? 0) - price);
  expect(after.itemSections?.find(({ title }) => title === "Cancelled")?.items).toMatchObject([
    { sku: items[1]?.sku, qty: 1, itemNrs: [] },
  ]);

  // The first test finds an order on its way after 6 minutes, so at 7 packing is over.
  vi.advanceTimersByTime(7 * minute);
  expect((await cancel(items[0]?.itemNrs?.[0] ?? "")).status).toBe(409);
  expect((await cancel("D1-1-1")).status).toBe(409);
});

test("in Egypt, too, as much comes back as was paid, in whichever shop the credits are read", async () => {
  const there = { "x-locale": "en-eg" };
  // Read without the grocery host, whereas the order is placed through it; both must see the same
  // credits.
  const balance = async () =>
    (await send("/_svc/payments-public/config", { headers: there, visitor })).data.zarnCreditsBalance;
  const shelf = products.filter(({ shelf, stock }) => shelf === "groceries" && stock > 12);
  for (const { sku } of shelf.slice(0, 9))
    await ask("cart/item/add", { pskuCode: `p${sku}`, qty: 12 }, there);
  await ask("cart/coupon/set", { couponCode: "HELLO10" }, there);
  await ask("cart/payment-method/set", { paymentMethodCode: "cc_zarnpay", paymentToken: "9001" }, there);
  const { data: cart } = await ask<GroceryCartData>("cart/get", {}, there);
  // Taken before the order is placed. This order is paid by card, so its refund shows up as a rise
  // above this balance.
  const before = await balance();
  const { data } = await ask<{ orderNr: string }>("order/place", { total: cart.orderTotal }, there);
  const { orderNr } = data;
  const order = (await ask<GroceryOrderData>("order/get", { orderNr }, there)).data;
  // Gathers the numbers of the units in every section, so that the whole order is cancelled in one
  // request.
  const itemNrs = order.itemSections?.flatMap((section) =>
    section?.items?.flatMap((item) => item?.itemNrs ?? []),
  );
  await ask("order/cancel-items", { orderNr, itemNrs, reasonCode: "mistake" }, there);
  expect(cart.discount?.couponCode).toBe("HELLO10");
  // The bank takes a moment.
  vi.advanceTimersByTime(2000);
  // The cart's total has the coupon taken off already, so what comes back is the sum paid, not the
  // full price of the goods.
  expect(await balance()).toBeCloseTo(before + (cart.orderTotal ?? 0));
});

/**
 * Writes a multipart body by hand. The boundary x must match the one in the content-type header of
 * the request, and the closing line needs two more dashes than the others.
 */
function form(fields: Record<string, string>) {
  const parts = Object.entries(fields).map(
    ([name, value]) => `--x\r\nContent-Disposition: form-data; name="${name}"\r\n\r\n${value}\r\n`,
  );
  return `${parts.join("")}--x--\r\n`;
}

test("what came can be complained about once, and a small sum goes back once", async () => {
  const nr = await placeOrder();
  const readComplaints = () => ask<GroceryOrderComplaintData>(`complaint/order/${nr}`);
  // An order that has just been placed offers nothing to complain about yet.
  expect((await readComplaints()).data.complainableOrders?.[0]?.orderItems).toEqual([]);
  // Later than the 9 minutes after which the first test finds an order delivered.
  vi.advanceTimersByTime(10 * minute);
  await orderOf(nr);
  const [order] = (await readComplaints()).data.complainableOrders ?? [];
  // One of the two units is enough, and it makes the refund expected at the end the price of a
  // single unit.
  const itemNrs = order?.orderItems?.[0]?.itemNrs?.slice(0, 1);
  const complain = () =>
    ask<{ complaintNr: string }>(
      "complaint/create",
      form({ orderNr: nr, items: JSON.stringify([{ itemNrs, reasonCode: "damaged" }]), description: "É" }),
      { "content-type": "multipart/form-data; boundary=x" },
    );
  const { data: filed } = await complain();
  expect((await complain()).status).toBe(409);
  expect((await readComplaints()).data.complainableOrders?.[0]?.complaints).toEqual([
    { complaintNr: filed.complaintNr, itemNrs },
  ]);

  const held = await credits();
  // Both answers must call the complaint eligible, yet the balance below leaves room for one
  // refund only.
  for (const _ of [1, 2]) {
    const { data } = await ask("complaint/try-auto-refund", { complaintNr: filed.complaintNr });
    expect(data).toMatchObject({ isEligibleForAutoRefund: true });
  }
  // The price is turned into hundredths like the balance: 7.25 adds 725.
  expect(await credits()).toBe(held + Math.round((order?.orderItems?.[0]?.price ?? 0) * 100));
});

test("orders come page by page, and their help depends on how far they are", async () => {
  const nr = await placeOrder();
  const pages = await Promise.all(
    [1, 2, 3, 4].map((pageNr) => ask<GroceryOrderList>("order/list", { pageNr })),
  );
  // Pages of 10, 10 and 7 make 27 orders, the new one included. A page past the end is an empty
  // list with the same page count, not an error.
  expect(pages.map(({ data }) => [data.orders?.length, data.totalPages])).toEqual([
    [10, 3],
    [10, 3],
    [7, 3],
    [0, 3],
  ]);
  const helpFor = async (orderNr = "") => {
    const { data } = await ask<GroceryHelpCenterContent>(`complaint/help-center/${orderNr}`);
    return data.options?.map((option) => option?.text).join();
  };
  expect(await helpFor(nr)).toMatch(/^Where are my groceries/);
  // Takes the second order on the first page, which must be delivered already for its help to
  // start with what is missing.
  expect(await helpFor(pages[0]?.data.orders?.[1]?.orderNr)).toMatch(/^Something didn't come/);
});

test("another order is put into the cart beside what is there, up to what the shelf has", async () => {
  const nr = await placeOrder();
  const answers = [];
  // Each round asks for two of each product again, 14 of each in all. The first goes through as
  // normal, and by the seventh all four products must be reported for a decision.
  for (const _ of Array.from({ length: 7 })) {
    const { data } = await ask<{ screenType: string; items: object[] }>("cart/reorder", { orderNr: nr });
    answers.push([data.screenType, data.items.length]);
  }
  expect(answers[0]?.[0]).toBe("normal");
  expect(answers[6]).toEqual(["resolution", 4]);
  // An order number that isn't found gives a 404 and not an empty cart.
  expect((await ask("cart/reorder", { orderNr: "D1" })).status).toBe(404);
});
