/*
 * Lets the customer type or correct the phone number before a code is sent to it. The typed number
 * lives here until the continue button hands it to onConfirm; loading and errors come from the
 * parent, which does the sending. The same input is drawn in each marketplace, framed by a
 * gradient in Money.
 */
import { useContext, useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { platform } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { FieldError } from "../../kit/FieldError";
import { PhoneInput } from "../../kit/PhoneInput";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { Text } from "../../kit/Text";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { moneyStyles, styles as shopStyles } from "./styles";

interface Props {
  navigator: ScreenNavigator;
  /** The number so far; "" for none. */
  initialValue: string;
  error: string;
  isLoading: boolean;
  onConfirm: (phone: string) => void;
  /**
   * Without it there is no cancel button, so a number has to be confirmed to go on.
   */
  onCancel?: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Wants at least five unbroken digits at the very end, whatever stands before them.
 * "+971-50-1234567" passes by its last seven, while "+971-50-1234" has only four after the last
 * dash and fails, as does "".
 */
const hasNumber = (phone: string) => /\d{5,}$/.test(phone);

/** The step before the code: which number it goes to. */
export function ChangePhoneNumber(props: Props) {
  const { navigator, initialValue, error, isLoading, onConfirm, onCancel, style } = props;
  const context = useContext(Marketplace.context);
  const styles = Marketplace.getStylesFromContext(context, { default: shopStyles, moneyStyles });
  // The prop only seeds the state: a later change of initialValue doesn't replace what has been
  // typed.
  const [phone, setPhone] = useState(initialValue);
  // Built once and placed in one of two spots below, so both looks share the same value and
  // handler.
  const input = (
    <PhoneInput
      initialValue={phone}
      navigator={navigator}
      onChange={setPhone}
      style={[styles.phone, context.isZarn() && styles.boxedPhone]}
    />
  );
  const { Gradient } = platform.views;
  return (
    <View style={[styles.container, style]}>
      <Text allowFontScaling accessibilityRole="header" style={styles.title}>
        {I18n.t("phone_change_title")}
      </Text>
      <Text allowFontScaling style={styles.text}>
        {I18n.t("phone_change_text")}
      </Text>
      {context.isMoney() ? (
        <Gradient colors={["#5718DE", "#4365D7"]} style={styles.phoneFrame}>
          {input}
        </Gradient>
      ) : (
        input
      )}
      <FieldError error={error} style={styles.error} textStyle={styles.errorText} />
      <PrimaryButton
        title={I18n.t("continue")}
        onPress={() => onConfirm(phone)}
        disabled={!hasNumber(phone)}
        isLoading={isLoading}
        style={styles.button}
      />
      {onCancel ? (
        <Button
          title={I18n.t("common_cancel")}
          onPress={onCancel}
          disabled={isLoading}
          style={styles.linkPlace}
          textStyle={styles.link}
        />
      ) : null}
    </View>
  );
}
