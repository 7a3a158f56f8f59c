// @vitest-environment node
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { handle } from "..";
import { products } from "../catalog/products";
import { ask } from "../testing";

const returns = "/_svc/mp-aftersales-api-returnsexternal/return_item";
const chat = "/_svc/mp-aftersales-api-returnsexternal/messaging_center/chat";
const customer = "/_svc/customer-v1/customer";
const jpeg = "\u00ff\u00d8\u00ff";
let visitor = "";
/**
 * Gives each test a visitor of its own, so that returns and credits left by one test don't turn up
 * in the next.
 */
let count = 0;

const get = async (path: string) => (await ask(path, { visitor })).data;
const post = (path: string, body: object) => ask(path, { method: "POST", body, visitor });

beforeEach(async () => {
  count += 1;
  visitor = `returns-${count}`;
  // Only Date is faked, so promises and real timers still run while the tests move the clock.
  vi.useFakeTimers({ toFake: ["Date"], now: Date.now() });
  await post("/_svc/customer-v1/auth/signin", { email: "layla@mail.example", password: "sunny-day-7" });
});
// Puts the real clock back, or the next test would start from the time that pass had moved to.
afterEach(() => void vi.useRealTimers());

/**
 * Counts from the faked time, so calls add up: pass(2) and then pass(11) stand 13 minutes after
 * the start.
 */
const pass = (minutes: number) => vi.setSystemTime(Date.now() + minutes * 60_000);

/** A dress in the wrong size. */
async function dress() {
  // Item and address come from the list itself, so create can find both. The photos stay empty for
  // the test to fill in.
  const { items } = await get(`${returns}/returnable?page=1`);
  const [first] = items;
  return {
    mpItemNr: first.productDetails.mpItemNr,
    reasonCode: "size",
    subReasonCode: "small",
    addressCode: first.shippingAddress.addressCode,
    addressVersion: first.shippingAddress.addressVersion,
    note: "",
    imagesUrl: [] as string[],
    answers: [{ questionCode: "tags", isPositive: true }],
  };
}

/**
 * Only asks for an upload address. No photo exists under it until something is put there.
 */
async function photo(): Promise<string> {
  const { data } = await post(`${returns}/get-signed-url`, { count: 1 });
  return data.signed_urls[0];
}
const put = (address: string, body: string) => {
  const { host, pathname, searchParams } = new URL(address);
  const request = { host, method: "PUT", path: pathname, query: searchParams, headers: {}, visitor };
  return handle({ ...request, body: Buffer.from(body, "latin1") });
};

test("a wrong size goes back with a photo, once, and is followed to the refund", async () => {
  const request = await dress();
  const address = await photo();
  // Refused twice for different reasons: first no photo is named although one is needed, then an
  // address is named to which nothing has been uploaded.
  expect((await post(`${returns}/create`, request)).status).toBe(400);
  expect((await post(`${returns}/create`, { ...request, imagesUrl: [address] })).status).toBe(400);
  // A refused upload doesn't use up the address, as the photo is accepted right after. Once a
  // photo is there, a second one is refused.
  expect((await put(address, "no photo")).status).toBe(403);
  expect((await put(address, jpeg)).status).toBe(200);
  expect((await put(address, jpeg)).status).toBe(403);
  const { data } = await post(`${returns}/create`, { ...request, imagesUrl: [address] });
  // The same form now gets 409 instead of 400: the item is in a return, so findReturnable no
  // longer offers it.
  expect((await post(`${returns}/create`, { ...request, imagesUrl: [address] })).status).toBe(409);

  const details = () => get(`${returns}/details/${data.return_item_nr}`);
  expect(await details()).toMatchObject({ status: { code: "submitted" }, isCancellable: true });
  // Two minutes lie between the stages "arranged" at 1 and "picked_up" at 6, so the return is
  // approved, the item is still at home and the track has exactly one entry.
  pass(2);
  const approved = await details();
  expect(approved).toMatchObject({ status: { code: "approved" }, pickupArranged: {} });
  const parcel = await get(`${customer}/shipments/${approved.rtcAwbNr}`);
  expect(parcel).toMatchObject({ isAllowAddressChange: true, track: [{ status: "pkg_ready" }] });
  const [, work] = (await get(`${customer}/addresses/v2`)).data;
  await post(`${customer}/return-request/${parcel.rtcRequestNr}/address`, { idAddress: work.id });
  expect((await details()).pickupAddress.label).toBe("WORK");
  // Now 13 minutes after filing, past the pickup at 6 and the refund at 12: cancelling is too late
  // and the credit note can be fetched.
  pass(11);
  expect((await post(`${returns}/cancel`, { returnItemNr: data.return_item_nr })).status).toBe(409);
  const document = await ask((await details()).creditNoteUrl, { visitor });
  expect(String(document.data)).toMatch(/^%PDF/);
});

test("of a line of two pieces one goes back, and its price comes to the credits, once", async () => {
  const balance = async () => (await get("/_svc/customer-v1/credit")).data.balance;
  const before = await balance();
  const { items, addresses } = await get(`${customer}/returnable?page=1`);
  // piecesOf keeps the line's number for the first piece and adds "-2" for the second, so a line
  // whose number ends in "-2" yields pieces ending in "-2" and "-2-2".
  const pieces = items.filter(({ itemId }: { itemId: string }) => /-2(-2)?$/.test(itemId)).slice(0, 2);
  const [{ itemId, title, orderNr, unitPrice }, other] = pieces;
  // Makes sure that the two are pieces of the same product in one order, which the count "1 of 2"
  // below relies on.
  expect(other).toMatchObject({ title, orderNr });
  const entry = { itemId, reasonCode: "other", hasCustomerConsent: true, subReasonCode: null, note: null };
  const { data } = await post(`${customer}/returns`, { idAddress: addresses[0].id, items: [entry] });

  const [first] = (await get(`${customer}/v2/returns`)).returns;
  // For a single item fileReturns uses one number for both the request and the return, so the two
  // are equal here.
  expect(first).toMatchObject({ returnNr: data.returnNr, items: [{ returnItemNr: data.returnNr }] });
  const left = (await get(`${customer}/returnable?page=1`)).items;
  expect(left.map((one: typeof other) => one.itemId)).toContain(other.itemId);
  expect(left).toHaveLength(items.length - 1);
  const order = await get(`/_svc/order/api/order/${orderNr}`);
  expect(JSON.stringify(order)).toContain("Submitted (1 of 2)");

  // The refund is due 12 minutes after filing. At 11 the balance must be unchanged, and at 13 the
  // money must be there.
  pass(11);
  expect(await balance()).toBe(before);
  pass(2);
  // Read twice because a refund is booked once: after that toCard is set, and a later look at the
  // returns must add nothing. The sum is compared loosely as it may carry a rounding error.
  for (const _ of ["once", "again"]) expect(await balance()).toBeCloseTo(before + unitPrice);
});

test("what credits have paid of an order comes back to them, also where a card is to have its money", async () => {
  const priced = products.find(
    ({ shelf, stock, price, flags }) =>
      shelf === "goods" &&
      stock > 5 &&
      price.AE.price > 100 &&
      price.AE.price < 200 &&
      !flags.includes("global"),
  );
  const session = (change: string, body: object) => post(`/_svc/checkout-v2/session/${change}`, body);
  // Two pieces are needed, so that the order can go back in two returns that draw on the same card
  // payment.
  await post("/_svc/cart-v1/add-to-cart", { offerCode: priced?.offer, quantity: 2 });
  await session("set-credits", { useCredits: true });
  const { data } = await session("set-payment-method", {
    paymentMethodCode: "cc_zarnpay",
    cardToken: "9001",
  });
  const { data: nr } = await post("/_svc/checkout-v2/order/place-order", { total: data.total });
  const { clientSecret } = await get(`/_svc/checkout-v2/order/order-status?order_nr=${nr}`);
  await post("/_svc/mp-payment-api-public/paymentintent/complete", { clientSecret, idCustomerToken: "9001" });
  // With "credits" among the refund preferences cardShareOf gives the card nothing, so the limit
  // on the card's share would go untested.
  await post("/_svc/customerpref-v1/preferences", { data: { refund: ["card"] } });

  const balance = async () => (await get("/_svc/customer-v1/credit")).data.balance;
  // The order has used up the credits, so whatever shows up later comes from the returns.
  expect(await balance()).toBe(0);
  // Only delivered orders have anything to return, so the new order needs time to arrive.
  pass(21);
  const { items, addresses } = await get(`${customer}/returnable?page=1`);
  const own = items.filter(({ orderNr }: { orderNr: string }) => orderNr === nr);
  const seen = [];
  for (const { itemId } of own) {
    const entry = { itemId, reasonCode: "other", hasCustomerConsent: true, subReasonCode: null, note: null };
    await post(`${customer}/returns`, { idAddress: addresses[0].id, items: [entry] });
    // Takes each return past its refund at 12 minutes before the next is filed, so the balance is
    // noted after each refund.
    pass(13);
    seen.push(await balance());
  }
  // The card is served first, up to what it paid. If it paid 280 for two pieces of 150, the first
  // return gives it 150 and the credits 0; the second gives it the 130 that are left and the
  // credits 20.
  expect(seen).toEqual([0, 20]);
});

test("the seller answers after a few seconds, and what the customer writes stays text", async () => {
  const [{ returnItemNr }] = (await get(`${returns}/list?page=1`)).items;
  // The conversation already holds its greetings, so the later reads are cut off at this length to
  // show just what is new.
  const before = (await get(`${chat}/${returnItemNr}`)).messages.length;
  await post(`${chat}/send`, { returnItemNr, content: "1 < 2 & <b>so</b>", type: "text" });
  const messages = async () => (await get(`${chat}/${returnItemNr}`)).messages.slice(before);
  // The list must match in length too, so this also shows that the seller's reply, due in four
  // seconds, is still held back.
  expect(await messages()).toMatchObject([{ content: "1 &lt; 2 &amp; &lt;b&gt;so&lt;/b&gt;" }]);
  // A tenth of a minute is six seconds, enough for the reply to come due.
  pass(0.1);
  // The list has to be read before the chat: opening the chat sets readAt, which takes the unread
  // count from 1 to 0.
  const [card] = (await get(`${returns}/list?page=1`)).items;
  expect(card.numberOfUnreadMessages).toBe(1);
  expect(await messages()).toMatchObject([{ sender: "customer" }, { sender: "seller" }]);
  expect((await get(`${returns}/list?page=1`)).items[0].numberOfUnreadMessages).toBe(0);
});

test("items that are asked for together share a return, and all of them or none are taken", async () => {
  const { items, addresses } = await get(`${customer}/returnable?page=1`);
  const entry = ({ itemId }: { itemId: string }) => ({
    itemId,
    reasonCode: "other",
    hasCustomerConsent: true,
    subReasonCode: null,
    note: null,
  });
  const [one, other] = items;
  const file = (list: object[]) => post(`${customer}/returns`, { idAddress: addresses[0].id, items: list });
  // The first item is fine and the second unknown. Nothing may be stored for the first, or filing
  // it again below would be refused.
  expect((await file([entry(one), { ...entry(other), itemId: "unknown" }])).status).toBe(409);
  expect((await file([entry(one), entry(one)])).status).toBe(400);
  const { data } = await file([entry(one), entry(other)]);
  const [first] = (await get(`${customer}/v2/returns`)).returns;
  // Two empty objects match any two items, but exactly two.
  expect(first).toMatchObject({ returnNr: data.returnNr, items: [{}, {}] });
});

test("a claim is filed for an item under warranty, and stands with those of its year", async () => {
  const { items, addresses, reasons } = await get(`${customer}/claimable?page=1`);
  const entry = {
    itemId: items[0].itemId,
    claimTypeId: items[0].claimTypesAvailable[0].claimTypeId,
    reasonCode: reasons[0].code,
    note: "It stopped yesterday.",
  };
  const file = (item: object) => post(`${customer}/claim`, { idAddress: addresses[0].id, items: [item] });
  // Differs from the valid entry in its note alone. It must leave no claim behind, since the same
  // item is claimed next.
  expect((await file({ ...entry, note: "short" })).status).toBe(400);
  const { data } = await file(entry);
  expect((await file(entry)).status).toBe(409);
  const { claims, filters } = await get(`${customer}/claim-requests`);
  expect(claims[0].claimNr).toBe(data.claimNr);
  const last = filters.year.at(-1).key;
  expect((await get(`${customer}/claim-requests?year=${last}`)).claims).toHaveLength(1);
});
