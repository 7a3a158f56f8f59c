import type { OfferData, OfferTerms, ProductData } from "../ProductDetailData";

/** Each in its place, so that a new one can't be forgotten. */
const names: { [Name in keyof Required<OfferTerms>]: true } = {
  zuvira_message: true,
  payments: true,
  vip_cashback_description: true,
  cobrand_cashback_description: true,
  trade_in_enabled: true,
  offer_badges: true,
  collection_eligible_text: true,
  warranty: true,
  is_returnable: true,
  shipping_fee_message: true,
  shipping_banner_details: true,
};

/** The terms of an offer; where it says nothing, what the product says for all of its offers. */
export const termsOf = (product: ProductData, offer?: OfferData): OfferTerms =>
  Object.fromEntries(
    Object.keys(names).map((name) => [
      name,
      offer?.[name as keyof OfferTerms] ?? product[name as keyof OfferTerms],
    ]),
  );
