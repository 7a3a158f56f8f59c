import { ApiClient } from "../api/ApiClient";
import type { AddData, AddOptions } from "./CartActions";
import type { CartData, ResolutionData } from "./CartData";

/** Every operation goes by its own name; what is absent is left out. */
const post = <Answer = CartData | ResolutionData>(operation: string, body: object = {}) =>
  ApiClient.post<Answer>(`/_svc/cart-v1/${operation}`, body);

export const CartService = {
  getCartData: (dismissMessages?: boolean, isPageCart?: true) =>
    post("get-cart-data", { dismissMessages, isPageCart }),
  getCartCount: () => post<Pick<CartData, "cartCount">>("get-cart-count"),
  addToCart: (offerCode: string, quantity: number, options?: AddOptions, data?: AddData, isPageCart?: true) =>
    post("add-to-cart", { ...data, offerCode, quantity, options, isPageCart }),
  addMultipleProducts: (offerCodes: readonly string[], options?: AddOptions) =>
    post("add-multiple-products", { offerCodes, options }),
  addToSavedCart: (offerCode: string, options?: AddOptions, storeCode?: string) =>
    post("add-to-saved-cart", { offerCode, options, storeCode }),
  setCartItemQuantity: (
    offerCode: string,
    quantity: number,
    dailyDeliverySlotGroupIx?: number,
    isPageCart?: true,
  ) => post("set-cart-item-quantity", { offerCode, quantity, dailyDeliverySlotGroupIx, isPageCart }),
  deleteCartItem: (offerCode: string, dailyDeliverySlotGroupIx?: number, isPageCart?: true) =>
    post("delete-cart-item", { offerCode, dailyDeliverySlotGroupIx, isPageCart }),
  moveCartItemToSavedCart: (offerCode: string) => post("move-cart-item-to-saved-cart", { offerCode }),
  moveSavedCartItemToCart: (offerCode: string) => post("move-saved-cart-item-to-cart", { offerCode }),
  deleteSavedCartItem: (offerCode: string) => post("delete-saved-cart-item", { offerCode }),
  applyCartCoupon: (couponCode: string) => post("apply-cart-coupon", { couponCode }),
  removeCartCoupon: () => post("remove-cart-coupon"),
  setSelectedFreebie: (offerCode: string) => post("set-selected-freebie", { offerCode }),
  attachDigitalAttachments: (offerCode: string, chosen: { attachments: readonly string[] }) =>
    post("attach-digital-attachments", { ...chosen, offerCode }),
  setCartItemZuvira: (data: object) => post("set-cart-item-zuvira", { data }),

  setDailyCartPreference: (preference: string, value: unknown) =>
    post("set-daily-cart-preference", { preference, value }),
  setDailyCartDeliverySlot: (groupIx: number, slot: { deliveryTimeSlotCode: string; deliveryDate: string }) =>
    post("set-daily-cart-delivery-slot", { ...slot, groupIx }),
  setDailyCartShippingPreferences: (preference: object) =>
    post("set-daily-cart-shipping-preferences", { preference }),
  setDailyCheckoutExperience: (experience: string, isPageCart?: true) =>
    post("set-daily-checkout-experience", { experience, isPageCart }),
  dailyCloseHomeVideo: (code: string, data: object) => post("daily-close-home-video", { code, data }),
  getDailyCartDeliverySlots: (groupIx: number) =>
    post<{ deliverySlots?: readonly unknown[] }>("get-daily-cart-delivery-slots", { groupIx }),
  dailyCheckout: () => post<unknown>("daily-checkout"),
  dailyReorder: (orderNumber: string) => post<unknown>("daily-reorder", { orderNumber }),
};
