/*
 * Serves deals: mega and hero tiles, flash deals that change with the hour, and tiles of
 * bestsellers. Deals start in bargains, which filters, orders and cuts the goods; dealOf, flashOf
 * or heroProducts then shapes each one for the visitor's language and country, and inColumns
 * groups those of the POST routes. Nothing is stored here between requests: the state of a flash
 * deal follows from the clock and its place in the list.
 */
import type { BestsellerTile } from "../../marketplaces/instant/catalog/InstantCatalogService";
import type { DealColumns, DealSlot, FlashDeal } from "../../src/cms/deals/deals";
import type { HeroProduct } from "../../src/cms/products/CustomProductListModule";
import { brands } from "../catalog/brands";
import { chance } from "../catalog/chance";
import { discountOf, mixedGoods } from "../catalog/find";
import { pathOf } from "../catalog/hits";
import { categories, type Product, products } from "../catalog/products";
import { isoTime } from "../catalog/times";
import { type Call, json, type Routes } from "../http";
import { instantHitOf } from "../instant/hits";
import { cdn } from "../pictures/addresses";
import { productKeys } from "../pictures/products";
import { type Asker, gapt } from "./pieces";

const hour = 3_600_000;

/** Goods with a real discount that can be had, in an order of the day. */
function bargains({ country }: Asker, least: number, many: number, seed: string): Product[] {
  // The least discount is a percentage. Goods with 4 or fewer left stay out, and filter gives a
  // new array, so the sort below leaves the shared products in their order.
  const goods = products.filter(
    (product) => product.shelf === "goods" && product.stock > 4 && discountOf(product, country) >= least,
  );
  // The seed is part of each sort key, so lists with different seeds need not open with the same
  // goods. The cut comes last: mixedGoods works on all candidates rather than on the first few.
  return mixedGoods(goods.sort((one, other) => chance(one.sku + seed) - chance(other.sku + seed))).slice(
    0,
    many,
  );
}

/**
 * Fills one column after another, so the order of the deals is kept. Five deals at 2 per column
 * make ceil(2.5) = 3 columns, the last with one deal; no deals make no columns.
 */
const inColumns = <Deal>(deals: Deal[], perColumn: number): DealColumns<Deal> => ({
  columns: Array.from({ length: Math.ceil(deals.length / perColumn) }, (_, column) =>
    deals.slice(column * perColumn, (column + 1) * perColumn),
  ),
});

const pictureOf = ({ sku }: Product, kind: "deal" | "sq") => `${cdn}/${kind}/${productKeys(sku)[0]}.png`;

function dealOf(product: Product, asker: Asker, place: string): DealSlot {
  const { country, language } = asker;
  const { price, salePrice } = product.price[country];
  const off = discountOf(product, country);
  return {
    title: `${brands[product.brand]?.[language]} ${product.name[language]}`,
    imageUrl: pictureOf(product, "deal"),
    linkUrl: pathOf(product),
    label: { en: `${off}% off`, ar: `خصم ${off}%` }[language],
    callOutType: "sku",
    originalPrice: price,
    unitPrice: salePrice ?? price,
    priceColor: "#1D1E24",
    offerCode: product.offer,
    skuConfig: product.sku,
    flags: product.flags,
    gapt: gapt(`deal-${product.sku}`, place),
  };
}

/** Each deal goes through the same hours: two of sale, one sold out, one before the next sale. */
function flashOf(product: Product, index: number, asker: Asker, now: number): FlashDeal {
  const { country, language } = asker;
  // The default fills in a missing sale price, so the fields for display and for tracking below
  // carry both prices.
  const { price, salePrice = price } = product.price[country];
  // Clocks differ and countdowns end a moment early: who asks then gets the new hour already.
  const thisHour = Math.floor((now + 2000) / hour);
  // Neighbours are one step apart in the cycle. When thisHour divides by 4, places 0 to 3 are
  // live, live, sold-out and locked; an hour later they are live, sold-out, locked and live. The
  // remainder stays within 0 to 3, so the fallback is not taken.
  const state = (["live", "live", "sold-out", "locked"] as const)[(thisHour + index) % 4] ?? "live";
  const off = discountOf(product, country);
  const messages = {
    locked: { en: "Opens in", ar: "يبدأ خلال" },
    "sold-out": { en: "All gone", ar: "نفدت الكمية" },
  };
  // The stock is told during a sale alone, and when fewer than 20 are left. Locked turns live at
  // the next step of the cycle, so its countdown ends at the start of the next hour. A live deal
  // gets no message, as messages has no entry for it.
  return {
    linkUrl: pathOf(product),
    label: {
      text: { en: `${off}% off`, ar: `خصم ${off}%` }[language],
      bgColor: "#CF3340",
      fontColor: "#FFFFFF",
      fontWeight: "700",
    },
    title: { text: product.name[language] },
    productImage: { url: productKeys(product.sku)[0] ?? "", bgColor: product.ground },
    subText: { originalPrice: price, discountPrice: salePrice, fontColor: "#CF3340", fontWeight: "700" },
    ...(state === "live" && product.stock < 20
      ? { stock: { en: `${product.stock} left`, ar: `بقي ${product.stock}` }[language] }
      : {}),
    isQuickAtc: true,
    flags: product.flags,
    offerCode: product.offer,
    skuConfig: product.sku,
    trackingOriginalPrice: price,
    trackingUnitPrice: salePrice,
    overlay: {
      statusCode: state,
      ...(state === "locked" ? { countdownTimer: { endTime: isoTime((thisHour + 1) * hour) } } : {}),
      ...(state === "live"
        ? {}
        : { overlayMessage: { text: messages[state][language], fontColor: "#FFFFFF" } }),
      ...(state === "sold-out"
        ? {
            overlayLink: {
              text: { en: "See similar", ar: "منتجات مشابهة" }[language],
              bgColor: "#FFFFFF",
              fontColor: "#1D1E24",
            },
          }
        : {}),
    },
    gapt: gapt(`flash-${product.sku}`, "flash"),
  };
}

const flashStates = ["live", "locked", "sold-out"] as const;

/** What can be had comes first, what is gone last. */
const flashDeals = (asker: Asker): FlashDeal[] => {
  // Read once, so that all deals are judged by the same hour even if it turns while they are
  // built.
  const now = Date.now();
  // The index counts before the regrouping below, since it sets each deal's state. Eight deals
  // make four live, two locked and two sold-out, listed in that order.
  const deals = bargains(asker, 30, 8, "flash").map((product, index) => flashOf(product, index, asker, now));
  return flashStates.flatMap((state) => deals.filter(({ overlay }) => overlay?.statusCode === state));
};

export const heroProducts = (asker: Asker): HeroProduct[] =>
  bargains(asker, 25, 4, "heroes").map((product) => {
    const { price, salePrice } = product.price[asker.country];
    return {
      sku: product.sku,
      title: product.name[asker.language],
      imageUrl: pictureOf(product, "sq"),
      linkUrl: pathOf(product),
      originalPrice: price,
      unitPrice: salePrice ?? price,
      tag: {
        text: { en: "Today only", ar: "اليوم فقط" }[asker.language],
        bgColor: "#FFCF33",
        textColor: "#1D1E24",
      },
      gapt: gapt(`hero-${product.sku}`, "heroes"),
    };
  });

/** The best of some shelves, each on a tile of its own. */
function bestsellerTiles(call: Call): BestsellerTile[] {
  const shelves = ["fruit", "snacks", "drinks", "bakery", "cleaning"];
  return shelves.flatMap((code, index) => {
    const shelf = categories.get(code);
    // Compares with the category object itself, not its code. A code unknown to categories gives
    // undefined and is dropped on the next line, while index still counts it, so the other tiles
    // keep their number.
    const goods = products.filter(({ category, stock }) => category === shelf && stock > 0);
    if (!shelf) return [];
    return {
      title: shelf.name[call.language],
      skus: mixedGoods(goods.sort((one, other) => one.rank - other.rank))
        .slice(0, 7)
        .map((product, ix) => ({ ...instantHitOf(product, call), index: undefined, ix })),
      gapt: gapt(`best-${code}`, `${call.rest}-${index}`),
      linkUrl: `/${code}`,
    };
  });
}

/**
 * Up to 12 mega deals fill six columns of two, while hero and flash deals stand one to a column.
 */
export const routes: Routes = {
  "GET /_svc/catalog/bestseller/*": (call) => json({ tiles: bestsellerTiles(call) }),
  "POST /_svc/catalog/api/deals/mega": (call) =>
    json(
      inColumns(
        bargains(call, 30, 12, "mega").map((product) => dealOf(product, call, "mega")),
        2,
      ),
    ),
  "POST /_svc/catalog/api/deals/hero": (call) =>
    json(
      inColumns(
        bargains(call, 40, 8, "offers").map((product) => dealOf(product, call, "offers")),
        1,
      ),
    ),
  "POST /_svc/catalog/api/deals/flash": (call) => json(inColumns(flashDeals(call), 1)),
};
