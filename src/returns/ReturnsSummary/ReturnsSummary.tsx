/*
 * Renders the top block of a return and lets the customer change its pick-up address. What it
 * shows comes straight from the props, and it keeps no state of its own. The change happens in a
 * modal, which reports back through onUpdateAddress; the new address appears here only when the
 * parent passes it down.
 */
import { View } from "react-native";
import type { AddressData } from "../../address/AddressData";
import { ShippingAddress } from "../../address/ShippingAddress";
import { I18n } from "../../i18n/I18n";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { Text } from "../../kit/Text";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { Documents, type OrderDocument } from "../../orders/Documents";
import { StyleSheet } from "../../theme/StyleSheet";
import { leftToRight } from "../../utils/leftToRight";
import { withAddressLine } from "../withAddressLine";

interface Props {
  returnNumber: string;
  /** As it is shown. */
  createdAt?: string;
  documents?: readonly OrderDocument[];
  /**
   * May be missing: then withAddressLine isn't called, and the modal opens with no address
   * selected beforehand.
   */
  shippingAddress?: AddressData;
  /** Where else it could be picked up. */
  addresses?: readonly AddressData[];
  /**
   * Decides alone whether the button appears; neither the number of addresses nor the presence of
   * onUpdateAddress is looked at.
   */
  isAllowAddressChange?: boolean;
  onUpdateAddress?: () => void;
  navigator: ScreenNavigator;
}

/** The head of a return: its number, its papers, and where it is picked up. */
export function ReturnsSummary(props: Props) {
  const { returnNumber, createdAt, documents, shippingAddress, navigator, onUpdateAddress } = props;
  // Opens the address list in its update mode. Missing addresses become an empty list, so the
  // modal gets an array in either case.
  const changeAddress = () =>
    void oneAtATime(navigator).showModal({
      screen: "zarn.ReturnsSelectAddressScreenWithCancel",
      passProps: {
        isUpdateAddress: true,
        shippingAddresses: props.addresses ?? [],
        returnNumber,
        preSelectedAddressId: shippingAddress?.id,
        // Wrapped so that the modal receives a function even when the parent gave none; the call
        // then does nothing.
        onUpdateAddress: () => onUpdateAddress?.(),
      },
    });
  return (
    <View style={styles.block}>
      <View>
        <Text>
          {I18n.t("return_id")}{" "}
          <Text selectable style={styles.number}>
            {leftToRight(returnNumber)}
          </Text>
        </Text>
        {createdAt ? (
          <Text style={styles.date}>
            {I18n.t("placed_on")} {createdAt}
          </Text>
        ) : null}
      </View>
      <Documents documents={documents} navigator={navigator} />
      <ShippingAddress
        title={I18n.t("return_pickup_address")}
        shippingAddress={shippingAddress && withAddressLine(shippingAddress)}
      />
      {props.isAllowAddressChange ? (
        <PrimaryButton
          title={I18n.t("change_address").toUpperCase()}
          isOutlined
          onPress={changeAddress}
          style={styles.button}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 16, padding: "$edgeSpacing", backgroundColor: "$whiteColor" },
  number: { fontWeight: "bold" },
  date: { marginTop: 2, fontSize: 12, color: "$steelColor" },
  button: { minHeight: 44, borderRadius: 8 },
});
