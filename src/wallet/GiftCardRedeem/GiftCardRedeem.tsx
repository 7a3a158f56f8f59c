/*
 * Redeems a gift card code inside a panel that folds open under its own header button. Typing
 * fills local state, and both the keyboard's submit key and the button lead to one request through
 * WalletService. A success empties the field and tells the parent the added value, while a failure
 * becomes a message under the field. The request may outlive the component, so state is written
 * after it only while the component is still there.
 */
import { useState } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Collapsible } from "../../kit/Collapsible";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { Text } from "../../kit/Text";
import { TextInput } from "../../kit/TextInput";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { useIsHere } from "../../utils/useIsHere";
import { getRedeemError } from "../getRedeemError";
import { WalletService } from "../WalletService";

/**
 * Without a callback the code is still redeemed; the parent just isn't told.
 */
interface Props {
  /** Gets the value that was added to the credits. */
  onTopUpSuccess?: (value?: number) => void;
}

/** Folds open to take a gift card's code. */
export function GiftCardRedeem({ onTopUpSuccess }: Props) {
  const [cardNumber, setCardNumber] = useState("");
  const [message, setMessage] = useState("");
  const [isLoading, setLoading] = useState(false);
  // Starts folded. The header button reports the opposite of this flag as its expanded state.
  const [isCollapsed, setCollapsed] = useState(true);
  const isShown = useIsHere();

  // Folding either way drops the typed code and the old error, so the form opens empty each time.
  const fold = () => {
    setCollapsed(!isCollapsed);
    setCardNumber("");
    setMessage("");
  };
  const redeem = async () => {
    // The submit key doesn't pass through the button's disabled state, so an empty code and a
    // second request have to be stopped here as well.
    if (isLoading || !cardNumber) return;
    // An earlier error goes before the new attempt, so it can't be taken for the answer to this
    // one.
    setMessage("");
    setLoading(true);
    try {
      const { data } = await WalletService.voucher(cardNumber);
      if (isShown()) setCardNumber("");
      // Called even when the component has gone, because the credits have changed for the parent
      // either way. The value is undefined when the response carries none.
      onTopUpSuccess?.(data?.data?.value);
    } catch (error) {
      // The code stays in the field after a failure, so it can be corrected and sent again.
      if (isShown()) setMessage(getRedeemError(error));
    }
    // Runs after success and failure alike, since the catch above swallows the error.
    if (isShown()) setLoading(false);
  };
  return (
    <View style={styles.card}>
      <Button
        title={I18n.t("gift_card_redeem")}
        aria-expanded={!isCollapsed}
        onPress={fold}
        style={styles.header}
        textStyle={styles.headerText}
      />
      <Collapsible isCollapsed={isCollapsed}>
        <View style={styles.form}>
          <View style={styles.row}>
            <TextInput
              accessibilityLabel={I18n.t("gift_card_input_placeholder")}
              placeholder={I18n.t("gift_card_input_placeholder")}
              placeholderTextColor={ThemeManager.colors.steelColor()}
              value={cardNumber}
              onChangeText={setCardNumber}
              onSubmitEditing={() => void redeem()}
              autoCapitalize="characters"
              autoCorrect={false}
              autoComplete="off"
              style={styles.input}
            />
            <PrimaryButton
              title={I18n.t("top_up")}
              onPress={() => void redeem()}
              isLoading={isLoading}
              disabled={!cardNumber}
              style={styles.button}
            />
          </View>
          <Text allowFontScaling accessibilityLiveRegion="polite" style={styles.message}>
            {message}
          </Text>
        </View>
      </Collapsible>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 10, backgroundColor: "$whiteColor", ...ThemeManager.styles.shadow2() },
  header: {
    width: "100%",
    minHeight: 48,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 10,
    backgroundColor: "$accentColor",
  },
  headerText: { fontSize: 15, fontWeight: "bold", color: "$whiteColor" },
  form: { paddingHorizontal: 12, paddingTop: 12 },
  row: { flexDirection: "row", gap: 8 },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: 50,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: "$zarnGrey3",
    fontSize: 15,
  },
  button: { minWidth: 96 },
  message: { minHeight: 22, paddingTop: 4, fontSize: 12, lineHeight: 16, color: "$redColor" },
});
