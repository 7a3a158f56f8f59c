/*
 * Lets the customer choose an address, sends it and then hands over to onSent. The list and the
 * chosen id live in state, and the address to send is looked up from them on each render. With an
 * empty list, a view for adding an address takes the place of the choice, and what is added
 * becomes both list and choice. If send or onSent fails, an error is shown and the button works
 * again; after success it stays locked.
 */
import { useRef, useState } from "react";
import { View } from "react-native";
import type { AddressData } from "../address/AddressData";
import { getDefaultApiError } from "../api/getDefaultApiError";
import { showGenericError } from "../api/showGenericError";
import { I18n } from "../i18n/I18n";
import { EmptyView, type EmptyViewType } from "../kit/EmptyView";
import { PrimaryButton } from "../kit/PrimaryButton";
import { ScreenView } from "../kit/ScreenView";
import { ScrollView } from "../kit/ScrollView";
import { Text } from "../kit/Text";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { StyleSheet } from "../theme/StyleSheet";
import { useNewest } from "../utils/useNewest";
import { AddressChoice } from "./AddressChoice";
import { addPickupAddress } from "./addPickupAddress";

interface Props {
  navigator: ScreenNavigator;
  addresses: readonly AddressData[];
  preSelectedAddressId?: string | number;
  /** Stands there where the customer has no address. */
  emptyType: EmptyViewType;
  title: string;
  button: string;
  /**
   * Must reject to report a failure; what it resolves to is ignored.
   */
  send: (address: AddressData) => Promise<unknown>;
  /** Leads on, unless the customer has left in the meantime. */
  onSent: (isStillHere: boolean) => unknown;
}

/** The last step of a filing: the customer chooses an address, and off it goes, once. */
export function AddressStep(props: Props) {
  const { navigator, preSelectedAddressId, emptyType, title, button, send, onSent } = props;
  // Read from the props on the first render only, so a later list from the parent has no effect
  // here.
  const [addresses, setAddresses] = useState(props.addresses);
  // The preselected id comes first, then the default address, then the first one. With ids 7 and
  // 8, where 8 is the default, 8 is chosen, unless 7 was preselected. An id that isn't in the list
  // leaves the button disabled.
  const [chosenId, setChosenId] = useState(
    preSelectedAddressId ?? (addresses.find(({ defaultShipping }) => defaultShipping) ?? addresses[0])?.id,
  );
  const [isSending, setSending] = useState(false);
  // A ref, because it changes at once: a second press before the next render would still see
  // isSending as false.
  const isSent = useRef(false);
  const begin = useNewest();
  // Compared as strings, so a preselected "12" finds the address with the id 12.
  const isChosen = ({ id }: AddressData) => String(id) === String(chosenId);
  const chosen = addresses.find(isChosen);

  const submit = async () => {
    if (!chosen || isSent.current) return;
    isSent.current = true;
    // Taken before the wait and asked after it, so the answer covers the time that sending took.
    const isStillHere = begin();
    setSending(true);
    try {
      await send(chosen);
      await onSent(isStillHere());
    } catch (failure) {
      isSent.current = false;
      showGenericError(getDefaultApiError(failure));
    }
    // Reached after success and failure alike, as the catch doesn't throw again.
    setSending(false);
  };
  // Stands below the hooks, which have to run in the same order with and without addresses.
  if (addresses.length === 0) {
    return (
      <ScreenView>
        <EmptyView
          type={emptyType}
          buttonText={I18n.t("add_new_address")}
          buttonAction={() =>
            addPickupAddress(navigator, (added) => {
              setAddresses([added]);
              setChosenId(added.id);
            })
          }
        />
      </ScreenView>
    );
  }
  return (
    <ScreenView>
      <ScrollView offsetHeader="none" contentContainerStyle={styles.content}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <AddressChoice addresses={addresses} isChosen={isChosen} onChoose={({ id }) => setChosenId(id)} />
      </ScrollView>
      <View style={styles.footer}>
        <PrimaryButton title={button} disabled={!chosen} isLoading={isSending} onPress={submit} />
      </View>
    </ScreenView>
  );
}

const styles = StyleSheet.create({
  content: { padding: "$edgeSpacing" },
  title: { marginBottom: 16, fontSize: 17, lineHeight: 24, fontWeight: "bold" },
  footer: { paddingBottom: "$safeAreaBottomSpacing" },
});
