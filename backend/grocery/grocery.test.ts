// @vitest-environment node
import { beforeEach, expect, test } from "vitest";
import type {
  GroceryCartData,
  GroceryDeliverySlotsData,
  GroceryResolutionResponse,
} from "../../marketplaces/daily/GroceryCartData";
import { type Product, products } from "../catalog/products";
import { ask as post } from "../testing";
import { comesSoon } from "./goods";

/**
 * Each test asks as a new visitor and so starts with an empty cart.
 */
let visitor = 0;
beforeEach(() => {
  visitor += 1;
});

type Answer = GroceryCartData & GroceryResolutionResponse & GroceryDeliverySlotsData & { error?: string };

async function ask(operation: string, body: object = {}) {
  const headers = { "x-locale": "en-ae", "x-mp": "grocery" };
  const { status, data } = await post(`/_svc/order/cart/${operation}`, {
    method: "POST",
    headers,
    body,
    visitor: `grocer-${visitor}`,
  });
  return { status, ...(data as Answer) };
}

const layla = { email: "layla@mail.example", password: "sunny-day-7" };
/**
 * With more than 12 in stock, the limit of a fresh line is 12 and not the stock, which the test of
 * the limit below relies on.
 */
const shelf = products.filter((product) => product.shelf === "groceries" && product.stock > 12);
const codeOf = (product?: Product) => `p${product?.sku}`;
/**
 * Without `expiryLevel` in `more`, the fresh batch is meant.
 */
const add = (product: Product | undefined, qty = 1, more = {}) =>
  ask("item/add", { pskuCode: codeOf(product), qty, ...more });
const slots = async () => (await ask("delivery-slot/get", { refresh: true })).deliverySlots ?? [];

test("a cart adds up to the fils, with its gift, its delivery and its coupon", async () => {
  // Added one after another: 9 products of 3 make 27 pieces, and the gift is the 28th that the
  // count below expects.
  for (const product of shelf.slice(0, 9)) await add(product, 3);
  const cart = await ask("coupon/set", { couponCode: "hello10" });
  // Whole cents keep the rounding errors of decimal fractions out of the sums.
  const cents = (amount = 0) => Math.round(amount * 100);
  const lines = cart.items.reduce(
    (sum, { price, dealPrice, qty }) => sum + cents(dealPrice ?? price) * qty,
    0,
  );
  expect(cents(cart.orderSubtotal)).toBe(lines);
  expect(cart.discount?.couponCode).toBe("HELLO10");
  // A delivery fee is 10.00, so 1000 in cents, and is expected only where the cart lists fees.
  expect(cents(cart.orderTotal)).toBe(cents(cart.orderSubtotalWithDiscount) + (cart.fees?.length ? 1000 : 0));
  // `toMatchObject` also compares the length of a list, so this allows exactly one gift.
  expect(cart.items.filter(({ freebieText }) => freebieText)).toMatchObject([{ qty: 1, dealPrice: 0 }]);
  expect(cart.count).toBe(28);

  // A coupon that fails doesn't push out the one in use: the error comes along with the old code.
  // An empty code, below, takes it off.
  const refused = await ask("coupon/set", { couponCode: "SPRING25" });
  expect(refused.discount).toMatchObject({ couponCode: "HELLO10", error: { message: /expired/ } });
  expect((await ask("coupon/set", { couponCode: "" })).discount?.couponCode).toBe("");
});

test("what is to be eaten soon is a line of its own, and no line outgrows the shelf", async () => {
  const fruit = shelf.find(comesSoon);
  await add(fruit, 2);
  const { items } = await add(fruit, 1, { expiryLevel: 1 });
  expect(items.map(({ qty, expiryLevel }) => [qty, expiryLevel])).toEqual([
    [2, undefined],
    [1, 1],
  ]);
  // The line already holds 2, and 11 more would make 13. The pack that expires soon isn't counted,
  // as it is a line of its own.
  expect(await add(fruit, 11)).toMatchObject({
    status: 409,
    error: "You can order up to 12 of this product.",
  });
  const soap = shelf.find((product) => !comesSoon(product));
  // `goodsOf` knows no soon batch of a product that keeps, so the answer is 404 and not a refusal
  // over quantity.
  expect((await add(soap, 1, { expiryLevel: 1 })).status).toBe(404);
  const pskuCode = codeOf(fruit);
  // The quantity is set, not added: 2 becomes 5. As no `expiryLevel` is sent, this and the removal
  // below touch the fresh line only.
  expect((await ask("item/set-qty", { pskuCode, qty: 5 })).items[0]?.qty).toBe(5);
  expect((await ask("item/remove", { pskuCode })).items).toMatchObject([{ expiryLevel: 1 }]);
});

test("what expires soon can't wait for a later day, and says so", async () => {
  const fruit = shelf.find(comesSoon);
  expect((await add(fruit, 1, { expiryLevel: 1 })).items[0]?.size).toMatch(/expires soon/);
  // The shop's automatic times are passed over, since the customer is to choose this one.
  const last = (await slots()).findLast(({ isAutoCheckout }) => !isAutoCheckout);
  const request = { deliverySlotCode: last?.code };
  const question = await ask("delivery-slot/set", request);
  expect(question.items).toMatchObject([{ expiryLevel: 1, oosQty: 1 }]);
  // The same request is sent again with the first option offered, which drops the only line of the
  // cart. The later time then stays, and that is why the next pack is refused at once.
  await ask("delivery-slot/set", { ...request, resolutionAction: question.options?.[0] });
  expect((await ask("get")).count).toBe(0);
  expect(await add(fruit, 1, { expiryLevel: 1 })).toMatchObject({ status: 409, error: /expires before/ });
});

test("a time that costs a product is taken only once the customer agrees", async () => {
  const [milk, soap] = ["dairy", "cleaning"].map((code) =>
    shelf.find(({ category }) => category.code === code),
  );
  await add(milk);
  await add(soap);
  // Found by the end of its code, because the part before it differs from slot to slot.
  const late = (await slots()).find(({ code }) => code?.endsWith("-19"));
  const request = { deliverySlotCode: late?.code };
  const question = await ask("delivery-slot/set", request);
  expect(question).toMatchObject({
    screenType: "resolution",
    items: [{ pskuCode: codeOf(milk), oosQty: 1 }],
  });
  // Asking the question has changed nothing yet: both products are still in the cart. After the
  // agreement only the soap is left, and the time is the one asked for.
  expect((await ask("get")).count).toBe(2);
  const [resolutionAction] = question.options ?? [];
  const cart = await ask("delivery-slot/set", { ...request, resolutionAction });
  expect(cart).toMatchObject({ screenType: "normal", count: 1, deliverySlot: { code: late?.code } });
});

test("times are there for days, one of them is taken, and the shop's own orders have theirs", async () => {
  const offered = await slots();
  // The cart is still empty, so no product can raise a question and each time is simply taken or
  // refused.
  const answers = await Promise.all(
    offered.map(({ code }) => ask("delivery-slot/set", { deliverySlotCode: code })),
  );
  expect(answers.filter(({ status }) => status === 409)).toHaveLength(1);
  await add(shelf[0]);
  const auto = await ask("checkout-mode/set", { checkoutMode: "AUTO_CHECKOUT" });
  expect(auto).toMatchObject({
    deliverySlot: { isAutoCheckout: true },
    errorState: { headerMessage: /card/ },
  });
});

test("an address that costs products is taken only once the customer agrees", async () => {
  // The same name that `ask` builds, so that the sign-in, the address book and the cart belong to
  // one visitor.
  const me = `grocer-${visitor}`;
  const headers = { "x-locale": "en-ae", "x-mp": "grocery" };
  await post("/_svc/customer-v1/auth/signin", { method: "POST", body: layla, visitor: me });
  const { data: book } = await post("/_svc/customer-v1/customer/addresses/v2", { headers, visitor: me });
  const { data } = book as { data: { label: string; addressKey: string }[] };
  const work = { selected_address: data.find(({ label }) => label === "WORK")?.addressKey };
  const milk = shelf.find(({ category }) => category.code === "dairy");
  await add(milk);
  const question = await ask("address/set", work);
  expect(question).toMatchObject({
    screenType: "resolution",
    items: [{ pskuCode: codeOf(milk), oosQty: 1 }],
  });
  // The milk stays until the customer has agreed. It is the only product, so the cart is empty
  // afterwards.
  expect((await ask("get")).count).toBe(1);
  const answer = await ask("address/set", { ...work, resolutionAction: question.options?.[0] });
  expect(answer.screenType).toBe("normal");
  expect((await ask("get")).count).toBe(0);
});

test("a guest's coupon is the customer's after signing in, for as long as they want it", async () => {
  for (const product of shelf.slice(0, 9)) await add(product, 3);
  await ask("coupon/set", { couponCode: "HELLO10" });
  await post("/_svc/customer-v1/auth/signin", { method: "POST", body: layla, visitor: `grocer-${visitor}` });
  const cart = await ask("get");
  // The 10 lines are the nine products and the gift, so the guest's whole cart has come along with
  // the coupon.
  expect([cart.discount?.couponCode, cart.items.length]).toEqual(["HELLO10", 10]);
  // Asked once more, because the coupon has to outlast the first request after signing in.
  expect((await ask("get")).discount?.couponCode).toBe("HELLO10");
  expect((await ask("coupon/set", { couponCode: "" })).discount?.couponCode).toBe("");
});
