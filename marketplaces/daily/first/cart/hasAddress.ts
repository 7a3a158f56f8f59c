import type { CartState } from "../../../../src/cart/cart";

/** The server says where the cart goes. */
export const hasAddress = ({ dailyAddress }: Pick<CartState, "dailyAddress">): boolean =>
  Object.keys(dailyAddress ?? {}).length > 0;
