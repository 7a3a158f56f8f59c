/*
 * Shows a card with the signed-out message and a button. It doesn't know how signing in works: the
 * press goes to onSignIn, which the parent supplies.
 */
import { View } from "react-native";
import { I18n } from "../../src/i18n/I18n";
import { Text } from "../../src/kit/Text";
import { MoneyPrimaryButton } from "./MoneyPrimaryButton";
import { MoneyStyleSheet } from "./theme/MoneyStyleSheet";

/** What guests see where a customer's own things would be. */
export const SignInInvite = ({ onSignIn }: { onSignIn: () => void }) => (
  <View style={styles.card}>
    <Text allowFontScaling style={styles.text}>
      {I18n.t("money_signed_out_message")}
    </Text>
    <MoneyPrimaryButton title={I18n.t("sign_in")} onPress={onSignIn} />
  </View>
);

/**
 * The card pads only its inside; the space around it is the parent's to give.
 */
const styles = MoneyStyleSheet.create({
  card: { alignItems: "center", gap: 12, padding: 20, borderRadius: 16, backgroundColor: "$whiteColor" },
  text: { fontSize: 14, lineHeight: 20, textAlign: "center", color: "$moneyPlaceholder" },
});
