/*
 * Shows the recipient as a contact row and beneath it the message, which is edited on a screen of
 * its own. The message isn't kept here: the parent owns it, gets the new text through
 * onChangeMessage and passes it down again. The contact row can be pressed only where there is an
 * invitation to explain.
 */
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Image } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { oneAtATime } from "../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { getNameInitials } from "../../../src/utils/getNameInitials";
import { MoneyContact } from "../MoneyContact";
import type { MoneyRecentRecipient } from "../MoneyData";
import { MoneyStyleSheet } from "../theme/MoneyStyleSheet";
import MoneyThemeManager from "../theme/MoneyTheme";

interface WhoAndWhyProps {
  navigator: ScreenNavigator;
  recipient: MoneyRecentRecipient;
  /** What it says where the recipient has no account; a press then tells more. */
  invitation?: string;
  message: string;
  onChangeMessage: (message: string) => void;
}

/** The other party, and what the customer writes to them. */
export function WhoAndWhy({ navigator, recipient, invitation, message, onChangeMessage }: WhoAndWhyProps) {
  const { name, phoneNumber, email, customerCode } = recipient;
  const { moneyChevronForward } = MoneyThemeManager.icons;
  const explain = () =>
    void oneAtATime(navigator).showOverlay({ screen: "zarn.MoneyUnregisteredTransactionInfo" });
  // The editor starts from the current message and gets the parent's callback directly, so the row
  // shows the new text once the parent has rendered again.
  const write = () =>
    void oneAtATime(navigator).showModal({
      screen: "zarn.MoneyAddMessageScreen",
      passProps: { initialMessage: message, onMessageSubmit: onChangeMessage },
    });
  // It takes both a recipient without a customer code and a text to show. The request screen
  // passes no invitation, so its row stays inert even for somebody who has no account.
  const isInvited = !customerCode && invitation !== undefined;
  // `onDone` is called as soon as the overlay has been asked for, not when it closes. An empty
  // message gives way to the placeholder both in the visible text and in the label for screen
  // readers, so the row isn't announced without content.
  return (
    <View style={styles.card}>
      <MoneyContact
        title={name ?? ""}
        subTitle={phoneNumber || email || ""}
        initials={getNameInitials(name)}
        avatar={!customerCode}
        note={isInvited ? invitation : undefined}
        disabled={!isInvited}
        onPress={(onDone) => {
          explain();
          onDone();
        }}
      />
      <View style={styles.line} />
      <Touchable
        accessibilityLabel={`${I18n.t("money_message")}: ${message || I18n.t("money_enter_message_placeholder")}`}
        onPress={write}
        style={styles.messageRow}
      >
        <Text allowFontScaling numberOfLines={1} style={[styles.message, !message && styles.placeholder]}>
          {message || I18n.t("money_enter_message_placeholder")}
        </Text>
        <Image source={moneyChevronForward()} style={styles.chevron} />
      </Touchable>
    </View>
  );
}

const styles = MoneyStyleSheet.create({
  card: { paddingHorizontal: "$edgeSpacing", borderRadius: 16, backgroundColor: "$whiteColor" },
  line: { height: 1, backgroundColor: "$borderColor" },
  messageRow: { flexDirection: "row", alignItems: "center", gap: 8, minHeight: 48 },
  message: { flex: 1, fontSize: 14, lineHeight: 20, color: "$charcoalGreyColor" },
  placeholder: { color: "$steelColor" },
  chevron: { width: 16, height: 16 },
});
