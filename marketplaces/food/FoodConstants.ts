import type { ReactElement } from "react";
import { names } from "../../src/store/names";
import type { PictureProps } from "../../src/theme/PictureBox";
import { ThemeManager } from "../../src/theme/ThemeManager";

/** Why a call of the basket's session failed: the `type` of the answer. */
export const FoodCheckoutSessionError = Object.freeze({
  SESSION_EXPIRED: "E0016",
  LINKED_TO_ORDER: "E0017",
  SESSION_RESET_NOT_ALLOWED: "E0018",
});

/** How a meal is paid for: cash, anything paid at once, or nothing left to pay. */
export const FoodPaymentMethodType = Object.freeze({
  POSTPAID: "postpaid",
  PREPAID: "prepaid",
  NO_PAYMENT: "nopayment",
});
export type FoodPaymentMethodType = (typeof FoodPaymentMethodType)[keyof typeof FoodPaymentMethodType];

/** Of an order that has just been placed. */
export const FoodCheckoutOrderStatus = names(
  "pending",
  "not_synced",
  "pending_acceptance",
  "confirmation",
  "accepted",
  "processing",
  "ready_for_pickup",
  "picked_up",
  "delivered",
  "undelivered",
  "scheduled",
  "rejected",
  "canceled",
);

/** Of an order in the list and on its own page. */
export const FoodMyOrderListStatuses = Object.freeze({
  PENDING: "pending",
  PENDING_ACCEPTANCE: "pending_acceptance",
  ACCEPTED: "accepted",
  READY_FOR_PICKUP: "ready_for_pickup",
  PICKED_UP: "picked_up",
  DELIVERED: "delivered",
  UN_DELIVERED: "undelivered",
  CANCELLED: "canceled",
  REJECTED: "rejected",
  FAILED: "failed",
  SCHEDULED: "scheduled",
});

/** Of an order that is being followed. */
export const FoodOrderStatus = names("placed", "preparing", "delivering", "delivered", "canceled", "failed");

/** How the customer leaves the page that follows an order. */
export const FoodOrderTrackingBackModes = names("POP", "POP_TO_ROOT", "CLOSE");
export type FoodOrderTrackingBackMode = keyof typeof FoodOrderTrackingBackModes;

/** What the help pages of an order are made of. */
export const FoodHelpModuleTypes = Object.freeze({
  NavigationLink: "navigation_link",
  Paragraph: "paragraph",
  HtmlParagraph: "html_paragraph",
  Buttons: "buttons",
  SingleOptionsSelector: "single_options_selector",
  MultiOptionsSelector: "multi_options_selector",
  TextInput: "text_input",
  ImageUploader: "image_uploader",
  FormButton: "form_button",
  Separator: "separator",
  Response: "response",
});

export const FoodDiscountType = Object.freeze({
  ITEM_LEVEL: "item_level",
  CASHBACK: "cashback",
  /** Buy some, get some. */
  BXGY: "bxgy",
});

/** The kinds of search options that a food listing offers. */
export const FoodFilterTypes = Object.freeze({
  SORT: "sort",
  MULTI_SELECT: "multiselect",
  RADIO: "radio",
  NAVPILL: "navpill",
});

/** Where a restaurant was opened from. */
export const FoodTrackingSources = names(
  "BANNER",
  "CAROUSEL",
  "SEARCH_OULTET",
  "SEARCH_DISH",
  "SEARCH_OULTET_MORE",
  "SEARCH_DISH_MORE",
  "SEARCH_CUISINE",
  "SEARCH_SUGGESTION",
  "PAGE_SUGGESTION",
  "DEEPLINK",
  "FOOD_IN_ZARN",
  "ORDER_DETAILS",
  "ORDER_DETAILS_BTN",
  "SEPARATE_MODULE",
);
export type FoodTrackingSource = keyof typeof FoodTrackingSources;

const animation = (source: () => object, loop = false) => ({ type: "animation", source, loop }) as const;
const picture = (source: () => ReactElement<PictureProps>) => ({ type: "picture", source }) as const;

/** The picture over an order that is followed, by the code that the server gives; others show the placeholder. */
export const FoodOrderTrackingArtworks = Object.freeze({
  "holding-phone": animation(() => ThemeManager.images.aOrderStatusPlaced()),
  "pan-frying": animation(() => ThemeManager.images.aOrderStatusPreparing(), true),
  "zarn-bike-rider": picture(() => ThemeManager.images.orderStatusDelivering()),
  "external-bike-rider": picture(() => ThemeManager.images.orderStatusDeliveringExternal()),
  "food-delivery-bag": animation(() => ThemeManager.images.aOrderStatusDelivered()),
  "ruined-food": picture(() => ThemeManager.images.orderStatusCanceled()),
  placeholder: picture(() => ThemeManager.images.orderStatusPlaced()),
  "phone-error": picture(() => ThemeManager.images.orderStatusFailed()),
  calendar: picture(() => ThemeManager.images.foodOrderStatusCalendar()),
});

/** The links of restaurants and their dishes: "/outlet/CODE/menu-item/CODE". */
export const FoodOutletUrlPrefix = "/outlet/";
export const FoodMenuItemUrlPrefix = "/menu-item/";
