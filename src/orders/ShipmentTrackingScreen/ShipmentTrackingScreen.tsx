/*
 * Loads one shipment by its number and shows it as a single list of two sections: a summary with
 * the address and phone, then the carrier's events with the newest on top. Both sections are built
 * on each render from whatever has been loaded so far, hence the optional reads, but the list
 * itself is drawn inside `FeedbackView`. The same `load` serves a retry after an error and a
 * refresh after the phone is verified.
 */
import { View } from "react-native";
import { ShippingAddress } from "../../address/ShippingAddress";
import { useAPI } from "../../api/useAPI";
import { formatDate } from "../../i18n/formatDate";
import { I18n } from "../../i18n/I18n";
import { CompoundFlatList, section } from "../../kit/CompoundFlatList";
import { FeedbackView } from "../../kit/FeedbackView";
import { Image } from "../../kit/Image";
import { ScreenView } from "../../kit/ScreenView";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { OrderPhoneVerification } from "../OrderPhoneVerification";
import { ShipmentsService } from "../ShipmentsService";
import { ShipmentEventRow } from "./ShipmentEventRow";
import { styles } from "./styles";

export interface ShipmentTrackingScreenProps extends ScreenProps {
  shipmentNr: string;
  /** Its place among the order's shipments, from 1. */
  number: number;
}

/** Where a parcel is, by what its carrier says. */
export function ShipmentTrackingScreen(props: ShipmentTrackingScreenProps) {
  const { navigator, shipmentNr, number } = props;
  const [shipment, screenState, message, , load] = useAPI(ShipmentsService.getShipmentDetails, shipmentNr);
  // The track comes with the oldest event first. `toReversed` makes a new list, so the loaded
  // shipment keeps its own order.
  const events = present(shipment?.track).toReversed();
  // The phone is split off because `OrderPhoneVerification` shows it, apart from the address.
  // Without an address, the rest is an empty object, which is still truthy; that is why the
  // summary checks `shipment?.address` instead.
  const { phone, isPhoneVerified, ...address } = shipment?.address ?? {};

  const summary = section({
    renderItem: () => (
      <View style={styles.summary}>
        <Text accessibilityRole="header" style={styles.title}>
          {I18n.t("shipment_details").toUpperCase()}
        </Text>
        <Text style={styles.shipped}>
          {I18n.t("shipped")} {formatDate(shipment?.shippedAt, "Do MMM YYYY")}
        </Text>
        {shipment?.address ? (
          <ShippingAddress
            title={I18n.t("shipping_address").toUpperCase()}
            titleStyle={styles.label}
            shippingAddress={address}
          />
        ) : null}
        <OrderPhoneVerification
          navigator={navigator}
          orderNumber={shipment?.orderNr}
          phone={phone}
          isPhoneVerified={isPhoneVerified}
          showIcon={false}
          onVerify={load}
        />
      </View>
    ),
  });
  // The header shows even when there are no events yet.
  const timeline = section({
    renderHeader: () => (
      <View style={styles.heading}>
        <View style={styles.shipment}>
          <Image source={ThemeManager.icons.shipment()} style={styles.icon} />
          <Text style={styles.bold}>
            {I18n.t("shipment")} {number}
          </Text>
          <Text>{shipment?.shipmentNr}</Text>
        </View>
        <Text style={styles.note}>{I18n.t("shipment_details")}</Text>
      </View>
    ),
    data: events,
    // Events carry no number of their own, so their place serves as the key.
    keyExtractor: (_event, index) => `event ${index}`,
    // Of three events, place 0 is the newest and place 2 the oldest. A lone event is both, so no
    // line is drawn above or below it.
    renderItem: (event, _index, place) => (
      <ShipmentEventRow event={event} isCurrent={place === 0} isLast={place === events.length - 1} />
    ),
  });
  return (
    <ScreenView style={styles.screen}>
      <FeedbackView state={screenState} offsetHeader="none" errorView={{ message, buttonAction: load }}>
        {() => (
          <CompoundFlatList
            offsetHeader="none"
            compoundData={[summary, timeline]}
            contentContainerStyle={styles.content}
          />
        )}
      </FeedbackView>
    </ScreenView>
  );
}
