// @vitest-environment node
import { expect, test } from "vitest";
import type { ProductData } from "../../src/product/ProductDetailData";
import { ask } from "../testing";
import { bundleOf, offersOf } from "./offers";
import { products } from "./products";

const headers = { "x-mp": "zarn", "x-locale": "en-ae" };
/**
 * Goods with stock 0 are left out because detail gives them no offers, and neither test could use
 * their pages.
 */
const goods = products.filter(({ shelf, stock }) => shelf === "goods" && stock > 0);
const pageOf = async (sku: string): Promise<ProductData> =>
  (await ask(`/_svc/catalog/api/product/${sku}/p`, { headers })).data.product;

test("whatever a product's page offers goes to the cart for the price that it says", async () => {
  // Three products at least must be found, or the loop below would pass without checking much.
  const rich = goods.filter((product) => offersOf(product).length > 2 && bundleOf(product)).slice(0, 4);
  expect(rich.length).toBeGreaterThan(2);
  for (const [index, { sku }] of rich.entries()) {
    const { variants, bundleStatic = {} } = await pageOf(sku);
    // Variants that are sold out have an empty list and add nothing here.
    const offers = variants.flatMap((variant) => variant.offers.slice(0, 2));
    const bundles = Object.values(bundleStatic).map((bundle) => [bundle?.offer_code, bundle?.unit_price]);
    // offerOf sends sale_price as null when there is no sale, so ?? falls back to the price.
    const said = [...offers.map((offer) => [offer.offer_code, offer.sale_price ?? offer.price]), ...bundles];
    for (const [offerCode, price] of said) {
      const body = { offerCode, quantity: 1 };
      const { data } = await ask("/_svc/cart-v1/add-to-cart", {
        method: "POST",
        headers,
        body,
        visitor: `v${index}`,
      });
      // All additions for one product go under the same visitor, so the newest is expected first
      // in the answer.
      expect(data.items[0]).toMatchObject({ offerCode, unitPrice: price });
    }
  }
});

test("a sold-out size has no offer, and only who has signed in can wait for it", async () => {
  const sized = await Promise.all(
    goods
      .filter(({ sizes }) => sizes.length > 3)
      .slice(0, 20)
      .map(({ sku }) => pageOf(sku)),
  );
  // These products have stock and sizes, so an empty list of offers stands for a size that
  // isSizeLeft refuses.
  const soldOut = sized.flatMap(({ variants }) => variants).find(({ offers }) => offers.length === 0);
  const body = { sku: soldOut?.sku };
  // It is a function because the same request goes out twice, first refused and then, after the
  // sign-in, accepted.
  const subscribe = () => ask("/_svc/mp-back-in-stock/subscribe", { method: "POST", headers, body });
  expect((await subscribe()).status).toBe(401);
  await ask("/_svc/customer-v1/auth/signin", {
    method: "POST",
    headers,
    body: { email: "layla@mail.example", password: "sunny-day-7" },
  });
  expect((await subscribe()).status).toBe(200);
  const { data } = await ask("/_svc/mp-back-in-stock/subscriptions", { headers });
  expect(data).toEqual({ skus: [soldOut?.sku] });
});
