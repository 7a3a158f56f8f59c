import { customerStatusHandler } from "../../../../src/account/customerStatusHandler";
import { I18n } from "../../../../src/i18n/I18n";
import { EmptyView } from "../../../../src/kit/EmptyView";
import { ScreenView } from "../../../../src/kit/ScreenView";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { CustomerState } from "../../../../src/store/states";
import { OrderList } from "./OrderList";

/** The customer's meals. Guests have none and can sign in. */
export const FoodMyOrdersScreen: ScreenComponent = ({ navigator }: ScreenProps) => {
  const status = useAppSelector(({ customer }) => customer.status);
  const customerCode = useAppSelector(({ customer }) => customer.id);
  if (status !== CustomerState.SIGNED_OUT) {
    return <OrderList key={customerCode} navigator={navigator} customerCode={customerCode} />;
  }
  const signIn = () => customerStatusHandler(navigator, signIn, () => undefined);
  return (
    <ScreenView>
      <EmptyView type="SIGN_IN_REQUIRED" buttonAction={signIn} />
    </ScreenView>
  );
};
FoodMyOrdersScreen.options = () => ({ topBar: { title: { text: I18n.t("food_my_orders") } } });
