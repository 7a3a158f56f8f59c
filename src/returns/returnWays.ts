/*
 * Gathers the navigation calls that screens about returns share, so that screen names, titles and
 * options are set in one place. Each function takes the navigator to act on and keeps no state.
 * Full screens are pushed, while the status information and the pick-up steps open as overlays.
 * The status overlay gets callbacks that lead back into the same object, with the caller's
 * navigator already bound.
 */
import { I18n } from "../i18n/I18n";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import type { ScreenParams } from "../navigation/ScreenParams";
import type { StoreInfo } from "../navigation/storeInfo";
import { openWebPage } from "../product/openWebPage";
import type { ReturnItemData } from "./ReturnData";

/**
 * drawBehind goes with visible: false so that the content also fills the space of the hidden tabs.
 */
const withoutTabs = { bottomTabs: { visible: false, drawBehind: true } };

/** What the top bar of a screen about returns says. */
export const headed = (name: string): { headerSettings: StoreInfo } => ({
  headerSettings: { settings: { name, fontSize: 16 } },
});

/** Where the screens about one return lead. */
export const returnWays = {
  // Callers can't pass headerSettings, because the title is set here; it is also spread last and
  // so wins over the props.
  showReturnDetailsScreen: (
    navigator: ScreenNavigator,
    props: Omit<ScreenParams["ReturnDetailsScreen"], "headerSettings">,
  ) =>
    void navigator.push({
      screen: "zarn.ReturnDetailsScreen",
      passProps: { ...props, ...headed(I18n.t("return_item_details_screen_header")) },
    }),

  showStatusInfo: (
    navigator: ScreenNavigator,
    { status, rtcAwbNr, returnItemNr, productDetails }: ReturnItemData,
  ) => {
    // Kept in a const so that the check for a number still holds inside the callback. Without an
    // order number openOrderDetails is undefined, not a function that leads nowhere.
    const orderNumber = productDetails?.orderNr;
    void navigator.showOverlay({
      screen: "zarn.ReturnsStatusInfoScreen",
      passProps: {
        status,
        rtcAwbNr,
        openReturnPolicy: () => openWebPage(navigator, "/return-policy"),
        openOrderDetails: orderNumber ? () => returnWays.showOrderDetails(navigator, orderNumber) : undefined,
        // trackShipment needs a string, so a missing rtcAwbNr is passed as an empty one; the
        // return's own number goes along in either case.
        openTrackShipment: () => returnWays.trackShipment(navigator, rtcAwbNr ?? "", returnItemNr),
      },
    });
  },

  showOrderDetails: (navigator: ScreenNavigator, orderNumber: string) =>
    void navigator.push({ screen: "zarn.OrderDetailsScreen", passProps: { orderNumber } }),

  trackShipment: (navigator: ScreenNavigator, rtcAwbNr: string, returnNumber: string) =>
    void navigator.push({
      screen: "zarn.ReturnsShipmentTrackingScreen",
      passProps: { rtcAwbNr, returnNumber, ...headed(I18n.t("return_shipment_title")) },
      options: withoutTabs,
    }),

  openTrackingRequestTimeline: (navigator: ScreenNavigator, returnItemNr: string) =>
    void navigator.showOverlay({ screen: "zarn.ReturnTrackingScreen", passProps: { returnItemNr } }),

  // resetMessagesCount is required here and is only handed on; this function never calls it.
  showSellerMessages: (navigator: ScreenNavigator, returnNumber: string, resetMessagesCount: () => void) =>
    void navigator.push({
      screen: "zarn.ReturnSellerMessagesScreen",
      passProps: { returnNumber, resetMessagesCount, ...headed(I18n.t("return_seller_messages_title")) },
      options: withoutTabs,
    }),

  showCreditNoteDocument: (navigator: ScreenNavigator, url: string) =>
    void navigator.push({ screen: "zarn.PDFViewerScreen", passProps: { url }, options: withoutTabs }),
};
