/*
 * Shows the customer's ways to sign in and opens the modals that change them. The `otp_login`
 * setting decides whether the password part appears, and the number in the store decides whether a
 * phone is added or changed. Both phone buttons go through `verifyPhone`, which has the caller
 * told whether the number was the first.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Text } from "../../kit/Text";
import { modalOptions } from "../../navigation/modalOptions";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppSelector } from "../../store/AppHooks";
import { contactText } from "../../utils/contactText";
import { toSentenceCase } from "../../utils/toSentenceCase";
import { toTitleCase } from "../../utils/toTitleCase";
import { styles } from "./styles";
import { TextButton } from "./TextButton";

interface SecurityProps {
  navigator: ScreenNavigator;
  /** `isNew` where the customer had none before. */
  onNewNumber: (isNew: boolean) => void;
}

/** How the customer gets in: password and phone. */
export function SecurityInformation({ navigator, onNewNumber }: SecurityProps) {
  const phone = useAppSelector(({ customer }) => customer.primaryPhoneNumber);
  // Undefined where the test or its config is absent, and the password part is then shown; it
  // takes a truthy value to hide it.
  const hasCodesOnly = useAppSelector(({ settings }) => settings.abTests.otp_login?.config?.enabled);
  const description = useAppSelector(({ settings }) => settings.miscText.primary_phone_description);

  const verifyPhone = () => {
    // Decided before the modal opens. By the time `onVerify` runs the store may already hold the
    // new number, and asking again would call a first number a change.
    const isNewPhoneNumber = !phone;
    const passProps = {
      dismissOnVerify: true,
      isPrimaryPhoneUpdate: true,
      isNewPhoneNumber,
      onVerify: () => onNewNumber(isNewPhoneNumber),
    };
    void oneAtATime(navigator).showModal({ screen: "zarn.PhoneVerificationScreen", passProps });
  };
  // The mask is thirteen stars whatever the password, so it tells nothing of its length, and it is
  // hidden from screen readers. Without a phone the add button takes the number's place; with one,
  // the change button comes below the description.
  return (
    <View style={styles.block}>
      <Text allowFontScaling accessibilityRole="header" style={styles.title}>
        {toTitleCase(I18n.t("security_information"))}
      </Text>
      {hasCodesOnly ? null : (
        <>
          <Text allowFontScaling style={styles.label}>
            {I18n.t("common_password")}
          </Text>
          <Text aria-hidden style={styles.mask}>
            {Array(13).fill("*").join(" ")}
          </Text>
          <TextButton
            title={toSentenceCase(I18n.t("change_password"))}
            onPress={() =>
              void oneAtATime(navigator).showModal({
                screen: "zarn.PasswordEditScreen",
                options: modalOptions(),
              })
            }
          />
        </>
      )}
      <View style={styles.divider} />
      {phone ? (
        <View style={styles.phone}>
          <Text allowFontScaling style={styles.label}>
            {I18n.t("primary_phone_number")}
          </Text>
          <Text allowFontScaling style={styles.number}>
            {contactText(phone)}
          </Text>
        </View>
      ) : (
        <TextButton title={I18n.t("add_phone_number")} onPress={verifyPhone} />
      )}
      {description ? (
        <Text allowFontScaling style={styles.description}>
          {description}
        </Text>
      ) : null}
      {phone ? (
        <TextButton title={I18n.t("change_phone_number")} onPress={verifyPhone} style={styles.change} />
      ) : null}
    </View>
  );
}
