import { I18n } from "../../../../src/i18n/I18n";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { HTEmptyList } from "../../kit/HTEmptyList";
import { AccountSubpage } from "../AccountSubpage";

/** In place of the saved cards, where there are none. */
export const HTEmptyPaymentMethodScreen = ({ navigator }: ScreenProps) => (
  <AccountSubpage navigator={navigator} title={I18n.t("ht_account_payment_methods")}>
    <HTEmptyList
      msg={I18n.t("ht_payment_no_payment")}
      subMsg={I18n.t("ht_payment_add_payment")}
      imageSources="emptyPaymentMethod"
    />
  </AccountSubpage>
);
