/*
 * Keeps the newest known state of an order and renews it every 500 ms while its payment is open.
 * The order's code sets isAsked, which decides whether useFollowing starts and whether each round
 * asks for another. A decided payment, a failure or an answer without an order ends the asking.
 */
import { useRef, useState } from "react";
import { getDefaultApiError } from "../../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../../src/api/showGenericError";
import { useFollowing } from "../../../../src/ordering/useFollowing";
import { GroceryPlaceOrderStatus } from "../../../../src/store/statuses";
import type { GroceryOrderData } from "../GroceryCheckoutData";
import { GroceryCheckoutService } from "../GroceryCheckoutService";

const { INITIAL, PENDING } = GroceryPlaceOrderStatus;

/** Nobody knows yet whether the order is paid. */
const isOpen = ({ paymentDetails }: GroceryOrderData): boolean =>
  paymentDetails?.statusCodePayment === INITIAL || paymentDetails?.statusCodePayment === PENDING;

/** Shows an order as it stands, and asks for as long as its payment is open. */
export function useOrderPayment(placed: GroceryOrderData): GroceryOrderData {
  const [order, setOrder] = useState(placed);
  // A ref, so that a round under way reads the current value and not that of the render it began
  // in.
  const isAsked = useRef(isOpen(placed));
  useFollowing(
    async ({ isNewest }) => {
      if (!isAsked.current) return false;
      try {
        const { data } = await GroceryCheckoutService.getOrderStatus(placed.orderNr);
        // Thrown inside the try, so an empty answer is treated like a failed request and does not
        // replace the order shown.
        if (!data?.orderNr) throw new Error("The answer holds no order");
        // An answer that has been overtaken, or comes after the screen has gone, must not change
        // the state.
        if (!isNewest()) return false;
        setOrder(data);
        isAsked.current = isOpen(data);
      } catch (error) {
        // For the same reason a late failure raises no alert.
        if (!isNewest()) return false;
        isAsked.current = false;
        showGenericError(getDefaultApiError(error));
      }
      return isAsked.current;
    },
    { pace: 500, goesOn: isAsked.current },
  );
  return order;
}
