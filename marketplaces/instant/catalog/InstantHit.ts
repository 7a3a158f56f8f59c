import type { CatalogHit } from "../../../src/kit/ProductBox";
import type { InstantTooltip } from "../cart/InstantCartData";
import type { InstantProductLabelType } from "../instantConstants";

/** What a coloured label of a product says. With an `infoIcon` it can be pressed. */
export interface InstantProductLabelData {
  type?: InstantProductLabelType;
  /** For events. */
  code?: string;
  bgColor?: string;
  /** A gradient from the start to the end, in place of the one colour. */
  bgColorV2?: readonly string[];
  icon?: string;
  infoIcon?: string;
  /** The text has mark-up. */
  config?: { text?: string; discount_code?: string; bundle_code?: string; freebie_code?: string };
}

/** What only some customers may buy, and what opens it to them. */
export interface InstantLock {
  isLocked?: boolean;
  /** In place of the button's own text. */
  ATCOverride?: string;
  banner?: { bgColors?: readonly string[]; icon?: string; title?: string; label?: string };
  modal?: InstantTooltip & { trackingCode?: string; cta?: string };
}

/** What explains a price. The text has mark-up. */
export interface InstantSpecialPrice {
  title?: string;
  titleColor?: string;
  text?: string;
  closeText?: string;
  closeTextColor?: string;
  imageUrl?: string;
  vipIconUrl?: string;
  iconUrl?: string;
}

/** The price that a group of customers pays. */
export interface InstantPriceDetails {
  price?: number;
  iconUrl?: string;
  /** Behind the price. */
  bgImageUrl?: string;
  popupDetails?: InstantSpecialPrice;
}

export interface InstantPrices {
  salePriceDetails?: InstantPriceDetails;
  vipPriceDetails?: InstantPriceDetails;
  exclusivePriceDetails?: InstantPriceDetails;
}

/** A product of the instant catalog, as its lists and modules hold it. */
export interface InstantHit extends CatalogHit, InstantPrices {
  index?: number;
  /** The same, among bestsellers. */
  ix?: number;
  max_qty?: number;
  /** Sold with a choice, which the customer makes first. */
  isCustomizable?: boolean;
  discountPercent?: number;
  label?: InstantProductLabelData;
  lockedProductDetails?: InstantLock;
}
