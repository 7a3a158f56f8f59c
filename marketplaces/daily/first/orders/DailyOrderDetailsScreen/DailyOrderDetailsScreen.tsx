/*
 * Loads one order by its number and shows it in two tabs, both fed from the same record. The
 * feedback view wraps the tabs and offers a reload when loading fails. A cancellation made in a
 * modal opened from the first tab returns through a callback passed down from here, which
 * refreshes the cart, reloads the order and then tells whoever opened this screen.
 */
import { useMemo } from "react";
import { useRecord } from "../../../../../src/api/useRecord";
import { CartActions } from "../../../../../src/cart/CartActions";
import { I18n } from "../../../../../src/i18n/I18n";
import { FeedbackView } from "../../../../../src/kit/FeedbackView";
import { ScreenView } from "../../../../../src/kit/ScreenView";
import { Tabs } from "../../../../../src/kit/Tabs";
import { oneAtATime } from "../../../../../src/navigation/oneAtATime";
import type { ScreenComponent, ScreenProps } from "../../../../../src/navigation/screens";
import { OrderService } from "../../../../../src/orders/OrderService";
import { useAppDispatch } from "../../../../../src/store/AppHooks";
import { stepStyles } from "../stepStyles";
import { DeliverySchedule } from "./DeliverySchedule";
import { Overview } from "./Overview";

export interface DailyOrderDetailsScreenProps extends ScreenProps {
  orderNumber: string;
  /** Something about the order has changed. */
  onUpdateOrder?: () => void;
}

/** All of an order, what can still be done about it, and when it comes. */
export const DailyOrderDetailsScreen: ScreenComponent = (props: DailyOrderDetailsScreenProps) => {
  const { orderNumber, onUpdateOrder } = props;
  const dispatch = useAppDispatch();
  // Memoised on the raw navigator so that the wrapper survives renders, and handed to both tabs so
  // that they share one.
  const navigator = useMemo(() => oneAtATime(props.navigator), [props.navigator]);
  const {
    data: order,
    screenState,
    message,
    load,
  } = useRecord(OrderService.getDailyOrderDetails, orderNumber);
  // Travels through Overview into the cancel screen's passProps. A falsy argument means nothing
  // was cancelled, and then neither the cart nor the order is fetched again.
  const onCancelItems = (isChanged: unknown) => {
    if (!isChanged) return;
    // Its answers say what is being packed, which other screens show.
    dispatch(CartActions.getCartData());
    // The opener hears of the change after load has resolved, not alongside it.
    void load().then(() => onUpdateOrder?.());
  };
  return (
    <ScreenView>
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        errorView={{ message, buttonAction: () => void load() }}
      >
        {() =>
          order ? (
            <Tabs
              slideStyle={stepStyles.slide}
              tabs={[I18n.t("daily_overview"), I18n.t("daily_delivery_schedule")]}
              views={[
                <Overview key="overview" {...{ order, orderNumber, navigator, onCancelItems }} />,
                <DeliverySchedule key="schedule" order={order} navigator={navigator} />,
              ]}
            />
          ) : null
        }
      </FeedbackView>
    </ScreenView>
  );
};
DailyOrderDetailsScreen.options = () => ({ topBar: { title: { text: I18n.t("order_details") } } });
