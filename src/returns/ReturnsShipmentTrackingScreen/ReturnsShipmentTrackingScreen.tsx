/*
 * Shows where a return's parcel is: a summary with its address, the items in it, and its events
 * with the newest first. The shipment is loaded by rtcAwbNr, and where it allows another address
 * and none were passed in, an effect then fetches the candidates. Only with both the permission
 * and at least one candidate can the address be changed. After a change the shipment is loaded
 * again, and the summary follows from the new data.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import type { AddressData } from "../../address/AddressData";
import { AddressService } from "../../address/AddressService";
import { ShippingAddress } from "../../address/ShippingAddress";
import { useRecord } from "../../api/useRecord";
import { I18n } from "../../i18n/I18n";
import { CompoundFlatList, section } from "../../kit/CompoundFlatList";
import { FeedbackView } from "../../kit/FeedbackView";
import { ScreenView } from "../../kit/ScreenView";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import type { StoreInfo } from "../../navigation/storeInfo";
import { OrderItem } from "../../orders/OrderItem";
import { ShipmentsService } from "../../orders/ShipmentsService";
import { leftToRight } from "../../utils/leftToRight";
import { present } from "../../utils/present";
import { withAddressLine } from "../withAddressLine";
import { StatusRow } from "./StatusRow";
import { styles } from "./styles";

export interface ReturnsShipmentTrackingScreenProps extends ScreenProps {
  rtcAwbNr: string;
  returnNumber: string;
  /** Those that the parcel can go to, where they are known. */
  addresses?: readonly AddressData[];
  headerSettings?: StoreInfo;
}

const changeable = { params: { filterChangeableAddress: true, isReturnShipmentTracking: true } };

/**
 * Undefined counts as empty, just like {}; a record with a single key is enough for true.
 */
const hasMembers = (record: object | undefined) => Object.keys(record ?? {}).length > 0;

/** Where the parcel of a return is. */
export function ReturnsShipmentTrackingScreen(props: ReturnsShipmentTrackingScreenProps) {
  const { navigator, rtcAwbNr, returnNumber } = props;
  const { data, screenState, message, load } = useRecord(ShipmentsService.getShipmentDetails, rtcAwbNr);
  // The prop only sets the start: if it changes later, the state doesn't follow.
  const [shippingAddresses, setShippingAddresses] = useState(props.addresses ?? []);
  // Until the shipment is here these defaults apply, so no change is offered too early.
  const { isAllowAddressChange = false, rtcRequestNr: rtcRequestNumber = "" } = data ?? {};

  // The effect depends on this and not on the list. An empty answer leaves it false, so it doesn't
  // set off another request; only new data does.
  const hasAddresses = shippingAddresses.length > 0;
  useEffect(() => {
    if (!data?.isAllowAddressChange || hasAddresses) return undefined;
    // Belongs to this one run of the effect, so a late answer can tell that its run is over.
    let isWaitedFor = true;
    AddressService.getAddresses(changeable).then(
      (answer) => {
        // Each address is given its line here, before the list goes to the state and on to the
        // modal.
        if (isWaitedFor) setShippingAddresses(present(answer.data?.data).map((one) => withAddressLine(one)));
      },
      // Without them the address just can't be changed.
      () => undefined,
    );
    // Runs on leaving and before the effect runs again, so an answer to an outdated request
    // changes nothing.
    return () => {
      isWaitedFor = false;
    };
  }, [data, hasAddresses]);

  const changeAddress = () =>
    void navigator.showModal({
      screen: "zarn.ReturnsSelectAddressScreenWithCancel",
      passProps: {
        isUpdateAddress: true,
        isRTCShipmentAddress: true,
        shippingAddresses,
        rtcRequestNumber,
        // The modal doesn't hand the new address back; it is read from the shipment once that is
        // loaded again.
        onUpdateAddress: () => void load(),
      },
    });
  // An addressChange of {} counts as no change and falls back to the original address. If it holds
  // an address, as work does in the test, that one is shown in place of home.
  const address = hasMembers(data?.addressChange) ? data?.addressChange : data?.address;
  // toReversed makes a copy, so the track in the loaded record keeps its order. Events of Dec 21
  // and Dec 23 come out with Dec 23 first.
  const events = present(data?.track).toReversed();

  // onEditAddress is undefined unless the change is allowed and there is an address to choose.
  // With an empty address the whole block is left out and only the number stays.
  const summary = section({
    renderItem: () => (
      <View style={styles.summary}>
        <Text selectable style={styles.number}>
          {I18n.t("return_id")} {leftToRight(returnNumber)}
        </Text>
        {address && hasMembers(address) ? (
          <ShippingAddress
            title={I18n.t("return_pickup_address")}
            shippingAddress={withAddressLine(address)}
            onEditAddress={isAllowAddressChange && shippingAddresses.length > 0 ? changeAddress : undefined}
          />
        ) : null}
      </View>
    ),
  });
  const items = section({
    data: present(data?.currentShipment),
    // The prefix tells item 0 from event 0, as both sections end up in the same list.
    keyExtractor: (_item, index) => `item ${index}`,
    renderItem: (item) => <OrderItem item={item} navigator={navigator} isClickable style={styles.item} />,
  });
  const timeline = section({
    renderHeader: () => (
      <View style={styles.heading}>
        <Text accessibilityRole="header" style={styles.title}>
          {I18n.t("current_shipment")}
        </Text>
        <Text style={styles.note}>{I18n.t("shipment_details")}</Text>
      </View>
    ),
    data: events,
    keyExtractor: (_event, index) => `event ${index}`,
    // isCurrent goes by the third argument. As the events are reversed, 0 stands for the last
    // entry of the track.
    renderItem: (event, _index, place) => <StatusRow event={event} isCurrent={place === 0} />,
  });
  return (
    <ScreenView style={styles.screen}>
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        errorView={{ message, buttonAction: () => void load() }}
      >
        {() => (
          <CompoundFlatList
            compoundData={[summary, items, timeline]}
            offsetHeader="none"
            contentContainerStyle={styles.content}
          />
        )}
      </FeedbackView>
    </ScreenView>
  );
}
