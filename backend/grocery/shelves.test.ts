// @vitest-environment node
import { expect, test } from "vitest";
import type { GroceryCartData } from "../../marketplaces/daily/GroceryCartData";
import type { GroceryProductDetailData } from "../../marketplaces/daily/product/GroceryProductDetailData";
import { ask as post } from "../testing";
import type { groceryListing } from "./listing";

/**
 * Taken from the function itself, so the tests follow its shape without a second description.
 */
type Listing = ReturnType<typeof groceryListing>;

/**
 * Goes by one fixed visitor, so the cart lasts from call to call and a test has to take out what
 * it put in.
 */
async function ask<Answer>(path: string, body: object = {}): Promise<Answer> {
  const headers = { "x-locale": "en-ae", "x-mp": "grocery" };
  return (await post(`/_svc/${path}`, { method: "POST", headers, body, visitor: "shopper" })).data as Answer;
}
/**
 * Filters go into "f"; paging and sorting sit beside it in the body.
 */
const list = (f: object, more: object = {}) => ask<Listing>("catalog/search", { f, ...more });

test("tile, sheet and cart say the same of every grocery", async () => {
  const { nbPages } = await list({});
  // Pages are asked for from 1, while the index starts at 0.
  const pages = await Promise.all(Array.from({ length: nbPages }, (_, page) => list({}, { page: page + 1 })));
  const hits = pages.flatMap((page) => page.hits);
  expect(hits).toHaveLength(pages[0]?.nbHits ?? 0);
  // Keeps the loop below from passing on a handful of tiles or none.
  expect(hits.length).toBeGreaterThan(250);
  for (const hit of hits.filter(({ is_buyable }) => is_buyable)) {
    const { sku, psku_code, expiry_level, price, sale_price } = hit;
    const sheet = await ask<GroceryProductDetailData>("catalog/pdp", { sku, psku_code, expiry_level });
    expect(sheet).toMatchObject({ psku_code, price, max_qty: hit.max_qty });
    // A sheet without a deal must match a tile whose sale price is null.
    expect(sheet.deal?.deal_price ?? null).toBe(sale_price);
    // A sheet without variants stands for its own single one. The names change here because the
    // cart spells them differently.
    for (const { psku_code: pskuCode, expiry_level: expiryLevel, ...variant } of sheet.variants ?? [sheet]) {
      const { items } = await ask<GroceryCartData>("order/cart/item/add", { pskuCode, expiryLevel, qty: 1 });
      // Matched by expiry as well, since variants may share a code and differ in that alone.
      const line = items.find((item) => item.pskuCode === pskuCode && item.expiryLevel === expiryLevel);
      expect(line).toMatchObject({
        price: variant.price,
        dealPrice: variant.deal?.deal_price ?? null,
        qty: 1,
      });
      // Otherwise a variant met again under another tile would be found with a quantity of 2.
      await ask("order/cart/item/remove", { pskuCode, expiryLevel });
    }
  }
}, 30_000);

test("pills, sheets and prices narrow a shelf, and each filter counts its choices without itself", async () => {
  const fruit = await list({ category: ["fruit"] });
  expect(fruit.categoryNavigationStructure).toMatchObject({
    mainCategory: { code: "fresh" },
    subCategories: expect.arrayContaining([expect.objectContaining({ code: "fruit", isSelected: true })]),
  });
  const offers = await list({ category: ["fruit"], offer: ["deal"] });
  expect(offers.hits.every(({ sale_price }) => sale_price !== null)).toBe(true);
  // Strictly fewer, so the shelf must also hold fruit without a deal, or the filter would prove
  // nothing.
  expect(offers.nbHits).toBeLessThan(fruit.nbHits);
  // The same choice may come in through dynamicFilters and has to give the same count.
  expect((await list({ category: ["fruit"], dynamicFilters: { offer: ["deal"] } })).nbHits).toBe(
    offers.nbHits,
  );
  // A shelf named along with its parent narrows to the shelf; the two aren't added up.
  expect((await list({ category: ["fresh", "fruit"] })).nbHits).toBe(fruit.nbHits);

  const cheap = await list(
    { category: ["fruit"], priceMin: 5, priceMax: 10 },
    { sort: { by: "price", dir: "desc" } },
  );
  // What the customer really pays: 12 on sale for 8 counts as 8, for sorting as well as for the
  // limits.
  const prices = cheap.hits.map(({ price, sale_price }) => sale_price ?? price);
  // Sorts a copy, as sort would otherwise rearrange the very list it is compared with.
  expect(prices).toEqual([...prices].sort((one, other) => other - one));
  expect([Math.min(...prices) >= 5, Math.max(...prices) <= 10]).toEqual([true, true]);
  const range = ({ facets }: Listing) => facets.find(({ code }) => code === "price")?.data;
  // The price range leaves its own filter out, so limits of 5 to 10 don't shrink the range on
  // offer.
  expect(range(cheap)).toEqual(range(fruit));
});
