/*
 * Draws one block per shipment and connects what happens to a shipment with the order as a whole.
 * A cancelled shipment brings a changed order to show, while other updates bring just a message,
 * after which the order is loaded again.
 */
import { I18n } from "../../i18n/I18n";
import { present } from "../../utils/present";
import { OrderShipment } from "../OrderShipment";
import type { OrderDetailsProps } from "./OrderDetailsScreen";
import { styles } from "./styles";

/** The parcels that have left, or are about to. */
export function Shipments(props: OrderDetailsProps) {
  const { order, navigator, orderNumber, showOrder, loadOrder, notify } = props;
  // Parcels are numbered from 1 in the order of the list, so the one at index 0 is number 1. The
  // index in the key keeps shipments with the same shipmentNr apart.
  return present(order.shipments).map((shipment, index) => (
    <OrderShipment
      key={`${shipment.shipmentNr} ${index}`}
      shipment={shipment}
      number={index + 1}
      navigator={navigator}
      orderNumber={orderNumber}
      onCancelShipmentSuccess={(changed) => {
        // If the changed order is missing or has no number, showOrder falls back on loading it.
        showOrder(changed);
        notify(I18n.t("cancel_shipment_success"));
      }}
      onCancelShipmentFailure={() => notify(I18n.t("cancel_shipment_error"), true)}
      onUpdate={(message, isError) => {
        notify(message, isError);
        // After an error the order on the screen is left alone.
        if (!isError) loadOrder();
      }}
      style={styles.block}
    />
  ));
}
