/*
 * Turns a catalog product into the record a shop tile is drawn from, for one customer's country,
 * language and marketplace. The tile builder near the end takes the country's price and gathers
 * the delivery promise, nudges, deal tag, faster alternatives and badges from the helpers above
 * it. The promise adds travel time to handling time, unless the host or marketplace settles the
 * wording first. Several traits are drawn from chance under a key of the sku and a label, so
 * changing a label redraws that trait across the catalog.
 */
import { momentOf } from "../clock";
import { nearestPlace, toDegrees } from "../geography";
import { isFirstGeneration } from "../grocery/first/isFirstGeneration";
import { isSubscribable, discountOf as subscriberDiscount } from "../grocery/first/subscriptions/offer";
import { afterNight, slotsIn } from "../grocery/slots";
import type { Call } from "../http";
import { isMember } from "../membership/members";
import { modelOf } from "../models";
import { productKeys } from "../pictures/products";
import type { Words } from "../words";
import { brands } from "./brands";
import { chance } from "./chance";
import { discountOf, isBestseller } from "./find";
import { hurriedOfferOf, leastOf, mostOf } from "./offers";
import { coloursOf, type Product } from "./products";
import { dayIn, dayOf } from "./times";

/**
 * Headers and host may be left out. Without the headers no travel day is added.
 */
type Asker = Pick<Call, "country" | "language" | "marketplace" | "visit"> &
  Partial<Pick<Call, "headers" | "host">>;

/** Goods leave from the country's largest city; an address in another waits a day longer. */
function travelDays({ country, headers = {} }: Asker): number {
  // A missing header becomes NaN, which is falsy, so a customer without coordinates is treated
  // like one in the largest city.
  const [lat, lng] = [Number(headers["x-lat"]), Number(headers["x-lng"])];
  return lat && lng && nearestPlace(country, toDegrees({ lat, lng })).place.city > 0 ? 1 : 0;
}

/** The day of the next bag that holds such groceries, in the first generation of their shop. */
function bagDay({ category }: Product, asker: Asker): string {
  const slots = slotsIn(asker.country).filter(({ isAutoCheckout }) => !isAutoCheckout);
  // Only children of the fresh category may take the first slot left; other groceries wait for the
  // first one that afterNight lets through.
  const [slot] = category.parent?.code === "fresh" ? slots : afterNight(slots);
  return dayOf(momentOf(`${slot?.deliveryDate}T12:00`, asker.country), asker);
}

/** When it would come, in the shop's own words: the quick shop counts in minutes. */
export function promiseOf(product: Product, asker: Asker): string {
  const { marketplace, language, host = "" } = asker;
  // This comes before the marketplace is looked at, so on a first-generation host even goods of
  // the quick shop are promised by bag day.
  if (isFirstGeneration({ host })) return bagDay(product, asker);
  return marketplace === "zarninstant"
    ? { en: "in 15 minutes", ar: "خلال 15 دقيقة" }[language]
    : dayIn(marketplace === "daily" ? 0 : daysUntil(product, asker), asker);
}

/** Days until a product of the main shop is at the customer's. Members needn't wait as long. */
export function daysUntil(product: Product, asker: Asker): number {
  const days = deliveryDays(product) + travelDays(asker);
  // Membership takes a day off only above one, so it never turns tomorrow into today. Handling of
  // 1 day plus 1 of travel is 2, and a member gets 1; a total of 1 stays 1.
  return days > 1 && isMember(asker) ? days - 1 : days;
}

/** Days until delivery: express goods come tomorrow, a seller's own parcels take longer. */
function deliveryDays({ flags, sku }: Product): number {
  // These flags are tested before fbz on purpose: a hurried offer keeps fbz and gains dartex, and
  // must land here to come in 0 or 1 days.
  if (flags.includes("instant") || flags.includes("dartex")) return chance(`${sku}:days`) < 0.4 ? 0 : 1;
  if (flags.includes("fbz")) return 1;
  // Copies held by other sellers lose their fbz flag and end up here. A draw of 0.5 gives 2 + 2 =
  // 4 days, and a global product then takes 10.
  return 2 + Math.floor(chance(`${sku}:days`) * 4) + (flags.includes("global") ? 6 : 0);
}

/**
 * The place in this list is part of the key each nudge is drawn with, so inserting or reordering
 * entries changes which products show them.
 */
const nudges: readonly Words[] = [
  { en: "Lowest price in 30 days", ar: "أقل سعر منذ 30 يومًا" },
  { en: "Selling out fast", ar: "ينفد بسرعة" },
  { en: "200+ sold recently", ar: "بيع أكثر من 200 مؤخرًا" },
  { en: "Free returns", ar: "إرجاع مجاني" },
];

/**
 * Each nudge is drawn on its own and the first two in list order stay. If the first, third and
 * fourth are drawn, the fourth is dropped.
 */
export const nudgesOf = ({ sku }: Product, { language }: Asker) =>
  nudges
    .filter((_, index) => chance(`${sku}:nudge${index}`) < 0.3)
    .slice(0, 2)
    .map((words) => ({ text: words[language] }));

/**
 * A discount of exactly 30 earns the tag; at 29 the result is undefined and the tile has none.
 */
export const dealTagOf = (product: Product, { country, language }: Asker) =>
  discountOf(product, country) >= 30
    ? { text: { en: "Big deal", ar: "عرض كبير" }[language], tag_color: "#CF3340", tag_text_color: "#FFFFFF" }
    : undefined;

function groupsOf(product: Product, { language }: Asker) {
  // A single colour is no choice, so the list stays empty until there are two.
  const count = coloursOf(product).length;
  return count > 1
    ? [{ count, group_title: { en: "colours", ar: count === 2 ? "لون" : "ألوان" }[language] }]
    : [];
}

/**
 * The offer code is what tells sellers apart here: a copy shares slug and sku with the product and
 * differs only in a suffix such as .1.
 */
export const pathOf = ({ slug, sku, offer }: Product): string => `/${slug}/${sku}/p/?o=${offer}`;

/**
 * The bracketed time marks stay in the address as literal text; nothing here fills them in.
 */
const pixel = (kind: string, sku: string) =>
  `https://ads.zarn.example/pixel/${kind}?item=${sku}&from=[STARTTIME]&to=[ENDTIME]`;

/** The same goods from the quick shop, or faster by the shop's own riders. */
function alternativesOf(product: Product, { country, language }: Asker) {
  const { sku, flags } = product;
  // The product is a parameter because the two alternatives are priced differently: instant at the
  // product's own price, dartex at that of the hurried offer.
  const said = ({ price }: Product, words: Words) => ({
    price: price[country].price,
    sale_price: price[country].salePrice ?? null,
    estimation_text: words[language],
  });
  // Undefined when the riders can't take it, and spreading that adds no key. Otherwise it is the
  // last of the product's offers: with two copies, .1 and .2, it ends in .3.
  const hurried = hurriedOfferOf(product);
  return {
    ...(flags.includes("instant") && {
      instant: {
        ...said(product, { en: "in <b>15 minutes</b>", ar: "خلال <b>15 دقيقة</b>" }),
        sku,
        link_url: `https://quickos.zarn.example/now-product/${sku}`,
      },
    }),
    ...(hurried && {
      dartex: {
        ...said(hurried, { en: "<b>today</b>", ar: "<b>اليوم</b>" }),
        sku_config: sku,
        offer_code: hurried.offer,
      },
    }),
  };
}

/** What the grocer's signs say about a shelf, and about every third product of it. */
const badgesByShelf: Record<string, readonly string[]> = {
  fruit: ["fresh", "vegan", "organic"],
  vegetables: ["fresh", "vegan", "local"],
  dairy: ["vegetarian", "gluten_free", "local"],
  bakery: ["fresh", "vegetarian", "local"],
  meat: ["fresh", "keto", "frozen"],
  staples: ["vegan", "gluten_free", "organic"],
  snacks: ["vegetarian", "dairy_free"],
};

/**
 * Drawn by badge name, so reordering a shelf's list only changes which two survive the cut. A
 * shelf without an entry gets no badges.
 */
const badgesOf = ({ sku, category }: Product): string[] =>
  (badgesByShelf[category.code] ?? []).filter((badge) => chance(`${sku}:${badge}`) < 0.35).slice(0, 2);

/** A product as a tile of any shop reads it. */
export function hitOf(product: Product, asker: Asker, position = 0) {
  const { country, language, marketplace } = asker;
  const { sku, offer, slug, flags, stock, size } = product;
  const { price, salePrice } = product.price[country];
  // Only goods in the main marketplace can be ads; the pixels are added together with the mark.
  const isAd = product.shelf === "goods" && marketplace === "zarn" && chance(`${sku}:ad`) < 0.04;
  // The least quantity is capped by the most a customer may have: with a least of 2 and a stock of
  // 1 it is 1, and with no stock 0. Later spreads add keys for some marketplaces only, daily
  // getting both of the last two groups and zarninstant just the second. A discount of 0 becomes
  // undefined, while a missing sale price is null.
  return {
    sku,
    sku_config: sku,
    offer_code: offer,
    url: slug,
    name: product.name[language],
    brand: brands[product.brand]?.[language],
    brand_code: product.brand,
    image_key: productKeys(sku)[0],
    // What is worn is seen from all sides.
    image_keys: productKeys(sku).slice(0, product.sizes.length > 0 ? undefined : 1),
    groups: groupsOf(product, asker),
    price,
    sale_price: salePrice ?? null,
    flags,
    is_buyable: stock > 0,
    max_qty: Math.min(stock, 12),
    stock_minimum_quantity: Math.min(leastOf(product), mostOf(product)),
    product_rating: { value: product.rating, count: product.ratings },
    is_bestseller: isBestseller(product),
    show_3d: modelOf(product) !== undefined,
    nudges: nudgesOf(product, asker),
    deal_tag: dealTagOf(product, asker),
    estimated_delivery_date: promiseOf(product, asker),
    position,
    index: position,
    ...(isAd ? { is_ad: true, view_urls: [pixel("view", sku)], click_urls: [pixel("click", sku)] } : {}),
    ...alternativesOf(product, asker),
    ...(marketplace === "daily" && {
      estimated_delivery: promiseOf(product, asker),
      plp_specifications: { "Item Count": size?.[language] },
      sub_discount: isSubscribable(product) ? subscriberDiscount(product, asker) : undefined,
    }),
    ...(marketplace === "daily" || marketplace === "zarninstant"
      ? {
          psku_code: `p${sku}`,
          stock,
          badges: badgesOf(product),
          title: product.name[language],
          size_info: size?.[language],
          discountPercent: discountOf(product, country) || undefined,
          deal: salePrice ? { deal_price: salePrice } : undefined,
          not_buyable_reason: stock > 0 ? undefined : { en: "Sold out", ar: "نفدت الكمية" }[language],
          isCustomizable: false,
        }
      : {}),
  };
}

/**
 * Follows whatever the function returns, so a field added or removed there changes this type too.
 */
export type Hit = ReturnType<typeof hitOf>;
