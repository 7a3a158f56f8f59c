/*
 * Registers the screens for orders under their names, once for the types and once for running. The
 * merged ScreenParams lets TypeScript check the props given when a screen is opened by name, and
 * `screens` says how to load each one and which header it gets. Screens are imported here as types
 * only, which vanish when compiled, so their code is fetched when `load` is called. A new screen
 * needs an entry in both places, under the same name.
 */
import { forCustomers, sheetForCustomers } from "../account/forCustomers";
import { HeaderTypes } from "../navigation/HeaderTypes";
import type { ParamsOf } from "../navigation/ScreenParams";
import type { Screens } from "../navigation/screens";
import type { CancellationReasonsScreenProps } from "./CancellationReasonsScreen";
import type { CancelShipmentScreenProps } from "./CancelShipmentScreen";
import type { OrderActionOverlayScreenProps } from "./OrderActionOverlayScreen";
import type { OrderCancelItemsConfirmScreenProps } from "./OrderCancelItemsConfirmScreen";
import type { OrderCancelItemsV2ScreenProps } from "./OrderCancelItemsV2Screen";
import type { OrderConfirmChangesScreenProps } from "./OrderConfirmChangesScreen";
import type { OrderDetailsScreenProps } from "./OrderDetailsScreen";
import type { OrderMessagesListScreenProps } from "./OrderMessagesListScreen";
import type { OrderPickupDetailsOverlayScreenProps } from "./OrderPickupDetailsOverlayScreen";
import type { OrderSummaryScreenProps } from "./OrderSummaryScreen";
import type { OrdersScreenProps } from "./OrdersScreen";
import type { OrderTrackingDetailsScreenProps } from "./OrderTrackingDetailsScreen";
import type { OrderUpdateAddressV2ScreenProps } from "./OrderUpdateAddressV2Screen";
import type { ShipmentRescheduleScreenProps } from "./ShipmentRescheduleScreen";
import type { ShipmentTrackingScreenProps } from "./ShipmentTrackingScreen";

/**
 * Adds to the interface of the navigation module instead of replacing it, so other folders can
 * declare their own screens likewise. This works because the file has imports and is thus a module
 * itself.
 */
declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    CancellationReasonsScreen: ParamsOf<CancellationReasonsScreenProps>;
    CancelShipmentScreen: ParamsOf<CancelShipmentScreenProps>;
    OrderActionOverlayScreen: ParamsOf<OrderActionOverlayScreenProps>;
    OrderCancelItemsConfirmScreen: ParamsOf<OrderCancelItemsConfirmScreenProps>;
    /**
     * This name and the V2 one take the same params, since both lead to the same screen.
     */
    OrderCancelItemsScreen: ParamsOf<OrderCancelItemsV2ScreenProps>;
    OrderCancelItemsV2Screen: ParamsOf<OrderCancelItemsV2ScreenProps>;
    OrderConfirmChangesScreen: ParamsOf<OrderConfirmChangesScreenProps>;
    OrderDetailsScreen: ParamsOf<OrderDetailsScreenProps>;
    OrderMessagesListScreen: ParamsOf<OrderMessagesListScreenProps>;
    OrdersScreen: ParamsOf<OrdersScreenProps>;
    /**
     * Has no props of its own to check, so any object is accepted.
     */
    OrdersV2Screen: object;
    OrderPickupDetailsOverlayScreen: ParamsOf<OrderPickupDetailsOverlayScreenProps>;
    OrderSummaryScreen: ParamsOf<OrderSummaryScreenProps>;
    OrderTrackingDetailsScreen: ParamsOf<OrderTrackingDetailsScreenProps>;
    /**
     * The older name takes the params of the V2 screen, which is what it opens.
     */
    OrderUpdateAddressScreen: ParamsOf<OrderUpdateAddressV2ScreenProps>;
    OrderUpdateAddressV2Screen: ParamsOf<OrderUpdateAddressV2ScreenProps>;
    ShipmentRescheduleScreen: ParamsOf<ShipmentRescheduleScreenProps>;
    ShipmentTrackingScreen: ParamsOf<ShipmentTrackingScreenProps>;
  }
}

/**
 * The keys must match those of ScreenParams above. Each `import()` sits inside a function; written
 * without one, it would load the screen as soon as this module is read.
 */
export const screens: Screens = {
  CancellationReasonsScreen: { load: () => import("./CancellationReasonsScreen") },
  CancelShipmentScreen: { load: () => import("./CancelShipmentScreen") },
  OrderActionOverlayScreen: { load: () => import("./OrderActionOverlayScreen") },
  OrderCancelItemsConfirmScreen: {
    // Not wrapped by forCustomers, unlike the screens where items are chosen: it is given the
    // cancelled and the refused items as props.
    load: () => import("./OrderCancelItemsConfirmScreen"),
    header: HeaderTypes.DONE,
  },
  OrderCancelItemsScreen: forCustomers({
    // Loads the V2 screen, so that whoever still opens it by the name without V2 gets the same
    // one.
    load: () => import("./OrderCancelItemsV2Screen"),
    header: HeaderTypes.CLOSE,
  }),
  OrderCancelItemsV2Screen: forCustomers({
    // The same module as under the name above; a module is evaluated once, whichever name asks for
    // it first. Keep the two entries alike, or the header will depend on the name used.
    load: () => import("./OrderCancelItemsV2Screen"),
    header: HeaderTypes.CLOSE,
  }),
  OrderConfirmChangesScreen: { load: () => import("./OrderConfirmChangesScreen") },
  OrderDetailsScreen: forCustomers({ load: () => import("./OrderDetailsScreen"), header: HeaderTypes.BACK }),
  OrderMessagesListScreen: { load: () => import("./OrderMessagesListScreen") },
  OrdersScreen: { load: () => import("./OrdersScreen"), header: HeaderTypes.BACK },
  OrdersV2Screen: forCustomers({ load: () => import("./OrdersV2Screen"), header: HeaderTypes.BACK }),
  OrderPickupDetailsOverlayScreen: { load: () => import("./OrderPickupDetailsOverlayScreen") },
  OrderSummaryScreen: forCustomers({ load: () => import("./OrderSummaryScreen"), header: HeaderTypes.BACK }),
  OrderTrackingDetailsScreen: {
    // The one entry with HeaderTypes.NONE. It is also not wrapped by forCustomers, while
    // ShipmentTrackingScreen below is.
    load: () => import("./OrderTrackingDetailsScreen"),
    header: HeaderTypes.NONE,
  },
  OrderUpdateAddressScreen: forCustomers({
    // As with the cancellation, two names share one screen, and a change here belongs in the V2
    // entry too.
    load: () => import("./OrderUpdateAddressV2Screen"),
    header: HeaderTypes.CLOSE,
  }),
  OrderUpdateAddressV2Screen: forCustomers({
    load: () => import("./OrderUpdateAddressV2Screen"),
    header: HeaderTypes.CLOSE,
  }),
  ShipmentRescheduleScreen: sheetForCustomers({ load: () => import("./ShipmentRescheduleScreen") }),
  ShipmentTrackingScreen: forCustomers({
    load: () => import("./ShipmentTrackingScreen"),
    header: HeaderTypes.BACK,
  }),
};
