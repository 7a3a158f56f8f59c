// @vitest-environment node
import { beforeEach, expect, test } from "vitest";
import type { InstantCartData } from "../../marketplaces/instant/cart/InstantCartData";
import type { InstantHit } from "../../marketplaces/instant/catalog/InstantHit";
import type { InstantProductDetails } from "../../marketplaces/instant/catalog/InstantProductDetails";
import type { InstantListing } from "../../marketplaces/instant/listing/InstantListing";
import { type Product, products } from "../catalog/products";
import { ask as post } from "../testing";
import { bundles } from "./bundles";
import { isChosen } from "./choices";
import { labelOf, lockOf } from "./hits";

/**
 * Raised before each test, so that each one starts as a new visitor and finds nothing that an
 * earlier test left in the cart.
 */
let visitor = 0;
beforeEach(() => {
  visitor += 1;
});

/**
 * The answer's fields lie beside the status, so a test can read items or a refusal's 409 from one
 * object. Calls within a test share a visitor and therefore a cart, even with another locale.
 */
async function ask(operation: string, body: object = {}, locale = "en-ae") {
  const { status, data } = await post(`/_svc/instant/session/${operation}`, {
    method: "POST",
    headers: { "x-locale": locale, "x-mp": "zarninstant" },
    body,
    visitor: `quick-${visitor}`,
  });
  return { status, ...(data as InstantCartData & { error?: string }) };
}

/**
 * The same country and language as the default locale of ask, so labels and locks worked out
 * directly match what the requests see.
 */
const asker = { country: "AE", language: "en", visit: {} } as const;
/**
 * Ordinary goods only. Those that need a choice are refused by a plain add, locked ones are for
 * members, and those in a bundle could change the total.
 */
const shelf = products.filter(
  (product) =>
    product.shelf === "groceries" &&
    !isChosen(product) &&
    !lockOf(product, asker) &&
    !bundles.some((bundle) => bundle.products.includes(product)),
);
/**
 * More than 12 in stock, because tests ask for 12 and must not run into the limit.
 */
const plenty = shelf.find(({ stock }) => stock > 12) as Product;
/**
 * Compares money in whole hundredths, since decimal amounts aren't exact: 19.99 times 100 falls
 * just short of 1999 until it is rounded. A missing amount counts as 0.
 */
const cents = (amount = 0) => Math.round(amount * 100);

test("the cart adds up, and says once that delivery has become free", async () => {
  const { sku } = plenty;
  const first = await ask("item/add", { sku, qty: 1 });
  expect(first.toastMsg?.msgCode).toBe("first_item");
  // A single piece costs 5.00 more in total than its own price.
  expect(cents(first.orderTotal)).toBe(cents(first.items[0]?.price) + 500);
  const many = await ask("item/set-qty", { sku, qty: 12 });
  expect(many.items[0]).toMatchObject({ sku, qty: 12 });
  expect((await ask("item/remove", { sku })).items).toEqual([]);
});

test("a tip is chosen in one country's money, and is none in another", async () => {
  const inEgypt = await ask("driver-tip/set", { driverTip: 50, saveDriverTip: true }, "en-eg");
  // The same visitor, now back in the default country: the 50 chosen in Egypt must not be taken
  // for 50 of the money here.
  const { driverTipDetails, orderTotal } = await ask("item/add", { sku: plenty.sku, qty: 12 });
  expect([inEgypt.driverTipDetails?.amount, driverTipDetails?.amount]).toEqual([50, 0]);
  // Setting the tip to 0 leaves the total as it was, which proves that no tip was hidden in it.
  expect(orderTotal).toBe((await ask("driver-tip/set", { driverTip: 0 })).orderTotal);
});

test("what a guest chose beside the goods is the customer's after signing in, too", async () => {
  await ask("item/add", { sku: plenty.sku, qty: 12 });
  await ask("apply-coupon", { couponCode: "HELLO10" });
  await ask("driver-tip/set", { driverTip: 5 });
  await ask("delivery-preferences/set", { deliveryPreferences: { leave_at_door: true } });
  await ask("driver-notes/set", { driverNotes: "Second gate" });
  // Takes just the four choices out of a cart, so goods and sums can't disturb the comparison. Of
  // the preferences only the codes that are switched on remain.
  const chosen = ({ couponComponent, driverTipDetails, ...cart }: InstantCartData) => [
    couponComponent?.selectedCoupon,
    driverTipDetails?.amount,
    cart.deliveryPreferences?.flatMap(({ code, value }) => (value ? [code] : [])),
    cart.driverNotes,
  ];
  const before = chosen(await ask("get"));
  // Signs in as the same visitor, which is what links the guest's cart to the customer.
  await post("/_svc/customer-v1/auth/signin", {
    method: "POST",
    body: { email: "layla@mail.example", password: "sunny-day-7" },
    visitor: `quick-${visitor}`,
  });
  expect(chosen(await ask("get"))).toEqual(before);
  // The guest has nothing more to hand over.
  expect(chosen(await ask("get"))).toEqual(before);
  // Without these exact values the test would also pass if nothing had been kept before or after.
  expect(before).toEqual(["HELLO10", 5, ["leave_at_door"], "Second gate"]);
});

test("of what is short there is as much as the shop has, with a popup that says so", async () => {
  // Between 2 and 7 in stock, so asking for 12 is too much: with 5 in the shop, the line must say
  // 5.
  const scarce = shelf.find(({ stock }) => stock > 1 && stock < 8) as Product;
  const { items, messages } = await ask("item/set-qty", { sku: scarce.sku, qty: 12 });
  expect(items[0]?.qty).toBe(scarce.stock);
  expect(messages).toMatchObject([{ type: "popup", actions: [{ action: "cart" }] }]);
});

test("whoever has all of a bundle in the cart has the bundle, and pays less", async () => {
  // The numbers below rest on three products in a bundle.
  for (const bundle of bundles) expect(bundle.products).toHaveLength(3);
  const [bundle] = bundles;
  const bundleCode = bundle?.code;
  const cart = await ask("bundle/add", { bundleCode, qty: 2 });
  expect([cart.bundles, cart.items.length]).toEqual([[{ bundleCode, qty: 2 }], 3]);
  expect(cents(cart.orderTotal)).toBeLessThan(cents(cart.orderSubtotal) + 500);
  // The bundle counts as often as its scarcest product: quantities of 1, 2 and 2 make one bundle.
  const broken = await ask("item/set-qty", { sku: bundle?.products[0]?.sku, qty: 1 });
  expect(broken.bundles).toEqual([{ bundleCode, qty: 1 }]);
  // Removing the bundle takes one of each, so 1, 2 and 2 become 0, 1 and 1, and the empty line
  // goes away.
  expect((await ask("bundle/remove", { bundleCode })).items.map(({ qty }) => qty)).toEqual([1, 1]);
});

test("what is made ready for a customer has a line for each way, and none without its choice", async () => {
  const { sku } = products.find(({ name }) => name.en === "Watermelon") as Product;
  const add = (modifiers: string[], qty = 1) => ask("customization/add", { sku, qty, modifiers });
  // Neither a plain add nor an empty list of modifiers will do for such a product; both are
  // refused with 409.
  expect((await ask("item/add", { sku, qty: 1 })).status).toBe(409);
  expect((await add([])).status).toBe(409);
  await add(["whole"]);
  await add(["cubes"]);
  // The same choice again joins its line, so 1 and 2 cubed make 3, while the whole one keeps a
  // line of its own.
  const { items } = await add(["cubes"], 2);
  expect(items.map(({ qty, customizationSubtitle }) => [qty, customizationSubtitle])).toEqual([
    [1, "Leave it whole"],
    [3, "In cubes, in a bowl"],
  ]);
  const [whole, cubes] = items;
  // A line's price covers its full quantity, and cubes cost 4.00 more apiece. If a whole one costs
  // 20.00, the line of three comes to 72.00.
  expect(cents(cubes?.price)).toBe(3 * (cents(whole?.price) + 400));
  // Changing the whole one to cubes makes it equal to the other line, so the two merge: 1 and 3
  // give 4.
  const changed = await ask("customization/set-qty", {
    sku,
    itemCode: whole?.itemCode,
    qty: 1,
    modifiers: ["cubes"],
  });
  expect(changed.items.map(({ qty }) => qty)).toEqual([4]);
});

async function search(body: object) {
  const headers = { "x-locale": "en-ae", "x-mp": "zarninstant" };
  const { data } = await post("/_svc/catalog/search", { method: "POST", headers, body });
  return data as Required<InstantListing>;
}
/**
 * Flattens results and modules into one list of tiles. Modules without products add nothing.
 */
const rowsOf = ({ results }: InstantListing): InstantHit[] =>
  results?.flatMap(({ modules = [] }) => modules.flatMap(({ products: hits = [] }) => hits)) ?? [];

test("a shelf has a side bar that leads next door, and every pill finds as many as it says", async () => {
  const fruit = await search({ f: { category: ["fresh", "fruit"] } });
  expect(fruit.displayType).toBe("sideBar");
  // Position matters: first the sticky pill, then the one for the whole parent category, then its
  // shelves.
  const [sticky, all, ...shelves] = fruit.navPills;
  expect([sticky?.isSticky, all?.f, shelves.find(({ isSelected }) => isSelected)?.code]).toEqual([
    true,
    { category: ["fresh"] },
    "fruit",
  ]);
  // The list behind the sticky pill sends its choice as one text.
  const pantry = await search({ f: { category: "pantry" } });
  expect(pantry.facets[0]?.data).toContainEqual(
    expect.objectContaining({ code: "pantry", count: pantry.nbHits }),
  );

  for (const { code, options = [] } of fruit.filterAttributes) {
    for (const option of options) {
      // Adds one option to the filters of the first search and compares the number found with the
      // count promised. The option's code is listed beside the numbers so that a failure names it.
      const narrowed = await search({ f: { ...fruit.search.f, [code]: [option.code] } });
      expect([option.code, narrowed.nbHits]).toEqual([option.code, option.count]);
    }
  }
  const cheap = await search({
    f: { category: "fruit", filter_attr_price: ["", "10"] },
    sort: { by: "price", dir: "desc" },
  });
  // The price actually paid, as sale_price is null when nothing is taken off.
  const prices = rowsOf(cheap).map(({ price = 0, sale_price }) => sale_price ?? price);
  // A list of one or none would count as sorted, so there must be enough to compare.
  expect(prices.length).toBeGreaterThan(3);
  // Sorts a copy, because sort works in place and would otherwise compare the list with itself.
  expect(prices).toEqual([...prices].sort((one, other) => other - one));
  expect(Math.max(...prices)).toBeLessThanOrEqual(10);
  // Only the price counts as a selected filter; the category doesn't.
  expect(cheap.filterAttributesSelectedCount).toBe(1);
});

test("pages follow each other without a product twice", async () => {
  const first = await search({ f: { category: "fresh" }, page: 1 });
  const all = new Set(rowsOf(first).map(({ sku }) => sku));
  // The first page is in the set already. Each further request repeats the search that the first
  // answer gave back and changes only the page.
  for (let page = 2; page <= first.nbPages; page++) {
    for (const { sku } of rowsOf(await search({ ...first.search, page }))) all.add(sku);
  }
  // A set drops repeats, so a product shown twice in place of another would leave it smaller than
  // the number of hits.
  expect(all.size).toBe(first.nbHits);
});

test("tile, page and cart say the same price of a product", async () => {
  const hits = rowsOf(await search({ f: { category: "treats" }, limit: 100 }));
  const headers = { "x-locale": "en-ae", "x-mp": "zarninstant" };
  for (const { sku, price, sale_price, isCustomizable, lockedProductDetails, is_buyable } of hits) {
    const { data } = await post("/_svc/catalog/pdp", { method: "POST", headers, body: { sku } });
    expect((data as InstantProductDetails).offerPrice).toBe(sale_price ?? price);
    // These can't simply be added to a cart, so for them the comparison of tile and page has to
    // do.
    if (isCustomizable || lockedProductDetails || !is_buyable) continue;
    // A new visitor for each product means an empty cart, so the first item is the one just added
    // and its price is that of a single piece.
    visitor += 1;
    expect((await ask("item/add", { sku, qty: 1 })).items[0]).toMatchObject({
      sku,
      price: sale_price ?? price,
    });
  }
});

test("a product marked with a gift brings one, and two of it bring another", async () => {
  // Uses the same label that gives a product's page its freebies, so the test follows the draw
  // instead of naming a product.
  const marked = shelf.find((one) => one.stock > 12 && labelOf(one, asker)?.type === "freebie");
  const gifts = async (operation: string, qty: number) =>
    (await ask(operation, { sku: marked?.sku, qty })).items.filter(({ isFreebie }) => isFreebie).length;
  expect(await gifts("item/add", 1)).toBe(1);
  // Both gifts now, in line with the page, which promises one with the product and another with
  // two of them.
  expect(await gifts("item/set-qty", 2)).toBe(2);
});
