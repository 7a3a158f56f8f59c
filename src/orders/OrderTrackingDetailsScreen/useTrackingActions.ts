/*
 * Gathers what the buttons of the tracking page do and offers each one only as far as the order's
 * own actions allow. A component asks offer for a name and gets the server's data with a press
 * function, or undefined. The handlers either open another screen or send a request themselves,
 * and their outcome goes back through context.onUpdate and, after a cancellation, also to the list
 * that opened the page. Requests sent from here share one lock, so a second one is dropped while
 * the first is under way.
 */
import { useRef, useState } from "react";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { I18n } from "../../i18n/I18n";
import { openOutside } from "../../links/openOutside";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { isExternalUrl } from "../../utils/isExternalUrl";
import type { OrderTrackingData, TrackingAction } from "../OrderData";
import { OrderService } from "../OrderService";
import { changeAddress, type OrderContext } from "../orderActions";

interface Options {
  navigator: ScreenNavigator;
  order: OrderTrackingData;
  context: OrderContext;
  /** Of the list that opened the page. */
  onUpdateOrder?: (message: string, isError?: boolean) => void;
  rootComponentId?: string;
}

/** What the page's own buttons do, by the names that the server allows them under. */
export function useTrackingActions({ navigator, order, context, onUpdateOrder, rootComponentId }: Options) {
  const { orderNr = "", shipmentNr = "", shippingAddress } = order;
  const update = context.onUpdate;
  // A ref changes at once, while isBusy only shows with the next render. Two presses within one
  // render would both see isBusy as false, so the lock can't rest on the state.
  const isSent = useRef(false);
  const [isBusy, setBusy] = useState(false);

  // Both places must hear of it: this page shows the text, and the list gets an empty one, so that
  // it can react without a message of its own.
  const handleCancellation = (text: string) => {
    update(text);
    onUpdateOrder?.("");
  };

  /** One request at a time. */
  const send = async <Answer>(request: () => Promise<Answer>, onDone: (answer: Answer) => void) => {
    if (isSent.current) return;
    isSent.current = true;
    setBusy(true);
    try {
      onDone(await request());
    } catch (failure) {
      // An error thrown by onDone lands here too, since it runs inside the same try.
      update(getDefaultApiError(failure), true);
    }
    // Reached after success and failure alike, as the catch swallows the error. Without it no
    // further request could be sent.
    isSent.current = false;
    setBusy(false);
  };
  // Runs when the reasons overlay is confirmed. That overlay is opened without being awaited, so
  // the request for the reasons has already released the lock by then.
  const cancelExpress = ({ code, comment }: { code: string; comment: string }) =>
    void send(
      () => OrderService.z45CancelItems(shipmentNr, code, comment),
      () => handleCancellation(I18n.t("cancel_shipment_success")),
    );

  // The keys are the names under which order.actions lists what is allowed, so renaming one here
  // cuts it off from the server's answer.
  const actions = {
    update_address: () => changeAddress(context, shippingAddress?.id),
    cancel_items: () => {
      AnalyticsZAT.track("cancel_items", { bl: "tracking" });
      void navigator.showModal({
        screen: "zarn.OrderCancelItemsV2Screen",
        passProps: {
          orderNumber: orderNr,
          onCancelItems: () => handleCancellation(I18n.t("cancellation_success_text")),
        },
      });
    },
    proof_of_delivery: ({ data: url = "", actionMetadata }: TrackingAction) => {
      // A missing url has become an empty string by now, and whatever isExternalUrl turns down
      // opens nothing.
      if (!isExternalUrl(url)) return;
      if (actionMetadata?.["content-type"] === "image") {
        const passProps = { images: [url], currentSelected: 0, type: "" } as const;
        void navigator.showModal({ screen: "zarn.ImageGalleryScreen", passProps });
      } else {
        const options = { bottomTabs: { visible: false, drawBehind: true } };
        void navigator.push({ screen: "zarn.PDFViewerScreen", passProps: { url }, options });
      }
    },
    cancel_shipment: () =>
      void navigator.showOverlay({
        screen: "zarn.CancelShipmentScreen",
        passProps: {
          shipment: { shipmentNr },
          orderNumber: orderNr,
          onSuccess: () => handleCancellation(I18n.t("cancel_shipment_success")),
          onFailure: () => update(I18n.t("cancel_shipment_error"), true),
        },
      }),
    cancel_virtual_shipment: () => {
      AnalyticsZAT.track("cancel_items", { bl: "tracking" });
      void send(
        () => OrderService.getZ45CancelReasons(shipmentNr),
        ({ data }) => {
          // The customer may have gone on meanwhile.
          if (!navigator.screenIsCurrentlyVisible()) return;
          // The overlay only collects a code and a comment; the cancellation itself is sent by
          // cancelExpress.
          void navigator.showOverlay({
            screen: "zarn.CancellationReasonsScreen",
            passProps: {
              reasons: data?.reasons,
              isOverlay: true,
              subtitle: I18n.t("cancel_dartex_disclaimer"),
              onConfirm: cancelExpress,
            },
          });
        },
      );
    },
    view_location: ({ data }: TrackingAction) => openOutside(data),
    view_order_summary: () =>
      void navigator.push({
        screen: "zarn.OrderSummaryScreen",
        passProps: {
          orderNumber: orderNr,
          onUpdateOrderTracking: () => update(""),
          onUpdateOrderListing: onUpdateOrder,
          rootComponentId,
        },
      }),
  };

  return {
    isBusy,
    /** A button for one of them, unless the server doesn't offer it. What it refuses is explained and opens nothing. */
    offer: (name: keyof typeof actions) => {
      // An absent action and an empty object both mean no button. With an errorMessage there is a
      // button, but its press only passes that message to update as an error and the handler isn't
      // called.
      const action = order.actions?.[name];
      if (!action || Object.keys(action).length === 0) return undefined;
      const press = () => (action.errorMessage ? update(action.errorMessage, true) : actions[name](action));
      return { ...action, press };
    },
  };
}
