/*
 * Asks for an e-mail address or a phone number, has a code sent to it and goes on to
 * `zarn.VerifySignInScreen`. Both tabs share one entry and one request; the tab changes the title,
 * the analytics and whether a number is accepted. The error shown lives in the customer store and
 * not in this component, which is why typing, changing tabs, closing and unmounting clear it.
 * `useSignInStart` supplies the country list, the state of the reset and the notice for the toast.
 */
import { useEffect, useState } from "react";
import { Keyboard, View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { FormUtils } from "../../kit/FormUtils";
import { Image } from "../../kit/Image";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ScreenView } from "../../kit/ScreenView";
import { ScrollView } from "../../kit/ScrollView";
import { SegmentedControlTabSwitcher } from "../../kit/SegmentedControlTabSwitcher";
import { Text } from "../../kit/Text";
import { Toast } from "../../kit/Toast";
import { Touchable } from "../../kit/Touchable";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
import { ThemeManager } from "../../theme/ThemeManager";
import { useIsHere } from "../../utils/useIsHere";
import { CustomerActions } from "../CustomerActions";
import { moneySignInOptions } from "../moneySignInOptions";
import { useLeaveOnceSignedIn } from "../useLeaveSignIn";
import { IdentifierField } from "./IdentifierField";
import { dialCodeOf, isPhoneNumber, isWrittenNumber, toIdentifier } from "./identifier";
import { LanguageButton } from "./LanguageButton";
import { SignInPanorama } from "./SignInPanorama";
import { styles } from "./styles";
import { useSignInStart } from "./useSignInStart";

export interface SingleLoginSignUpScreenProps extends ScreenProps {
  /** What the customer was doing goes on with this. */
  onSuccess?: () => void;
  /** Lifts the limit that too many attempts have set. */
  resetToken?: string;
}

/**
 * The order matters: the title below is chosen by `tabIndex === 0`, so signing in has to stay
 * first. `title` is a translation key, the other two go to analytics, and `loginType` also decides
 * the check in `submit`.
 */
const tabs = [
  { title: "sign_in", toggle: "login", loginType: "signin" },
  { title: "sign_up", toggle: "signup", loginType: "signup" },
] as const;

/** An e-mail address or a phone number is all it takes: the code that comes signs the customer in, or up. */
export const SingleLoginSignUpScreen: ScreenComponent = (props: SingleLoginSignUpScreenProps) => {
  const { navigator, onSuccess, resetToken } = props;
  const dispatch = useAppDispatch();
  const country = useAppSelector(({ settings }) => settings.country.code);
  const errorMessage = useAppSelector(({ customer }) => customer.errorMessage);
  const start = useSignInStart(resetToken);
  const [entry, setEntry] = useState("");
  // The country gives just the first value. After that the customer's choice stands, even if the
  // country in the settings changes.
  const [dialCode, setDialCode] = useState(() => dialCodeOf(country));
  const [tabIndex, setTabIndex] = useState(0);
  const [isSending, setSending] = useState(false);
  const isHere = useIsHere();
  useLeaveOnceSignedIn(navigator, onSuccess);

  // The message is in the store and would otherwise outlast this screen.
  useEffect(() => () => void dispatch(CustomerActions.clearMessage()), [dispatch]);

  const type = (text: string) => {
    if (errorMessage) dispatch(CustomerActions.clearMessage());
    // Converted before it is stored, so the field, the number checks and the request work on the
    // same text.
    setEntry(FormUtils.toLatinDigits(text));
  };

  const switchTab = (index: number) => {
    const tab = tabs[index];
    if (!tab) return;
    // An error such as `sign_up_phone_error` holds for one tab and would be wrong under the other.
    dispatch(CustomerActions.clearMessage());
    AnalyticsZAT.track("signin_page_toggle", { toggle_name: tab.toggle, signin_version: "v2" });
    setTabIndex(index);
  };

  const close = () => {
    dispatch(CustomerActions.clearMessage());
    Keyboard.dismiss();
    void navigator.dismissModal();
  };

  // `submit` checks this itself, because the keyboard's go key gets there without passing the
  // button. Spaces alone don't count as an entry, and `isSending` keeps a second request from
  // starting while one is under way.
  const canSubmit = entry.trim() !== "" && !start.isResetting && !isSending;
  const submit = () => {
    if (!canSubmit) return;
    const login_type = tabs[tabIndex]?.loginType;
    // Refused without a request, through the same store that holds the other errors. `isSending`
    // is not set yet, so there is nothing to undo.
    if (login_type === "signup" && isWrittenNumber(entry)) {
      dispatch(CustomerActions.signInV2Failure(I18n.t("sign_up_phone_error")));
      return;
    }
    const emailOrPhone = toIdentifier(entry, dialCode);
    // Keeps the entry and the tab as they were at submitting, even if the customer has changed
    // them by the time the answer comes.
    const trackEnd = (status: string) =>
      AnalyticsZAT.track("signin_continue", {
        input: isPhoneNumber(entry) ? "mobile" : "email",
        status,
        signin_version: "v2",
        login_type,
      });
    const onSent = () => {
      trackEnd("successful");
      setSending(false);
      // The answer may come after the customer has left. It is still tracked, but no further
      // screen is opened.
      if (!isHere()) return;
      // `emailOrPhone` is the very value the request used. `onFailure` lets the next screen empty
      // the entry here.
      const passProps = { emailOrPhone, onSuccess, onFailure: () => setEntry("") };
      void navigator.push({ screen: "zarn.VerifySignInScreen", passProps });
    };
    const onRefused = (error_type: string) => {
      trackEnd("fail");
      AnalyticsZAT.track("signin_error", { error_type, signin_version: "v2", login_type });
      setSending(false);
    };
    setSending(true);
    dispatch(CustomerActions.signInV2(emailOrPhone, onSent, onRefused));
  };

  const chooseDialCode = () => {
    void navigator.showOverlay({
      screen: "zarn.PhoneCodeListingScreen",
      passProps: {
        list: start.countries,
        title: I18n.t("select_country_code"),
        selectedCode: dialCode,
        onSelect: ({ dial_code }: { dial_code: string }) => setDialCode(dial_code),
      },
    });
  };

  // A tab gets half of what the edges leave, less 4: a screen 375 wide with an edge of 16 gives
  // (375 − 32 − 4) / 2 = 169.5. The dial code is passed down just while the entry counts as a
  // phone number, so an e-mail address shows none. The button shows sending through `isLoading`,
  // so its `disabled` leaves that out.
  return (
    <ScreenView offsetHeader="none" isKeyboardAware style={styles.screen}>
      <ScrollView
        offsetHeader="none"
        bounces={false}
        keyboardShouldPersistTaps="handled"
        style={styles.screen}
        contentContainerStyle={styles.content}
      >
        <SignInPanorama />
        <View style={styles.header}>
          <Touchable accessibilityLabel={I18n.t("close")} onPress={close} style={styles.round}>
            <Image source={ThemeManager.icons.closeModal()} style={styles.icon} />
          </Touchable>
          <LanguageButton />
        </View>
        <View style={styles.sheet}>
          <SegmentedControlTabSwitcher
            values={tabs.map(({ title }) => I18n.t(title))}
            selectedIndex={tabIndex}
            tabWidth={(ThemeManager.metrics.screenWidth() - 2 * ThemeManager.metrics.edgeSpacing() - 4) / 2}
            onSwitchTab={switchTab}
            tabsContainerStyle={styles.tabs}
            activeTabStyle={styles.activeTab}
          />
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {I18n.t(tabIndex === 0 ? "one_step_sign_in_title" : "one_step_sign_up_title")}
          </Text>
          <IdentifierField
            value={entry}
            onChangeText={type}
            onSubmit={submit}
            error={errorMessage}
            dialCode={isPhoneNumber(entry) ? dialCode : undefined}
            onPressDialCode={chooseDialCode}
            isLoadingDialCodes={start.isLoadingCountries}
          />
          <PrimaryButton
            title={I18n.t("continue")}
            onPress={submit}
            disabled={!entry.trim() || start.isResetting}
            isLoading={isSending}
            style={styles.button}
          />
        </View>
      </ScrollView>
      {start.notice?.message ? (
        <Toast
          message={start.notice.message}
          isErrorMessage={start.notice.isError}
          position="top"
          onHide={start.hideNotice}
        />
      ) : null}
    </ScreenView>
  );
};

SingleLoginSignUpScreen.options = moneySignInOptions;
