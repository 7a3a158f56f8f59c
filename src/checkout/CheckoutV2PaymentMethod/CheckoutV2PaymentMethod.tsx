import { View } from "react-native";
import { Analytics } from "../../analytics/Analytics";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { isOwnAddress } from "../../api/ownHosts";
import { I18n } from "../../i18n/I18n";
import { HtmlView } from "../../kit/HtmlView";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { getPaymentMethodData } from "../../payment/getPaymentMethodData";
import { PaymentMethods } from "../../payment/PaymentMethods";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { isExternalUrl } from "../../utils/isExternalUrl";
import { present } from "../../utils/present";
import { CheckoutService } from "../CheckoutService";
import type { CheckoutSessionData, SessionCard, SessionPaymentMethod } from "../CheckoutSessionData";
import { openActionLink } from "../openActionLink";
import type { EditSession } from "../SessionEdits";
import { styles as shared } from "../styles";
import { Credits } from "./Credits";
import { SelectedCard } from "./SelectedCard";

interface Props {
  navigator: ScreenNavigator;
  sessionData: CheckoutSessionData;
  cvv: string;
  /** Of the card that is chosen, unless another is named. */
  onUpdateCvv: (cvv: string, cardId?: string) => void;
  onEdit: EditSession;
}

/** The ways to pay, and the card where one pays. */
export function CheckoutV2PaymentMethod({ navigator, sessionData, cvv, onUpdateCvv, onEdit }: Props) {
  const { icons } = ThemeManager;
  const methods = present(sessionData.paymentMethods);

  const choose = (code: string, card?: Pick<SessionCard, "id" | "mask" | "ccMasked">, typed = "") => {
    onUpdateCvv(typed, card?.id);
    const chosen = card && { cardToken: card.id, cardMask: card.mask || card.ccMasked };
    onEdit(() => CheckoutService.setPaymentMethod({ paymentMethodCode: code, ...chosen }));
    AnalyticsZAT.track("select_payment_method", { pym: code });
    Analytics.track("select_payment_method", { eventAction: "payment_select", eventLabel: code });
  };
  const addCard = () =>
    void navigator.showOverlay({
      screen: "zarn.CheckoutAddPaymentCardScreen",
      passProps: {
        onCreatCardSuccess: (card, typed) => choose(PaymentMethods.CC, card, card && typed),
      },
    });
  const changeCard = () =>
    void navigator.showOverlay({
      screen: "zarn.CheckoutCardsSelectScreen",
      passProps: {
        paymentMethods: methods,
        onSelectCard: (card) => choose(PaymentMethods.CC, card),
        onCreateNewCard: addCard,
      },
    });
  const select = ({ code, cards }: SessionPaymentMethod) => {
    const saved = present(cards);
    if (code !== PaymentMethods.CC) choose(code);
    else if (saved.length === 0) addCard();
    else choose(code, saved.find(({ isDefault }) => isDefault) ?? saved[0]);
  };
  /** The page of a bank or provider opens over the checkout. */
  const openLink = (link: string) => {
    if (!isExternalUrl(link) || isOwnAddress(link)) openActionLink(link, "payment_section");
    else void navigator.showModal({ screen: "zarn.WebViewScreenWithCancel", passProps: { uri: link } });
  };

  return (
    <View style={shared.card}>
      <Text accessibilityRole="header" style={shared.title}>
        {I18n.t("checkout_payment_method")}
      </Text>
      {methods.map((method) => {
        const { code, name, message, status, cards } = method;
        const isSelected = status === "active";
        const isDisabled = status === "disabled";
        const card = present(cards).find((one) => one.isSelected);
        // Chosen by the server, the card itself may still be missing.
        const isSettled = isSelected && (code !== PaymentMethods.CC || card !== undefined);
        return (
          <View key={code}>
            <Touchable
              testID={`payment_method_${code}_${isSelected}`}
              accessibilityLabel={undefined}
              accessibilityRole="radio"
              aria-checked={isSelected}
              disabled={isSettled || isDisabled}
              onPress={() => select(method)}
              style={[shared.choice, isDisabled && shared.dimmed]}
            >
              <Image
                source={(isSelected ? icons.radio2Checked : icons.radio2Unchecked)()}
                style={shared.icon}
              />
              <Text style={[shared.text, shared.grow]}>{name}</Text>
              <Image source={getPaymentMethodData(code).image()} resizeMode="contain" style={styles.logo} />
            </Touchable>
            {message ? (
              <HtmlView
                value={message}
                onLinkPress={openLink}
                stylesheet={{ p: shared.note }}
                style={[styles.message, isDisabled && shared.dimmed]}
              />
            ) : null}
            {isSelected && code === PaymentMethods.CC && card ? (
              <SelectedCard
                card={card}
                cvv={sessionData.isCvvRequired ? cvv : undefined}
                onUpdateCvv={onUpdateCvv}
                onChangeCard={changeCard}
                onEdit={onEdit}
              />
            ) : null}
          </View>
        );
      })}
      <Credits session={sessionData} onEdit={onEdit} />
    </View>
  );
}

const styles = StyleSheet.create({
  logo: { width: 44, height: 24 },
  message: { marginTop: -8, marginBottom: 8, marginStart: 30 },
});
