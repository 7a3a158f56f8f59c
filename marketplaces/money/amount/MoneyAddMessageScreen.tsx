/*
 * Lets the customer write or change a short message in a modal. The text is kept here while it is
 * being typed, cleaned at each change, and reaches the caller only on submit; closing the modal by
 * its own button drops it. The message that came in decides only the starting text and what the
 * button says.
 */
import { useState } from "react";
import { Platform, View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { KeyboardAwareView } from "../../../src/kit/KeyboardAwareView";
import { Text } from "../../../src/kit/Text";
import { TextInput } from "../../../src/kit/TextInput";
import type { ScreenComponent, ScreenProps } from "../../../src/navigation/screens";
import { leftToRight } from "../../../src/utils/leftToRight";
import { MoneyPrimaryButton } from "../MoneyPrimaryButton";
import { MoneyScreenWrapper } from "../MoneyScreenWrapper";
import { MoneyUtil } from "../MoneyUtil";
import { MoneyStyleSheet } from "../theme/MoneyStyleSheet";

export interface MoneyAddMessageScreenProps extends ScreenProps {
  /**
   * Read once, as the starting text: a later change of it does not replace what has been typed. An
   * empty one counts as no message yet.
   */
  initialMessage?: string;
  /**
   * Gets the text without spaces at either end that were typed. It may be empty, which is how a
   * message is taken back.
   */
  onMessageSubmit: (message: string) => void;
}

/**
 * Serves both the input's limit and the counter, so the two can't drift apart. Length counts
 * UTF-16 units, so most emoji use up two or more of the 30.
 */
const MOST_CHARACTERS = 30;

/** One line, however it was pasted. */
const clean = (text: string) => text.trimStart().replace(/[\r\n]/g, "");

/** The few words that travel with credits, or with a request for some. */
export const MoneyAddMessageScreen: ScreenComponent = (props: MoneyAddMessageScreenProps) => {
  const { navigator, initialMessage = "", onMessageSubmit } = props;
  const [message, setMessage] = useState(initialMessage);
  // Spaces at the end go only now: trimmed at each keystroke, the space between two words could
  // never be typed. The caller has the message before the modal begins to close.
  const submit = () => {
    onMessageSubmit(message.trimEnd());
    void navigator.dismissModal();
  };
  // Android makes room for its keyboard by itself.
  const Body = Platform.OS === "ios" ? KeyboardAwareView : View;
  // Body may be picked during render because the platform never changes while the app runs; a
  // component type that did change would remount the input and lose its focus.
  return (
    <MoneyScreenWrapper navigator={navigator} isModal title={I18n.t("money_add_message_title")}>
      <Body style={styles.body}>
        <TextInput
          accessibilityLabel={I18n.t("money_add_message_title")}
          autoFocus
          multiline
          maxLength={MOST_CHARACTERS}
          placeholder={I18n.t("money_enter_message_placeholder")}
          value={message}
          onChangeText={(text) => setMessage(clean(text))}
          style={styles.input}
        />
        <Text allowFontScaling style={styles.counter}>
          {leftToRight(`${message.length}/${MOST_CHARACTERS}`)}
        </Text>
        <MoneyPrimaryButton
          title={I18n.t(
            initialMessage ? "money_update_message_button" : "money_add_message_button",
          ).toUpperCase()}
          onPress={submit}
        />
      </Body>
    </MoneyScreenWrapper>
  );
};

// Leaves out the bottom tabs, which false stands for.
MoneyAddMessageScreen.options = () => MoneyUtil.getDefaultScreenOptions(false);

export default MoneyAddMessageScreen;

/**
 * The input takes all the height that is left, which keeps the counter and the button at the
 * bottom.
 */
const styles = MoneyStyleSheet.create({
  body: { flex: 1, gap: 12, padding: "$edgeSpacing", paddingBottom: "$safeAreaBottomSpacing + 15" },
  input: {
    flex: 1,
    paddingTop: 40,
    textAlign: "center",
    textAlignVertical: "top",
    fontSize: 24,
    fontWeight: "600",
    color: "$charcoalGreyColor",
    // It has the focus from the start, and nothing else to mark.
    outlineStyle: "solid",
    outlineWidth: 0,
  },
  counter: { fontSize: 13, lineHeight: 18, textAlign: "center", color: "$steelColor" },
});
