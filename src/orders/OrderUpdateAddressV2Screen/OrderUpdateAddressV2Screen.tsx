/*
 * Lets the customer pick another delivery address for an order and passes the choice on to a
 * screen that confirms it. The addresses come from the store and are asked for anew when the
 * screen opens. The choice is kept as an id in text form, and the address itself is looked up
 * among those shown on every render. Nothing is changed from here: the callbacks for success and
 * failure travel on to the confirming screen.
 */
import { useEffect, useState } from "react";
import { ScrollView, View } from "react-native";
import { AddressSummary } from "../../address/AddressCard/AddressSummary";
import { useAddressActions } from "../../address/useAddressActions";
import { showGenericError } from "../../api/showGenericError";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { FeedbackView } from "../../kit/FeedbackView";
import { FormUtils } from "../../kit/FormUtils";
import { HtmlView } from "../../kit/HtmlView";
import { Message } from "../../kit/Message";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ProgressLoader } from "../../kit/ProgressLoader";
import { RadioRow } from "../../kit/RadioRow";
import { ScreenView } from "../../kit/ScreenView";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useAppSelector } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

export interface OrderUpdateAddressV2ScreenProps extends ScreenProps {
  /**
   * May be a number or a string, so ids are compared as strings throughout: 7 and "7" mean the
   * same address.
   */
  preSelectedAddressId?: string | number;
  orderNumber: string;
  /** Says that another address may take longer. */
  displayDelayNote?: boolean;
  /** Leaves out collection points and gift addresses, to which an order can't move. */
  changeableAddressesOnly?: boolean;
  /** Opens the address book where the order is; without it, the book opens here. */
  goToAddresses?: () => void;
  /**
   * Handed to the confirming screen as its onUpdate.
   */
  onUpdateAddress: () => void;
  /** Shows why nothing changed; without it, an alert does. */
  onFailure?: (message: string) => void;
  source?: string;
  highStatus?: string;
  subStatus?: string;
}

/** Where else should an order go? */
export const OrderUpdateAddressV2Screen: ScreenComponent = (props: OrderUpdateAddressV2ScreenProps) => {
  const { navigator, orderNumber, changeableAddressesOnly, onUpdateAddress, goToAddresses } = props;
  const { onFailure = showGenericError } = props;
  const { addresses, screenState, message } = useAppSelector(({ address }) => address);
  const { getAddresses } = useAddressActions();
  // Stays the id that came with the props, as the measure of whether anything has changed. Without
  // one it is an empty string.
  const before = String(props.preSelectedAddressId ?? "");
  const [chosenId, setChosenId] = useState(before);
  useEffect(() => {
    getAddresses();
  }, [getAddresses]);

  // What is left out here is missing everywhere below: it can't be chosen, and if nothing remains
  // the empty view is asked for, even though the store has addresses. A shorter list than the
  // store's also brings up the note about left out addresses.
  const shown = addresses.filter(
    ({ type }) =>
      !changeableAddressesOnly || (type !== FormUtils.TYPE_COLLECTION && type !== FormUtils.TYPE_GIFT),
  );
  // Undefined if the preselected address was filtered out or isn't loaded yet, and the button to
  // continue is then disabled. It is disabled as well while the choice equals the starting one.
  // With 7 preselected, before is "7": pressing address 7 keeps the button off, pressing 9 makes
  // chosenId "9" and turns it on.
  const chosen = shown.find(({ id }) => String(id) === chosenId);
  const confirm = () =>
    void navigator.push({
      screen: "zarn.OrderConfirmChangesScreen",
      passProps: {
        updateType: "address",
        orderNumber,
        newAddressId: chosen?.id,
        newAddressKey: chosen?.addressKey,
        title: I18n.t("change_delivery_address"),
        onUpdate: onUpdateAddress,
        // A failure without a reason becomes an empty string, because onFailure expects a text.
        onFailure: (reason = "") => onFailure(reason),
      },
    });
  // Serves both the button beneath the list and the one of the empty view.
  const addAddress = async () => {
    if (!goToAddresses) return void navigator.push({ screen: "zarn.AddressesScreen" });
    // The modal has to be gone before the address book opens, since goToAddresses opens it on the
    // screen that lies beneath.
    await navigator.dismissModal();
    goToAddresses();
  };
  return (
    <ScreenView>
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        renderLoader={() => <ProgressLoader />}
        errorView={{ message, buttonAction: () => getAddresses() }}
        emptyView={{ type: "ADDRESSES", isVisible: shown.length === 0, buttonAction: addAddress }}
      >
        {() => (
          <>
            <ScrollView accessibilityRole="radiogroup" contentContainerStyle={styles.content}>
              {props.displayDelayNote ? (
                <Message value={I18n.t("address_delay_note")} style={styles.note} />
              ) : null}
              {shown.map((address) => {
                // Comparing the objects is enough, as chosen was found in this same list. At most
                // one row is marked, even if an id occurred twice.
                const isChosen = address === chosen;
                return (
                  <RadioRow
                    key={address.id}
                    isSelected={isChosen}
                    isMarkLast
                    onPress={() => setChosenId(String(address.id))}
                    style={[styles.address, isChosen && styles.chosen]}
                  >
                    <View style={styles.summary}>
                      <AddressSummary address={address} />
                    </View>
                  </RadioRow>
                );
              })}
              {shown.length < addresses.length ? (
                <HtmlView value={I18n.t("address_left_out_note")} stylesheet={{ p: styles.warning }} />
              ) : null}
              <Button title={I18n.t("add_new_address")} onPress={addAddress} textStyle={styles.link} />
            </ScrollView>
            <View style={styles.footer}>
              <PrimaryButton
                title={I18n.t("continue")}
                disabled={!chosen || chosenId === before}
                onPress={confirm}
                style={styles.button}
              />
            </View>
          </>
        )}
      </FeedbackView>
    </ScreenView>
  );
};
// A function rather than an object, so the title is translated when the options are asked for and
// not when the module loads.
OrderUpdateAddressV2Screen.options = () => ({
  topBar: { title: { text: I18n.t("change_delivery_address") } },
});

/**
 * The chosen style follows the address style in the row's list, so its border colour replaces the
 * plain one.
 */
const styles = StyleSheet.create({
  content: { gap: 12, padding: "$edgeSpacing" },
  note: { paddingVertical: 12, paddingHorizontal: 12 },
  warning: { marginBottom: 16, fontSize: 14, textAlign: "center" },
  address: { padding: 12, borderWidth: 1, borderColor: "$borderColor", borderRadius: 12 },
  chosen: { borderColor: "$accentColor" },
  summary: { flex: 1 },
  link: { padding: 12, color: "$accentColor" },
  footer: {
    padding: "$edgeSpacing",
    paddingBottom: "$safeAreaBottomSpacing + 16",
    backgroundColor: "$whiteColor",
    ...ThemeManager.styles.shadow2(),
  },
  button: { borderRadius: 8 },
});
