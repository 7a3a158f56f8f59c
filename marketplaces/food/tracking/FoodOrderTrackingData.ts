import type { LatLng } from "../../../src/address/MapUtil";
import type { CmsModuleItem } from "../../../src/cms/CmsPage";
import type { FoodOrderRatingData } from "../FoodOrderRatingData";
import type { FoodVipPopupData } from "../vip/FoodVipPopupData";

/** One side of a reward that is announced while the customer waits. */
export interface FoodRewardPart {
  imageUrl?: string;
  buttonText?: string;
}

export interface FoodRewardPopupData {
  code: string;
  first?: FoodRewardPart;
  second?: FoodRewardPart;
}

export interface FoodRiderData {
  name?: string;
  vehicleType?: string;
  plateNo?: string;
  phone?: string;
  location?: LatLng;
}

export interface FoodTrackedRestaurantData {
  name?: string;
  address?: string;
  phone?: string;
  /** A key of the picture service. */
  logoImage?: string;
  outletCode?: string;
  location?: LatLng;
}

export interface FoodEstimateData {
  title?: string;
  time?: string;
  isDelayed?: boolean;
}

/** One sentence about the membership, and the sheet behind it. */
export interface FoodVipNudgeData extends FoodVipPopupData {
  /** With mark-up. */
  nudgeMessage?: string;
  nudgeButtonText?: string;
}

export interface FoodServiceGuaranteeData {
  iconUrl?: string;
  displayText?: string;
}

/** Where an order stands, and who brings it. */
export interface FoodOrderTrackingData {
  /** One of `FoodOrderStatus`; anything else is on its way. */
  status?: string;
  /** "self_pickup" where the customer collects it. */
  deliveryType?: string;
  /** A key of `FoodOrderTrackingArtworks`. */
  imageCode?: string;
  /** How many of the three steps are done. */
  progressBarNumber?: number;
  title?: string;
  /** With mark-up. */
  description?: string;
  estimate?: FoodEstimateData;
  /** The number that the customer is to see. */
  orderRef?: string;
  /** With mark-up. */
  bulletPoints?: readonly string[];
  noteMessage?: string;
  rider?: FoodRiderData;
  restaurant: FoodTrackedRestaurantData;
  address?: { description?: string; location?: LatLng };
  customer?: { isVip?: boolean };
  rewardPopup?: FoodRewardPopupData;
  vipNudgeInfo?: FoodVipNudgeData;
  /** Somebody else's rider brings it. */
  isExternal?: boolean;
  externalOrderMessageTitle?: string;
  externalOrderMessageSubtitle?: string;
  banner?: { imageUrl?: string; linkUrl?: string };
  quickosItemCarousel?: CmsModuleItem;
  ratingInfo?: FoodOrderRatingData;
  miscInfo?: { serviceGuarantee?: FoodServiceGuaranteeData };
}
