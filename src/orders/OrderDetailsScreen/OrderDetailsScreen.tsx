/*
 * Shows one order as a single long list of blocks. useOrderDetails loads the order and holds its
 * state, FeedbackView picks between loader, error and content by that state, and blocks turns the
 * loaded order into the sections of the list. The blocks get one shared set of props, in which
 * loading or replacing the order also tells the list that opened the screen. Content modules from
 * the order's cms data are placed between the blocks at four positions.
 */
import { useState } from "react";
import { View } from "react-native";
import { DonationThank } from "../../checkout/DonationThank";
import { OrderSummary } from "../../checkout/OrderSummary";
import { StaticPageUtil } from "../../cms/StaticPageUtil";
import { useModulesAt } from "../../cms/useModulesAt";
import { useVisibility } from "../../cms/useVisibility";
import { I18n } from "../../i18n/I18n";
import { CompoundFlatList, type CompoundSection } from "../../kit/CompoundFlatList";
import { FeedbackView } from "../../kit/FeedbackView";
import { ProgressLoader } from "../../kit/ProgressLoader";
import { ScreenView } from "../../kit/ScreenView";
import { SnackBarAnimated } from "../../kit/SnackBarAnimated";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useVisibleEffect } from "../../navigation/useVisibleEffect";
import { PaymentMethodPreview } from "../../payment/PaymentMethodPreview";
import { amountOf } from "../../utils/amountOf";
import { LinkRow } from "../LinkRow";
import type { OrderDetailsData } from "../OrderData";
import { openTradeInOrder } from "../orderActions";
import { useNotice } from "../useNotice";
import { DeliveryOptions } from "./DeliveryOptions";
import { Header } from "./Header";
import { ItemGroup } from "./ItemGroup";
import { PendingItems } from "./PendingItems";
import { Shipments } from "./Shipments";
import { styles } from "./styles";
import { useOrderDetails } from "./useOrderDetails";

export interface OrderDetailsScreenProps extends ScreenProps {
  /**
   * Used for the requests, and filled in as the order's number where the answer leaves that out.
   */
  orderNumber: string;
  /** Where the customer came from. */
  source?: string;
  /** Of the list that opened it: something about the order has changed. */
  onUpdateOrder?: () => void;
}

/** What the blocks of the screen can do with the order. */
export interface OrderDetailsProps extends OrderDetailsScreenProps {
  /**
   * Present for the blocks even though the hook may have none yet: these props are built only once
   * there is an order to show.
   */
  order: OrderDetailsData;
  /**
   * Starts a load and returns at once; the blocks learn of the result by being drawn again with
   * the new order.
   */
  loadOrder: () => void;
  /** As another screen hands it over; without one it is loaded again. */
  showOrder: (order?: OrderDetailsData) => void;
  /**
   * With isError the message tells of a failure, as when Shipments reports a cancellation that
   * didn't go through.
   */
  notify: (message: string, isError?: boolean) => void;
  /**
   * Sends one preference, by its code, to the server; the order in the answer then replaces the
   * one shown.
   */
  updateShippingPreferences: (code: string, isSelected: boolean) => void;
}

/**
 * The four places where modules may stand, named in the order in which blocks uses them from top
 * to bottom.
 */
const { TOP, MID_HIGH, MID_LOW, BOTTOM } = StaticPageUtil.cmsPosition;
/**
 * Defined outside the component, so it is one and the same function on each render and can serve
 * as renderItem directly.
 */
const Spacer = () => <View style={styles.spacer} />;

/** All about one order: where it goes, what is in it, how it is paid, and what can still be changed. */
export const OrderDetailsScreen: ScreenComponent = (props: OrderDetailsScreenProps) => {
  const { navigator, orderNumber, source } = props;
  // What is left in actions are the three functions of the hook: loadOrder, showOrder and
  // updateShippingPreferences. Another field returned by the hook would end up there too, and so
  // in the props of the blocks.
  const { order, screenState, message, ...actions } = useOrderDetails(orderNumber, source);
  const { notice, notify } = useNotice();
  const { handler, referenceOf } = useVisibility();
  // False until the visible effect has run, and false again after its cleanup, so the modules can
  // tell whether the customer is looking at the screen.
  const [isActiveScreen, setActiveScreen] = useState(false);
  useVisibleEffect(() => {
    setActiveScreen(true);
    return () => setActiveScreen(false);
  }, []);

  // A hook, so it has to run on each render, also before the order is there; hence the optional
  // cms. The function that it returns is called later, inside blocks, once per position.
  const modulesAt = useModulesAt(order?.cms, {
    referenceOf,
    navigator,
    canonicalUrl: "/account-order-details",
    isActiveScreen,
  });

  // The array's order is the order on the screen. Blocks with nothing to show stay in the array
  // and render null, as the trade-in link does without a tradeinRef.
  const blocks = (shown: OrderDetailsData): CompoundSection[] => {
    // The order of the spreads matters: loadOrder and showOrder come in with actions and are then
    // replaced below by versions that also call onUpdateOrder. Spreading actions last would undo
    // that, and the list behind would keep its old row.
    const all: OrderDetailsProps = {
      ...props,
      ...actions,
      order: shown,
      notify,
      loadOrder: () => {
        // The promise can be dropped because loadOrder catches its own failures and turns them
        // into the error state. The list is told right away, without waiting for the answer.
        void actions.loadOrder();
        props.onUpdateOrder?.();
      },
      showOrder: (order) => {
        // Without a usable order this loads it again; the list is told in both cases.
        actions.showOrder(order);
        props.onUpdateOrder?.();
      },
    };
    // Taken out as constants so that the check of tradeinRef still holds for the type checker
    // inside the onPress callback, which runs later.
    const { paymentMethodCode, cardType, cardMask, emi, invoice, tradeinRef } = shown;
    return [
      modulesAt(TOP),
      { renderItem: () => <Header {...all} /> },
      { renderItem: Spacer },
      { renderItem: () => <DeliveryOptions {...all} /> },
      modulesAt(MID_HIGH),
      { renderItem: () => <PendingItems {...all} /> },
      { renderItem: () => <Shipments {...all} /> },
      {
        renderItem: () => (
          <ItemGroup title={I18n.t("cancelled")} items={shown.itemsCancelled} navigator={navigator} />
        ),
      },
      {
        renderItem: () => (
          <ItemGroup
            title={I18n.t("payment_failed")}
            items={shown.itemsPaymentFailed}
            navigator={navigator}
          />
        ),
      },
      {
        renderItem: () =>
          tradeinRef ? (
            <View style={styles.block}>
              <LinkRow
                title={I18n.t("view_trade_in_request")}
                onPress={() => openTradeInOrder(navigator, tradeinRef)}
              />
            </View>
          ) : null,
      },
      { renderItem: Spacer },
      modulesAt(MID_LOW),
      {
        // Any credit other than zero counts: a discountCredit that amountOf reads as 50 sets
        // isZarnCredit, one that it reads as 0 doesn't.
        renderItem: () => (
          <PaymentMethodPreview
            paymentMethodCode={paymentMethodCode}
            cardType={cardType}
            cardMask={cardMask}
            emi={emi}
            isZarnCredit={amountOf(invoice?.discountCredit) !== 0}
          />
        ),
      },
      {
        renderItem: () => (
          <DonationThank charity={shown.charity} amount={invoice?.donation} navigator={navigator} />
        ),
      },
      {
        renderItem: () => (
          <OrderSummary invoice={invoice} navigator={navigator} paymentMethodCode={paymentMethodCode} />
        ),
      },
      modulesAt(BOTTOM),
    ];
  };
  // The notice and the snack bar stand outside FeedbackView, so they aren't part of the content
  // that it switches. That matters after an update of a shipment, which notifies and then loads
  // the order anew. The retry button takes the hook's own loadOrder, so trying again doesn't tell
  // the list of a change.
  return (
    <ScreenView>
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        renderLoader={() => <ProgressLoader />}
        errorView={{ message, buttonAction: actions.loadOrder }}
      >
        {() =>
          order ? (
            <CompoundFlatList
              offsetHeader="none"
              isKeyboardAware
              keyboardShouldPersistTaps="handled"
              viewabilityConfigCallbackPairs={handler.viewabilityConfigCallbackPairs}
              contentContainerStyle={styles.content}
              compoundData={blocks(order)}
            />
          ) : null
        }
      </FeedbackView>
      {notice}
      <SnackBarAnimated />
    </ScreenView>
  );
};
// A function, so the title is looked up when the options are asked for and not when the module is
// imported.
OrderDetailsScreen.options = () => ({ topBar: { title: { text: I18n.t("order_details") } } });
