/*
 * Draws the steps of proving a phone number: choosing the number, typing the code that was sent to
 * it, and the final tick. The usePhoneVerification hook holds the state and makes the requests;
 * this view picks a step from that state and turns presses into calls on the hook. Typing a full
 * code submits it straight away, and the button is there to submit the same code again. Resending,
 * calling and skipping appear only as the hook allows them.
 */
import { useContext } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { FieldError } from "../../kit/FieldError";
import { HtmlView } from "../../kit/HtmlView";
import { Image } from "../../kit/Image";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { SegmentedTextInput } from "../../kit/SegmentedTextInput";
import { Text } from "../../kit/Text";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ThemeManager } from "../../theme/ThemeManager";
import { contactText } from "../../utils/contactText";
import { ResendButton } from "../ResendButton";
import { ChangePhoneNumber } from "./ChangePhoneNumber";
import { moneyStyles, styles as shopStyles } from "./styles";
import { usePhoneVerification, type VerificationRequest } from "./usePhoneVerification";

/**
 * Extends the hook's own request, so the props go to the hook whole and a new request field needs
 * no change in the view.
 */
export interface PhoneVerificationProps extends VerificationRequest {
  /** For the sheets that the view opens. */
  navigator: ScreenNavigator;
  /** Goes on without a proved number. */
  onSkip?: () => void;
  /**
   * An empty title or description counts as none, and the usual text stands in for it.
   */
  title?: string;
  description?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * The verify button tests for four digits with a pattern of its own, so a change here has to be
 * made there too.
 */
const CODE_LENGTH = 4;

/** Proves that a phone number is the customer's own, by a code that goes to it. */
export function PhoneVerification(props: PhoneVerificationProps) {
  const { navigator, onSkip, title, description, style } = props;
  const phone = usePhoneVerification(props);
  const context = useContext(Marketplace.context);
  const styles = Marketplace.getStylesFromContext(context, { default: shopStyles, moneyStyles });
  const { isLoading, error, isVerified, resendDisabledExpires, remainingAttempts } = phone;

  // Comes before the verified step, so while a number is being changed the input shows whatever
  // the old number's state is. Cancel is offered only after a code has been sent, as there is no
  // code step to go back to before that. Confirming sends the code by SMS to the new number.
  if (phone.isChangingPhoneNumber) {
    return (
      <ChangePhoneNumber
        navigator={navigator}
        initialValue={phone.currentPhoneNumber}
        error={error}
        isLoading={isLoading}
        onConfirm={(number) => void phone.sendVerificationCode("sms", number)}
        onCancel={phone.hasSentCode ? () => phone.setChangingPhoneNumber(false) : undefined}
        style={style}
      />
    );
  }
  // No button is left here: the step only shows the number that was proved.
  if (isVerified) {
    return (
      <View style={[styles.container, styles.verified, style]}>
        <Image source={ThemeManager.icons.phoneVerified()} style={styles.tick} />
        <Text allowFontScaling accessibilityRole="header" style={styles.title}>
          {I18n.t("phone_verified_title")}
        </Text>
        <Text style={styles.number}>{contactText(phone.currentPhoneNumber)}</Text>
      </View>
    );
  }

  // Input during a request is ignored, so the code on screen stays the one being checked. The row
  // is stored first and also passed to submitCode, because the new state can't be read before the
  // next render. "1111" goes out at once; a row with a blank in it, such as "11 1", is only
  // stored.
  const enterCode = (row: string) => {
    if (isLoading) return;
    phone.setCode(row);
    if (/^\d+$/.test(row)) void phone.submitCode(row);
  };
  // While the lock runs, the resend button is there to count it down, with an empty title if SMS
  // isn't on offer; once the lock ends it stays only if SMS is. The call button waits for the end
  // of the lock. Skipping needs both the hook's consent and a handler, and stays enabled during a
  // request. With no attempts left to report, that line is gone.
  return (
    <View style={[styles.container, style]}>
      <Text allowFontScaling accessibilityRole="header" style={styles.title}>
        {title || I18n.t("phone_verification_title")}
      </Text>
      <Text allowFontScaling style={styles.text}>
        {description || I18n.t("phone_verification_text")}
      </Text>
      <View style={styles.numberRow}>
        <Text allowFontScaling style={styles.number}>
          {contactText(phone.currentPhoneNumber)}
        </Text>
        <Button
          title={I18n.t("phone_change")}
          onPress={() => phone.setChangingPhoneNumber(true)}
          disabled={isLoading}
          style={styles.linkPlace}
          textStyle={styles.link}
        />
      </View>
      <SegmentedTextInput
        value={phone.code}
        length={CODE_LENGTH}
        keyboardType="number-pad"
        onChangeText={enterCode}
        style={styles.code}
        boxStyle={[styles.box, !!error && styles.wrongBox]}
      />
      <FieldError error={error} style={styles.error} textStyle={styles.errorText} />
      <PrimaryButton
        title={I18n.t("phone_verify")}
        onPress={() => void phone.submitCode()}
        disabled={!/^\d{4}$/.test(phone.code)}
        isLoading={isLoading}
        style={styles.button}
      />
      {resendDisabledExpires || phone.showSms ? (
        <ResendButton
          lockedUntil={resendDisabledExpires}
          title={phone.showSms ? I18n.t("code_resend") : ""}
          onPress={() => void phone.sendVerificationCode("sms")}
          disabled={isLoading}
          onUnlock={phone.endLock}
          waitingStyle={styles.waiting}
          textStyle={styles.link}
        />
      ) : null}
      {phone.showIvr && !resendDisabledExpires ? (
        <Button
          title={I18n.t("phone_call_me")}
          onPress={() => void phone.sendVerificationCode("ivr")}
          disabled={isLoading}
          style={styles.linkPlace}
          textStyle={styles.link}
        />
      ) : null}
      {remainingAttempts > 0 ? (
        <HtmlView
          value={I18n.t("phone_attempts_left", { count: remainingAttempts })}
          stylesheet={{ p: styles.attempts }}
        />
      ) : null}
      {phone.showSkip && onSkip ? (
        <Button
          title={I18n.t("phone_skip")}
          onPress={onSkip}
          style={styles.linkPlace}
          textStyle={styles.link}
        />
      ) : null}
    </View>
  );
}
