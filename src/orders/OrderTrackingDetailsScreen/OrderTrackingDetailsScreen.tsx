/*
 * Shows a guest a sign-in prompt, and a customer the tracking page of one order, shipment or item.
 * A load yields either an order, which drives the header, the live map and the details, or a
 * reason to leave, upon which the page closes itself. Changes made in the details come back
 * through one callback, which shows a message and then fetches the order again. The map depends on
 * live positions and not on the state of the load.
 */
import { useState } from "react";
import { OfCustomer } from "../../account/OfCustomer";
import { MapUtil } from "../../address/MapUtil";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { EmptyView } from "../../kit/EmptyView";
import { FeedbackView } from "../../kit/FeedbackView";
import { ProgressLoader } from "../../kit/ProgressLoader";
import { ScreenView } from "../../kit/ScreenView";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { usePushOnce } from "../../navigation/usePushOnce";
import { ScreenState } from "../../store/states";
import { useNewest } from "../../utils/useNewest";
import { loadTracking, type Tracked } from "../loadTracking";
import type { OrderTrackingData } from "../OrderData";
import { useLiveLocation } from "../useLiveLocation";
import { useNotice } from "../useNotice";
import { useRefreshed } from "../useRefreshed";
import { isOnExpressWay } from "./steps";
import { TrackingDetails } from "./TrackingDetails";
import { TrackingHeader } from "./TrackingHeader";
import { trackingEvent } from "./trackingEvent";
import { useTrackingHelp } from "./useTrackingHelp";
import { Z45OrderTrackingMap } from "./Z45OrderTrackingMap";

export interface OrderTrackingDetailsScreenProps extends ScreenProps, Tracked {
  /** Of the list that opened it: loads again and shows the message. */
  onUpdateOrder?: (message: string, isError?: boolean) => void;
  scrollToCompleted?: () => void;
  /** The screen that opened it. */
  rootComponentId?: string;
}

/** Where an order, a shipment or an item stands, and every change that is still possible. */
export const OrderTrackingDetailsScreen: ScreenComponent = (props: OrderTrackingDetailsScreenProps) => {
  const { navigator } = props;
  return (
    <OfCustomer
      navigator={navigator}
      renderGuest={(signIn) => (
        <ScreenView offsetHeader="none">
          <TrackingHeader onBack={() => void navigator.pop()} />
          <EmptyView type="SIGN_IN_REQUIRED" buttonAction={signIn} />
        </ScreenView>
      )}
    >
      <Tracking {...props} />
    </OfCustomer>
  );
};

function Tracking(props: OrderTrackingDetailsScreenProps) {
  const { orderNumber, shipmentNumber, itemNumber } = props;
  const navigator = usePushOnce(props.navigator);
  const { notice, notify } = useNotice();
  const begin = useNewest();
  const { data, screenState, message, reload, refresh } = useRefreshed<OrderTrackingData>(
    async () => {
      // Taken before the request starts, so that the check after the wait speaks for this load and
      // not for a later one. An order is handed back without that check; it guards only the steps
      // that close the page, which must not run for a load that was overtaken.
      const isWaitedFor = begin();
      const tracking = await loadTracking({ orderNumber, shipmentNumber, itemNumber });
      if ("order" in tracking) return tracking.order;
      if (!isWaitedFor()) return undefined;
      // The list is told to scroll before this page is popped. The undefined that follows means
      // there is no order to show.
      if (tracking.leaveFor === "order_list_completed") props.scrollToCompleted?.();
      void navigator.pop();
      return undefined;
    },
    (order) => AnalyticsZAT.trackPage("tracking_details", trackingEvent(order)),
  );

  const help = useTrackingHelp(navigator, data, (refusal) => notify(refusal, true));
  const [isStatusAway, setStatusAway] = useState(false);
  // Without data yet, isOnExpressWay falls back to an empty order and gives false, so the interval
  // passed below is 0 until an express order has arrived.
  const isExpress = isOnExpressWay(data);
  const live = useLiveLocation(data?.shipmentNr, isExpress ? data?.metadata?.mapRefreshSec : 0);
  // Both places must come out truthy: with a rider but no customer there is neither a map nor a
  // header laid over one.
  const [rider, customer] = [MapUtil.formatLocation(live?.rider), MapUtil.formatLocation(live?.customer)];
  const hasMap = Boolean(rider && customer);

  const update = (text: string, isError = false) => {
    notify(text, isError);
    // What failed may have been done all the same.
    void (isError ? refresh() : reload());
  };
  // In the details, the wrapped navigator follows the spread of props and so replaces the original
  // one.
  return (
    <ScreenView offsetHeader="none">
      <TrackingHeader
        onBack={() => void navigator.pop()}
        help={screenState === ScreenState.LOADING ? undefined : help}
        isStatusAway={isStatusAway}
        status={data?.deliveryMessageHeader}
        isOverMap={hasMap}
      />
      {rider && customer ? <Z45OrderTrackingMap rider={rider} customer={customer} /> : null}
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        renderLoader={() => <ProgressLoader />}
        errorView={{ message, buttonAction: reload }}
      >
        {() =>
          data ? (
            <TrackingDetails
              {...props}
              navigator={navigator}
              order={data}
              isExpress={isExpress}
              update={update}
              onCopy={() => notify(I18n.t("tracking_order_copy_msg"))}
              onStatusLeave={setStatusAway}
            />
          ) : null
        }
      </FeedbackView>
      {notice}
    </ScreenView>
  );
}
