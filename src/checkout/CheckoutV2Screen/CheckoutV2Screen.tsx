import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { ScrollView } from "../../kit/ScrollView";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { AddressTabType } from "../../store/statuses";
import { present } from "../../utils/present";
import { CheckoutV2PaymentMethod } from "../CheckoutV2PaymentMethod";
import { CheckoutV2Resolution } from "../CheckoutV2Resolution";
import { CheckoutV2Shipment } from "../CheckoutV2Shipment";
import { LostOrder } from "../LostOrder";
import { styles } from "../styles";
import { AddressSection } from "./AddressSection";
import { Footer } from "./Footer";
import { InvoiceSection } from "./InvoiceSection";
import { useCheckout } from "./useCheckout";

/** Address, delivery day and payment are there already: what is left is to order. */
export const CheckoutV2Screen: ScreenComponent = ({ navigator }: ScreenProps) => {
  const checkout = useCheckout(navigator);
  const { session, address, state, resolution, edit } = checkout;
  const shipments = present(session?.shipments);

  const goToCart = () => void navigator.popToRoot();
  const openAddresses = (tab: number) =>
    void navigator.showModal({
      screen: "zarn.AddressSelectScreen",
      passProps: {
        preSelectedAddressId: address.id,
        returnLatestAddressesOnVerify: true,
        trackingParams: { plx: "page_checkout" },
        initialActiveAddressTab: tab,
        onConfirmAddress: (id, addresses) => {
          void navigator.dismissModal();
          checkout.changeAddress(id, addresses);
        },
      },
    });

  const sections: Record<string, () => React.ReactNode> = {
    address: () => (
      <AddressSection session={session} address={address} onEdit={edit} onOpenAddresses={openAddresses} />
    ),
    payment: () => (
      <CheckoutV2PaymentMethod
        navigator={navigator}
        sessionData={session}
        cvv={checkout.cvv}
        onUpdateCvv={checkout.setCvv}
        onEdit={edit}
      />
    ),
    invoice: () => <InvoiceSection session={session} />,
    shipment: () =>
      shipments.map((shipment) => <CheckoutV2Shipment key={shipment.id} shipment={shipment} onEdit={edit} />),
  };
  return (
    <FeedbackView
      state={state}
      errorView={{ message: checkout.message, buttonAction: () => void checkout.reload() }}
      renderResolution={() =>
        checkout.isSeeking ? (
          <LostOrder onGoToCart={goToCart} />
        ) : (
          <CheckoutV2Resolution
            resolution={resolution}
            onGoToCart={goToCart}
            onRefresh={() => void checkout.reload()}
            onChangeAddress={() => openAddresses(AddressTabType.ADDRESSES)}
            onGetOrderStatus={checkout.followAgain}
            onResolve={checkout.settle}
          />
        )
      }
    >
      {() => (
        <View style={styles.screen}>
          <ScrollView
            isKeyboardAware
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.content}
          >
            {present(session?.sectionsOrder).map((name) => (
              <View key={name} style={styles.section}>
                {Object.hasOwn(sections, name) ? sections[name]?.() : null}
              </View>
            ))}
          </ScrollView>
          <Footer checkout={checkout} navigator={navigator} />
        </View>
      )}
    </FeedbackView>
  );
};
CheckoutV2Screen.options = () => ({ topBar: { title: { text: I18n.t("checkout") } } });
