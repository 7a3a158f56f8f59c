/*
 * Turns one batch of a grocery product into its tile by laying the grocer's own fields over those
 * of the general catalogue.
 */
import { hitOf } from "../catalog/hits";
import { packsOf } from "../catalog/products";
import type { Call } from "../http";
import { isMember } from "../membership/members";
import { speakTo } from "../pages/pieces";
import { codesOf, type Goods, memberPriceOf, mostOf, pricesOf } from "./goods";

/** A tile of the grocer's. */
export function groceryHitOf(goods: Goods, call: Call, position = 0) {
  const { country, language } = call;
  const { product, isSoon } = goods;
  const isIn = isMember(call);
  // With a price of 10 and 8 to pay now, sale_price and deal_price are both 8; when the two are
  // equal, sale_price is null and there is no deal.
  const { price, now } = pricesOf(goods, country, isIn);
  const { pskuCode, expiryLevel } = codesOf(goods);
  const packs = packsOf(product);
  const say = speakTo(call);
  // The general tile is spread first, so that the fields below win where both have one.
  return {
    ...hitOf(product, call, position),
    psku_code: pskuCode,
    ...(isSoon && { expiry_level: expiryLevel, expiry_tag: say("Expires soon", "ينتهي قريبًا") }),
    max_qty: mostOf(goods),
    price,
    sale_price: now < price ? now : null,
    deal: now < price ? { deal_price: now } : undefined,
    zarnone_price: isIn ? undefined : memberPriceOf(goods, country),
    ...(packs.length > 1 && { variants: packs.map(({ size }) => ({ variant_value: size?.[language] })) }),
  };
}
