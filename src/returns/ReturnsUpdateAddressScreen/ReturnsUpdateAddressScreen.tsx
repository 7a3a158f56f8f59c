/*
 * Lets the customer pick one of several addresses and hands the choice to whoever opened the
 * screen. A tap only changes the local code; nothing leaves the screen until the button is
 * pressed, so closing it any other way keeps the old address.
 */
import { useState } from "react";
import { View } from "react-native";
import type { AddressData } from "../../address/AddressData";
import { I18n } from "../../i18n/I18n";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ScreenView } from "../../kit/ScreenView";
import { ScrollView } from "../../kit/ScrollView";
import type { ScreenProps } from "../../navigation/screens";
import type { StoreInfo } from "../../navigation/storeInfo";
import { StyleSheet } from "../../theme/StyleSheet";
import { AddressChoice } from "../AddressChoice";

export interface ReturnsUpdateAddressScreenProps extends ScreenProps {
  addresses: readonly AddressData[];
  /**
   * Read once, as the starting state; a later change of this prop doesn't move the selection.
   */
  preSelectedAddressCode?: string;
  /**
   * Gets undefined when no address in the list has the chosen code, so the receiver must handle
   * that case.
   */
  onSelectAddress: (address: AddressData | undefined) => void;
  headerSettings?: StoreInfo;
}

/** Where else can the driver come? */
export function ReturnsUpdateAddressScreen(props: ReturnsUpdateAddressScreenProps) {
  const { navigator, addresses, preSelectedAddressCode, onSelectAddress } = props;
  const [code, setCode] = useState(preSelectedAddressCode);
  const confirm = async () => {
    // The modal closes first, so whatever the callback opens or redraws doesn't happen beneath it.
    await navigator.dismissModal();
    onSelectAddress(addresses.find(({ addressCode }) => addressCode === code));
  };
  return (
    <ScreenView>
      <ScrollView offsetHeader="none" contentContainerStyle={styles.content}>
        <AddressChoice
          addresses={addresses}
          isChosen={({ addressCode }) => addressCode === code}
          onChoose={({ addressCode }) => setCode(addressCode)}
        />
      </ScrollView>
      <View style={styles.footer}>
        <PrimaryButton title={I18n.t("return_change_address_confirm_button")} onPress={confirm} />
      </View>
    </ScreenView>
  );
}

const styles = StyleSheet.create({
  content: { padding: "$edgeSpacing" },
  footer: { paddingBottom: "$safeAreaBottomSpacing" },
});
