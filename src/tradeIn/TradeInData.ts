import type { OfferData, ProductData } from "../product/ProductDetailData";

/** What the customer buys, as its page hands it on. */
export interface Purchase {
  product?: Partial<ProductData>;
  offer?: Partial<OfferData>;
}

export interface TradeInSteps {
  steps?: readonly { title?: string; description?: string }[];
}

export interface TradeInChoice {
  /** Goes back to the server. */
  id: string;
  label: string;
}

/** A variant of a model. Its other members are its values, by the ids of the attributes. */
export interface TradeInAsset {
  id: string;
  [attribute: string]: string;
}

export interface TradeInBrands {
  brands?: readonly TradeInChoice[];
  /** Where old devices are fetched. */
  city_ids?: readonly (string | number)[];
}

export interface TradeInModels {
  models?: readonly TradeInChoice[];
}

export interface TradeInAttributes {
  /** In the order in which they are asked. */
  attributes?: readonly TradeInChoice[];
  assets?: readonly TradeInAsset[];
}

/** What a device is worth in one condition. */
export interface TradeInGrade {
  price?: number;
  label?: string;
  coloring?: { color?: string; background_color?: string };
  /** What it takes to be in this condition. */
  conditions?: readonly { label?: string }[];
}

export interface TradeInValuation {
  /** The device in one line. */
  device?: string;
  grades?: readonly TradeInGrade[];
  /** Text with mark-up: what the trade-in gives on top. */
  coupon?: string;
}

export interface TradeInOrderStatus {
  status?: { label?: string; color?: string; background_color?: string };
  /** What comes next. */
  message?: string;
}

export interface TradeInOrder {
  tradein_order_nr?: string;
  device?: string;
  description?: string;
  /** Before the device is checked, what it may be worth; then what was paid. */
  grades?: readonly TradeInGrade[];
  value?: number;
}
