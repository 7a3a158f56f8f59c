import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { useFollowing } from "../../../src/ordering/useFollowing";
import { useHTOrderDetails } from "../orders/useHTOrderDetails";
import { useHTTrackOrder } from "./useHTTrackOrder";

const PACE = 5000;

/** An order and how far it is, both read again and again while `isPolling` and while the screen can be seen. */
export function useHTOrder(orderNr: string | undefined, isPolling = false, navigator?: ScreenNavigator) {
  const tracking = useHTTrackOrder(orderNr, navigator);
  const details = useHTOrderDetails(orderNr, navigator);

  useFollowing(
    async () => {
      if (isPolling && navigator?.screenIsCurrentlyVisible() !== false) {
        await Promise.all([tracking.refetchData(), details.refetchData()]);
      }
      return true;
    },
    { pace: PACE, goesOn: true },
  );

  return {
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
