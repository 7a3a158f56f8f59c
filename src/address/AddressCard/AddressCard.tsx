/*
 * Draws one saved address with its buttons, and makes the summary a radio row where the parent
 * wants a choice. Editing and phone verification open modals; deletion is confirmed first and then
 * goes through `addressActions`. The card's only state is the deletion flag. The address comes
 * from the props, so a change shows once the parent passes new data.
 */
import { useState } from "react";
import { Alert, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { RadioRow } from "../../kit/RadioRow";
import { About } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useIsHere } from "../../utils/useIsHere";
import type { AddressData } from "../AddressData";
import type { BoundAddressActions } from "../useAddressActions";
import { AddressSummary } from "./AddressSummary";
import { styles } from "./styles";

export interface AddressCardProps {
  address: AddressData;
  navigator: ScreenNavigator;
  addressActions: Pick<BoundAddressActions, "deleteAddress" | "getAddresses">;
  /** It is the one that is chosen now. */
  isSelected?: boolean;
  /**
   * Matters only together with `onSelectAddress`. Left out, it counts as false and the row is
   * disabled.
   */
  isSelectable?: boolean;
  notAvailableForTradeIn?: boolean;
  onSelectAddress?: (id: AddressData["id"]) => void;
}

/** An address of the customer's book, and what can be done about it. */
export function AddressCard(props: AddressCardProps) {
  const { address, navigator, addressActions, isSelected = false, isSelectable, onSelectAddress } = props;
  const [isDeleting, setDeleting] = useState(false);
  const isHere = useIsHere();

  const edit = () => void navigator.showModal({ screen: "zarn.AddressFormScreen", passProps: { address } });

  // The callback of `deleteAddress` runs after success and failure alike, so the button doesn't go
  // on loading when the address stays.
  const remove = () => {
    setDeleting(true);
    addressActions.deleteAddress(address.id, () => {
      // After a deletion the card may be gone before the callback runs.
      if (isHere()) setDeleting(false);
    });
  };
  const askToRemove = () =>
    Alert.alert("", I18n.t("delete_address_confirmation"), [
      { text: I18n.t("alert_cancel"), style: "cancel" },
      { text: I18n.t("alert_ok"), onPress: remove },
    ]);

  const verifyPhone = () =>
    void navigator.showModal({
      screen: "zarn.PhoneVerificationScreen",
      passProps: {
        shippingAddress: address,
        dismissOnVerify: true,
        description: I18n.t("address_verify_number_description"),
        // The card keeps no copy of the address, so loading the book again is what can bring the
        // new `isPhoneVerified`.
        onDone: () => addressActions.getAddresses(),
      },
    });

  const summary = <AddressSummary address={address} notAvailableForTradeIn={props.notAvailableForTradeIn} />;
  // Only an explicit false asks for verification; where the server says nothing about the phone,
  // no button appears.
  const needsVerification = address.requiresPhoneVerification && address.isPhoneVerified === false;
  // The radio row wraps the summary alone. The buttons stand outside it, so an address that can't
  // be selected can still be edited or deleted.
  return (
    <View style={[styles.card, isSelected && styles.selectedCard]}>
      {onSelectAddress ? (
        <RadioRow
          isSelected={isSelected}
          isMarkLast
          disabled={!isSelectable}
          onPress={() => onSelectAddress(address.id)}
          style={[styles.choice, !isSelectable && styles.unselectable]}
        >
          {summary}
        </RadioRow>
      ) : (
        summary
      )}
      <About value={address.streetAddress}>
        <View style={styles.actions}>
          <Button title={I18n.t("edit")} onPress={edit} textStyle={styles.action} style={styles.button} />
          <Button
            title={I18n.t("address_delete")}
            onPress={askToRemove}
            isLoading={isDeleting}
            textStyle={styles.action}
            style={styles.button}
          />
          {needsVerification && (
            <Button
              title={I18n.t("address_verify_phone")}
              onPress={verifyPhone}
              textStyle={styles.action}
              style={styles.button}
            />
          )}
        </View>
      </About>
    </View>
  );
}
