/*
 * Draws one event of a parcel: a rail with an icon between two pieces of line, and beside it the
 * time, the place and the status. The row doesn't know its neighbours, so `isCurrent` and `isLast`
 * tell it where the line has to end.
 */
import { View } from "react-native";
import { formatDate } from "../../i18n/formatDate";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { ShipmentStatuses } from "../../store/statuses";
import { ThemeManager } from "../../theme/ThemeManager";
import { getShipmentStatusText } from "../getShipmentStatusText";
import type { ShipmentEvent } from "../ShipmentData";
import { styles } from "./styles";

interface Props {
  event: ShipmentEvent;
  /** The newest. */
  isCurrent: boolean;
  /** The oldest. */
  isLast: boolean;
}

export function ShipmentEventRow({ event, isCurrent, isLast }: Props) {
  const { status, location, timestamp } = event;
  // A place given by the carrier wins, and an empty one counts as none. The status must match
  // exactly: `delivered` without a place reads as being with the customer, `Delivered` doesn't.
  const isWithCustomer = !location && status === ShipmentStatuses.DELIVERED;
  // The dot marks the newest event of a parcel still under way. Older events, and a parcel that is
  // with the customer, get the circle.
  const { checkDot, checkCircle } = ThemeManager.icons;
  return (
    <View style={[styles.event, isCurrent && styles.current]}>
      <View style={styles.rail}>
        <View style={[styles.line, styles.above, isCurrent && styles.noLine]} />
        <Image source={isCurrent && !isWithCustomer ? checkDot() : checkCircle()} style={styles.icon} />
        <View style={[styles.line, styles.below, isLast && styles.noLine]} />
      </View>
      <View style={styles.texts}>
        <Text style={styles.time}>{formatDate(timestamp, "MMM D, YYYY [at] HH:mm")}</Text>
        <Text>{isWithCustomer ? I18n.t("shipment_with_customer") : location}</Text>
        <Text style={styles.note}>{getShipmentStatusText(status)}</Text>
      </View>
    </View>
  );
}
