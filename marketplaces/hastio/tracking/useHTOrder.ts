import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { useFollowing } from "../../../src/ordering/useFollowing";
import { isOver } from "../orders/isOver";
import { useHTOrderDetails } from "../orders/useHTOrderDetails";
import { useHTTrackOrder } from "./useHTTrackOrder";

const PACE = 5000;
const endings = new Set<string | undefined>(["delivered", "canceled", "returned", "rejected"]);

/**
 * An order and how far it is. With `isPolling` both are read again and again for as long as the screen can be seen and
 * there is more to come.
 */
export function useHTOrder(orderNr: string | undefined, isPolling = false, navigator?: ScreenNavigator) {
  const tracking = useHTTrackOrder(orderNr, navigator);
  const details = useHTOrderDetails(orderNr, navigator);
  const hasEnded = endings.has(tracking.trackOrderDetails?.status) && isOver({ ...details.orderDetails });

  useFollowing(
    async () => {
      if (isPolling && !hasEnded && navigator?.screenIsCurrentlyVisible() !== false) {
        await Promise.all([tracking.refetchData(), details.refetchData()]);
      }
      return true;
    },
    { pace: PACE, goesOn: true },
  );

  return {
    hasEnded,
    trackOrderDetails: tracking.trackOrderDetails,
    isLoadingTrackOrder: tracking.isLoading,
    refetchTrackOrder: tracking.refetchData,
    orderDetails: details.orderDetails,
    isLoadingOrderDetails: details.isLoading,
    reOrder: details.reOrder,
    cancelOrder: async (): Promise<void> => {
      await details.cancelOrder();
      await tracking.refetchData();
    },
  };
}
