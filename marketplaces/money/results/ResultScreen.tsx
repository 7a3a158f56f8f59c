/*
 * Frames the outcome of a payment: the children on SUCCESS, and otherwise `Waiting`, which takes
 * its animation and texts from `looks`. An undefined state means that the outcome is open, and
 * then there is neither a help button nor a button home. `Unhurried` wraps both views and holds
 * touches back until the customer has rested.
 */
import { type ReactNode, useEffect, useState } from "react";
import { ScrollView, View } from "react-native";
import { platform } from "../../../platform";
import { I18n } from "../../../src/i18n/I18n";
import { Text } from "../../../src/kit/Text";
import { useAnnouncement } from "../../../src/kit/useAnnouncement";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { useNoWayBack } from "../../../src/navigation/useNoWayBack";
import { leftToRight } from "../../../src/utils/leftToRight";
import { MoneyPrimaryButton } from "../MoneyPrimaryButton";
import { MoneyScreenWrapper } from "../MoneyScreenWrapper";
import { MoneyStyleSheet } from "../theme/MoneyStyleSheet";
import MoneyThemeManager from "../theme/MoneyTheme";
import { goHome } from "./goHome";
import type { ResultState } from "./useResult";

interface ResultScreenProps {
  navigator: ScreenNavigator;
  state: ResultState | undefined;
  /** What the customer can quote. */
  code: string;
  /** A card has paid for credits that weren't sent on. */
  isCardShareKept?: boolean;
  /** The receipt, once the credits have arrived. */
  children: ReactNode;
}

/** Whoever keeps tapping means the button that was there before. After so many milliseconds of rest they are heard. */
const REST = 700;

/**
 * Opens its children to touches after 700 ms without a tap. With taps at 0, 400 and 900 ms they
 * open at 1600 ms. Once open they stay so, until a new `key` mounts the component afresh.
 */
function Unhurried({ children }: { children: ReactNode }) {
  const [isHeard, setHeard] = useState(false);
  const [taps, setTaps] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each tap begins the rest anew
  useEffect(() => {
    const timer = setTimeout(() => setHeard(true), REST);
    // Each tap clears the timer before it; otherwise the first one would still fire and cut the
    // rest short.
    return () => clearTimeout(timer);
  }, [taps]);
  const count = () => {
    if (!isHeard) setTaps((before) => before + 1);
    // False lets the touch pass: this view only counts it and doesn't become the responder.
    return false;
  };
  // Two views are needed, as the inner one gets no touches while its `pointerEvents` is "none".
  // The outer one still does, and can count them.
  return (
    <View onStartShouldSetResponderCapture={count} style={styles.screen}>
      <View pointerEvents={isHeard ? "auto" : "none"} style={styles.screen}>
        {children}
      </View>
    </View>
  );
}

/** How credits fare that were sent off. There is no way back to where they would go out once more. */
export function ResultScreen({ children, ...result }: ResultScreenProps) {
  const { navigator, state } = result;
  useNoWayBack();
  // SUCCESS has no entry in `looks`, so its text is named here. While the outcome is open the text
  // is empty.
  useAnnouncement(state ? I18n.t(state === "SUCCESS" ? "money_success" : looks[state].title) : "");
  // The state as `key` remounts `Unhurried` at each change, so a button that turns up with the
  // result has a rest of its own. Without it the 700 ms would have run out during the wait, and a
  // stray tap would press the new button.
  return (
    <MoneyScreenWrapper navigator={navigator} title="" hideBackButton hideHelpButton={!state}>
      <Unhurried key={state}>
        {state === "SUCCESS" ? children : <Waiting {...result} state={state} />}
      </Unhurried>
    </MoneyScreenWrapper>
  );
}

const looks = {
  waiting: {
    animation: "moneyLoadingAnimation",
    title: "money_payment_processing_title",
    text: "money_payment_processing_sub_title",
  },
  FAILED: {
    animation: "moneyPaymentFailedAnimation",
    title: "money_failed",
    text: "money_transaction_failed_message",
  },
  STUCK: {
    animation: "moneyPaymentStuckAnimation",
    title: "money_pending",
    text: "money_payment_processing_description",
  },
} as const;

function Waiting({
  navigator,
  state,
  code,
  isCardShareKept,
}: Omit<ResultScreenProps, "state" | "children"> & {
  /**
   * The type shuts out SUCCESS, for which `looks` has nothing. The caller passes `state` again
   * after the spread so that the narrowed value is the one that counts.
   */
  state: Exclude<ResultState, "SUCCESS"> | undefined;
}) {
  const { animation, title, text } = looks[state ?? "waiting"];
  const sentence = I18n.t(text);
  // The code is shown only with a result: on STUCK within the sentence, as in "sentence: TP1", on
  // FAILED on a line of its own. Both can be selected for copying. The animation loops only while
  // there is no state.
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <platform.views.VectorAnimation
          key={animation}
          source={MoneyThemeManager.icons[animation]()}
          autoPlay
          loop={!state}
          style={styles.picture}
        />
        <View style={styles.texts}>
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {I18n.t(title)}
          </Text>
          <Text allowFontScaling selectable={state === "STUCK"} style={styles.text}>
            {state === "STUCK" ? `${sentence}: ${leftToRight(code)}` : sentence}
          </Text>
          {state === "FAILED" && isCardShareKept ? (
            <Text allowFontScaling style={styles.text}>
              {I18n.t("money_card_paid_message")}
            </Text>
          ) : null}
          {state === "FAILED" ? (
            <Text allowFontScaling selectable style={styles.code}>
              {leftToRight(code)}
            </Text>
          ) : null}
        </View>
      </ScrollView>
      {state ? (
        <View style={styles.footer}>
          <MoneyPrimaryButton
            title={I18n.t("money_back_home").toUpperCase()}
            onPress={() => goHome(navigator)}
          />
        </View>
      ) : null}
    </View>
  );
}

const styles = MoneyStyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 24, padding: 24 },
  picture: { width: 120, height: 120 },
  texts: { alignItems: "center", gap: 8 },
  title: {
    fontSize: 24,
    lineHeight: 32,
    fontWeight: "bold",
    textAlign: "center",
    color: "$charcoalGreyColor",
  },
  text: { maxWidth: 320, fontSize: 15, lineHeight: 22, textAlign: "center", color: "$steelColor" },
  code: { fontSize: 15, lineHeight: 22, fontWeight: "bold", color: "$charcoalGreyColor" },
  footer: { padding: "$edgeSpacing", paddingBottom: "$safeAreaBottomSpacing + 15" },
});
