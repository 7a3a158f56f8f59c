/*
 * Offers Apple Pay as a choice on iOS and draws nothing on other platforms; even on iOS the shared
 * row hides it unless the order's valid methods include its code.
 */
import { Platform } from "react-native";
import { I18n } from "../../i18n/I18n";
import { ThemeManager } from "../../theme/ThemeManager";
import { PaymentMethods } from "../PaymentMethods";
import { type PaymentMethodInputs, PaymentMethodRow } from "./PaymentMethodRow";

export const PaymentMethodApplePay = (inputs: PaymentMethodInputs) =>
  Platform.OS === "ios" ? (
    <PaymentMethodRow
      {...inputs}
      code={PaymentMethods.APPLE_PAY}
      title={I18n.t("apple_pay")}
      icon={ThemeManager.icons.applePay()}
      onPress={() => inputs.onChange(PaymentMethods.APPLE_PAY)}
    />
  ) : null;
