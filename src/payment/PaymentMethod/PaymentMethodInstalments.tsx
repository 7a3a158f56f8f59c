/*
 * Draws the choices of paying in instalments through three providers. Each hands the shared row
 * its code, title and icon, and puts an optional text under the title. That text is taken out of
 * the inputs first, so the row gets it only as a child.
 */
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { Text } from "../../kit/Text";
import { ThemeManager } from "../../theme/ThemeManager";
import { PaymentMethods } from "../PaymentMethods";
import { type PaymentMethodInputs, PaymentMethodRow } from "./PaymentMethodRow";
import { styles } from "./styles";

interface Props extends PaymentMethodInputs {
  installmentsText?: string;
}

/**
 * Both undefined and an empty text give null, so no blank line is left under the title.
 */
const note = (text: string | undefined) =>
  text ? (
    <Text allowFontScaling style={styles.note}>
      {text}
    </Text>
  ) : null;

/**
 * Choosing this one sends no analytics event from here, unlike the two below.
 */
export const PaymentMethodValue = ({ installmentsText, ...inputs }: Props) => (
  <PaymentMethodRow
    {...inputs}
    code={PaymentMethods.VALU}
    title={I18n.t("valu")}
    icon={ThemeManager.icons.valuLogo()}
    onPress={() => inputs.onChange(PaymentMethods.VALU)}
  >
    {note(installmentsText)}
  </PaymentMethodRow>
);

export const PaymentMethodTabby = ({ installmentsText, ...inputs }: Props) => (
  <PaymentMethodRow
    {...inputs}
    code={PaymentMethods.TABBY}
    title={I18n.t("tabby")}
    icon={ThemeManager.icons.tabbyPaymentMethod()}
    onPress={() => {
      // The choice is reported first, the event after it. The row ignores presses while it is
      // selected, so pressing the chosen method again tracks nothing.
      inputs.onChange(PaymentMethods.TABBY);
      AnalyticsZAT.track("tabby_bnpl_select");
    }}
  >
    {note(installmentsText)}
  </PaymentMethodRow>
);

export const PaymentMethodTamara = ({ installmentsText, ...inputs }: Props) => (
  <PaymentMethodRow
    {...inputs}
    code={PaymentMethods.TAMARA}
    title={I18n.t("tamara")}
    icon={ThemeManager.icons.tamaraPaymentMethod()}
    onPress={() => {
      inputs.onChange(PaymentMethods.TAMARA);
      AnalyticsZAT.track("tamara_bnpl_select");
    }}
  >
    {note(installmentsText)}
  </PaymentMethodRow>
);
