/*
 * Keeps customers' wishlists in memory and serves them to their owners and, by link, to others.
 * Owners are stored for each visitor and customer id; a list's place in its owner's array decides
 * which is the default. The routes that change something go through change, which finds the owner,
 * lets the action alter the lists in place and answers with all of them. Input is read by small
 * helpers that throw a refusal, so most actions call these before they touch a list. The link
 * route finds lists by token instead of by owner.
 */
import { randomUUID } from "node:crypto";
import type { CustomerData } from "../src/marketplace/WhoamiData";
import type {
  SharedWishlistPage,
  WishlistAccessType,
  WishlistData,
  WishlistItemRef,
  WishlistItemsPage,
} from "../src/wishlist/WishlistService";
import { hitOf } from "./catalog/hits";
import { findProduct } from "./catalog/products";
import { customerOf } from "./customer";
import {
  badRequest,
  type Call,
  type Fields,
  isRecord,
  json,
  notFound,
  Refusal,
  type Routes,
  readFields,
} from "./http";
import { campaignBanner, page, productRow, section } from "./pages/pieces";
import { perVisitor } from "./visits";
import type { Words } from "./words";

const mostLists = 20;
const mostItems = 200;
const longestName = 40;
/**
 * A larger page_size is cut down to this, not refused.
 */
const largestPage = 50;

interface Wishlist {
  /**
   * Names the list in its owner's requests. It is searched among that owner's lists only, unlike
   * the token, which is looked up across owners.
   */
  code: string;
  name: string;
  access: WishlistAccessType;
  /** Part of the link that it is shared by: who knows it can open a public list. */
  token: string;
  /** The newest first. */
  items: WishlistItemRef[];
  /**
   * Leads back to the customer, so that a shared page can show the first name. It also means that
   * list and owner hold each other, which is why shared keeps only weak references.
   */
  owner: Owner;
}

interface Owner {
  customer: CustomerData;
  /** The first is the default one. */
  lists: Wishlist[];
}

/** For as long as their owners are remembered. */
const shared = new Map<string, WeakRef<Wishlist>>();

/**
 * Within one visit each customer id has its own lists, so signing in with another account shows
 * that account's lists.
 */
const owners = perVisitor(() => new Map<CustomerData["id"], Owner>());

function ownerOf(call: Call): Owner {
  const customer = customerOf(call);
  const owner = owners(call).get(customer.id) ?? { customer, lists: [] };
  // Renewed at each call, so a shared page shows the customer's data as of the owner's latest
  // request.
  owner.customer = customer;
  owners(call).set(customer.id, owner);
  return owner;
}

/**
 * Adds a list at the end, which makes it the default if it is the first. It checks neither name
 * nor number of lists: callers do that beforehand.
 */
function open(
  owner: Owner,
  name: string,
  access: WishlistAccessType = "PRIVATE",
  token: string = randomUUID(),
) {
  const list: Wishlist = { code: randomUUID().slice(0, 8), name, access, token, items: [], owner };
  owner.lists.push(list);
  shared.set(token, new WeakRef(list));
  return list;
}

/** Other customers', whose links can be tried at once: the first is public, the second private. */
const noura: Owner = { customer: { firstName: "Noura" }, lists: [] };
const refOf = (sku: string): WishlistItemRef => ({ skuConfig: sku, sku, offerCode: `o${sku.toLowerCase()}` });
// Sets the items directly, without put. The numbers go up in steps of 17, from Z00020V over
// Z00037V to Z00394V, and 23 products fill three pages of the usual ten.
open(noura, "Noura's new home", "PUBLIC", "nouras-new-home").items = Array.from({ length: 23 }, (_, index) =>
  refOf(`Z${String(index * 17 + 20).padStart(5, "0")}V`),
);
open(noura, "Surprises", "PRIVATE", "nouras-surprises");

const refused = (en: string, ar: string) => new Refusal(400, { en, ar });

/**
 * Takes an array of strings and nothing else; a missing value is refused too, so a caller with an
 * optional field has to test for undefined first.
 */
const codesIn = (value: unknown): string[] => {
  if (!Array.isArray(value) || value.some((code) => typeof code !== "string")) throw badRequest();
  return value;
};

/**
 * Searches only this owner's lists, so the code of someone else's list is answered like one that
 * doesn't exist.
 */
function listIn({ lists }: Owner, code: unknown): Wishlist {
  const list = lists.find((one) => one.code === code);
  if (!list) throw notFound();
  return list;
}

/**
 * Reads all products before the caller changes a list: one unknown product refuses the whole
 * request. The result uses the catalog's own codes, not the text that was sent.
 */
function itemsIn({ itemsList }: Fields): WishlistItemRef[] {
  if (!Array.isArray(itemsList) || itemsList.length === 0) throw badRequest();
  return itemsList.map((item) => {
    const { skuConfig, sku, offerCode } = isRecord(item) ? item : {};
    const product = findProduct(String(skuConfig));
    if (!product) throw notFound();
    /** A size or another seller's offer, as long as it is one of this product. */
    const own = (code: unknown, fallback: string) =>
      typeof code === "string" && findProduct(code) === product ? code : fallback;
    return { skuConfig: product.sku, sku: own(sku, product.sku), offerCode: own(offerCode, product.offer) };
  });
}

/**
 * Compares by skuConfig alone, so another size or offer of the same product counts as the same
 * entry.
 */
const without = (list: Wishlist, gone: readonly WishlistItemRef[]) =>
  list.items.filter(({ skuConfig }) => !gone.some((item) => item.skuConfig === skuConfig));

/**
 * Puts the items at the front and drops their older entries, so adding a product in another size
 * replaces the first. The old entries are taken out before counting: a full list of 200 can take a
 * product that it already holds, as 199 + 1 is still 200. A refusal comes before the list is
 * changed.
 */
function put(list: Wishlist, items: readonly WishlistItemRef[]): void {
  const kept = without(list, items);
  if (kept.length + items.length > mostItems) {
    throw refused(
      `"${list.name}" is full: a list holds up to ${mostItems} products.`,
      `قائمة "${list.name}" ممتلئة: تتسع القائمة لما يصل إلى ${mostItems} منتج.`,
    );
  }
  list.items = [...items, ...kept];
}

/**
 * The list must already be among the owner's lists; otherwise indexOf gives -1 and splice would
 * take out the last one.
 */
function makeDefault({ lists }: Owner, list: Wishlist): void {
  lists.splice(lists.indexOf(list), 1);
  lists.unshift(list);
}

/**
 * Length and likeness are judged after trimming, so "Home " collides with "Home", while "home"
 * doesn't. An update passes the list itself as own, so that it may keep its name.
 */
function nameIn({ name }: Fields, { lists }: Owner, own?: Wishlist): string {
  const text = typeof name === "string" ? name.trim() : "";
  if (!text) throw refused("Give your list a name.", "اختر اسمًا لقائمتك.");
  if (text.length > longestName) {
    throw refused(
      `A name has up to ${longestName} characters.`,
      `يتكون الاسم من ${longestName} حرفًا على الأكثر.`,
    );
  }
  if (lists.some((list) => list !== own && list.name === text)) {
    throw refused("You already have a list of that name.", "لديك قائمة بهذا الاسم بالفعل.");
  }
  return text;
}

function accessIn({ accessLevel }: Fields): WishlistAccessType {
  // Takes either case. A missing level becomes "UNDEFINED" and is refused like any other unknown
  // word.
  const access = String(accessLevel).toUpperCase();
  if (access !== "PUBLIC" && access !== "PRIVATE") throw badRequest();
  return access;
}

const firstName: Words = { en: "My wishlist", ar: "قائمة أمنياتي" };

const answerOf = (call: Call, { lists }: Owner) =>
  json({
    wishlists: lists.map(({ code, name, access, items, token }, index) => ({
      wishlistCode: code,
      wishlistName: name,
      isDefault: index === 0,
      accessLevel: access,
      items,
      sharableLink: token,
    })),
    cms: page("/wishlist-empty", [
      section([
        productRow(call, { en: "What others wish for", ar: "ما يتمناه الآخرون" }, "/bestsellers?limit=12"),
      ]),
    ]),
  } satisfies WishlistData);

/** Changes the customer's lists and answers with all of them. */
const change = (act: (owner: Owner, fields: Fields, call: Call) => void) => (call: Call) => {
  const owner = ownerOf(call);
  // The action alters the owner in place, so the answer below already shows the change. If it
  // throws, no lists are sent.
  act(owner, readFields(call), call);
  return answerOf(call, owner);
};

/**
 * Cuts one page out of a list, for its owner and for visitors by link alike. Page 2 of size 10
 * starts at index 10. A page beyond the end is empty, not an error.
 */
function pageOf({ items }: Wishlist, call: Call): WishlistItemsPage {
  const number = (key: string, fallback: number, most: number) => {
    // Only a missing value takes the fallback: an empty one becomes 0 and is refused.
    const value = Number(call.query.get(key) ?? fallback);
    if (!Number.isInteger(value) || value < 1) throw badRequest();
    return Math.min(value, most);
  };
  const size = number("page_size", 10, largestPage);
  const start = (number("page_number", 1, Number.MAX_SAFE_INTEGER) - 1) * size;
  return {
    items: items.slice(start, start + size).flatMap(({ skuConfig, sku, offerCode }, index) => {
      // A product that the catalog no longer knows is skipped. The page is then shorter than its
      // size, while the totals below still count the entry.
      const product = findProduct(skuConfig);
      if (!product) return [];
      // Leaves the advertising fields out of the entry. The position passed on counts through the
      // whole list, not from the start of the page.
      const { is_ad, view_urls, click_urls, ...hit } = hitOf(product, call, start + index);
      // What comes in sizes needs one first.
      const show_wishlist_atc = product.sizes.length === 0 || sku !== product.sku;
      return [{ ...hit, sku, offer_code: offerCode, show_wishlist_atc }];
    }),
    totalItemsCount: items.length,
    totalNumberOfPages: Math.ceil(items.length / size),
    bannerPage: page("/wishlist", [
      section([
        { type: "bannerModuleStrip", banners: [campaignBanner("free-delivery", "strip", call, "wishlist")] },
      ]),
    ]),
  };
}

/** Puts a product on the customer's default list, and opens one for the first. */
export function addToWishlist(call: Call, item: WishlistItemRef): void {
  const owner = ownerOf(call);
  put(owner.lists[0] ?? open(owner, firstName[call.language]), [item]);
}

const api = "/_svc/mp-wishlist-api";

export const routes: Routes = {
  [`GET ${api}/wishlist/v2`]: (call) => answerOf(call, ownerOf(call)),

  [`POST ${api}/wishlist/v2`]: change((owner, fields) => {
    // At 20 lists another one is refused before its name is even read.
    if (owner.lists.length >= mostLists) {
      throw refused(
        `You can keep up to ${mostLists} lists.`,
        `يمكنك الاحتفاظ بما يصل إلى ${mostLists} قائمة.`,
      );
    }
    // Name and access are worked out before open is called, so a refused value leaves no half-made
    // list behind.
    const list = open(owner, nameIn(fields, owner), accessIn(fields));
    if (fields.isDefault === true) makeDefault(owner, list);
  }),

  [`POST ${api}/wishlist/v2/items/add`]: change((owner, fields, { language }) => {
    const items = itemsIn(fields);
    const codes = fields.wishlistCodes === undefined ? [] : codesIn(fields.wishlistCodes);
    // All codes are looked up before the first list is changed: one unknown code refuses the
    // request with nothing added.
    const lists = codes.map((code) => listIn(owner, code));
    // No codes, or an empty array, means the default list, which is opened here if the customer
    // has none.
    if (lists.length === 0) lists.push(owner.lists[0] ?? open(owner, firstName[language]));
    for (const list of lists) put(list, items);
  }),

  [`POST ${api}/wishlist/v2/items/remove`]: change((owner, fields) => {
    const items = itemsIn(fields);
    for (const code of codesIn(fields.wishlistCodes)) {
      const list = listIn(owner, code);
      list.items = without(list, items);
    }
  }),

  [`POST ${api}/wishlist/v2/items/move`]: change((owner, fields) => {
    const items = itemsIn(fields);
    // With Home and Trip wanted and Gifts left, a product in Home and Gifts ends up in Home and
    // Trip. A list named on both sides counts as wanted and keeps the product.
    const wanted = codesIn(fields.destWishlistCodes).map((code) => listIn(owner, code));
    const left = codesIn(fields.sourceWishlistCodes).map((code) => listIn(owner, code));
    // Where it stands already it keeps its place.
    for (const list of wanted) if (without(list, items).length === list.items.length) put(list, items);
    for (const list of left) if (!wanted.includes(list)) list.items = without(list, items);
  }),

  [`POST ${api}/wishlist/v2/clear`]: change((owner, { wishlistCode }) => {
    listIn(owner, wishlistCode).items = [];
  }),

  [`POST ${api}/wishlist/v2/update`]: change((owner, fields, { query }) => {
    const list = listIn(owner, query.get("wishlist_code"));
    list.name = nameIn(fields, owner, list);
    list.access = accessIn(fields);
    if (fields.isDefault === true) makeDefault(owner, list);
  }),

  [`POST ${api}/wishlist/v2/delete`]: change((owner, { wishlistCodes }) => {
    // The codes are all resolved first, then the lists go one by one. The default is the first of
    // the array, so another list has to be made the default before it can be deleted.
    for (const list of codesIn(wishlistCodes).map((code) => listIn(owner, code))) {
      if (list === owner.lists[0]) {
        throw refused("Your default list can't be deleted.", "لا يمكن حذف قائمتك الأساسية.");
      }
      owner.lists.splice(owner.lists.indexOf(list), 1);
      // Ends the link at once; the weak reference alone would work until the list is collected.
      shared.delete(list.token);
    }
  }),

  [`GET ${api}/wishlist/items`]: (call) => {
    const owner = ownerOf(call);
    const code = call.query.get("wishlist_code");
    // Without a code the default list is shown. A customer with no lists passes undefined, which
    // matches none, and gets "not found".
    return json(pageOf(code ? listIn(owner, code) : listIn(owner, owner.lists[0]?.code), call));
  },

  [`GET ${api}/link/*`]: (call) => {
    // The sample lists are tried first. For the others a token that was never given out, a deleted
    // list and a collected one all end in undefined, and so in "not found".
    const list = noura.lists.find(({ token }) => token === call.rest) ?? shared.get(call.rest)?.deref();
    if (!list) throw notFound();
    // Read at each opening, so a change of access works on links already given out. It holds for
    // the owner as well, who reads a private list through the items route.
    if (list.access === "PRIVATE") throw refused("This list is private.", "هذه القائمة خاصة.");
    return json({
      ...pageOf(list, call),
      wishlistName: list.name,
      wishlistCode: list.code,
      username: list.owner.customer.firstName ?? "",
    } satisfies SharedWishlistPage);
  },
};
