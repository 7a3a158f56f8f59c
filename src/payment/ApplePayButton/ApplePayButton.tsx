/*
 * Draws a button for the phone's wallet and connects one press to the outcome of the payment it
 * starts. A press first subscribes to the payment manager, then calls `onPress`, where the owner
 * opens the sheet; the token or the error message comes back through the manager to the owner's
 * handlers. The subscriptions live in a ref from the press until the next press or the unmount.
 */
import { useEffect, useRef } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { StyleSheet } from "../../theme/StyleSheet";
import { useLatest } from "../../utils/useLatest";
import { ApplePayManager } from "../ApplePayManager";

export interface ApplePayButtonProps {
  /** Opens the payment sheet. */
  onPress: () => void;
  onPaymentSuccess: (token: string) => void;
  onPaymentFailure: (message: string) => void;
  disabled?: boolean;
  height?: number;
  /** 0 is white, 1 white with a border, 2 black. */
  buttonStyle?: 0 | 1 | 2;
  borderRadius?: number;
  style?: StyleProp<ViewStyle>;
}

type Subscriptions = readonly { remove: () => void }[];

const removeAll = (subscriptions: Subscriptions) => {
  for (const subscription of subscriptions) subscription.remove();
};

/** Pays with the phone's wallet, and hears how that ended for as long as it is shown. */
export function ApplePayButton(props: ApplePayButtonProps) {
  const { onPress, disabled = false, height = 50, buttonStyle = 2, borderRadius = 6, style } = props;
  // The customer may take a while in the sheet, and the owner may render again meanwhile; the
  // outcome goes to the handlers of the latest props, not to those of the press.
  const latest = useLatest(props);
  const subscriptions = useRef<Subscriptions>([]);

  // Reads the ref only on unmount, since the subscriptions are made by a press and not by the
  // effect.
  useEffect(() => () => removeAll(subscriptions.current), []);

  // Whoever opens the sheet gets its outcome, also where another screen's button is mounted beneath.
  const pay = () => {
    removeAll(subscriptions.current);
    subscriptions.current = [
      ApplePayManager.onPaymentSuccess((token) => latest.current.onPaymentSuccess(token)),
      ApplePayManager.onPaymentFailure((message) => latest.current.onPaymentFailure(message)),
    ];
    // Comes after subscribing, so that no outcome can arrive before somebody listens.
    onPress();
  };
  const isBlack = buttonStyle === 2;
  return (
    <View style={[{ height, borderRadius }, disabled && styles.disabled, style]}>
      <Touchable
        accessibilityLabel={I18n.t("apple_pay_button")}
        disabled={disabled}
        onPress={pay}
        style={[
          styles.button,
          { borderRadius },
          isBlack && styles.black,
          buttonStyle === 1 && styles.framed,
          disabled && styles.dimmed,
        ]}
      >
        <Text style={[styles.text, isBlack && styles.whiteText]}>{I18n.t("apple_pay_button")}</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  disabled: { backgroundColor: "rgba(211, 211, 211, 0.5)" },
  dimmed: { opacity: 0.2 },
  button: { flex: 1, alignItems: "center", justifyContent: "center", backgroundColor: "$whiteColor" },
  black: { backgroundColor: "#000000" },
  framed: { borderWidth: 1, borderColor: "#000000" },
  text: { fontSize: 17, fontWeight: "600", color: "#000000" },
  whiteText: { color: "$whiteColor" },
});
