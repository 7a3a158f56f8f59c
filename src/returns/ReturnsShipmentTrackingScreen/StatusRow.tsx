/*
 * Draws one event of a parcel's journey: place and time on one line, the status in words below.
 * The newest event also gets a tinted background and an icon. An event without a place still gets
 * a meaningful line if the parcel has been delivered.
 */
import { View } from "react-native";
import { formatDate } from "../../i18n/formatDate";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { getShipmentStatusText } from "../../orders/getShipmentStatusText";
import type { ShipmentEvent } from "../../orders/ShipmentData";
import { ShipmentStatuses } from "../../store/statuses";
import { ThemeManager } from "../../theme/ThemeManager";
import { styles } from "./styles";

interface Props {
  event: ShipmentEvent;
  /** The newest. */
  isCurrent: boolean;
}

export function StatusRow({ event: { status, location, timestamp }, isCurrent }: Props) {
  // A known location wins even for a delivered parcel; only where it is empty does the customer
  // take its place.
  const isWithCustomer = !location && status === ShipmentStatuses.DELIVERED;
  // The mark column is there for older events too, just without the icon, so the texts of all rows
  // line up. In the date format the brackets keep "at" as a plain word: "Dec 23, 2026 at 10:00".
  return (
    <View style={[styles.status, isCurrent && styles.current]}>
      <View style={styles.mark}>
        {isCurrent ? (
          <Image source={ThemeManager.icons.shipmentStatusIndicator()} style={styles.icon} />
        ) : null}
      </View>
      <View style={styles.texts}>
        <Text style={styles.note}>
          {isWithCustomer ? I18n.t("shipment_with_customer") : location} /{" "}
          {formatDate(timestamp, "MMM D, YYYY [at] HH:mm")}
        </Text>
        <Text style={styles.bold}>{getShipmentStatusText(status)}</Text>
      </View>
    </View>
  );
}
