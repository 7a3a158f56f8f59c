import { useEffect, useState } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { showGenericError } from "../../api/showGenericError";
import { useHelpButton } from "../../help/useHelpButton";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import { Toast } from "../../kit/Toast";
import { WhoamiActions } from "../../marketplace/whoami";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
import { ThemeManager } from "../../theme/ThemeManager";
import { leftToRight } from "../../utils/leftToRight";
import { toSentenceCase } from "../../utils/toSentenceCase";
import { toTitleCase } from "../../utils/toTitleCase";
import { CustomerActions } from "../CustomerActions";
import { styles } from "./styles";

/** Who the customer is to the shop, and how they get in. */
export const ProfileScreen: ScreenComponent = ({ navigator }: ScreenProps) => {
  const dispatch = useAppDispatch();
  const [toastMessage, setToastMessage] = useState("");
  useHelpButton(navigator, "profile_page", styles.help);
  useEffect(() => AnalyticsZAT.trackPage("profile"), []);

  const showNewNumber = (isNew: boolean) => {
    setToastMessage(I18n.t(isNew ? "phone_number_added" : "phone_number_changed"));
    const fail = (error: unknown) => showGenericError(getDefaultApiError(error));
    const failWithoutReason = () => showGenericError(I18n.t("common_something_went_wrong"));
    dispatch(CustomerActions.getCustomer(undefined, fail));
    dispatch(CustomerActions.getCustomerLoyalty());
    dispatch(WhoamiActions.getWhoami(undefined, failWithoutReason));
  };
  return (
    <View style={styles.screen}>
      <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
        <PersonalInformation navigator={navigator} />
        <SecurityInformation navigator={navigator} onNewNumber={showNewNumber} />
      </ScrollView>
      {toastMessage ? (
        <Toast position="top" message={toastMessage} onHide={() => setToastMessage("")} />
      ) : null}
    </View>
  );
};

ProfileScreen.options = () => ({ topBar: { title: { text: I18n.t("profile") } } });

function PersonalInformation({ navigator }: { navigator: ScreenNavigator }) {
  const firstName = useAppSelector(({ customer }) => customer.firstName);
  const lastName = useAppSelector(({ customer }) => customer.lastName);
  const email = useAppSelector(({ customer }) => customer.email);
  const languageCode = useAppSelector(({ customer }) => customer.languageCode);
  const language = I18n.languages.find(({ id }) => id === languageCode)?.label;
  return (
    <View style={styles.block}>
      {firstName || lastName ? (
        <Text allowFontScaling accessibilityRole="header" style={styles.name}>
          {`${firstName ?? ""} ${lastName ?? ""}`}
        </Text>
      ) : null}
      <View style={styles.facts}>
        {email ? (
          <>
            <Text allowFontScaling style={styles.fact}>
              {email}
            </Text>
            <Text style={styles.dot}>.</Text>
          </>
        ) : null}
        <Image source={ThemeManager.icons.profileLanguage()} style={styles.languageIcon} />
        <Text allowFontScaling style={styles.fact}>
          {language}
        </Text>
      </View>
      <TextButton
        title={I18n.t("edit_personal_info")}
        onPress={() => void navigator.showModal({ screen: "zarn.ProfileEditScreen" })}
      />
    </View>
  );
}

interface SecurityProps {
  navigator: ScreenNavigator;
  /** `isNew` where the customer had none before. */
  onNewNumber: (isNew: boolean) => void;
}

function SecurityInformation({ navigator, onNewNumber }: SecurityProps) {
  const phone = useAppSelector(({ customer }) => customer.primaryPhoneNumber);
  const hasCodesOnly = useAppSelector(({ settings }) => settings.abTests.otp_login?.config?.enabled);
  const description = useAppSelector(({ settings }) => settings.miscText.primary_phone_description);

  const verifyPhone = () => {
    const isNewPhoneNumber = !phone;
    const passProps = {
      dismissOnVerify: true,
      isPrimaryPhoneUpdate: true,
      isNewPhoneNumber,
      onVerify: () => onNewNumber(isNewPhoneNumber),
    };
    void navigator.showModal({ screen: "zarn.PhoneVerificationScreen", passProps });
  };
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
            onPress={() => void navigator.showModal({ screen: "zarn.PasswordEditScreen" })}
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
            {leftToRight(phone)}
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

const TextButton = ({ style, ...rest }: { title: string; onPress: () => void; style?: object }) => (
  <Button {...rest} style={[styles.button, style]} textStyle={styles.buttonText} />
);
