import { useEffect, useState } from "react";
import { FoodOrderService } from "./FoodOrderService";

/** Whether help takes the customer of this order first. Unknown counts as no. */
export function useCustomerPriority(orderNr: string): boolean {
  const [isAlpha, setAlpha] = useState(false);
  useEffect(() => {
    let isMounted = true;
    FoodOrderService.getCustomerPriority(orderNr).then(
      ({ data: answer }) =>
        isMounted && setAlpha(Boolean(answer?.data?.customerPriority || answer?.data?.isLoyalCustomer)),
      () => undefined,
    );
    return () => {
      isMounted = false;
    };
  }, [orderNr]);
  return isAlpha;
}
