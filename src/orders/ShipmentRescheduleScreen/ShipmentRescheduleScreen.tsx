import { useAPI } from "../../api/useAPI";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { Overlay, useSheet } from "../../kit/Overlay";
import type { ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { present } from "../../utils/present";
import { ChoiceRow } from "../ChoiceRow";
import { OrderService } from "../OrderService";
import { SheetTitle } from "../SheetTitle";

export interface ShipmentRescheduleScreenProps extends ScreenProps {
  orderNumber: string;
  source?: string;
  /** Told the chosen day; the order is as it was. */
  onDeliveryDateChanged: (date: string) => void;
}

/** The days to which a delivery can be moved. */
export function ShipmentRescheduleScreen(props: ShipmentRescheduleScreenProps) {
  const { navigator, orderNumber, onDeliveryDateChanged } = props;
  const { sheet, leaveFor } = useSheet();
  const [data, screenState, message, , load] = useAPI(OrderService.getOrderAvailableDates, orderNumber);
  return (
    <Overlay {...sheet} navigator={navigator} contentContainerStyle={styles.sheet}>
      {() => (
        <>
          <SheetTitle>{I18n.t("reschedule_title")}</SheetTitle>
          <FeedbackView
            state={screenState}
            offsetHeader="none"
            errorView={{ message, buttonAction: load }}
            emptyView={{ isVisible: present(data?.dates).length === 0 }}
          >
            {() =>
              present(data?.dates).map(({ date, text }) => (
                <ChoiceRow
                  key={date}
                  title={text}
                  onPress={() => leaveFor(() => onDeliveryDateChanged(date))}
                />
              ))
            }
          </FeedbackView>
        </>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  sheet: { height: 440, paddingHorizontal: "$edgeSpacing", paddingBottom: "$safeAreaBottomSpacing" },
});
