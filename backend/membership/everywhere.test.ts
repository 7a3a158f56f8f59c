// @vitest-environment node
import { afterEach, expect, test, vi } from "vitest";
import type { GroceryCartData } from "../../marketplaces/daily/GroceryCartData";
import { products } from "../catalog/products";
import { memberPriceOf, pricesOf } from "../grocery/goods";
import { isChosen } from "../instant/choices";
import { ask } from "../testing";

// The test puts a false date in place, which would otherwise stay for whatever runs after it.
afterEach(() => void vi.useRealTimers());

/**
 * Each request comes from the same visitor, so the sign-in, the carts and the membership carry
 * over from one to the next. Only the x-mp header tells the shops apart.
 */
const send = async (shop: string, path: string, body?: object, method = "POST") => {
  const headers = { "x-locale": "en-ae", "x-mp": shop };
  return (await ask(`/_svc/${path}`, { method, headers, body, visitor: "joins" })).data;
};

/**
 * Goes through joining in the order that the ids demand: the payment subscription gives the id
 * that is saved with the card, and creating the plan gives the number whose status is asked. The
 * date moves on five seconds before that last question.
 */
async function join() {
  const card = { paymentMethodCode: "cc_zarnpay", idPaymentCard: "9001" };
  const proof = { ...card, idCustomerToken: "9001", cvv: "123", type: "zarn_one" };
  const { subscription_id } = await send("zarn", "mp-payment-api-public/subscription/create", proof);
  await send("zarn", "mp-vip-api-v1/payment/save", { ...card, paymentSubscriptionId: subscription_id });
  const wish = { ...card, addressKey: "A", planCode: "one_month", isTrialEnabled: true };
  const { customerPlanNr } = await send("zarn", "mp-vip-api-v1/subscription/create", wish);
  vi.setSystemTime(Date.now() + 5000);
  await send("zarn", `mp-vip-api-v1/subscription/status/v2/${customerPlanNr}`, undefined, "GET");
}

/**
 * Picked by what the test needs and not by a fixed sku, so the catalog can change. At least one
 * product must fit, as the cast below takes that for granted.
 */
const product = products.find(
  (one) =>
    one.shelf === "groceries" &&
    one.stock > 12 &&
    !isChosen(one) &&
    memberPriceOf({ product: one, isSoon: false }, "AE") &&
    one.price.AE.price < 30,
);
const goods = { product: product as (typeof products)[number], isSoon: false };
/**
 * Compares whole cents, since sums of decimals are inexact: 0.29 * 100 falls just short of 29. A
 * missing amount counts as 0.
 */
const cents = (amount = 0) => Math.round(amount * 100);

// Only Date is faked, so promises and timers run as usual.
test("who joins pays a member's price and no delivery in every shop; earlier orders stay as they were", async () => {
  vi.useFakeTimers({ toFake: ["Date"] });
  await send("zarn", "customer-v1/auth/signin", { email: "layla@mail.example", password: "sunny-day-7" });
  const fill = (): Promise<GroceryCartData> =>
    send("grocery", "order/cart/item/add", { pskuCode: `p${goods.product.sku}`, qty: 1 });
  const fillQuickly = () =>
    send("zarninstant", "instant/session/item/add", { sku: goods.product.sku, qty: 1 });
  const { now } = pricesOf(goods, "AE");

  await send("grocery", "order/cart/payment-method/set", { paymentMethodCode: "cod" });
  const { orderTotal: total, loyaltyComponentInfo } = await fill();
  // Before joining, delivery adds 10 to the price in the grocery shop, and the instant shop below
  // adds 5.
  expect([cents(total), loyaltyComponentInfo?.renderLoyaltyComponent]).toEqual([cents(now) + 1000, true]);
  const { orderNr } = await send("grocery", "order/order/place", { total });
  expect(cents((await fillQuickly()).orderTotal)).toBe(cents(now) + 500);

  await join();
  const less = cents(memberPriceOf(goods, "AE"));
  expect(less).toBeLessThan(cents(now));
  const cart = await fill();
  // One piece at the member's price with nothing added, and the invitation to join is gone.
  expect([cents(cart.orderTotal), cart.loyaltyComponentInfo?.renderLoyaltyComponent]).toEqual([less, false]);
  // This cart was filled before joining and is only read again, so its total must follow the
  // membership by itself.
  const quick = await send("zarninstant", "instant/session/get");
  expect([cents(quick.orderTotal), quick.vipDetails, quick.summaryBanners]).toEqual([less, undefined, []]);
  // The order placed before joining still has its old total.
  expect((await send("grocery", "order/order/get", { orderNr })).orderTotal).toBe(total);
});
