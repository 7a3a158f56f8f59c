import type { Frame, TrackingRecord } from "../CmsPage";
import type { LinkContext, PageContext } from "../moduleTable";

/**
 * A row whose deals the app asks for when it comes near: it posts `body` to the catalog's `path`, which is below
 * "/_svc/catalog/api/". The answer is `DealColumns`.
 */
export interface DealsItem extends Frame {
  name?: string;
  path?: string;
  body?: object;
}

type Page = LinkContext & Pick<PageContext, "parentContext">;

/** What a row of deals knows of its page. */
export interface DealsProps extends Page {
  data: DealsItem;
  isHomeScreen?: boolean;
  isTrackable: boolean;
}

export interface DealCardProps<Deal> extends Page {
  deal: Deal;
  /** The deal's countdown is over. */
  onExpire?: (deal: Deal) => void;
}

/** Deals stand in columns, side by side. The hero offers have one to a column. */
export interface DealColumns<Deal> {
  columns?: readonly (readonly Deal[])[];
}

/** A slot of the mega deals and of the hero offers. */
export interface DealSlot {
  title: string;
  imageUrl: string;
  linkUrl?: string;
  label?: string;
  /** Whether prices or `subText` call the customer. */
  callOutType?: "sku" | "text";
  originalPrice?: number;
  unitPrice?: number;
  priceColor?: string;
  subText?: string;
  subTextColor?: string;
  /** With an offer, the slot may show the stepper. */
  offerCode?: string;
  skuConfig?: string;
  flags?: readonly string[];
  gapt?: TrackingRecord;
}

/** A text as the server wants it to look. */
export interface Wording {
  text?: string;
  fontColor?: string;
  fontWeight?: string;
  bgColor?: string;
}

export interface FlashDeal {
  linkUrl?: string;
  label?: Wording;
  title?: Wording;
  /** `url` is a key of the picture service. */
  productImage?: { url?: string; bgColor?: string };
  subText?: { originalPrice?: number; discountPrice?: number; fontColor?: string; fontWeight?: string };
  stock?: string;
  isQuickAtc?: boolean;
  flags?: readonly string[];
  offerCode?: string;
  skuConfig?: string;
  trackingOriginalPrice?: number;
  trackingUnitPrice?: number;
  overlay?: {
    statusCode?: "live" | "locked" | "sold-out" | "not-live";
    /** ISO 8601: when a locked deal opens. */
    countdownTimer?: { endTime?: string };
    overlayMessage?: Wording;
    overlayLink?: Wording;
    overriddenOverlayIcons?: readonly { statusCode: string; imageUrl: string }[];
  };
  gapt?: TrackingRecord;
}
