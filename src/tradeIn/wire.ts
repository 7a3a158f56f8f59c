import type { AddressData } from "../address/AddressData";
import type { Purchase, TradeInOrder, TradeInSteps, TradeInValuation } from "./TradeInData";

/** Goes to POST order. */
export interface TradeInOrderRequest {
  asset_code: string;
  offer_code?: string;
  partner_code?: string;
  sku?: string;
  address_id?: AddressData["id"];
  email?: string;
}

export interface NewTradeInOrder {
  tradein_order_nr?: string;
}

interface Agreement extends Purchase {
  assetId: string;
  addressId: AddressData["id"];
  email?: string;
}

/**
 * Where the server leaves names and shapes to the app, they are chosen here and nowhere else. Whoever adapts the app to
 * another server changes this table; docs/server/trade-in.md lists it.
 */
export const wire = {
  stepsIn: ({ steps }: TradeInSteps) => steps ?? [],

  partnerOf: ({ offer }: Purchase) => offer?.partner_code,
  skuOf: ({ offer }: Purchase) => offer?.sku,
  deviceOf: ({ device }: TradeInValuation | TradeInOrder) => device,
  gradesOf: ({ grades }: TradeInValuation | TradeInOrder) => grades ?? [],
  couponOf: ({ coupon }: TradeInValuation) => coupon,

  order: ({ assetId, addressId, email, ...purchase }: Agreement): TradeInOrderRequest => ({
    asset_code: assetId,
    offer_code: purchase.offer?.offer_code,
    partner_code: wire.partnerOf(purchase),
    sku: wire.skuOf(purchase),
    address_id: addressId,
    email,
  }),
  numberOf: ({ tradein_order_nr }: NewTradeInOrder) => tradein_order_nr,
};
