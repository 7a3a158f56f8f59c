// @vitest-environment node
import { beforeEach, expect, test, vi } from "vitest";
import type { CartData } from "../../src/cart/CartData";
import { hasOwnCoupon } from "../catalog/detail";
import { priceNow } from "../catalog/find";
import { bundleOf, isSizeLeft } from "../catalog/offers";
import { type Product, products } from "../catalog/products";
import { ask as post } from "../testing";

/**
 * A new number for each test means a new shopper, and so an empty guest cart. Products and
 * customer accounts are not renewed: what a test does to them lasts for the rest of the run.
 */
let visitor = 0;
/**
 * Read by ask and inShop at the moment they are called, so a test for another shop has to set it
 * before it picks goods or sends anything.
 */
let country: "ae" | "eg" | "sa";
beforeEach(() => {
  visitor += 1;
  country = "ae";
});

/**
 * A bare name goes to the cart's service, so "get-cart-data" becomes "cart-v1/get-cart-data"; a
 * name with a slash is used as it is. Each call in a test carries the same visitor, which ties
 * signing in to the cart filled before it.
 */
async function ask(operation: string, body: object = {}) {
  const headers = { "x-locale": `en-${country}`, "x-mp": "zarn" };
  const request = { method: "POST", headers, body, visitor: `shopper-${visitor}` };
  const answer = await post(
    `https://api.zarn.example/_svc/${operation.includes("/") ? "" : "cart-v1/"}${operation}`,
    request,
  );
  // The cast checks nothing: signing in is answered through here as well, and only its status is
  // of use.
  return answer as { status: number; data: CartData & { error?: string } };
}

/**
 * Stock is read at each call, so a product that an earlier test has sold out is passed over. More
 * than five in stock leaves room for the small quantities ordered here.
 */
const goods = (test: (product: Product) => boolean) =>
  products.filter((product) => product.shelf === "goods" && product.stock > 5 && test(product));
const inShop = (product: Product) => priceNow(product, ({ ae: "AE", eg: "EG", sa: "SA" } as const)[country]);

// Each row gives the shop, the highest price of a product, the quantity of each and the coupon.
// "big15" is in small letters because the case of a code must not matter.
test.each([
  ["a small cart", "ae", 20, 1, ""],
  ["a cart with odd prices and a coupon", "ae", 15, 3, "HELLO10"],
  ["a large cart", "ae", 900, 2, "big15"],
  ["a cart in pounds", "eg", 300, 2, "HELLO10"],
] as const)("%s adds up to the fils", async (_, shop, most, quantity, couponCode) => {
  country = shop;
  // The price limit has to leave at least four products, as the last expectation counts four
  // lines.
  for (const { offer } of goods((product) => inShop(product) <= most).slice(0, 4)) {
    await ask("add-to-cart", { offerCode: offer, quantity });
  }
  const { data } = couponCode ? await ask("apply-cart-coupon", { couponCode }) : await ask("get-cart-data");
  const { items = [], invoice = {} } = data;
  const {
    subtotal = 0,
    discountCoupon = 0,
    feeShipping = 0,
    feeDartex = 0,
    customs = 0,
    total = 0,
  } = invoice;
  // Amounts are floating-point numbers: 19.99 * 100 is a hair under 1999, and rounding puts that
  // right before anything is compared.
  const cents = (amount: number) => Math.round(amount * 100);
  const lines = items.reduce((sum, line) => sum + cents(line.unitPrice ?? 0) * (line.quantity ?? 0), 0);
  expect(cents(subtotal)).toBe(lines);
  expect(cents(total)).toBe(
    lines - cents(discountCoupon) + cents(feeShipping) + cents(feeDartex) + cents(customs),
  );
  // Rounding would hide a stray fraction of a fils, so the raw total is checked too: 10.004 would
  // give 1000.4 against 1000 and fail.
  expect(total * 100).toBeCloseTo(cents(total), 6);
  expect(discountCoupon > 0).toBe(couponCode !== "");
  // A large cart may earn a gift, which is an item as well but none of the four.
  expect(items.filter(({ isFreebie }) => !isFreebie)).toHaveLength(4);
});

// An empty error means that the coupon works. "toString" is a name that every plain object
// inherits, so a careless lookup by code would find something there.
test.each([
  ["HELLO10", ""],
  ["SPRING25", "This coupon has expired."],
  ["BIG15", /^Add AED\s[\d.]+ more to use this coupon\.$/],
  ["toString", "We don't know this code."],
])("the coupon %s", async (couponCode, error) => {
  // Cheap enough to stay below what BIG15 asks for.
  const [cheap] = goods((product) => inShop(product) < 100);
  await ask("add-to-cart", { offerCode: cheap?.offer, quantity: 1 });
  const { data } = await ask("apply-cart-coupon", { couponCode });
  expect(data.coupon?.code).toBe(couponCode.toUpperCase());
  // An empty string needs toBe, since toMatch with an empty string accepts any text.
  if (typeof error === "string") expect(data.coupon?.error).toBe(error);
  else expect(data.coupon?.error).toMatch(error);
  expect((data.invoice?.discountCoupon ?? 0) > 0).toBe(error === "");
});

test("what can't be had leaves the cart as it was", async () => {
  const [one, other] = goods(() => true);
  const none = products.find(({ stock }) => stock === 0);
  await ask("add-to-cart", { offerCode: one?.offer, quantity: 1 });
  // The requests run one after another. Adding -1 has to be refused before it reaches add in
  // basket.ts, which would lift the quantity to the least allowed instead.
  const refused = [
    await ask("add-multiple-products", { offerCodes: [other?.offer, none?.offer] }),
    await ask("set-cart-item-quantity", { offerCode: one?.offer, quantity: 13 }),
    await ask("add-to-cart", { offerCode: "nothing", quantity: 1 }),
    await ask("add-to-cart", { offerCode: one?.offer, quantity: -1 }),
  ];
  expect(refused.map(({ status }) => status)).toEqual([409, 409, 404, 400]);
  for (const { data } of refused) expect(data.error).toBeTruthy();
  const { data } = await ask("get-cart-data");
  // New lines go to the front of the cart, so if the first of the two products had been kept when
  // the second was refused, it would stand here.
  expect(data.items?.[0]).toMatchObject({ offerCode: one?.offer, quantity: 1 });
});

test("saved for later and back", async () => {
  // The second size is used because its code has to name it: a code ending in "-m" is read as size
  // M.
  const [one] = goods((product) => !!product.sizes[1] && isSizeLeft(product, product.sizes[1]));
  const offerCode = `${one?.offer}-${one?.sizes[1]?.toLowerCase()}`;
  await ask("add-to-cart", { offerCode, quantity: 2 });
  const { data: saved } = await ask("move-cart-item-to-saved-cart", { offerCode });
  // The cart counts pieces but the saved list counts lines, so two saved pieces show as 1.
  expect([saved.cartCount, saved.savedcartCount]).toEqual([0, 1]);
  const { data: back } = await ask("move-saved-cart-item-to-cart", { offerCode });
  expect([back.cartCount, back.savedcartCount]).toEqual([2, 0]);
});

test("what a guest chose is the customer's after signing in, and nobody else's", async () => {
  const [one, other] = goods(() => true);
  const signIn = () =>
    ask("customer-v1/auth/signin", { email: "layla@mail.example", password: "sunny-day-7" });
  const offers = async () => (await ask("get-cart-data")).data.items?.map(({ offerCode }) => offerCode);
  await ask("add-to-cart", { offerCode: one?.offer, quantity: 1 });
  expect((await signIn()).status).toBe(200);
  expect(await offers()).toContain(one?.offer);
  await ask("mp-identity-api/auth/sign-out");
  // Signing in moved the guest's lines to the account and emptied the guest's basket, so nothing
  // is left after signing out.
  expect(await offers()).toEqual([]);
  await ask("add-to-cart", { offerCode: other?.offer, quantity: 1 });
  await signIn();
  // The second signing in has to add to what the account holds, not replace it; the order is left
  // open.
  expect(await offers()).toEqual(expect.arrayContaining([one?.offer, other?.offer]));
});

test("a bundle costs less than what is in it, and a plan more than the product alone", async () => {
  const bundled = goods(() => true).find(bundleOf);
  const { data } = await ask("add-to-cart", { offerCode: `${bundled?.offer}.b`, quantity: 1 });
  const [bundle] = data.items ?? [];
  expect(bundle?.kind).toBe("bundle");
  expect(bundle?.items).toHaveLength(2);
  expect(bundle?.unitPrice).toBeLessThan(bundle?.originalPrice ?? 0);

  const device = goods(({ category }) => category.code === "mobiles")[0];
  const offerCode = device?.offer ?? "";
  const plan = `plan-1y-${device?.sku.toLowerCase()}`;
  const { data: before } = await ask("add-to-cart", { offerCode, quantity: 1 });
  const { data: after } = await ask("attach-digital-attachments", { offerCode, attachments: [plan] });
  // The bundle is still in the cart, so the device's line is found by its code and not by its
  // place.
  const cost = after.items?.find((line) => line.offerCode === offerCode)?.attachments?.unitPrice ?? 0;
  expect(cost).toBeGreaterThan(0);
  // With a single device the subtotal grows by exactly one plan.
  expect(after.invoice?.subtotal).toBeCloseTo((before.invoice?.subtotal ?? 0) + cost, 2);
});

test("the cart says what happened while the customer was away", async () => {
  // Prices moved here are not put back, so the first ten products, where other tests look first,
  // are left alone.
  const [one, other] = goods(() => true).slice(10);
  if (!one || !other) throw new Error("no goods");
  await ask("add-to-cart", { offerCode: one.offer, quantity: 2 });
  await ask("add-to-cart", { offerCode: other.offer, quantity: 3 });
  const { stock } = other;
  other.stock = 0;
  // Only the date is faked; real timers keep running, so requests can still finish.
  vi.useFakeTimers({ toFake: ["Date"] });
  const before = inShop(one);
  // Each step of 200 seconds is longer than the three-minute pause in basket.ts, so each visit
  // gives the product one chance to change. It ends as soon as the price moves or the stock runs
  // out.
  for (let visit = 0; visit < 40 && inShop(one) === before && one.stock > 0; visit++) {
    vi.setSystemTime(Date.now() + 200_000);
    await ask("get-cart-data");
  }
  const { data } = await ask("get-cart-data");
  // Clock and stock are restored before the expectations, so a failing one leaves neither behind
  // for later tests.
  vi.useRealTimers();
  other.stock = stock;
  expect(data.messages).toContain(`${other.name.en} is sold out. We saved it for later.`);
  // Holds for either outcome, as both the new price and the sold-out message begin with the name.
  expect(data.messages?.some((text) => text.startsWith(one.name.en))).toBe(true);
  // The real clock is now behind the time noted on the line, so this request changes no price and
  // brings no fresh news.
  expect((await ask("get-cart-data", { dismissMessages: true })).data.messages).toEqual([]);
});

test("a product's own coupon takes a little off its line, and only where there is one", async () => {
  const [one] = goods(hasOwnCoupon);
  const [other] = goods((product) => !hasOwnCoupon(product));
  const line = async (operation: string, body: object) => (await ask(operation, body)).data.items?.[0];
  const added = await line("add-to-cart", { offerCode: one?.offer, quantity: 2, isZuviraSelected: true });
  expect(added?.zuvira?.state).toBe("applied");
  // Adding more with false must not take off a coupon in use; that takes the request of its own
  // below.
  const more = await line("add-to-cart", { offerCode: one?.offer, quantity: 1, isZuviraSelected: false });
  expect(more?.unitPrice).toBe(added?.unitPrice);
  const data = { offerCode: one?.offer, isSelected: false };
  const plain = await line("set-cart-item-zuvira", { data });
  expect(plain?.zuvira?.state).toBe("available");
  expect(plain?.unitPrice).toBeGreaterThan(added?.unitPrice ?? 0);
  const none = { offerCode: other?.offer, quantity: 1, isZuviraSelected: true };
  expect((await ask("add-to-cart", none)).status).toBe(400);
});

test("the Saudi shop lets customers choose their gift", async () => {
  country = "sa";
  const dear = goods((product) => inShop(product) > 400)[0];
  const { data } = await ask("add-to-cart", { offerCode: dear?.offer, quantity: 1 });
  const [first, second] = data.cartFreebie?.items ?? [];
  // Until the customer chooses, the first gift counts as chosen.
  expect(data.cartFreebie?.selectedOfferCode).toBe(first?.offerCode);
  const changed = await ask("set-selected-freebie", { offerCode: second?.offerCode });
  expect(changed.data.items?.at(-1)).toMatchObject({ offerCode: second?.offerCode, unitPrice: 0 });
  // The product exists in the shop, but it is not among the gifts on offer.
  expect((await ask("set-selected-freebie", { offerCode: dear?.offer })).status).toBe(404);
});

test("who tries a members' coupon hears of the membership, and so does who buys a lot", async () => {
  const dear = goods((product) => inShop(product) > 1500)[0];
  await ask("add-to-cart", { offerCode: dear?.offer, quantity: 1 });
  // The shopper never signs in, so this code is refused with a link in the message and takes
  // nothing off.
  const { data } = await ask("apply-cart-coupon", { couponCode: "ONE20" });
  expect([data.coupon?.errorHTML, data.invoice?.discountCoupon]).toEqual([expect.stringContaining("<a"), 0]);
  expect([data.showVipPush, data.vipPush?.items?.length, data.oneDayPush?.discount]).toEqual([
    true,
    1,
    "10%",
  ]);
});

test("import fees and instalments are those that the product's page and the plan name", async () => {
  country = "eg";
  const [product] = goods(({ flags }) => flags.includes("global"));
  const { data } = await ask("add-to-cart", { offerCode: product?.offer, quantity: 1 });
  const { customs = 0, total = 0 } = data.invoice ?? {};
  const headers = { "x-locale": "en-eg", "x-mp": "zarn" };
  const page = await post(`/_svc/catalog/api/product/${product?.sku}/p`, { headers });
  const { details } = page.data.product.variants[0].offers[0].global;
  // The page writes thousands with commas, which toFixed does not, so they are removed first.
  expect(details.at(-1).value.replaceAll(",", "")).toContain(customs.toFixed(2));
  const body = { mobileNumber: "1", amount: total };
  const plans = await post("/_svc/mp-payment-api-public/valu/tenures", { method: "POST", body });
  // The second plan is the one that the cart's message describes as a year of monthly payments.
  const { installment } = plans.data.tenures[1];
  expect(data.bnplMaxInstallments?.valu?.replaceAll(",", "")).toContain(String(installment));
});
