/*
 * Asks for confirmation, sends the cancellation of one shipment, and tells the opener how it ended
 * through onSuccess or onFailure. A press on the confirming button runs onConfirm, which lets
 * cancelShipment settle the outcome: a fulfilled promise counts as success, a rejected one as
 * failure. When the reply gives no clear verdict, the order itself is read to find out. The
 * outcome is told first and the sheet closes after it.
 */
import { useRef, useState } from "react";
import { View } from "react-native";
import { isRefusal } from "../../api/isRefusal";
import { I18n } from "../../i18n/I18n";
import { Overlay, useSheet } from "../../kit/Overlay";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import { OrderStatusValues } from "../../store/statuses";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { isRecord } from "../../utils/isRecord";
import { present } from "../../utils/present";
import type { OrderDetailsData, OrderShipmentData } from "../OrderData";
import { OrderService } from "../OrderService";

export interface CancelShipmentScreenProps extends ScreenProps {
  shipment?: OrderShipmentData;
  orderNumber: string;
  /** Gets the order as it is now, unless the server only said yes. */
  onSuccess?: (order?: OrderDetailsData) => void;
  /**
   * Gets no reason: a refusal and a failed second look end up here alike.
   */
  onFailure?: () => void;
}

/**
 * Resolves with the order when the cancellation holds, or with undefined when the reply carried no
 * record. It rejects on a refusal, on a shipment found still going, and also when reading the
 * order fails.
 */
async function cancelShipment(
  orderNumber: string,
  shipmentNr?: string,
): Promise<OrderDetailsData | undefined> {
  try {
    const { data } = await OrderService.cancelShipment(orderNumber, { shipmentNr });
    return isRecord(data) ? data : undefined;
  } catch (failure) {
    // A refusal is a definite no, so there is nothing to look up. Without a shipment number the
    // order couldn't show which shipment was meant.
    if (isRefusal(failure) || !shipmentNr) throw failure;
    // The answer may be lost, and the shipment cancelled all the same.
    const { data: order } = await OrderService.getOrderDetails(orderNumber);
    const shipment = present(order.shipments).find((one) => one.shipmentNr === shipmentNr);
    // A shipment that is no longer listed in the order counts as cancelled, too.
    const isCancelled = !shipment || shipment.status === OrderStatusValues.CANCELLED;
    // A request that the server has noted is enough. Otherwise the first failure is thrown on, as
    // with a shipment that is still "shipped".
    if (!isCancelled && !shipment.isCancellationRequested) throw failure;
    return order;
  }
}

/** Asks once more before a shipment is cancelled. Whoever opened it says what came of it. */
export function CancelShipmentScreen(props: CancelShipmentScreenProps) {
  const { navigator, shipment: { shipmentNr } = {}, orderNumber, onSuccess, onFailure } = props;
  const { sheet, close } = useSheet();
  // A ref, because it changes at once, while state would still be false for a second press before
  // the next render. It is never reset, so one opened screen sends at most one cancellation.
  const isSent = useRef(false);
  const [isLoading, setLoading] = useState(false);

  const onConfirm = async () => {
    // Two fingers press once.
    if (isSent.current) return;
    isSent.current = true;
    setLoading(true);
    // Both outcomes become a function to call later, so this await doesn't reject and the loader
    // is taken away in either case.
    const tell = await cancelShipment(orderNumber, shipmentNr).then(
      (order) => () => onSuccess?.(order),
      () => () => onFailure?.(),
    );
    setLoading(false);
    tell();
    close();
  };

  return (
    <Overlay
      {...sheet}
      navigator={navigator}
      isPopup
      hideCloseButton
      animationArbitraryHeight={600}
      contentContainerStyle={styles.card}
    >
      {() => (
        <>
          <Text accessibilityRole="header" style={styles.title}>
            {I18n.t("shipment_cancellation_title")}
          </Text>
          <Text style={styles.description}>
            {I18n.t("shipment_cancellation_description", { shipmentNr: shipmentNr ?? "" })}
          </Text>
          <View style={styles.buttons}>
            <PrimaryButton
              title={I18n.t("shipment_cancellation_confirmation").toUpperCase()}
              isOutlined
              isLoading={isLoading}
              loaderColor={ThemeManager.colors.redColor()}
              onPress={onConfirm}
              style={[styles.button, styles.confirm]}
              textStyle={styles.confirmLabel}
            />
            <PrimaryButton
              title={I18n.t("common_cancel").toUpperCase()}
              isOutlined
              onPress={close}
              style={styles.button}
            />
          </View>
        </>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: { padding: 20 },
  title: { fontSize: 19, fontWeight: "bold", textAlign: "center" },
  description: { marginVertical: 16, textAlign: "center" },
  buttons: { flexDirection: "row", gap: 12 },
  button: { flex: 1, minHeight: 44, paddingHorizontal: 8, borderRadius: 8 },
  confirm: { borderColor: "$redColor" },
  confirmLabel: { color: "$redColor" },
});
