/*
 * Mails a code for a transfer, takes the typed code and leads on to the result. Sending and
 * verifying are two separate pieces of work, each with its own busy state and error. When either
 * fails, the transfer's own status is asked before an error is shown, because the transfer may
 * need no code or may have gone through already. A loader stands in for the form until the first
 * mail is answered or two seconds have passed.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { ScrollView, View } from "react-native";
import { ResendButton } from "../../../src/account/ResendButton";
import { isRefusal } from "../../../src/api/isRefusal";
import { I18n } from "../../../src/i18n/I18n";
import { useWhenBack } from "../../../src/kit/FeedbackView";
import { KeyboardAwareView } from "../../../src/kit/KeyboardAwareView";
import { Loader } from "../../../src/kit/Loader";
import { SegmentedTextInput } from "../../../src/kit/SegmentedTextInput";
import { Text } from "../../../src/kit/Text";
import type { ScreenComponent, ScreenProps } from "../../../src/navigation/screens";
import { useHeldScreen } from "../../../src/navigation/useHeldScreen";
import { refusalOf } from "../../../src/ordering/placeOrder";
import { useAppSelector } from "../../../src/store/AppHooks";
import { leftToRight } from "../../../src/utils/leftToRight";
import { pause } from "../../../src/utils/pause";
import { ErrorLine } from "../ErrorLine";
import { leadOn, type TakenTransfer } from "../goOn";
import type { MoneyIntent } from "../MoneyConstants";
import { MoneyGradient } from "../MoneyGradient";
import { MoneyOtpService } from "../MoneyOtpService";
import { MoneyPrimaryButton } from "../MoneyPrimaryButton";
import { MoneyScreenWrapper } from "../MoneyScreenWrapper";
import { MoneySendCreditsService } from "../MoneySendCreditsService";
import { MoneyTransactionStatus, MoneyUtil } from "../MoneyUtil";
import { letGo } from "../moveCredits";
import { OfMoneyCustomer } from "../OfMoneyCustomer";
import { MoneyStyleSheet } from "../theme/MoneyStyleSheet";
import MoneyThemeManager from "../theme/MoneyTheme";
import { useWork } from "../useWork";
import { wire } from "../wire";

export interface MoneyOtpScreenProps extends ScreenProps, TakenTransfer {
  intent: MoneyIntent;
}

/**
 * In milliseconds: a mail sent at 12:00:00 locks the resend button until 12:00:30.
 */
const RESEND_LOCK = 30_000;
const LONGEST_DOUBT = 2000;

/** Confirms a transfer by the code that the customer gets by mail. */
export const MoneyOtpScreen: ScreenComponent = (props: MoneyOtpScreenProps) => (
  <OfMoneyCustomer navigator={props.navigator} title={I18n.t("money_send_credits")}>
    <Confirmation {...props} />
  </OfMoneyCustomer>
);

MoneyOtpScreen.options = () => MoneyUtil.getDefaultScreenOptions(false);

/**
 * Must sit inside OfMoneyCustomer, as the exported screen has it. All ways to the result, from
 * send as well as from verify, end in showResult.
 */
function Confirmation(props: MoneyOtpScreenProps) {
  const { navigator, transferCode, clientSecret, cardDetails, isUnregisteredUser } = props;
  const email = useAppSelector(({ customer }) => customer.email);
  const [code, setCode] = useState("");
  // Empty until a mail has gone out, then an ISO time.
  const [lockedUntil, setLockedUntil] = useState("");
  const sending = useWork();
  const verifying = useWork();
  // Leaving is held back only while a code is being verified; the back and help buttons are hidden
  // for the same span.
  useHeldScreen(navigator, verifying.isBusy);
  // \d matches Latin digits only, so a code in other digits would leave the confirm button
  // disabled.
  const isComplete = /^\d+$/.test(code) && code.length === wire.codeLength;

  const showResult = () =>
    leadOn(navigator, {
      screen: "zarn.MoneySendCreditsSuccessScreen",
      passProps: { transferCode, clientSecret, cardDetails, isUnregisteredUser },
    });
  /** Goes on where the transfer waits for no code, or for none any more; otherwise says what went wrong. */
  const check = async (cause: unknown) => {
    // A status that can't be fetched counts as unknown, so the caller sees the first failure and
    // not the one of this request.
    const answer = await MoneySendCreditsService.getTransferCreditsStatus(transferCode).catch(
      () => undefined,
    );
    const status = answer?.data?.status;
    // Any status other than VERIFICATION_REQUIRED goes on to the result, which isn't the same as
    // success: the next screen gets the transfer code, not the status.
    if (!status || status === MoneyTransactionStatus.VERIFICATION_REQUIRED) throw cause;
    // Who has left meanwhile isn't pulled back.
    if (navigator.screenIsCurrentlyVisible()) await showResult();
  };

  const send = () =>
    sending.run(async () => {
      try {
        await MoneyOtpService.sendOtpEmail(transferCode);
        // Reached only when the mail was accepted. After a failure the lock stays as it was, so
        // the customer can try again at once.
        setLockedUntil(new Date(Date.now() + RESEND_LOCK).toISOString());
      } catch (cause) {
        await check(cause);
      }
    });
  /** Until then nobody knows whether the transfer needs a code at all. */
  const [isAwaited, setAwaited] = useState(false);
  // An effect event, so the effect below can run it without listing it as a dependency. If the
  // send is answered after 800 ms, the form shows then; if it takes 5 seconds, the form shows
  // after 2, and the send carries on and can still report its error or lead on.
  const begin = useEffectEvent(async () => {
    // The code may be here before the answer.
    await Promise.race([send(), pause(LONGEST_DOUBT)]);
    setAwaited(true);
  });
  // The empty list ties the first mail to mounting; a run on each render would send a mail each
  // time.
  useEffect(() => void begin(), []);
  // Sends again only if the last attempt failed. Somebody who went to read the mail and comes back
  // doesn't get a second one.
  useWhenBack(() => {
    if (sending.error) void send();
  });

  const verify = (typed: string) =>
    verifying.run(async () => {
      // Done before the code goes out, and undone by takeBack only after a clear refusal. When the
      // answer is lost, the transfer may have gone through, so it stays let go.
      const takeBack = await letGo(transferCode);
      try {
        await MoneyOtpService.verifyOtp(wire.verification(transferCode, typed));
      } catch (cause) {
        // No refusal means nobody knows whether the code was accepted. The status decides: if the
        // transfer still waits for a code, the customer reads that the outcome is unclear, not
        // that the code was wrong.
        if (!isRefusal(cause)) return check(refusalOf({ error: I18n.t("money_code_unclear") }));
        // Before check, since check throws when the transfer is still waiting and nothing after it
        // would run.
        await takeBack();
        return check(cause);
      }
      // Outside the try, so that a failure to open the result isn't taken for a failed
      // verification.
      await showResult();
    });

  // Keeps the input from flashing up for a transfer that turns out to need no code.
  if (!isAwaited) {
    return (
      <MoneyScreenWrapper navigator={navigator}>
        <Loader color={MoneyThemeManager.colors.moneyPurple()} style={styles.loader} />
      </MoneyScreenWrapper>
    );
  }
  // The verifying error hides the sending one, and it alone turns the boxes red.
  const error = verifying.error || sending.error;
  return (
    <MoneyScreenWrapper
      navigator={navigator}
      hideBackButton={verifying.isBusy}
      hideHelpButton={verifying.isBusy}
    >
      <KeyboardAwareView style={styles.screen}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {I18n.t("money_code_title")}
          </Text>
          <Text allowFontScaling style={styles.subtitle}>
            {email ? I18n.t("money_code_sent_to", { email: leftToRight(email) }) : I18n.t("money_code_sent")}
          </Text>
          <MoneyGradient style={styles.frame}>
            <View style={styles.boxes}>
              <SegmentedTextInput
                value={code}
                length={wire.codeLength}
                keyboardType="number-pad"
                onChangeText={(typed) => {
                  // The server has one code to look at already.
                  if (verifying.isBusy) return;
                  // Typing clears both errors. With the sending error gone, coming back to the
                  // screen no longer sends a new mail by itself.
                  verifying.setError("");
                  sending.setError("");
                  setCode(typed);
                }}
                boxStyle={[styles.box, verifying.error ? styles.wrongBox : null]}
                focusedBoxStyle={styles.focusedBox}
              />
            </View>
          </MoneyGradient>
          <ErrorLine text={error} />
          <ResendButton
            lockedUntil={lockedUntil}
            title={I18n.t("code_resend")}
            isLoading={sending.isBusy}
            onPress={() => {
              // It would otherwise stand in front of an error from this new send.
              verifying.setError("");
              void send();
            }}
            textStyle={styles.resend}
          />
        </ScrollView>
        <View style={styles.footer}>
          <MoneyPrimaryButton
            title={I18n.t("money_confirm")}
            disabled={!isComplete}
            isLoading={verifying.isBusy}
            onPress={() => void verify(code)}
          />
        </View>
      </KeyboardAwareView>
    </MoneyScreenWrapper>
  );
}

export default MoneyOtpScreen;

/**
 * The gradient frame shows as a thin border: its padding of 1 lets it show around the white boxes,
 * whose radius of 15 is the frame's 16 less that padding.
 */
const styles = MoneyStyleSheet.create({
  screen: { flex: 1 },
  loader: { flex: 1 },
  content: { gap: 16, padding: "$edgeSpacing", paddingTop: 24 },
  title: {
    fontSize: 24,
    lineHeight: 32,
    fontWeight: "bold",
    textAlign: "center",
    color: "$charcoalGreyColor",
  },
  subtitle: {
    marginBottom: 8,
    fontSize: 14,
    lineHeight: 20,
    textAlign: "center",
    color: "$steelColor",
  },
  frame: { padding: 1, borderRadius: 16 },
  boxes: { padding: 12, borderRadius: 15, backgroundColor: "$whiteColor" },
  box: { height: 48, color: "$charcoalGreyColor" },
  focusedBox: { borderColor: "$moneyPurple" },
  wrongBox: { borderColor: "#D62F2F" },
  resend: { color: "$moneyTextBlue" },
  footer: { padding: "$edgeSpacing", paddingBottom: "$safeAreaBottomSpacing + 15" },
});
