/*
 * Turns the lines of a basket into the records that the app shows. A common product record is the
 * base, and bundles, gifts and ordinary lines each lay their own fields over it. One line can give
 * several records, because the gifts that come with a product follow it. Prices in the records are
 * in whole currency units, while the coupon is worked out in hundredths and converted back.
 */
import type { CartItemData } from "../../src/cart/CartData";
import { brands } from "../catalog/brands";
import { couponsOf, freebiesOf, termsOf } from "../catalog/detail";
import { promiseOf } from "../catalog/hits";
import { bundleOf, leastOf, mostOf } from "../catalog/offers";
import { plansOf } from "../catalog/plans";
import { findProduct, type Product } from "../catalog/products";
import type { Call } from "../http";
import { productKeys } from "../pictures/products";
import { type Line, sizeOf } from "./basket";
import { amountOf, fils } from "./money";

/**
 * Undefined both for a line without a plan and for a plan that the product isn't offered with. The
 * check after each cart change tells the two apart by looking at the line's plan first.
 */
export const planOf = ({ plan, product }: Pick<Line, "plan" | "product">, call: Call) =>
  plan
    ? plansOf(product, call)
        .flatMap(({ options }) => options ?? [])
        .find(({ offer_code }) => offer_code === plan)
    : undefined;

/**
 * The part that the product's own coupon takes off. A price of 19.99 is 1999 hundredths, 5% of it
 * rounds to 100, and 1899 are left.
 */
const couponShare = 0.05;

/** What one of a line costs by itself, in hundredths, with the product's own coupon if it is used. */
export const priceOf = ({ seen, hasCoupon }: Pick<Line, "seen" | "hasCoupon">): number =>
  fils(seen.price) - (hasCoupon ? Math.round(fils(seen.price) * couponShare) : 0);

function ownCoupon({ product, hasCoupon }: Line, call: Call): CartItemData["zuvira"] {
  const { zuvira_message: message } = termsOf(product, call);
  return message ? { state: hasCoupon ? "applied" : "available", message } : undefined;
}

function productRecord(product: Product, offerCode: string, call: Call): CartItemData {
  const { sku, sizes, flags, price } = product;
  const { country, language } = call;
  // An offer code that names no size gets the first one; a product without sizes keeps its plain
  // sku and name.
  const size = sizeOf(offerCode) ?? sizes[0];
  const { price: full, salePrice } = price[country];
  const name = product.name[language];
  const promise = promiseOf(product, call);
  const { warranty, is_returnable } = termsOf(product, call);
  return {
    offerCode,
    skuConfig: sku,
    sku: size ? `${sku}-${size}` : sku,
    brand: brands[product.brand]?.[language],
    title: size ? [name, size].join({ en: ", ", ar: "، " }[language]) : name,
    imageKey: productKeys(sku)[0],
    unitPrice: salePrice ?? full,
    originalPrice: salePrice ? full : undefined,
    flags,
    estimatedDelivery: { en: `Get it <b>${promise}</b>`, ar: `يصلك <b>${promise}</b>` }[language],
    warranty,
    isReturnable: is_returnable,
  };
}

/** What comes for nothing can't be changed by itself. */
export function giftRecord(product: Product, quantity: number, call: Call): CartItemData {
  const record = productRecord(product, product.offer, call);
  // The spread has to come first, as the fields after it replace the price and the flags. The
  // former price stays visible as the original one.
  return {
    ...record,
    quantity,
    unitPrice: 0,
    originalPrice: record.originalPrice ?? record.unitPrice,
    isFreebie: true,
    flags: ["hide_controls"],
    status: "reserved",
  };
}

/** A present travels with what it comes for. */
export const alongWith = (giver: CartItemData | undefined, gifts: readonly CartItemData[]): CartItemData[] =>
  gifts.map((gift) => ({ ...gift, estimatedDelivery: giver?.estimatedDelivery }));

const giftsOf = ({ product, quantity }: Line, call: Call): CartItemData[] =>
  freebiesOf(product, call).flatMap(({ sku }) => {
    // A gift that the catalog doesn't know is left out, and the line is shown without it.
    const gift = findProduct(sku ?? "");
    return gift ? [giftRecord(gift, quantity, call)] : [];
  });

/** A line as the app shows it, with what comes along. */
export function recordsOf(line: Line, call: Call): CartItemData[] {
  const { offer, product, quantity } = line;
  const base = findProduct(offer);
  const bundle = offer.endsWith(".b") && base ? bundleOf(base) : undefined;
  // The minimum never exceeds the maximum: with a least of 2 and a most of 1, both become 1.
  const limits = {
    quantity,
    quantityMin: Math.min(leastOf(product), mostOf(product)),
    quantityMax: mostOf(product),
  };
  const record = productRecord(product, offer, call);
  // A bundle returns here, so it shows no plan, coupon or gifts of its own.
  if (bundle && base) {
    const items = [base, bundle.companion].map((member) => ({
      ...productRecord(member, member.offer, call),
      quantity,
    }));
    // What the members cost one by one, for a single bundle: 80 and 45 give 125, to set against
    // the bundle's price.
    const originalPrice = items.reduce((sum, { unitPrice = 0 }) => sum + unitPrice, 0);
    return [{ ...record, ...limits, kind: "bundle", bundleCode: offer, items, originalPrice }];
  }
  const plan = planOf(line, call);
  const attachments = plan && { title: plan.title, unitPrice: plan.price };
  // Laid over the record below. A sale's original price is kept; without a sale, the price before
  // the coupon takes its place.
  const price = line.hasCoupon
    ? { unitPrice: amountOf(priceOf(line)), originalPrice: record.originalPrice ?? record.unitPrice }
    : {};
  const [tag] = couponsOf(product, call);
  // Only the first coupon is shown, and its title loses its markup: "<b>Deal</b>" becomes "Deal".
  const discountTags = tag && [
    {
      discountTagTitle: tag.discount_tag_title.replace(/<[^>]+>/g, ""),
      discountTagCode: tag.discount_tag_code,
      discountCanonicalUrl: tag.discount_canonical_url,
    },
  ];
  const zuvira = ownCoupon(line, call);
  return [
    { ...record, ...limits, ...price, attachments, discountTags, zuvira },
    ...alongWith(record, giftsOf(line, call)),
  ];
}
