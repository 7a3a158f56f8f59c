import { View } from "react-native";
import { Analytics } from "../../analytics/Analytics";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { HtmlView } from "../../kit/HtmlView";
import { Image } from "../../kit/Image";
import { Price } from "../../kit/Price";
import { Text } from "../../kit/Text";
import { TextInput } from "../../kit/TextInput";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { PaymentMethods } from "../../payment/PaymentMethods";
import { CardToIcon } from "../../theme/CardToIcon";
import { ThemeManager } from "../../theme/ThemeManager";
import { leftToRight } from "../../utils/leftToRight";
import { present } from "../../utils/present";
import { CheckoutService } from "../CheckoutService";
import type { CheckoutSessionData, SessionCard, SessionPaymentMethod } from "../CheckoutSessionData";
import type { EditSession } from "../SessionEdits";
import { styles } from "../styles";

interface Props {
  navigator: ScreenNavigator;
  sessionData: CheckoutSessionData | undefined;
  cvv: string;
  onUpdateCvv: (cvv: string) => void;
  onEdit: EditSession;
}

const iconOf = (brand = "") =>
  (Object.hasOwn(CardToIcon, brand)
    ? CardToIcon[brand as keyof typeof CardToIcon]
    : ThemeManager.icons.card)();

/** The ways to pay, the customer's cards among them. */
export function CheckoutV2PaymentMethod({ navigator, sessionData, cvv, onUpdateCvv, onEdit }: Props) {
  const { icons } = ThemeManager;
  const methods = present(sessionData?.paymentMethods);
  const { useCredits = false, walletAmount } = sessionData ?? {};

  /** The code that was typed belongs to one card: it goes with it. */
  const choose = (code: string, card?: Pick<SessionCard, "id" | "mask" | "ccMasked">, typed = "") => {
    onUpdateCvv(typed);
    const chosen = card && { cardToken: card.id, cardMask: card.mask || card.ccMasked };
    onEdit(() => CheckoutService.setPaymentMethod({ paymentMethodCode: code, ...chosen }));
    AnalyticsZAT.track("select_payment_method", { pym: code });
    Analytics.track("select_payment_method", { eventAction: "payment_select", eventLabel: code });
  };
  const addCard = () =>
    void navigator.showModal({
      screen: "zarn.PaymentCardFormScreen",
      passProps: { onCreateCard: (id: string, typed: string) => choose(PaymentMethods.CC, { id }, typed) },
    });
  const select = ({ code, cards }: SessionPaymentMethod) => {
    const saved = present(cards);
    if (code !== PaymentMethods.CC) choose(code);
    else if (saved.length === 0) addCard();
    else choose(code, saved.find(({ isDefault }) => isDefault) ?? saved[0]);
  };
  const toggleCredits = () => {
    AnalyticsZAT.track("apply_credits", { value: walletAmount });
    onEdit(() => CheckoutService.setUseCredits({ useCredits: !useCredits }));
  };

  const row = (card: SessionCard) => {
    const isSelected = Boolean(card.isSelected);
    return (
      <View key={card.id} style={styles.row}>
        <Touchable
          accessibilityLabel={undefined}
          accessibilityRole="radio"
          aria-checked={isSelected}
          disabled={isSelected}
          onPress={() => choose(PaymentMethods.CC, card)}
          style={[styles.choice, styles.grow]}
        >
          <Image source={(isSelected ? icons.radio2Checked : icons.radio2Unchecked)()} style={styles.icon} />
          <Image source={iconOf(card.type?.toLowerCase())} style={styles.brand} />
          <Text style={styles.text}>
            {leftToRight(`**** ${(card.mask || card.ccMasked || "").slice(-4)}`)}
          </Text>
        </Touchable>
        {isSelected && sessionData?.isCvvRequired ? (
          <TextInput
            value={cvv}
            onChangeText={onUpdateCvv}
            accessibilityLabel={I18n.t("card_cvv")}
            placeholder={I18n.t("cvv")}
            keyboardType="number-pad"
            returnKeyType="done"
            maxLength={4}
            secureTextEntry
            autoCapitalize="none"
            autoComplete="off"
            style={styles.cvv}
          />
        ) : null}
      </View>
    );
  };
  return (
    <View style={styles.card}>
      <Text accessibilityRole="header" style={styles.title}>
        {I18n.t("checkout_payment_method")}
      </Text>
      {methods.map((method) => {
        const { code, name, message, status, cards } = method;
        const isSelected = status === "active";
        const isDisabled = status === "disabled";
        return (
          <View key={code}>
            <Touchable
              testID={`payment_method_${code}_${isSelected}`}
              accessibilityLabel={undefined}
              accessibilityRole="radio"
              aria-checked={isSelected}
              disabled={isSelected || isDisabled}
              onPress={() => select(method)}
              style={[styles.choice, isDisabled && styles.dimmed]}
            >
              <Image
                source={(isSelected ? icons.radio2Checked : icons.radio2Unchecked)()}
                style={styles.icon}
              />
              <View style={styles.grow}>
                <Text style={styles.text}>{name}</Text>
                {message ? <HtmlView value={message} /> : null}
              </View>
            </Touchable>
            {isSelected && code === PaymentMethods.CC ? (
              <View style={styles.cards}>
                {present(cards).map(row)}
                <Button title={I18n.t("checkout_add_new_card")} onPress={addCard} textStyle={styles.link} />
              </View>
            ) : null}
          </View>
        );
      })}
      {walletAmount ? (
        <Touchable
          accessibilityLabel={undefined}
          accessibilityRole="checkbox"
          aria-checked={useCredits}
          onPress={toggleCredits}
          style={styles.choice}
        >
          <Image
            source={(useCredits ? icons.checkboxChecked : icons.checkboxUnchecked)()}
            style={styles.icon}
          />
          <Text style={[styles.text, styles.grow]}>{I18n.t("checkout_use_credits")}</Text>
          <Price price={walletAmount} style={styles.text} />
        </Touchable>
      ) : null}
    </View>
  );
}
