import { ApiClient } from "../../src/api/ApiClient";
import type { GroceryCartState } from "./groceryCart";

export const GroceryCartService = {
  getCartData: (request: object = {}) =>
    ApiClient.post<GroceryCartState["cartData"]>("/_svc/order/cart/get", request),
};
