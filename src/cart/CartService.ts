/*
 * Names the cart operations of the server and shapes their request bodies. Plain requests go
 * through ask; those that alter the cart go through change, which adds the request options that
 * the shared basket hands out. Most answers are typed as a cart or as resolution data, and the
 * exceptions state their own type.
 */
import type { AxiosRequestConfig } from "axios";
import type { DailySlot } from "../../marketplaces/daily/first/DailyCartData";
import { ApiClient } from "../api/ApiClient";
import { Basket } from "../basket/Basket";
import { appStore } from "../store/appStore";
import type { AddData, AddOptions } from "./CartActions";
import type { CartData, ResolutionData } from "./CartData";

/**
 * The callback names CartService, which is declared further down, so it may not run before this
 * module has loaded. A false visibility becomes undefined, and JSON then leaves isPageCart out
 * instead of sending false.
 */
export const cartBasket = new Basket<CartData | ResolutionData>(() =>
  CartService.getCartData(undefined, appStore.getState()?.cart.isCartScreenVisible || undefined),
);

/** Every operation goes by its own name; what is absent is left out. */
const ask = <Answer = CartData | ResolutionData>(
  operation: string,
  body: object = {},
  options?: AxiosRequestConfig,
) => ApiClient.post<Answer>(`/_svc/cart-v1/${operation}`, body, options);

/**
 * Asks the basket for new options on every call, so they must not be kept and reused. A missing
 * body arrives as undefined and becomes the empty object that ask has as its default.
 */
const change = <Answer = CartData | ResolutionData>(operation: string, body?: object) =>
  ask<Answer>(operation, body, cartBasket.next());

export const CartService = {
  // Reading goes through ask and takes no options from the basket.
  getCartData: (dismissMessages?: boolean, isPageCart?: true) =>
    ask("get-cart-data", { dismissMessages, isPageCart }),
  /** The app never sends it: every cart says how much it holds. */
  getCartCount: () => ask<Pick<CartData, "cartCount">>("get-cart-count"),
  // The extra data is spread first, so the explicit offer code and quantity win over fields of the
  // same name.
  addToCart: (offerCode: string, quantity: number, options?: AddOptions, data?: AddData, isPageCart?: true) =>
    change("add-to-cart", { ...data, offerCode, quantity, options, isPageCart }),
  addMultipleProducts: (offerCodes: readonly string[], options?: AddOptions) =>
    change("add-multiple-products", { offerCodes, options }),
  /** The app never sends it: only what is in the cart is saved for later. */
  addToSavedCart: (offerCode: string, options?: AddOptions, storeCode?: string) =>
    change("add-to-saved-cart", { offerCode, options, storeCode }),
  setCartItemQuantity: (
    offerCode: string,
    quantity: number,
    dailyDeliverySlotGroupIx?: number,
    isPageCart?: true,
  ) => change("set-cart-item-quantity", { offerCode, quantity, dailyDeliverySlotGroupIx, isPageCart }),
  deleteCartItem: (offerCode: string, dailyDeliverySlotGroupIx?: number, isPageCart?: true) =>
    change("delete-cart-item", { offerCode, dailyDeliverySlotGroupIx, isPageCart }),
  moveCartItemToSavedCart: (offerCode: string) => change("move-cart-item-to-saved-cart", { offerCode }),
  moveSavedCartItemToCart: (offerCode: string) => change("move-saved-cart-item-to-cart", { offerCode }),
  deleteSavedCartItem: (offerCode: string) => change("delete-saved-cart-item", { offerCode }),
  applyCartCoupon: (couponCode: string) => change("apply-cart-coupon", { couponCode }),
  removeCartCoupon: () => change("remove-cart-coupon"),
  setSelectedFreebie: (offerCode: string) => change("set-selected-freebie", { offerCode }),
  // As with adding, the offer code comes last and can't be replaced by the chosen data.
  attachDigitalAttachments: (offerCode: string, chosen: { attachments: readonly string[] }) =>
    change("attach-digital-attachments", { ...chosen, offerCode }),
  setCartItemZuvira: (data: object) => change("set-cart-item-zuvira", { data }),

  // Sets one preference by its name; the shipping preferences below go as a whole object.
  setDailyCartPreference: (preference: string, value: unknown) =>
    change("set-daily-cart-preference", { preference, value }),
  // The group index follows the slot's fields, so it stays the one that the caller passed.
  setDailyCartDeliverySlot: (groupIx: number, slot: { deliveryTimeSlotCode: string; deliveryDate: string }) =>
    change("set-daily-cart-delivery-slot", { ...slot, groupIx }),
  setDailyCartShippingPreferences: (preference: object) =>
    change("set-daily-cart-shipping-preferences", { preference }),
  setDailyCheckoutExperience: (experience: string, isPageCart?: true) =>
    change("set-daily-checkout-experience", { experience, isPageCart }),
  dailyCloseHomeVideo: (code: string, data: object) => ask("daily-close-home-video", { code, data }),
  // A read like getCartData. The list may be null or absent and may have null entries, so callers
  // have to check both.
  getDailyCartDeliverySlots: (groupIx: number) =>
    ask<{ deliverySlots?: readonly (DailySlot | null)[] | null }>("get-daily-cart-delivery-slots", {
      groupIx,
    }),
  // Goes through the basket like the other changes, but its answer is not assumed to be a cart.
  dailyCheckout: () => change<unknown>("daily-checkout"),
  dailyReorder: (orderNumber: string) => change("daily-reorder", { orderNumber }),
};
