import type { AxiosRequestConfig } from "axios";
import { ApiClient } from "../../src/api/ApiClient";
import { Basket } from "../../src/basket/Basket";
import { isRecord } from "../../src/utils/isRecord";
import type {
  GroceryCartData,
  GroceryCartItem,
  GroceryDeliverySlotsData,
  GroceryResolutionOption,
  GroceryResolutionResponse,
} from "./GroceryCartData";

type Line = Pick<GroceryCartItem, "pskuCode" | "expiryLevel">;

/** Where the customer sees the cart that is asked for. */
export interface GroceryCartRequest {
  screen?: "cart_screen" | "checkout_screen";
}

export interface DeliverySlotRequest {
  deliverySlotCode?: string;
  /** What the customer chose when the server asked about this change, as it came. */
  resolutionAction?: GroceryResolutionOption;
}

/** Either the cart, or what the server asks first. */
export type GroceryCartAnswer = GroceryCartData | GroceryResolutionResponse;

/** Some servers write `null` for an empty list. */
export const isGroceryCart = (answer: unknown): answer is GroceryCartData =>
  isRecord(answer) && (answer.items === null || Array.isArray(answer.items));

export const groceryBasket = new Basket<GroceryCartAnswer>(
  () => GroceryCartService.getCartData(),
  (answer) => isGroceryCart(answer) || (isRecord(answer) && Boolean(answer.screenType)),
);

const ask = <Answer>(operation: string, body: object = {}, options?: AxiosRequestConfig) =>
  ApiClient.post<Answer>(`/_svc/order/cart/${operation}`, body, options);

const change = <Answer = GroceryCartData>(operation: string, body: object) =>
  ApiClient.post<Answer>(`/_svc/order/cart/${operation}`, body, groceryBasket.next());

export const GroceryCartService = {
  getCartData: (request?: GroceryCartRequest, options?: AxiosRequestConfig) =>
    ask<GroceryCartData>("get", request, options),
  /** So many more. */
  addToCart: (itemData: Line & { qty: number }) => change("item/add", itemData),
  removeFromCart: (itemData: Line) => change("item/remove", itemData),
  /** So many in all. */
  setItemQty: (itemData: Line & { qty: number }) => change("item/set-qty", itemData),
  getCartDeliverySlots: () => ask<GroceryDeliverySlotsData>("delivery-slot/get", { refresh: true }),
  setCartDeliverySlot: (data: DeliverySlotRequest) => change<GroceryCartAnswer>("delivery-slot/set", data),
  setCheckoutExperience: (data: { checkoutMode: string }) =>
    change<GroceryCartAnswer>("checkout-mode/set", data),
  /** Puts what was in an order into the cart. */
  reorder: (orderNr: string) => change<GroceryResolutionResponse>("reorder", { orderNr }),
  /** An empty code takes the coupon off. */
  setCouponCode: (payload: { couponCode: string }) => change("coupon/set", payload),
};
