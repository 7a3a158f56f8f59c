import { Marketplace } from "../../marketplace/Marketplace";
import { present } from "../../utils/present";
import { presentTexts } from "../../utils/presentTexts";
import { toAmount } from "../../utils/toAmount";
import { withoutNulls } from "../../utils/withoutNulls";
import type {
  OfferData,
  ProductData,
  ProductDetailData,
  ProductVariant,
  SelectedAttachments,
} from "../ProductDetailData";
import { termsOf } from "./terms";

/** What the page shows, and what its buttons act on. */
export interface Choice {
  /** The product and the offer that the page was opened for. */
  requestedSku: string;
  requestedOfferCode?: string;
  content: ProductDetailData;
  product: ProductData;
  selectedVariant?: ProductVariant;
  selectedOffer?: OfferData;
  quantity: number;
  selectedAttachments: SelectedAttachments;
  isZuviraSelected: boolean;
}

/** The first groceries are sold from one piece on. */
const readOffer = (offer: OfferData): OfferData => ({
  ...offer,
  stock: toAmount(offer.stock),
  stock_minimum_quantity: Marketplace.isDaily() ? 1 : toAmount(offer.stock_minimum_quantity),
});

/** The answer's product with every list in its place, however much of it was sent, and with what stands beside it. */
function readProduct(content: ProductDetailData): ProductData {
  const { product: own, ...beside } = withoutNulls(content);
  const product = { ...beside, ...own };
  return {
    ...product,
    sku: product.sku ?? "",
    image_keys: presentTexts(product.image_keys),
    variants: present(product.variants).map((one) => ({
      ...one,
      offers: present(one.offers).map(readOffer),
    })),
    groups: present(product.groups).map((one) => ({ ...one, options: present(one.options) })),
    fbt_offers: present(product.fbt_offers),
    buying_options: present(product.buying_options),
    feature_bullets: presentTexts(product.feature_bullets),
    specifications: present(product.specifications),
    context: content.product?.context ?? undefined,
  };
}

const hasOffers = ({ offers }: ProductVariant) => offers.length > 0;

/** The offer that was asked for, wherever it stands; of several, the last. */
export function findInitialVariantAndOffer(product: ProductData, offerCode?: string) {
  const requested = offerCode || product.offer_code;
  const standard = product.variants.find(hasOffers);
  if (!requested) return { selectedVariant: standard, selectedOffer: standard?.offers[0] };
  const holder = product.variants.findLast(({ offers }) =>
    offers.some(({ offer_code }) => offer_code === requested),
  );
  return {
    selectedVariant: holder ?? standard,
    selectedOffer: holder?.offers.findLast(({ offer_code }) => offer_code === requested),
  };
}

export const getVariant = (product: ProductData, sku?: string): ProductVariant | undefined =>
  (sku && product.variants.find((variant) => variant.sku === sku)) || product.variants.find(hasOffers);

export const getOffer = (variant?: ProductVariant, offerCode?: string): OfferData | undefined =>
  offerCode ? variant?.offers.find(({ offer_code }) => offer_code === offerCode) : variant?.offers[0];

/** As many as can be ordered. Where there are fewer than the least number, the least number holds. */
export const fitQuantity = (quantity: number, offer?: OfferData): number =>
  Math.max(Math.min(quantity, offer?.stock ?? 1), offer?.stock_minimum_quantity || 1);

export function firstChoice(content: ProductDetailData, offerCode?: string): Choice {
  const product = readProduct(content);
  const found = findInitialVariantAndOffer(product, offerCode);
  return {
    requestedSku: product.sku,
    requestedOfferCode: offerCode,
    content,
    product,
    ...found,
    quantity: found.selectedOffer?.stock_minimum_quantity || 1,
    selectedAttachments: {},
    isZuviraSelected: false,
  };
}

/** Another answer, offer or variant; what was chosen before stays chosen where it still can be. */
export function nextChoice(
  choice: Choice,
  content: ProductDetailData,
  offerCode = choice.selectedOffer?.offer_code ?? choice.requestedOfferCode,
  variantSku = choice.selectedVariant?.sku,
): Choice {
  const product = content === choice.content ? choice.product : readProduct(content);
  const selectedVariant = getVariant(product, variantSku);
  const selectedOffer = getOffer(selectedVariant, offerCode) ?? selectedVariant?.offers[0];
  return {
    ...choice,
    content,
    product,
    selectedVariant,
    selectedOffer,
    quantity: fitQuantity(choice.quantity, selectedOffer),
    selectedAttachments: {},
  };
}

/** A newer answer about the same product: all that was chosen stays, as far as it is still offered. */
export function sameChoice(choice: Choice, content: ProductDetailData): Choice {
  const next = nextChoice(choice, content);
  const { product, selectedOffer: offer } = next;
  const isSameOffer = offer !== undefined && offer.offer_code === choice.selectedOffer?.offer_code;
  const plans = isSameOffer ? present(product.attachments?.[offer.offer_code]) : [];
  const isOffered = ([group, plan]: [string, string]) =>
    plans.some(
      ({ code, options }) => code === group && present(options).some(({ offer_code }) => offer_code === plan),
    );
  return {
    ...next,
    selectedAttachments: Object.fromEntries(Object.entries(choice.selectedAttachments).filter(isOffered)),
    isZuviraSelected: choice.isZuviraSelected && Boolean(termsOf(product, offer).zuvira_message),
  };
}

/** What a page begins with; `last` was chosen before it was loaded anew. */
export function beginChoice(content: ProductDetailData, offerCode?: string, last?: Choice): Choice {
  const first = firstChoice(content, offerCode);
  const { sku } = first.product;
  if (last?.requestedSku !== sku) return first;
  // Another colour is a product of its own, of which this answer says nothing.
  return last.product.sku === sku ? sameChoice(last, content) : last;
}
