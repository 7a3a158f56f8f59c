/*
 * Takes either a one-time code or a password for an address or number given by the screen before,
 * and leaves the sign-in once the server accepts it. What is typed and which request is running
 * live in local state, while the code length, the messages and the cool-down come from the
 * customer part of the store. Requests are dispatched as actions with a callback for success and
 * one for refusal. Since the messages are shared with the screen beneath, they are cleared on the
 * way out, except when a refused resend has to be explained there.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { BackHandler, I18nManager, View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { useNoScreenshots } from "../../device/useNoScreenshots";
import { I18n } from "../../i18n/I18n";
import { FieldError } from "../../kit/FieldError";
import { Image } from "../../kit/Image";
import { Loader } from "../../kit/Loader";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ScreenView } from "../../kit/ScreenView";
import { SegmentedControlTabSwitcher } from "../../kit/SegmentedControlTabSwitcher";
import { SegmentedTextInput } from "../../kit/SegmentedTextInput";
import { Text } from "../../kit/Text";
import { TextField } from "../../kit/TextField";
import { Touchable } from "../../kit/Touchable";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useVisibleEffect } from "../../navigation/useVisibleEffect";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
import { appStore } from "../../store/appStore";
import { ThemeManager } from "../../theme/ThemeManager";
import { contactText } from "../../utils/contactText";
import { useIsHere } from "../../utils/useIsHere";
import { CustomerActions } from "../CustomerActions";
import { moneySignInOptions } from "../moneySignInOptions";
import { ResendButton } from "../ResendButton";
import { useLeaveSignIn } from "../useLeaveSignIn";
import { styles } from "./styles";

export interface VerifySignInScreenProps extends ScreenProps {
  /** As the code was asked for. */
  emailOrPhone: string;
  onSuccess?: () => void;
  /** No other code could be sent. */
  onFailure?: () => void;
}

/** From the last answer, which may have changed since this screen was drawn. */
function getCoolDownEnd(): string {
  // A missing store or timer counts as 0 seconds, which gives the present moment; 30 seconds give
  // a time half a minute ahead.
  const seconds = appStore.getState()?.customer.otpCoolDownTimer ?? 0;
  return new Date(Date.now() + seconds * 1000).toISOString();
}

/** The second step of the sign-in: the code that has just been sent, or the password. */
export const VerifySignInScreen: ScreenComponent = (props: VerifySignInScreenProps) => {
  const { navigator, emailOrPhone, onSuccess, onFailure } = props;
  const dispatch = useAppDispatch();
  const leave = useLeaveSignIn(navigator, onSuccess);
  const customer = useAppSelector((state) => state.customer);
  const { otpLength = 0, refType, isNewUser, errorMessage, message } = customer;
  const [isByPassword, setByPassword] = useState(false);
  useNoScreenshots(isByPassword);
  const [otp, setOtp] = useState("");
  const [password, setPassword] = useState("");
  // The function itself is passed, so the end is worked out once on mount and then only when a
  // resend succeeds, not on each render.
  const [resendEnabledTime, setResendEnabledTime] = useState(getCoolDownEnd);
  const [isVerifying, setVerifying] = useState(false);
  const [isResending, setResending] = useState(false);
  const isHere = useIsHere();
  /** Why no other code comes is for the screen beneath to say. */
  const keepsMessage = useRef(false);

  /** That a code is safer is said once. */
  const hasReadNotice = useRef(false);

  const origin = { input: refType, signin_version: "v2", login_type: isNewUser ? "sign_up" : "sign_in" };
  // The ref keeps the closure of the first render, so the opening is tracked with the values of
  // that moment and the effect need not depend on `origin`, which is a new object on each render.
  const trackOpened = useRef(() => AnalyticsZAT.track("signin_verification_screen", origin));
  useEffect(() => {
    trackOpened.current();
    return () => {
      // Read at unmount rather than when the effect starts, because `resend` raises the flag just
      // before it pops the screen.
      if (!keepsMessage.current) dispatch(CustomerActions.clearMessage());
    };
  }, [dispatch]);

  const goBack = () => {
    // Or the screen beneath would say it of what was typed there.
    dispatch(CustomerActions.clearMessage());
    void navigator.pop();
  };
  // The listener below is registered with empty dependencies; the effect event lets it still reach
  // the `goBack` of the latest render.
  const pressBack = useEffectEvent(goBack);
  useVisibleEffect(() => {
    const subscription = BackHandler.addEventListener("hardwareBackPress", () => {
      pressBack();
      // Returning true tells React Native that the press is dealt with, so the default back action
      // does not run on top of the pop.
      return true;
    });
    return () => subscription.remove();
  }, []);

  // Both ways of signing in end here. `isNewUser` picks the event, so a first sign-in by code
  // counts as a sign-up.
  const finish = (input: string | undefined, type: string) => {
    AnalyticsZAT.track(isNewUser ? "user_sign_up" : "user_sign_in", { input, type, signin_version: "v2" });
    void leave();
  };

  // Success leaves `isVerifying` on, so the code stays locked while the screen is being left. A
  // refusal turns it off and keeps the typed digits, which can then be corrected.
  const submitCode = (code: string) => {
    const onVerified = () => {
      AnalyticsZAT.track("signin_verification_enter", { ...origin, status: "successful" });
      finish(refType, "OTP");
    };
    const onRefused = (error_type: string) => {
      AnalyticsZAT.track("signin_verification_enter", { ...origin, status: "fail" });
      AnalyticsZAT.track("signin_verification_error", { ...origin, error_type });
      setVerifying(false);
    };
    setVerifying(true);
    dispatch(CustomerActions.verifySignIn(emailOrPhone, code, onVerified, onRefused));
  };

  // Called by the button and by the keyboard's go key; the latter checks for itself that there is
  // a password and that no request is running.
  const submitPassword = () => {
    setVerifying(true);
    dispatch(
      CustomerActions.signIn(
        emailOrPhone,
        password,
        () => finish("email", "password"),
        () => setVerifying(false),
      ),
    );
  };

  const enterCode = (text: string) => {
    // The server has one code to look at already.
    if (isVerifying) return;
    // The refusal belongs to the code as it was, so the first edit after it takes the message and
    // the red boxes away.
    if (errorMessage) dispatch(CustomerActions.clearMessage());
    setOtp(text);
    // Sends by itself once the last digit is in: with a length of 4, `1234` goes out, while `123`
    // and `12a4` wait. Until the length is known it is 0, and nothing is sent because the pattern
    // needs at least one digit.
    if (/^[0-9]+$/.test(text) && text.length === otpLength) submitCode(text);
  };

  const enterPassword = (text: string) => {
    if (!text || message) dispatch(CustomerActions.clearMessage());
    setPassword(text);
  };

  // Empties the field of the way being left, so coming back to it starts afresh and no old message
  // stands under the new field.
  const switchWay = (index: number) => {
    dispatch(CustomerActions.clearMessage());
    AnalyticsZAT.track(index === 0 ? "signin_loginpage_otp" : "signin_login_password", origin);
    setByPassword(index === 1);
    if (index === 0) setPassword("");
    else setOtp("");
  };

  // Index 0 is the code and 1 the password. The first move to the password waits for the overlay:
  // the tab changes only in `onConfirm`, so closing the overlay without confirming leaves the code
  // in place and the notice is shown again next time.
  const chooseWay = (index: number) => {
    if (index === 0 || hasReadNotice.current) {
      switchWay(index);
      return;
    }
    const onConfirm = () => {
      hasReadNotice.current = true;
      switchWay(index);
    };
    void navigator.showOverlay({ screen: "zarn.PasswordDisclaimerScreen", passProps: { onConfirm } });
  };

  const resend = () => {
    AnalyticsZAT.track("signin_resend_otp", origin);
    const onSent = () => {
      setResending(false);
      setOtp("");
      // Has to be read after the answer, when the store holds the new cool-down; the value of this
      // render would still be the old one.
      setResendEnabledTime(getCoolDownEnd());
    };
    const onRefused = () => {
      // An answer that comes after the customer has gone must not pop whatever screen is then on
      // top.
      if (!isHere()) return;
      // Set before the pop, or the cleanup at unmount would clear the reason that the screen
      // beneath is to show.
      keepsMessage.current = true;
      onFailure?.();
      void navigator.pop();
    };
    setResending(true);
    dispatch(CustomerActions.signInV2(emailOrPhone, onSent, onRefused));
  };

  // The tabs below share what the screen leaves after 80 for the rest of the header, up to a cap.
  // At a width of 320 each gets (320 - 80) / 2 = 120; at 375 the half is 147.5, so a left-to-right
  // layout stops at 138 while a right-to-left one, capped at 160, uses it whole.
  const { icons, metrics } = ThemeManager;
  return (
    <ScreenView offsetHeader="statusbar" isKeyboardAware>
      <View style={styles.header}>
        <Touchable accessibilityLabel={I18n.t("back")} onPress={goBack} style={styles.back}>
          <Image source={icons.back()} style={styles.backIcon} />
        </Touchable>
        {customer.isEligiblePasswordSignIn ? (
          <SegmentedControlTabSwitcher
            values={[I18n.t("otp_sign_in"), I18n.t("password_sign_in")]}
            selectedIndex={isByPassword ? 1 : 0}
            tabWidth={Math.min(I18nManager.isRTL ? 160 : 138, (metrics.screenWidth() - 80) / 2)}
            onSwitchTab={chooseWay}
            tabsContainerStyle={styles.ways}
            activeTabStyle={styles.activeWay}
          />
        ) : null}
      </View>
      <View style={styles.body}>
        <Text allowFontScaling accessibilityRole="header" style={styles.title}>
          {I18n.t(isByPassword ? "password_sign_in_title" : "otp_sign_in_title")}
        </Text>
        <Text allowFontScaling style={styles.hint}>
          {I18n.t(isByPassword ? "password_sign_in_hint" : "otp_sign_in_hint", {
            to: contactText(emailOrPhone),
          })}
        </Text>
        {isByPassword ? (
          <TextField
            input={{ name: "password", value: password, onChange: enterPassword }}
            meta={{}}
            title={I18n.t("common_password")}
            placeholder={I18n.t("password_placeholder")}
            secureTextEntry
            autoFocus
            returnKeyType="go"
            blurOnSubmit={false}
            onSubmitEditing={() => password && !isVerifying && submitPassword()}
            style={styles.password}
          />
        ) : (
          <SegmentedTextInput
            value={otp}
            length={otpLength}
            keyboardType="number-pad"
            onChangeText={enterCode}
            boxStyle={errorMessage ? styles.wrongBox : undefined}
          />
        )}
        <FieldError error={errorMessage || message} style={styles.error} textStyle={styles.errorText} />
        {isByPassword ? (
          <PrimaryButton
            title={I18n.t("sign_in")}
            onPress={submitPassword}
            disabled={!password}
            isLoading={isVerifying}
            style={styles.button}
          />
        ) : isVerifying ? (
          <Loader size={32} style={styles.loader} />
        ) : (
          <ResendButton
            lockedUntil={resendEnabledTime}
            title={I18n.t("code_resend")}
            onPress={resend}
            isLoading={isResending}
          />
        )}
      </View>
    </ScreenView>
  );
};

VerifySignInScreen.options = moneySignInOptions;
