/*
 * Puts the checkout screen together from what useCheckout holds. FeedbackView gets the state along
 * with three things to show: the content, an error with a reload, and a resolution. The content is
 * a list whose sections are built by name here but chosen and ordered by the session's
 * sectionsOrder, with the footer fixed below it. Changes from the address, payment, donation and
 * shipment sections share the one edit function, and their result comes back as a new session.
 */
import { useRef, useState } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import {
  CompoundFlatList,
  type CompoundFlatListHandle,
  type CompoundSection,
  section,
} from "../../kit/CompoundFlatList";
import { FeedbackView } from "../../kit/FeedbackView";
import { VIPToast } from "../../membership/VIPToast";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { LostOrder } from "../../ordering/LostOrder";
import { AddressTabType } from "../../store/statuses";
import { present } from "../../utils/present";
import { CheckoutService } from "../CheckoutService";
import type { CheckoutSessionData, SessionShipment } from "../CheckoutSessionData";
import { CheckoutV2PaymentMethod } from "../CheckoutV2PaymentMethod";
import { CheckoutV2Resolution } from "../CheckoutV2Resolution";
import { CheckoutV2Shipment } from "../CheckoutV2Shipment";
import { Donation } from "../Donation";
import { styles } from "../styles";
import { AddressSection } from "./AddressSection";
import { Footer } from "./Footer";
import { InvoiceSection } from "./InvoiceSection";
import { useCheckout } from "./useCheckout";

/** The dates unfold before the list moves to them. */
const UNFOLDING = 100;

/** Address, delivery day and payment are there already: what is left is to order. */
export const CheckoutV2Screen: ScreenComponent = ({ navigator }: ScreenProps) => {
  const checkout = useCheckout(navigator);
  const { state, address, edit, openAddresses } = checkout;
  const list = useRef<CompoundFlatListHandle>(null);
  // Goes to true once and is never set back, so later presses on the dates only scroll.
  const [isCalloutExpanded, setCalloutExpanded] = useState(false);

  const goToCart = () => void navigator.popToRoot();

  // Rebuilt at each drawing of the content, so that the callbacks inside hold the current session.
  // The keys are the names the server uses in sectionsOrder; renaming one makes its section
  // disappear.
  const sectionsOf = (session: CheckoutSessionData): Record<string, CompoundSection> => {
    const shipments = present(session.shipments);
    const showDates = () => {
      setCalloutExpanded(true);
      // Waits until the shipments have been drawn anew in their unfolded form, as their places in
      // the list change with it. The optional call covers a list that is gone by the time the
      // timer fires.
      setTimeout(() => list.current?.scrollToItemKey(shipments[0]?.id ?? ""), UNFOLDING);
    };
    return {
      address: section({
        keyExtractor: () => "address",
        renderItem: () => (
          <AddressSection
            session={session}
            address={address}
            navigator={navigator}
            onEdit={edit}
            onOpenAddresses={openAddresses}
            onShowDates={showDates}
          />
        ),
      }),
      payment: section({
        keyExtractor: () => "payment-method",
        renderItem: () => (
          <CheckoutV2PaymentMethod
            navigator={navigator}
            sessionData={session}
            cvv={checkout.cvv}
            onUpdateCvv={checkout.setCvv}
            onEdit={edit}
          />
        ),
      }),
      donation: section({
        keyExtractor: () => "donation",
        renderItem: () => (
          <Donation
            charity={session.charity}
            currentDonation={session.donation}
            navigator={navigator}
            onChange={(amount) => edit(() => CheckoutService.setDonation({ amount }))}
          />
        ),
      }),
      invoice: section({
        keyExtractor: () => "invoice",
        renderItem: () => <InvoiceSection session={session} navigator={navigator} />,
      }),
      shipment: section<SessionShipment>({
        data: shipments,
        // The id has to remain the key, because showDates scrolls to the first shipment by it.
        keyExtractor: ({ id }) => id,
        // The key in the element contains the expanded flag, so a shipment "7" goes from "7-false"
        // to "7-true" and React mounts it afresh. State kept inside a shipment is lost then, and
        // whatever it derives from isCalloutExpanded at mounting is derived again.
        renderItem: (shipment, _index, shipmentIndex) => (
          <CheckoutV2Shipment
            key={`${shipment.id}-${isCalloutExpanded}`}
            shipment={shipment}
            shipmentIndex={shipmentIndex}
            length={shipments.length}
            navigator={navigator}
            onEdit={edit}
            isCalloutExpanded={isCalloutExpanded}
            shouldCollapseShipmentSelections={session.shouldCollapseShipmentSelections}
            onExpandLastShipmentCallout={() => list.current?.scrollToEnd({ animated: true })}
          />
        ),
      }),
    };
  };

  // Handed to FeedbackView as a function, not as elements, so that nothing is built from the
  // session until it is called.
  const drawContent = () => {
    const { session } = checkout;
    // Also tells TypeScript that the session is there for all that follows.
    if (!session) return null;
    // Names without a section are dropped: ["address", "news", "payment"] draws two sections.
    // Object.hasOwn keeps out inherited names such as "toString", which a plain lookup would find
    // on the object. A section that the server doesn't list is not drawn, even if the session has
    // data for it.
    const sections = sectionsOf(session);
    return (
      <View style={styles.screen}>
        <CompoundFlatList
          ref={list}
          isKeyboardAware
          extraHeight={100}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
          compoundData={present(session.sectionsOrder).flatMap((name) =>
            Object.hasOwn(sections, name) ? (sections[name] ?? []) : [],
          )}
        />
        <Footer checkout={checkout} navigator={navigator} />
      </View>
    );
  };
  // While isSeeking is true, the resolution view gives way to LostOrder, so the server's actions
  // are not offered then. VIPToast stands outside FeedbackView and is there whatever the state.
  return (
    <>
      <FeedbackView
        state={state}
        errorView={{ message: checkout.message, buttonAction: () => void checkout.reload() }}
        renderResolution={() =>
          checkout.isSeeking ? (
            <LostOrder onGoToCart={goToCart} />
          ) : (
            <CheckoutV2Resolution
              resolution={checkout.resolution}
              onGoToCart={goToCart}
              onRefresh={() => void checkout.reload()}
              onChangeAddress={() => openAddresses(AddressTabType.ADDRESSES)}
              onGetOrderStatus={checkout.followAgain}
              onResolve={checkout.settle}
            />
          )
        }
      >
        {drawContent}
      </FeedbackView>
      <VIPToast />
    </>
  );
};
// A function, so the title is looked up when the options are asked for and not when the module
// loads.
CheckoutV2Screen.options = () => ({ topBar: { title: { text: I18n.t("checkout") } } });
