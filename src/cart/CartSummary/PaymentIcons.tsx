/*
 * Turns the payment methods on offer into a row of small pictures, read out by screen readers as
 * one image with one label. The table maps a method to its icon getters, and the component
 * flattens the matches into a single list in the order of the methods.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { type PaymentMethod, PaymentMethods } from "../../payment/PaymentMethods";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { styles } from "./styles";

/**
 * These are functions, called at render to get the image source; only the getters are picked when
 * the module loads.
 */
const { cardVisa, cardMastercard, applePay, cod, tabbyPaymentMethod, tamaraPaymentMethod, valuLogo } =
  ThemeManager.icons;

/** Cards are shown by what is printed on them. */
const pictures: Partial<Record<PaymentMethod, readonly (typeof cod)[]>> = {
  [PaymentMethods.CC]: [cardVisa, cardMastercard],
  [PaymentMethods.APPLE_PAY]: [applePay],
  [PaymentMethods.COD]: [cod],
  [PaymentMethods.TABBY]: [tabbyPaymentMethod],
  [PaymentMethods.TAMARA]: [tamaraPaymentMethod],
  [PaymentMethods.VALU]: [valuLogo],
};

/** The ways to pay that the checkout will offer. */
export function PaymentIcons({ methods }: { methods?: readonly PaymentMethod[] }) {
  // Card payment and cash on delivery together give three pictures, as cards bring two. A method
  // that the table lacks adds none.
  const shown = present(methods).flatMap((method) => pictures[method] ?? []);
  // Avoids an empty box that would still carry a label.
  if (shown.length === 0) return null;
  return (
    <View
      style={styles.payments}
      accessibilityRole="image"
      accessibilityLabel={I18n.t("cart_payment_methods")}
    >
      {shown.map((icon, index) => (
        <Image key={index} source={icon()} resizeMode="contain" style={styles.payment} />
      ))}
    </View>
  );
}
