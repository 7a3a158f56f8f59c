/*
 * Lets the customer type a phone number behind a fixed dial code and hands the two over as one
 * string. The form itself keeps just the typed text and the focus. Sending, loading and errors are
 * the caller's business and come back as props. What is typed passes through readNumber before it
 * is stored, and isNumber decides when it may be sent.
 */
import { useState } from "react";
import { ScrollView, type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { FormUtils } from "../../kit/FormUtils";
import { Image } from "../../kit/Image";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { TextInput } from "../../kit/TextInput";
import { ThemeManager } from "../../theme/ThemeManager";
import { ZURText } from "../shell/ZURText";
import { isNumber, readNumber } from "./readNumber";
import { styles } from "./styles";

interface Props {
  countryDialCode: string;
  countryIsoCode: string;
  isLoading: boolean;
  error: string;
  /** Gets the whole number: "+971-501234567". */
  onSubmit: (phone: string) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Marks each of the two hints under the field with the same alert icon.
 */
const Note = ({ text }: { text: string }) => (
  <View style={styles.note}>
    <Image source={ThemeManager.icons.zurAlert()} style={styles.alert} />
    <ZURText style={styles.noteText}>{text}</ZURText>
  </View>
);

/** Which number is to be proved, in the customer's own country. */
export function ZURPhoneNumberForm(props: Props) {
  const { countryDialCode, countryIsoCode, isLoading, error, onSubmit, style } = props;
  // Holds the number without the separate dial code, which is joined on only when the button is
  // pressed: "+971" and "501234567" become "+971-501234567".
  const [phoneNumberValue, setPhoneNumberValue] = useState("");
  // Serves only to highlight the border of the field.
  const [isFocused, setFocused] = useState(false);
  const { code, phone } = FormUtils.getPhoneLengthForCountry(countryIsoCode);
  // Counts the dial code as well as the number, say 3 + 9 = 12, so that readNumber has room for
  // text that was entered with both.
  const longest = code + phone;
  // Governs both the press and the faded look of the button. Loading also blocks the press but
  // doesn't fade it.
  const hasNumber = isNumber(phoneNumberValue);
  // Taps are handled while the keyboard is up, so the first tap on the button submits instead of
  // merely closing the keyboard.
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={[styles.form, style]}>
      <View style={[styles.field, isFocused && styles.focused]}>
        <ZURText style={styles.dialCode}>{countryDialCode}</ZURText>
        <View style={styles.separator} />
        <TextInput
          value={phoneNumberValue}
          placeholder={I18n.t("zur_number")}
          placeholderTextColor="#8B91A0"
          accessibilityLabel={I18n.t("zur_number")}
          keyboardType="phone-pad"
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          onChangeText={(text) => setPhoneNumberValue(readNumber(text, countryDialCode, longest))}
          style={styles.input}
        />
      </View>
      <ZURText accessibilityLiveRegion="polite" style={styles.error}>
        {error}
      </ZURText>
      <Note text={I18n.t("zur_phone_number_form_message_1")} />
      <Note text={I18n.t("zur_phone_number_form_message_2")} />
      <PrimaryButton
        title={I18n.t("zur_next")}
        disabled={!hasNumber || isLoading}
        isLoading={isLoading}
        onPress={() => onSubmit(`${countryDialCode}-${phoneNumberValue}`)}
        style={[styles.button, !hasNumber && styles.disabledButton]}
        textStyle={styles.buttonText}
      />
    </ScrollView>
  );
}
