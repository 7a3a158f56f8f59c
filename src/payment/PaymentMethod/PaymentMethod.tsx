import { View } from "react-native";
import type { CartInvoiceData } from "../../cart/CartData";
import type { ZarnPayWallet } from "../../checkout/CheckoutData";
import { I18n } from "../../i18n/I18n";
import { Text } from "../../kit/Text";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { PaymentMethodApplePay } from "./PaymentMethodApplePay";
import { PaymentMethodCard } from "./PaymentMethodCard";
import { PaymentMethodCash } from "./PaymentMethodCash";
import { PaymentMethodCredit } from "./PaymentMethodCredit";
import { PaymentMethodTabby, PaymentMethodTamara, PaymentMethodValue } from "./PaymentMethodInstalments";
import type { PaymentMethodInputs } from "./PaymentMethodRow";
import { PaymentMethodZarnPay } from "./PaymentMethodZarnPay";
import { styles } from "./styles";

export interface PaymentMethodProps extends PaymentMethodInputs {
  navigator: ScreenNavigator;
  invoice?: CartInvoiceData;
  availableZarnCredit?: number;
  zarnCreditsEnabled?: boolean;
  zarnPayWallet?: ZarnPayWallet;
  onZarnCreditChange: (isUsed: boolean) => void;
  /** The most parts that a provider divides the amount into. */
  bnplMaxInstallments?: number;
}

/** The ways to pay for an order. */
export function PaymentMethod(props: PaymentMethodProps) {
  const { validPaymentMethods, currentPaymentMethod, disabled, onChange, navigator, invoice } = props;
  const inputs = { validPaymentMethods, currentPaymentMethod, disabled, onChange };
  const most = props.bnplMaxInstallments;
  const installmentsText = most ? I18n.t("payment_installments", { count: most }) : undefined;
  return (
    <View style={styles.section}>
      <Text allowFontScaling accessibilityRole="header" style={styles.heading}>
        {I18n.t("payment_method")}
      </Text>
      <PaymentMethodCredit
        credit={props.availableZarnCredit}
        enabled={props.zarnCreditsEnabled}
        invoice={invoice}
        onChange={props.onZarnCreditChange}
      />
      <PaymentMethodApplePay {...inputs} />
      <PaymentMethodCard {...inputs} navigator={navigator} />
      <PaymentMethodZarnPay
        {...inputs}
        navigator={navigator}
        invoice={invoice}
        zarnPayWallet={props.zarnPayWallet}
      />
      <PaymentMethodTabby {...inputs} installmentsText={installmentsText} />
      <PaymentMethodTamara {...inputs} installmentsText={installmentsText} />
      <PaymentMethodValue {...inputs} installmentsText={installmentsText} />
      <PaymentMethodCash {...inputs} feePayment={invoice?.feePayment} />
    </View>
  );
}
