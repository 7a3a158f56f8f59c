// @vitest-environment node
import { expect, test } from "vitest";
import { StaticModuleTypes } from "../src/cms/StaticModuleTypes";
import type { Hit } from "./catalog/hits";
import { products } from "./catalog/products";
import { restaurants } from "./catalog/restaurants";
import { type Asked, ask } from "./testing";

/** Every value under one of the names, at any depth. */
function collect(value: unknown, names: string[], found = new Set<string>()): Set<string> {
  if (typeof value !== "object" || value === null) return found;
  for (const [name, member] of Object.entries(value)) {
    if (names.includes(name) && typeof member === "string") found.add(member);
    else collect(member, names, found);
  }
  return found;
}

test.each([
  ["en-ae", "AE", "AED", "Dubai", "Deals"],
  ["ar-sa", "SA", "SAR", "الرياض", "العروض"],
  ["ar-eg", "EG", "EGP", "القاهرة", "العروض"],
])(
  "whoami for %s offers every marketplace with the country's own settings",
  async (locale, code, currency, city, tab) => {
    const { data } = await ask("/_svc/whoami-v1/whoami", { headers: { "x-locale": locale } });
    expect(data.customer).toBeUndefined();
    expect(data.experiences.map(({ name }: { name: string }) => name)).toEqual([
      "zarn",
      "daily",
      "food",
      "zarninstant",
      "rerududire",
      "money",
    ]);
    const [zarn] = data.experiences;
    expect(zarn.config.country).toMatchObject({ code, currency_code: currency });
    expect(zarn.config.dynamic_tab.title).toBe(tab);
    expect(zarn.selectedPin.city.name).toBe(city);
  },
);

test("Saudi Arabia's football game is there for guests and for customers with an address", async () => {
  const asking = { headers: { "x-locale": "en-sa" }, visitor: "fan" };
  const isOn = async () => {
    const { data } = await ask("/_svc/whoami-v1/whoami", asking);
    return data.experiences[0].config.ab_tests.zur_entrypoint_v2.config.enabled;
  };
  expect(await isOn()).toBe(1);
  const body = { email: "layla@mail.example", password: "sunny-day-7" };
  await ask("/_svc/customer-v1/auth/signin", { ...asking, method: "POST", body });
  expect(await isOn()).toBe(1);
});

test("a long listing comes page by page, whole and without repeats", async () => {
  const codes: string[] = [];
  let search: object = { collection: "all", limit: 100, sort: { by: "price", dir: "asc" } };
  let prices: number[] = [];
  for (let page = 1, last = 1; page <= last; page++) {
    const { data } = await ask("/_svc/catalog/api/v3/search", { method: "POST", body: { ...search, page } });
    codes.push(...data.hits.map(({ sku }: Hit) => sku));
    prices = [...prices, ...data.hits.map((hit: Hit) => hit.sale_price ?? hit.price)];
    last = data.nbPages;
    search = data.search;
  }
  expect(codes.length).toBeGreaterThanOrEqual(1000);
  expect(new Set(codes).size).toBe(codes.length);
  expect(prices).toEqual([...prices].sort((one, other) => one - other));
});

test("filters narrow a listing and count what they would leave", async () => {
  const post = (body: object) => ask("/_svc/catalog/api/v3/search", { method: "POST", body });
  const { data: whole } = await post({ category: ["electronics"] });
  const brand = whole.facets.find(({ code }: { code: string }) => code === "brand").data[0];
  const { data: narrow } = await post({ ...whole.search, brand: [brand.code], f: { price: { max: "200" } } });
  expect(narrow.nbHits).toBeLessThanOrEqual(brand.count);
  expect(narrow.hits.length).toBeGreaterThan(0);
  for (const hit of narrow.hits) {
    expect(hit.brand_code).toBe(brand.code);
    expect(hit.sale_price ?? hit.price).toBeLessThanOrEqual(200);
  }
});

test("every price makes sense in every country", () => {
  const priced = [...products, ...restaurants.flatMap(({ menu }) => menu)];
  const wrong = priced.flatMap(({ name, price }) =>
    Object.values(price)
      .filter(
        ({ price: full, salePrice = full / 2 }) =>
          !(salePrice > 0 && salePrice < full && (full * 4) % 1 === 0),
      )
      .map((prices) => [name.en, prices]),
  );
  expect(wrong).toEqual([]);
});

test("the page of all modules holds every type there is", async () => {
  const { data } = await ask("/_svc/catalog/api/v3/u/all-modules");
  const types = collect(data.data, ["type", "sectionLayout"]);
  expect(Object.values(StaticModuleTypes).filter((type) => !types.has(type))).toEqual([]);
});

test.each([
  ["/_svc/catalog/api/v3/u/", { "x-mp": "zarn" }],
  ["/_svc/catalog/api/v3/u/daily-deals", { "x-mp": "zarn" }],
  ["/_svc/catalog/api/v3/u/all-modules", { "x-mp": "zarn", "x-locale": "ar-eg" }],
  ["/_svc/catalog/", { "x-mp": "grocery" }],
  ["/_svc/catalog/", { "x-mp": "zarninstant", "x-locale": "ar-sa" }],
  ["/_svc/catalog/page/trending", { "x-mp": "zarninstant" }],
  ["/_svc/mp-food-api-catalog/api/", { "x-experience": "food", "x-mp": "zarn" }],
])(
  "%s for %o shows nothing broken: pictures, links, products and clocks",
  async (address, headers) => {
    const { data } = await ask(address, { headers });
    const broken: string[] = [];
    const check = async (target: string, more: Record<string, string> = headers) => {
      const { status, data: answer } = await ask(target, { headers: more });
      if (status !== 200 || answer.hits?.length === 0) broken.push(target);
    };
    const base = address.slice(0, address.indexOf("/", address.includes("food") ? 33 : 14));
    const pages = address.startsWith("/_svc/catalog/api") ? "/_svc/catalog/api/v3/u" : base;
    const pictures = collect(data, ["imageUrl", "image", "lottieUrl", "videoUrl", "iconUrl", "bgImageUrl"]);
    await Promise.all([...pictures].map((picture) => check(picture)));
    for (const rows of collect(data, ["productUrl"])) await check(`${pages}${rows}`);
    for (const link of collect(data, ["linkUrl", "link", "showAllURL"])) {
      // The app shows gift cards by itself.
      if (/^\/(?!gift-cards|gamecards|spin-the-wheel|zur)/.test(link)) await check(`${pages}${link}`);
    }
    expect(broken).toEqual([]);
    const ends = [...JSON.stringify(data).matchAll(/"(?:endTime|expiry|endAt)":("[^"]+"|\d+)/g)];
    for (const [, end = ""] of ends) expect(new Date(JSON.parse(end)).getTime()).toBeGreaterThan(Date.now());
  },
  120_000,
);

test("remembers what each visitor looked at, newest first and once", async () => {
  const look = (sku: string, visitor: string) => ask(`/_svc/catalog/api/v3/u/any/${sku}/p/`, { visitor });
  for (const sku of ["Z00001V", "Z00002V", "Z00001V"]) await look(sku, "ana");
  await look("Z00005V", "ben");
  const { data } = await ask("/_svc/catalog/api/last-seen-products", { visitor: "ana" });
  expect(data.map(({ sku }: Hit) => sku)).toEqual(["Z00001V", "Z00002V"]);
});

test.each<[string, number, Asked?]>([
  ["/nowhere", 404],
  ["/_svc/catalog/api/v3/u/nowhere", 404],
  ["/_svc/catalog/api/v3/u/__proto__", 404],
  ["/_svc/catalog/api/v3/u/x/constructor/p/", 404],
  ["/_svc/catalog/api/v3/u/%E0%A4%A", 400],
  ["/_svc/catalog/api/v3/u/all?page=0", 400],
  ["/emoji/..%2f..%2fpackage.json", 404],
  ["/video/..%2f..%2findex.ts", 404],
  ["/banner/en/toString/big-weekend.png", 404],
  ["/_svc/catalog/api/v3/search", 400, { method: "POST", body: "{" }],
  ["/_svc/catalog/api/v3/search", 400, { method: "POST", body: [] }],
  ["/_svc/catalog/api/v3/search", 400, { method: "POST", body: { page: "x" } }],
  ["/_svc/catalog/api/v3/search", 400, { method: "POST", body: { category: [{}] } }],
  ["/_svc/catalog/api/v3/search", 400, { method: "POST", body: { sort: { by: "toString" } } }],
  ["/_svc/mp-ads-api-adserver/ads/get-by-slot-codes", 400, { method: "POST", body: { id: 1 } }],
  ["https://track.zarn.example/track/v2/", 400, { method: "POST", body: [{ ev: 1 }] }],
  ["/_svc/mp-identity-api/customer/get", 401],
])("%s is refused with %i and the error record", async (address, status, asked) => {
  const answer = await ask(address, asked);
  expect(answer).toEqual({ status, data: { error: expect.stringMatching(/\w/) } });
});

test.each([
  ["hpone", "phone"],
  ["haedphones", "headphones"],
  ["سماعت", "سماعات"],
])("%s finds what %s finds, and suggests it", async (typed, meant) => {
  const look = async (q: string) => {
    const [found, suggested] = await Promise.all([
      ask("/_svc/catalog/api/v3/search", { method: "POST", body: { q } }),
      ask(`/_svc/catalog/api/suggestions?q=${encodeURIComponent(q)}`),
    ]);
    return { count: found.data.nbHits, suggestions: suggested.data.suggestions };
  };
  const answer = await look(typed);
  expect(answer.count).toBeGreaterThan(0);
  expect(answer).toEqual(await look(meant));
});

test("a photo finds what it shows", async () => {
  const { data } = await ask("/_svc/catalog/api/v3/image-search/signed-url", { method: "POST" });
  await ask(data.url, { method: "PUT", body: "\xff\xd9subject=bags" });
  const found = await ask(
    `/_svc/catalog/api/v3/image-search/search?imageSearchObject[imageId]=${data.imageId}`,
  );
  expect(found.data.search.category).toEqual(["bags"]);
});
