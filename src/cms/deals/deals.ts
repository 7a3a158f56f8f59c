import type { CmsModuleItem, TrackingRecord } from "../CmsPage";
import type { LinkContext, PageContext } from "../moduleTable";

/** A row whose deals are asked for at `path`. */
export interface DealsItem extends CmsModuleItem {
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

export interface DealSlot {
  title: string;
  imageUrl: string;
  linkUrl?: string;
  label?: string;
  callOutType?: string;
  originalPrice?: number;
  unitPrice?: number;
  priceColor?: string;
  subText?: string;
  subTextColor?: string;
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
  /** A key of the picture service. */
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
    statusCode?: string;
    /** When a locked deal opens. */
    countdownTimer?: { endTime?: string };
    overlayMessage?: Wording;
    overlayLink?: Wording;
    overriddenOverlayIcons?: readonly { statusCode: string; imageUrl: string }[];
  };
}
