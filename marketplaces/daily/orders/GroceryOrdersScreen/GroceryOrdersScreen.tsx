import { OfCustomer } from "../../../../src/account/OfCustomer";
import { I18n } from "../../../../src/i18n/I18n";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { toSentenceCase } from "../../../../src/utils/toSentenceCase";
import { OrderList } from "./OrderList";

/** The customer's groceries, from the first order to the one that is on its way. */
export const GroceryOrdersScreen: ScreenComponent = ({ navigator }: ScreenProps) => (
  <OfCustomer navigator={navigator}>
    <OrderList navigator={navigator} />
  </OfCustomer>
);
GroceryOrdersScreen.options = () => ({ topBar: { title: { text: toSentenceCase(I18n.t("orders")) } } });
