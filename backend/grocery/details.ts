/*
 * Builds the sheet of one grocery product: price, size, freshness, labels and the other packs and
 * batches to choose from. `groceryDetails` finds the goods from the request, `offerOf` prices
 * them, and `variantOf` does the same for each alternative and adds a price per unit. Prices
 * depend on the country and on whether the caller is a member.
 */
import type { GroceryProductDetailData } from "../../marketplaces/daily/product/GroceryProductDetailData";
import { fils, priceWords } from "../cart/money";
import { brands } from "../catalog/brands";
import { type Product, packsOf } from "../catalog/products";
import { sizeWords } from "../catalog/sizes";
import { dayIn } from "../catalog/times";
import { type Call, type Fields, notFound } from "../http";
import { isMember } from "../membership/members";
import { speakTo } from "../pages/pieces";
import { productKeys } from "../pictures/products";
import { traitsOf } from "./choices";
import {
  batchesOf,
  codesOf,
  type Goods,
  goodsOf,
  isSame,
  memberPriceOf,
  mostOf,
  pricesOf,
  sizeOf,
} from "./goods";

/** Days that each kind keeps at home. */
const keeps: Record<string, number> = { fruit: 4, vegetables: 5, dairy: 9, bakery: 2, meat: 3 };

/**
 * How many of the small unit make the one that prices are compared in. Units not listed are
 * compared per piece.
 */
const wholes: Record<string, [size: number, unit: string]> = { g: [1000, "kg"], ml: [1000, "L"] };

/** "AED 6.25 / L", so that packs can be compared. */
function unitPriceOf({ size }: Product, price: number, { country, language }: Call): string {
  // Reads the English size whatever the language, since the pattern knows only its form. "6 × 330
  // ml" gives 6, 330 and "ml"; "500 g" has no pack count and falls back to 1.
  const [, packs = "1", amount = "1", unit = ""] = /^(?:(\d+) × )?([\d.]+) (\w+)/.exec(size?.en ?? "") ?? [];
  // Drops the plural, so "6 rolls" is priced per "roll".
  const [whole, name] = wholes[unit] ?? [1, unit.replace(/s$/, "")];
  // For 6 × 330 ml at 990 fils: 990 × 1000 / 1980 = 500 fils a litre.
  const each = (fils(price) * whole) / (Number(packs) * Number(amount));
  return `${priceWords(Math.round(each), country)[language]} / ${sizeWords(name)[language]}`;
}

/**
 * Without a lower price there is no deal at all. The percentage is rounded down so that it never
 * promises too much: 8 down to 7 is 12.5, shown as 12.
 */
function offerOf(goods: Goods, call: Call) {
  const { price, now } = pricesOf(goods, call.country, isMember(call));
  const { pskuCode, expiryLevel } = codesOf(goods);
  return {
    psku_code: pskuCode,
    expiry_level: expiryLevel,
    max_qty: mostOf(goods),
    price,
    deal:
      now < price ? { deal_price: now, discount_percentage: Math.floor((1 - now / price) * 100) } : undefined,
  };
}

function variantOf(goods: Goods, call: Call) {
  const { now } = pricesOf(goods, call.country, isMember(call));
  return {
    ...offerOf(goods, call),
    variant_value: sizeOf(goods, call),
    cost_per_unit: unitPriceOf(goods.product, now, call),
  };
}

/** What a product's sheet shows, of the pack and the batch that it is opened for. */
export function groceryDetails(fields: Fields, call: Call): GroceryProductDetailData {
  const { sku, psku_code, expiry_level } = fields;
  if (!sku && !psku_code) throw notFound();
  // The code of the exact pack wins over the plain `sku`.
  const goods = goodsOf(psku_code ?? sku, expiry_level);
  const { product, isSoon } = goods;
  const { language, country } = call;
  const say = speakTo(call);
  const brand = brands[product.brand]?.[language] ?? "";
  const batches = packsOf(product).flatMap(batchesOf);
  // The goods that the sheet was opened for have to be among the choices, so they go first if the
  // batches don't include them. A list of one is no choice and is left out of the answer.
  const all = batches.some((one) => isSame(one, goods)) ? batches : [goods, ...batches];
  // Undefined for kinds that aren't in `keeps`; the freshness pill and the "Keeps" row are then
  // left out.
  const days = keeps[product.category.code];
  // What expires soon lasts until today, whatever its kind usually keeps.
  const until = dayIn(isSoon ? 0 : (days ?? 0), call);
  return {
    ...offerOf(goods, call),
    sku: product.sku,
    name: product.name[language],
    brand,
    // A member pays it anyway.
    zarnone_price: isMember(call) ? undefined : memberPriceOf(goods, country),
    image_keys: productKeys(product.sku),
    long_description: say(
      `<p>${brand} chooses each one with care. We check it again before it leaves, pack it cool where it has to stay cool, and take it back at the door if anything is wrong with it.</p>`,
      `<p>تختار ${brand} كل حبة بعناية. نفحصها مرة أخرى قبل خروجها، ونعبّئها مبردة إن لزم، ونستعيدها عند الباب إن لم تعجبك.</p>`,
    ),
    pills: [
      ...(days ? [{ value: say(`Fresh until ${until}`, `طازج حتى ${until}`) }] : []),
      ...traitsOf(goods, country).map((words) => ({ value: words[language] })),
    ],
    specifications: [
      { name: say("Brand", "العلامة التجارية"), value: brand },
      { name: say("Size", "الحجم"), value: product.size?.[language] ?? "" },
      { name: say("Aisle", "القسم"), value: product.category.name[language] },
      ...(days ? [{ name: say("Keeps", "يُحفظ"), value: say("In the fridge", "في الثلاجة") }] : []),
    ],
    ...(all.length > 1 && { variants: all.map((one) => variantOf(one, call)) }),
  };
}
