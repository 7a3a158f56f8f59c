/*
 * Lists the saved addresses as cards, with a button that opens the map to add another. The store
 * holds the list, its state and the error message; the screen asks for a load and draws what the
 * store then says, through FeedbackView for loading, failure and emptiness. Both the empty view
 * and the button under the cards lead to `addAddress`.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useRef } from "react";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { SmartAssistUtil } from "../../help/SmartAssistUtil";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ProgressLoader } from "../../kit/ProgressLoader";
import { ScrollView } from "../../kit/ScrollView";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useAppSelector } from "../../store/AppHooks";
import { AddressCard } from "../AddressCard";
import { getOrderedAddresses } from "../getOrderedAddresses";
import { trackAddAddress } from "../trackAddAddress";
import { useAddressActions } from "../useAddressActions";
import { styles } from "./styles";

/** The customer's address book. */
export const AddressesScreen: ScreenComponent = ({ navigator }: ScreenProps) => {
  const { addresses, screenState, message } = useAppSelector(({ address }) => address);
  const addressActions = useAddressActions();
  // A ref rather than state, since setting it needs no new render.
  const hasHelp = useRef(false);

  // Before anything is painted: the store may hold the selected address alone.
  useLayoutEffect(() => {
    addressActions.getAddresses();
    AnalyticsZAT.trackPage("addresses");
  }, [addressActions]);
  // The screen can appear more than once, and the help button must be added just the first time.
  // As an effect event this needn't be a dependency of the effect below.
  const appear = useEffectEvent(() => {
    if (hasHelp.current) return;
    hasHelp.current = true;
    SmartAssistUtil.addHelpHeaderButton(navigator, "address_index_page", styles.help);
  });
  useEffect(() => {
    const subscription = navigator.onAppear(() => appear());
    // Without this, a new navigator would leave the old one's listener in place.
    return () => subscription.remove();
  }, [navigator]);

  const addAddress = () => {
    trackAddAddress();
    void navigator.showModal({ screen: "zarn.AddressMapScreen" });
  };
  const title = I18n.t("add_new_address");
  // Worked out at each render from the store's list, and used for both the empty test and the
  // cards.
  const ordered = getOrderedAddresses(addresses);
  return (
    <FeedbackView
      state={screenState}
      renderLoader={() => <ProgressLoader />}
      errorView={{ message, buttonAction: () => addressActions.getAddresses() }}
      emptyView={{ type: "ADDRESSES", isVisible: ordered.length === 0, buttonAction: addAddress }}
    >
      {() => (
        <ScrollView contentContainerStyle={styles.content}>
          {ordered.map((address) => (
            <AddressCard
              key={address.id}
              address={address}
              navigator={navigator}
              addressActions={addressActions}
            />
          ))}
          <PrimaryButton
            title={Marketplace.isFood() ? title : title.toUpperCase()}
            onPress={addAddress}
            textStyle={styles.add}
          />
        </ScrollView>
      )}
    </FeedbackView>
  );
};
AddressesScreen.options = () => ({ topBar: { title: { text: I18n.t("addresses") } } });
