/*
 * Draws the one input that takes an e-mail address or a phone number. The text, the error and the
 * dial code belong to the parent, which gets edits through `onChangeText`; the focus highlight is
 * the one state kept here. With a dial code, a button for choosing another stands before the
 * input.
 */
import { useState } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { FieldError } from "../../kit/FieldError";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { TextInput } from "../../kit/TextInput";
import { Touchable } from "../../kit/Touchable";
import { ThemeManager } from "../../theme/ThemeManager";
import { styles } from "./styles";

interface Props {
  value: string;
  onChangeText: (text: string) => void;
  onSubmit: () => void;
  /**
   * Empty means nothing is wrong; other text marks the input as invalid and goes to `FieldError`
   * below it.
   */
  error: string;
  /** Stands before a phone number. */
  dialCode?: string;
  onPressDialCode: () => void;
  isLoadingDialCodes: boolean;
}

export function IdentifierField(props: Props) {
  const { value, error, dialCode } = props;
  const [isActive, setActive] = useState(false);
  /** In large letters the field is too short for what it asks for. */
  const isLabelAbove = ThemeManager.metrics.textScale() > 1.4;
  // At a text scale of 1.5 the question moves from the placeholder to a label above; at exactly
  // 1.4 it is still the placeholder. The label is hidden from screen readers, as the input already
  // carries the same words. `wrongField` comes after `activeField`, so the look of an error
  // prevails where both set the same property.
  return (
    <View>
      {isLabelAbove ? (
        <Text allowFontScaling aria-hidden style={styles.label}>
          {I18n.t("email_or_phone")}
        </Text>
      ) : null}
      <View style={[styles.field, isActive && styles.activeField, !!error && styles.wrongField]}>
        {dialCode ? (
          <Touchable
            accessibilityLabel={I18n.t("phone_dial_code", { code: dialCode })}
            isBusy={props.isLoadingDialCodes}
            onPress={props.onPressDialCode}
            style={styles.dialCode}
          >
            <Text allowFontScaling style={styles.dialCodeText}>
              {dialCode}
            </Text>
            <Image source={ThemeManager.icons.arrowDown()} style={styles.arrow} />
          </Touchable>
        ) : null}
        <TextInput
          accessibilityLabel={I18n.t("email_or_phone")}
          aria-invalid={error ? true : undefined}
          placeholder={isLabelAbove ? undefined : I18n.t("email_or_phone")}
          placeholderTextColor={ThemeManager.colors.steelColor()}
          autoCapitalize="none"
          autoComplete="username"
          autoCorrect={false}
          keyboardType="email-address"
          returnKeyType="go"
          // What is refused is mended right there.
          blurOnSubmit={false}
          value={value}
          onChangeText={props.onChangeText}
          onSubmitEditing={props.onSubmit}
          onFocus={() => setActive(true)}
          onBlur={() => setActive(false)}
          style={styles.input}
        />
      </View>
      <FieldError error={error} style={styles.error} textStyle={styles.errorText} />
    </View>
  );
}
