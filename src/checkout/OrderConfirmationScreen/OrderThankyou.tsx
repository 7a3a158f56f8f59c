/*
 * Greets the customer after an order: a checkmark that plays once, a thank-you with the first
 * name, a heading, and a message that mentions the email address if there is one. Name and address
 * come from the customer in the store, so the caller only says whether this is a trade-in, which
 * changes the title alone.
 */
import { View } from "react-native";
import { platform } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import { joinWords } from "../../i18n/joinWords";
import { escapeHtml, HtmlView } from "../../kit/HtmlView";
import { Text } from "../../kit/Text";
import { useAppSelector } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { leftToRight } from "../../utils/leftToRight";

/** The first thing that a customer wants to read after paying. */
export function OrderThankyou({ isTradeIn }: { isTradeIn?: boolean }) {
  const firstName = useAppSelector(({ customer }) => customer.firstName);
  const email = useAppSelector(({ customer }) => customer.email);
  // Read during render, not when the module loads, because the platform is provided at run time.
  const { VectorAnimation } = platform.views;
  // The message is rendered as HTML, so escapeHtml goes around the address last, after
  // leftToRight; otherwise a character like & or < in it could be read as markup.
  return (
    <View style={styles.thanks}>
      <VectorAnimation
        source={ThemeManager.icons.orderConfirmedCheckmarkAnimation()}
        autoPlay
        loop={false}
        style={styles.check}
      />
      <Text allowFontScaling style={styles.name}>
        {joinWords([I18n.t(isTradeIn ? "trade_in_order_thankyou_title" : "order_thankyou_title"), firstName])}
      </Text>
      <Text allowFontScaling accessibilityRole="header" style={styles.title}>
        {I18n.t("order_confirmation_header")}
      </Text>
      <HtmlView
        value={
          email
            ? I18n.t("order_thankyou_message", { email: escapeHtml(leftToRight(email)) })
            : I18n.t("order_thankyou_message_without_email")
        }
        stylesheet={{ p: styles.message }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  thanks: { gap: 8, padding: "$edgeSpacing", paddingTop: 24 },
  check: { width: 54, height: 54 },
  name: { marginTop: 8, fontSize: 16, fontWeight: "bold" },
  title: { maxWidth: 300, fontSize: 32, lineHeight: 38, fontWeight: "bold" },
  message: { fontSize: 16, lineHeight: 24 },
});
