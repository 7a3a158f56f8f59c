/*
 * Sends the instant cart's operations to the server session as POST requests and tidies the
 * answers. A change goes from its method through change and askForCart to ask, and comes back as a
 * whole cart that readCart has gone over. Coupon calls and the payment configuration take shorter
 * ways, because their answers aren't read as carts. The shared state is instantBasket: it loads
 * through getCartData, and its next() supplies the request options of whatever alters the session,
 * so a new method that alters it has to take them from there too.
 */
import type { AxiosRequestConfig } from "axios";
import { ApiClient } from "../../../src/api/ApiClient";
import { Basket } from "../../../src/basket/Basket";
import type { PaymentMethod } from "../../../src/payment/PaymentMethods";
import { isRecord } from "../../../src/utils/isRecord";
import { toAmount } from "../../../src/utils/toAmount";
import { withoutNulls } from "../../../src/utils/withoutNulls";
import type {
  InstantCartData,
  InstantCouponNudge,
  InstantCouponSuccess,
  InstantCoupons,
} from "./InstantCartData";
import { readCart } from "./readCart";

export interface ItemRequest {
  sku: string;
  qty: number;
}

export interface SkusRequest {
  skus: readonly (ItemRequest & { modifiers: readonly string[] })[];
}

export interface BundleRequest {
  bundleCode: string;
  qty: number;
}

export interface CustomizationRequest extends ItemRequest {
  /** Absent for choices that aren't in the cart yet. */
  itemCode?: string;
  modifiers: readonly string[];
}

/**
 * Setting a quantity needs the itemCode that CustomizationRequest leaves optional, since it
 * concerns a choice the cart already holds.
 */
export interface CustomizationQtyRequest extends ItemRequest {
  itemCode: string;
  modifiers?: readonly string[];
}

export interface DriverTipRequest {
  /** 0 for none. */
  driverTip: number;
  saveDriverTip: boolean;
}

/** All of them: one that is missing counts as no. */
export interface DeliveryPreferenceRequest {
  deliveryPreferences: Readonly<Record<string, boolean>>;
}

export interface DriverNoteRequest {
  driverNotes: string;
}

export interface PaymentMethodRequest {
  paymentMethodCode: PaymentMethod | "";
  paymentToken?: string;
  creditCardMask?: string;
  walletAmount?: number;
}

export interface GiftItemsRequest {
  /** By their SKU. */
  items: readonly string[];
}

export interface InstantPaymentConfig {
  zarn_credits_balance?: number;
  is_device_verified?: boolean;
  available_payment_methods?: readonly PaymentMethod[];
}

/** Some servers write `null` for an empty list. */
export const isInstantCart = (answer: unknown): answer is InstantCartData =>
  isRecord(answer) && (answer.items === null || Array.isArray(answer.items));

/**
 * The loader is an arrow function because InstantCartService is declared further down: the name is
 * looked up when the basket loads, not while this line runs.
 */
export const instantBasket = new Basket<InstantCartData>(
  () => InstantCartService.getCartData({}),
  isInstantCart,
);

/**
 * The default body stands in for undefined, so reset, which passes none, still posts an empty
 * object.
 */
const ask = <Answer>(operation: string, body: object = {}, options?: AxiosRequestConfig) =>
  ApiClient.post<Answer>(`/_svc/instant/session/${operation}`, body, options);

/**
 * An answer counts as a cart when its items are null or an array. So { items: null } goes through
 * readCart, while {} has no items and is returned as it came. Callers can't take the declared type
 * as proof of a cart.
 */
async function askForCart(...request: Parameters<typeof ask>) {
  const { data } = await ask<InstantCartData>(...request);
  return { data: isInstantCart(data) ? readCart(data) : data };
}

/**
 * Calls next() once for each request, at the time of the change, and passes the result on as the
 * axios options. getCartData takes its options from the caller instead.
 */
const change = (operation: string, body?: object) => askForCart(operation, body, instantBasket.next());

/** The cart is a session on the server. Every change answers with all of it. */
export const InstantCartService = {
  getCartData: (data?: { refresh?: true }, options?: AxiosRequestConfig) => askForCart("get", data, options),
  /** So many more. */
  addToCart: (itemData: ItemRequest) => change("item/add", itemData),
  // Pick narrows the type alone. The body is posted as given, so further fields on the object
  // would go out with it.
  removeFromCart: (itemData: Pick<ItemRequest, "sku">) => change("item/remove", itemData),
  /** So many in all. */
  setItemQty: (itemQtyData: ItemRequest) => change("item/set-qty", itemQtyData),
  setMultipleItemQty: (itemQtyData: SkusRequest) => change("set-skus-qty", itemQtyData),
  addBundleToCart: (bundleData: BundleRequest) => change("bundle/add", bundleData),
  setBundldeQty: (bundleQtyData: BundleRequest) => change("bundle/set-qty", bundleQtyData),
  removeBundleFromCart: (bundleData: Pick<BundleRequest, "bundleCode">) =>
    change("bundle/remove", bundleData),
  addCustomizationToCart: (customizationData: CustomizationRequest) =>
    change("customization/add", customizationData),
  setCustomizationQty: (customizationQtyData: CustomizationQtyRequest) =>
    change("customization/set-qty", customizationQtyData),
  removeCustomizationFromCart: (customizationData: Pick<CustomizationQtyRequest, "itemCode" | "sku">) =>
    change("customization/remove", customizationData),
  setDriverTip: (driverTipData: DriverTipRequest) => change("driver-tip/set", driverTipData),
  setDeliveryPreference: (preferences: DeliveryPreferenceRequest) =>
    change("delivery-preferences/set", preferences),
  setDriverNote: (driverNoteData: DriverNoteRequest) => change("driver-notes/set", driverNoteData),
  setPaymentMethod: (paymentMethodData: PaymentMethodRequest) =>
    change("payment/set-method", paymentMethodData),
  selectGiftItems: (giftItemsData: GiftItemsRequest) => change("select-gift-items", giftItemsData),
  resetSession: () => change("reset"),
  getCouponsList: () => ask<InstantCoupons>("coupons"),
  /** May answer with what to say of it. */
  applyCoupon: async (couponCode: string) => {
    const { data } = await ask<InstantCouponSuccess | null>(
      "apply-coupon",
      { couponCode },
      instantBasket.next(),
    );
    // Nulls are taken out because a default such as durationMs = 2000 in
    // InstantCouponSuccessScreen applies to undefined alone.
    return { data: withoutNulls(data) };
  },
  // The answer isn't read as a cart, so the caller has to see to loading the cart again, as after
  // applyCoupon.
  removeCoupon: () => ask<unknown>("remove-coupon", {}, instantBasket.next()),
  getCouponNudge: () => ask<InstantCouponNudge | undefined>("coupons/homepage-component"),
  // The balance is written after the spread so that the converted amount replaces the raw one.
  // When the server answers null, toAmount is given undefined.
  getPaymentConfig: async (): Promise<{ data: InstantPaymentConfig }> => {
    const { data } = await ApiClient.get<InstantPaymentConfig | null>("/_svc/mp-payment-public/config");
    return {
      data: { ...withoutNulls(data), zarn_credits_balance: toAmount(data?.zarn_credits_balance) },
    };
  },
};
