/*
 * Offers the days for a delivery in a sheet and takes one of them further. The days are loaded for
 * the order, and the chosen one is held in state until `save` runs. From there `source` decides:
 * with it, the day is handed to the caller and no request is made here; without it, the change is
 * sent, the order is read again and passed on, and the sheet closes. While the request runs, the
 * sheet can't be closed.
 */
import { useRef, useState } from "react";
import { ScrollView } from "react-native";
import { untilAnswered } from "../../api/untilAnswered";
import { useAPI } from "../../api/useAPI";
import { DateTile } from "../../delivery/DateTile";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { Overlay, useSheet } from "../../kit/Overlay";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { present } from "../../utils/present";
import type { OrderDetailsData } from "../OrderData";
import { OrderService } from "../OrderService";
import type { OrderContext } from "../orderActions";
import { SheetTitle } from "../SheetTitle";

/** A screen that names itself is told the day, and makes the change itself. */
interface AskedFor {
  /**
   * Required here and ruled out in `Made`, so a check of `source` tells TypeScript which callback
   * it has.
   */
  source: OrderContext["source"];
  onDeliveryDateChanged: (date: string) => void;
}

/** For others the change is made here. */
interface Made {
  source?: undefined;
  /** Gets the order as it is by now, unless that could not be read. */
  onDeliveryDateChanged: (order?: OrderDetailsData) => void;
  /**
   * The sheet closes after a failure too and shows no message of its own, so this is how a caller
   * learns of it.
   */
  onFailure?: () => void;
}

export type ShipmentRescheduleScreenProps = ScreenProps & { orderNumber: string } & (AskedFor | Made);

/** The days to which a delivery can be moved. */
export function ShipmentRescheduleScreen(props: ShipmentRescheduleScreenProps) {
  const { navigator, orderNumber } = props;
  const { sheet, close, leaveFor } = useSheet();
  const [data, screenState, message, , load] = useAPI(OrderService.getOrderAvailableDates, orderNumber);
  // Empty until a day is pressed, which keeps the button disabled.
  const [chosen, setChosen] = useState("");
  // A ref changes at once, while `isSending` changes only with the next render; a second press in
  // between would still see the old state.
  const isSent = useRef(false);
  const [isSending, setSending] = useState(false);
  // An answer without days counts as an empty list and brings up the empty view.
  const dates = present(data?.dates);

  const save = async () => {
    // Checked on `props` itself, so that the type of the callback narrows along with it.
    if (props.source) return leaveFor(() => props.onDeliveryDateChanged(chosen));
    // Two fingers press once.
    if (isSent.current) return;
    // This isn't set back, since the sheet closes whether the request succeeds or fails.
    isSent.current = true;
    setSending(true);
    try {
      await untilAnswered(() => OrderService.rescheduleDelivery(orderNumber, chosen));
      // The delivery has been moved by now. A failure to read the order must not reach the `catch`
      // below, which would report the change as failed, so it becomes `undefined`.
      const order = await OrderService.getOrderDetails(orderNumber).catch(() => undefined);
      props.onDeliveryDateChanged(order?.data);
    } catch {
      props.onFailure?.();
    }
    close();
  };

  return (
    <Overlay
      scrollsItself
      {...sheet}
      navigator={navigator}
      canBeClosed={!isSending}
      accessibilityLabel={I18n.t("reschedule_title")}
      contentContainerStyle={styles.sheet}
    >
      {() => (
        <>
          <SheetTitle>{I18n.t("reschedule_title")}</SheetTitle>
          <FeedbackView
            state={screenState}
            offsetHeader="none"
            errorView={{ message, buttonAction: load }}
            emptyView={{ isVisible: dates.length === 0 }}
          >
            {() => (
              <>
                <ScrollView
                  accessibilityRole="radiogroup"
                  showsVerticalScrollIndicator={false}
                  contentContainerStyle={styles.dates}
                >
                  {dates.map(({ date, text }) => (
                    <DateTile
                      key={date}
                      date={date}
                      name={text}
                      isChosen={date === chosen}
                      onPress={() => setChosen(date)}
                    />
                  ))}
                </ScrollView>
                <Text style={styles.note}>{I18n.t("reschedule_note")}</Text>
                <PrimaryButton
                  title={I18n.t("reschedule_save").toUpperCase()}
                  disabled={!chosen}
                  isLoading={isSending}
                  onPress={save}
                  style={styles.button}
                />
              </>
            )}
          </FeedbackView>
        </>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  sheet: { height: 460, paddingHorizontal: "$edgeSpacing", paddingBottom: "$safeAreaBottomSpacing + 16" },
  dates: { flexDirection: "row", flexWrap: "wrap", gap: 10, paddingBottom: 16 },
  note: { paddingVertical: 12, borderTopWidth: 1, borderColor: "$borderColor", color: "$grayColor" },
  button: { height: 48, borderRadius: 8 },
});
