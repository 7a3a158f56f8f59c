/*
 * Gallery states of a shipment, all built from one sample parcel with a few fields changed. The
 * callbacks do nothing, so the buttons can be shown without an order behind them.
 */
import type { Story } from "../../kit/gallery";
import { galleryNavigator } from "../../kit/galleryNavigator";
import type { OrderShipmentData } from "../OrderData";
import { OrderShipment } from "./OrderShipment";

/**
 * The delivery message holds markup on purpose, because the component renders it as HTML.
 */
const parcel: OrderShipmentData = {
  shipmentNr: "S12345678",
  status: "shipped",
  statusDisplay: "On its way",
  deliveryMessage: "Arriving <b>tomorrow</b>",
  items: [
    {
      offerCode: "oz00001v",
      skuConfig: "Z00001V",
      brand: "Velqor",
      title: "5G Smartphone, 6.1-inch Display, 128 GB, Green",
      imageKey: "Z00001V_1",
      quantity: 1,
      unitPrice: 844,
      isReturnable: true,
    },
  ],
};

/**
 * The later spread wins even with undefined, which is how the cancelled state removes the sample's
 * delivery message.
 */
const state = (name: string, shipment: OrderShipmentData) => ({
  name,
  render: () => (
    <OrderShipment
      shipment={{ ...parcel, ...shipment }}
      number={1}
      orderNumber="N12345678"
      navigator={galleryNavigator()}
      onCancelShipmentSuccess={() => undefined}
      onCancelShipmentFailure={() => undefined}
      onUpdate={() => undefined}
    />
  ),
});

/**
 * The pickup code is paired with "out_for_delivery" because the component hides it in other
 * statuses. The third state stays cancellable to show that a pending request alone removes the
 * cancel button.
 */
export default {
  title: "OrderShipment",
  states: [
    state("On its way", { isCancellable: true }),
    state("Out for delivery", {
      status: "out_for_delivery",
      statusDisplay: "Out for delivery",
      pickupCode: "4821",
      actions: [{ actionCode: "call_agent", text: "Call driver", data: "+971501112233" }],
    }),
    state("Asked to be cancelled", { isCancellable: true, isCancellationRequested: true }),
    state("Cancelled", { status: "cancelled", statusDisplay: "Cancelled", deliveryMessage: undefined }),
  ],
} satisfies Story;
