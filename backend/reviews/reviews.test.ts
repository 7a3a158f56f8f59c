// @vitest-environment node
import { expect, test } from "vitest";
import { handle } from "..";
import { products } from "../catalog/products";
import { ask } from "../testing";
import { breakdownOf, writtenAbout } from "./written";

const trust = "/_svc/mp-trust-api";
/**
 * Only the parsed data comes back, so a test that needs the status has to call ask itself. The
 * default visitor keeps calls in one session, which the sign-in below relies on.
 */
const post = async (path: string, body: object, visitor = "reader") =>
  (await ask(path, { method: "POST", body, visitor })).data;
/**
 * The paging test needs more than 40 reviews to fill over two pages of 20. One is written for
 * every eight ratings, up to 130, so the product with the most ratings is the surest choice.
 */
const popular = products.reduce((one, other) => (other.ratings > one.ratings ? other : one));

test("reviews fit the score, in three languages, and some show the product", () => {
  const all = products.slice(0, 200).flatMap(writtenAbout);
  expect(new Set(all.map(({ language }) => language)).size).toBe(3);
  expect(all.every(({ title, comment }) => title && comment)).toBe(true);
  expect(all.some(({ imageUrls }) => imageUrls?.length)).toBe(true);
  // The counts must add up exactly, while the mean may be off by less than 0.005, the default of
  // toBeCloseTo. Stars are whole, so few ratings can miss that: 10 ratings at 4.25 give 43 stars,
  // a mean of 4.3. A product without ratings would fail too, as 0 / 0 is NaN.
  for (const { rating, ratings } of products) {
    const counts = breakdownOf(rating, ratings);
    const sum = counts.reduce((total, one) => total + one.rating * one.count, 0);
    expect(counts.reduce((total, { count }) => total + count, 0)).toBe(ratings);
    expect(sum / ratings).toBeCloseTo(rating);
  }
});

test("a list comes in pages, by language, stars and order", async () => {
  const list = (wish: object) => post(`${trust}/product-reviews/sku/list/`, { sku: popular.sku, ...wish });
  const first = await list({ perPage: 20, sort_filter: "low" });
  const second = await list({ perPage: 20, sort_filter: "low", page: 2 });
  expect(first.pagination.totalPages).toBeGreaterThan(2);
  const stars = [...first.list, ...second.list].map(({ rating }: { rating: number }) => rating);
  // Joining both pages first also checks the order across the page border. A plain sort compares
  // as text, which is right for single digits.
  expect(stars).toEqual([...stars].sort());
  const wanted = await list({ lang: "ar", ratings: [4, 5] });
  expect(
    wanted.list.every(
      (one: { rating: number; comment: string }) => one.rating > 3 && /\p{Script=Arabic}/u.test(one.comment),
    ),
  ).toBe(true);
  // No review has nine stars, and an empty result has to count as zero pages, not as one blank
  // page.
  expect((await list({ ratings: [9] })).pagination.totalPages).toBe(0);
});

test("a customer's review with a photo stands among the others, for the customer's own eyes", async () => {
  await post("/_svc/customer-v1/auth/signin", { email: "layla@mail.example", password: "sunny-day-7" });
  const { dataGroups } = (await ask("/_svc/order/api/v2/orders", { visitor: "reader" })).data;
  const { orderNr, items } = dataGroups[1].data[0];
  const { data } = await post(`${trust}/product-reviews/list`, { orderNr, sku: items[0].sku });
  const { skuConfig: sku } = data[0].item;
  const { signedUrls } = await post(`${trust}/product-reviews/get-signed-url`, {
    count: 1,
    files: ["a.jpg"],
  });
  const photo = signedUrls[0].signedUrl;
  const review = { orderNr, sku, rating: 4, title: "Fine", comment: "My words", imageUrls: [photo] };
  // The signed address alone isn't enough: nothing has been uploaded to it yet, so the review is
  // refused. The same review passes below, after the PUT.
  expect(
    (await ask(`${trust}/product-reviews/create`, { method: "POST", body: review, visitor: "reader" }))
      .status,
  ).toBe(400);

  const { host, pathname: path, searchParams: query } = new URL(photo);
  const request = { host, path, query, headers: {}, visitor: "reader" };
  await handle({ ...request, method: "PUT", body: Buffer.from([0xff, 0xd8, 0xff]) });
  expect((await handle({ ...request, method: "GET", body: Buffer.alloc(0) })).status).toBe(200);
  expect(await post(`${trust}/product-reviews/create`, review)).toMatchObject({ displayName: "Layla H." });
  const shown = async (visitor: string) =>
    (await post(`${trust}/product-reviews/sku/list/`, { sku, sort_filter: "time" }, visitor)).list[0].comment;
  // Generated reviews are dated to the start of yesterday or earlier, so one written just now is
  // the newest.
  expect(await shown("reader")).toBe("My words");
  expect(await shown("somebody else")).not.toBe("My words");
});
