// @vitest-environment node
import { beforeEach, expect, test } from "vitest";
import type { WishlistEntry, WishlistItemRef } from "../src/wishlist/WishlistService";
import { ask } from "./testing";

const api = "/_svc/mp-wishlist-api";
/**
 * Builds a reference by the catalog's pattern: item(1) has the sku "Z00001V" and the offer
 * "oz00001v". The number has to belong to a product that the catalog knows, or adding it is
 * refused.
 */
const item = (number: number): WishlistItemRef => {
  const sku = `Z${String(number).padStart(5, "0")}V`;
  return { skuConfig: sku, sku, offerCode: `o${sku.toLowerCase()}` };
};

let visitor: string;
/**
 * Grows with each test, so each signs in as a new visitor and begins without lists.
 */
let count = 0;
/**
 * The second argument lets a test ask as somebody else, such as the stranger who opens a link.
 */
const get = (path: string, who = visitor) => ask(`${api}${path}`, { visitor: who });
const post = (path: string, body: object) =>
  ask(`${api}/wishlist/v2${path}`, { method: "POST", body, visitor });
const lists = async (): Promise<WishlistEntry[]> => (await get("/wishlist/v2")).data.wishlists;
/**
 * A new list goes to the end unless it is made the default, so the last one is the one just
 * created.
 */
const create = async (name: string, accessLevel = "PRIVATE") => {
  await post("", { name, accessLevel, isDefault: false });
  return (await lists()).at(-1) as WishlistEntry;
};
/** What each list holds. */
const contents = async () =>
  Object.fromEntries(
    (await lists()).map(({ wishlistName, items }) => [
      wishlistName,
      items?.map(({ skuConfig }) => skuConfig),
    ]),
  );

beforeEach(async () => {
  count += 1;
  visitor = `wisher-${count}`;
  const body = { email: "layla@mail.example", password: "sunny-day-7" };
  await ask("/_svc/customer-v1/auth/signin", { method: "POST", body, visitor });
});

test("the first product begins the default list, and each product stands once", async () => {
  expect(await lists()).toEqual([]);
  await post("/items/add", { itemsList: [item(1)] });
  // Product 1 is already there: it is taken out and put back in the order sent, which gives 2, 1
  // and no second entry.
  const { data } = await post("/items/add", { itemsList: [item(2), item(1)] });
  expect(data.wishlists).toMatchObject([{ wishlistName: "My wishlist", isDefault: true }]);
  expect(await contents()).toEqual({ "My wishlist": ["Z00002V", "Z00001V"] });
});

test("a move leaves products where they are wanted and takes them out elsewhere", async () => {
  // The calls run one after the other, so Home comes first and is the default list.
  const [home, gifts, trip] = [await create("Home"), await create("Gifts"), await create("Trip")];
  const codes = (...some: WishlistEntry[]) => some.map(({ wishlistCode }) => wishlistCode);
  await post("/items/add", { itemsList: [item(1)], wishlistCodes: codes(home, gifts) });
  // Home has the product already and keeps it, Trip gets it, and Gifts, which is only a source,
  // loses it.
  await post("/items/move", {
    itemsList: [item(1)],
    destWishlistCodes: codes(home, trip),
    sourceWishlistCodes: codes(gifts),
  });
  expect(await contents()).toEqual({ Home: ["Z00001V"], Gifts: [], Trip: ["Z00001V"] });
  // Renames Trip and makes it the default, which moves it to the front and leaves the order of the
  // others as it was.
  const { data } = await post(`/update?wishlist_code=${trip.wishlistCode}`, {
    name: "Oman",
    isDefault: true,
    accessLevel: "PRIVATE",
  });
  expect(data.wishlists.map(({ wishlistName }: WishlistEntry) => wishlistName)).toEqual([
    "Oman",
    "Home",
    "Gifts",
  ]);
  // Trip is the default by now and can't go, while Home, the default before, can.
  expect((await post("/delete", { wishlistCodes: codes(trip) })).status).toBe(400);
  await post("/delete", { wishlistCodes: codes(home) });
  expect(await contents()).toEqual({ Oman: ["Z00001V"], Gifts: [] });
});

test("a stranger opens a public list by its link, page by page, until it is private", async () => {
  // The access level is sent in small letters on purpose of the check: both spellings are taken.
  const { wishlistCode, sharableLink } = await create("Gifts", "public");
  await post("/items/add", {
    itemsList: Array.from({ length: 11 }, (_, index) => item(index + 1)),
    wishlistCodes: [wishlistCode],
  });
  // With 11 products and 10 to a page, the second page holds just the eleventh. The stranger never
  // signs in, so the link alone opens the list.
  const open = () => get(`/link/${sharableLink}?page_number=2&page_size=10`, "stranger");
  expect((await open()).data).toMatchObject({
    wishlistName: "Gifts",
    username: "Layla",
    totalItemsCount: 11,
    totalNumberOfPages: 2,
    items: [{ sku_config: "Z00011V", show_wishlist_atc: true }],
  });
  // The same link is refused from the next request on, as the access is checked at each opening.
  await post(`/update?wishlist_code=${wishlistCode}`, { name: "Gifts", accessLevel: "PRIVATE" });
  expect(await open()).toEqual({ status: 400, data: { error: "This list is private." } });
  expect((await get("/wishlist/v2", "stranger")).status).toBe(401);
});

// Each row is a name, a path and a body. "toString" is a name that plain objects inherit, so that
// row would fail if the product lookup took an inherited member for a product.
test.each<[string, string, object]>([
  ["a name of blanks", "", { name: "  ", accessLevel: "PRIVATE" }],
  ["a second list of the same name", "", { name: "Home", accessLevel: "PRIVATE" }],
  ["a product that isn't sold", "/items/add", { itemsList: [{ skuConfig: "toString" }] }],
  ["no products", "/items/add", { itemsList: [] }],
  ["an unknown list", "/items/add", { itemsList: [item(1)], wishlistCodes: ["x"] }],
  ["an unknown access level", "", { name: "Trip", accessLevel: "FRIENDS" }],
])("%s is refused", async (_, path, body) => {
  await create("Home");
  const { status, data } = await post(path, body);
  // Some rows end in 400 and others in 404, so only the lower bound is checked. The empty Home
  // afterwards shows that nothing was changed on the way.
  expect(status).toBeGreaterThanOrEqual(400);
  expect(data.error).toMatch(/\w/);
  expect(await contents()).toEqual({ Home: [] });
});
