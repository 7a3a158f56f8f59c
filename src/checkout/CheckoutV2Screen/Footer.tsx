import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Price } from "../../kit/Price";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { Text } from "../../kit/Text";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ScreenState } from "../../store/states";
import { present } from "../../utils/present";
import { styles } from "../styles";
import { canPlaceOrder } from "./selection";
import type { Checkout } from "./useCheckout";

/** The amount, and the one press that orders. */
export function Footer({ checkout, navigator }: { checkout: Checkout; navigator: ScreenNavigator }) {
  const { session, address, cvv, state, placeOrder, reload } = checkout;
  const count = present(session?.shipments)
    .flatMap(({ items }) => present(items))
    .reduce((sum, { quantity = 1 }) => sum + quantity, 0);
  const verifyPhone = () =>
    void navigator.showModal({
      screen: "zarn.PhoneVerificationScreen",
      passProps: {
        shippingAddress: address,
        location: "precheckout",
        dismissOnVerify: true,
        onVerify: () => void reload(),
      },
    });
  const verifyEmail = () =>
    void navigator.showModal({
      screen: "zarn.EmailVerificationScreen",
      passProps: { onVerify: () => void reload() },
    });
  const isEnabled = canPlaceOrder(session, cvv);
  const button = () => {
    if (address.requiresPhoneVerification && !address.isPhoneVerified) {
      return (
        <PrimaryButton title={I18n.t("checkout_verify_button")} onPress={verifyPhone} style={styles.order} />
      );
    }
    if (session?.shouldVerify) {
      return (
        <PrimaryButton
          title={I18n.t("checkout_verify_email_button")}
          onPress={verifyEmail}
          style={styles.order}
        />
      );
    }
    return (
      <PrimaryButton
        testID={`place_order_button_${isEnabled}`}
        title={I18n.t("place_order_button")}
        disabled={!isEnabled}
        isLoading={state === ScreenState.RELOADING}
        onPress={() => void placeOrder()}
        style={styles.order}
      />
    );
  };
  return (
    <View style={styles.footer}>
      <View>
        <Text style={styles.note}>{I18n.t("item", { count })}</Text>
        <Price price={session?.orderPaymentAmount} style={styles.total} />
      </View>
      {button()}
    </View>
  );
}
