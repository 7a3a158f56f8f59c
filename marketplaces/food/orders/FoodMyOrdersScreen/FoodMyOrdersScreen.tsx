/*
 * Shows the customer's food orders by wrapping OrderList in OfCustomer and passing it the customer
 * id from the store. Both get the navigator that usePushOnce returns, not the one from the props.
 */
import { OfCustomer } from "../../../../src/account/OfCustomer";
import { I18n } from "../../../../src/i18n/I18n";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { usePushOnce } from "../../../../src/navigation/usePushOnce";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { OrderList } from "./OrderList";

/** The customer's meals. */
export const FoodMyOrdersScreen: ScreenComponent = (props: ScreenProps) => {
  const navigator = usePushOnce(props.navigator);
  const customerCode = useAppSelector(({ customer }) => customer.id);
  return (
    <OfCustomer navigator={navigator}>
      <OrderList navigator={navigator} customerCode={customerCode} />
    </OfCustomer>
  );
};
// A function, so the title is looked up when the options are asked for and not on import.
FoodMyOrdersScreen.options = () => ({ topBar: { title: { text: I18n.t("food_my_orders") } } });
