import type { LatLng } from "../../../src/address/MapUtil";
import type { CmsModuleItem } from "../../../src/cms/CmsPage";
import type {
  InstantDescription,
  InstantPaymentMethodDetails,
  InstantSummaryRow,
  InstantTooltip,
} from "../cart/InstantCartData";
import type { InstantOrderItemSection } from "../orders/InstantOrderDetailsData";
import type { InstantOrderRatingInfo } from "../rating/InstantOrderRatingData";
import type { InstantPostOrderTip } from "../tips/InstantPostOrderTip";

export interface InstantDeliveryCodeData {
  title?: string;
  titleColor?: string;
  /** With mark-up. Without it there is no code. */
  value?: string;
  valueColor?: string;
  bgColor?: string;
  icon?: string;
  infoModal?: InstantTooltip;
}

export interface InstantRiderData {
  /** With mark-up. Without it nobody is shown. */
  title?: string;
  phone?: string;
  location?: LatLng;
  /** Asked before a call. */
  callModal?: InstantCallModal;
  /** How riders are looked after. */
  daCare?: {
    bgColor?: string;
    title?: string;
    label?: string;
    modal?: { title?: string; lines?: InstantDescription["infoLines"] };
  };
  /** See `InstantPostOrderTipStatus`. */
  tipStatus?: string;
  tipStatusColor?: string;
  tipStatusMsg?: string;
  isPostOrderTipAllowed?: boolean;
  postOrderTipDetails?: InstantPostOrderTip;
}

export interface InstantCallModal {
  title?: string;
  description?: string;
  imageUrl?: string;
  /** The type is one of `InstantCTATypes`: a primary one calls. */
  cta?: readonly { type?: string; text?: string }[];
}

/** Of the order's address, as it is shown. */
export interface InstantTrackedAddress {
  street?: string;
  area?: string;
  cityName?: string;
  location?: LatLng;
}

/** Where an order stands, and who brings it. */
export interface InstantOrderTrackingData {
  /** See `InstantPlaceOrderStatus`. */
  status?: string;
  /** For what has no animation. */
  statusImageUrl?: string;
  /** The order still moves. */
  shouldStillTrack?: boolean;
  /** Milliseconds until the next question. */
  pollFreqMs?: number;
  customerAddress?: InstantTrackedAddress;
  /** Of the progress bar's parts, in per cent. */
  stepLengths?: readonly number[];
  /** The part under way, from 1. */
  position?: number;
  totalSteps?: number;
  title?: string;
  description?: string;
  deliveryCodeComponent?: InstantDeliveryCodeData;
  /** The text has mark-up. */
  estimate?: { text?: string; modal?: { title?: string; description?: string; imageUrl?: string } };
  rider?: InstantRiderData;
  orderRating?: InstantOrderRatingInfo;
  /** How a tip for the rider can be paid. */
  poTipPaymentMethodConfigs?: InstantPaymentMethodDetails["paymentMethodConfigs"];
  cancelationReasons?: readonly { code: string; desc?: string }[];
  cancelationMessage?: string;
  /** A number and a word. */
  itemCountDesc?: string;
  canceledItems?: readonly unknown[];
  itemSections?: readonly InstantOrderItemSection[];
  orderSummary?: readonly InstantSummaryRow[];
  /** What the page has to say beneath the order. */
  modules?: readonly CmsModuleItem[];
}
