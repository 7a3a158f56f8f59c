/*
 * Shows the address book as tabs or as one list, or feedback in their place when it can't be shown
 * or is empty. The store supplies the state and the message; `useAddressChoice` supplies the
 * choice and its actions. The hook is called here, above both views, so that the retry and add
 * buttons of the feedback work on the same choice as the cards.
 */
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenComponent } from "../../navigation/screens";
import { useAppSelector } from "../../store/AppHooks";
import { AddressList } from "./AddressList";
import type { AddressSelectScreenProps } from "./AddressSelectScreenProps";
import { AddressTabs } from "./AddressTabs";
import { useAddressChoice } from "./useAddressChoice";

/** Where to? The customer chooses an address, or in the main shop a place to collect from. */
export const AddressSelectScreen: ScreenComponent = (props: AddressSelectScreenProps) => {
  const { navigator } = props;
  const screenState = useAppSelector(({ address }) => address.screenState);
  const message = useAppSelector(({ address }) => address.message);
  const choice = useAddressChoice(props);
  // A trade-in gets the plain list even where the marketplace has collection points.
  const hasPoints = Marketplace.has("collectionPoints") && !props.isTradeInAddress;
  const View = hasPoints ? AddressTabs : AddressList;
  return (
    <FeedbackView
      state={screenState}
      errorView={{ message, buttonAction: () => choice.loadAddresses() }}
      emptyView={{
        type: "ADDRESSES",
        isVisible: choice.addresses.length === 0,
        // `false` asks for a delivery address, not a collection point.
        buttonAction: () => choice.addAddress(false),
      }}
    >
      {() => <View choice={choice} navigator={navigator} />}
    </FeedbackView>
  );
};
AddressSelectScreen.options = () => ({ topBar: { title: { text: I18n.t("address_select_title") } } });
