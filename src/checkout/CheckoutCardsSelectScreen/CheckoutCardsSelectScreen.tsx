import { useEffect, useRef } from "react";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { Overlay, type OverlayHandle } from "../../kit/Overlay";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenProps } from "../../navigation/screens";
import { getPaymentMethodData } from "../../payment/getPaymentMethodData";
import { PaymentMethods } from "../../payment/PaymentMethods";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import type { SessionCard, SessionPaymentMethod } from "../CheckoutSessionData";
import { styles as shared } from "../styles";

export interface CheckoutCardsSelectScreenProps extends ScreenProps {
  paymentMethods: readonly SessionPaymentMethod[];
  onSelectCard: (card: SessionCard) => void;
  onCreateNewCard: () => void;
}

/** The customer's cards, to pay with another. */
export function CheckoutCardsSelectScreen(props: CheckoutCardsSelectScreenProps) {
  const { navigator, paymentMethods, onSelectCard, onCreateNewCard } = props;
  const sheet = useRef<OverlayHandle>(null);
  const cards = present(paymentMethods.find(({ code }) => code === PaymentMethods.CC)?.cards);
  useEffect(() => AnalyticsZAT.track("select_cards_checkout"), []);

  const select = (card: SessionCard) => {
    sheet.current?.close();
    if (!card.isSelected) onSelectCard(card);
  };
  const create = () => {
    sheet.current?.close();
    onCreateNewCard();
  };
  return (
    <Overlay
      ref={sheet}
      navigator={navigator}
      shouldHandleKeyboard
      accessibilityLabel={I18n.t("checkout_payment_method")}
      contentContainerStyle={styles.sheet}
    >
      {() => (
        <>
          <Text accessibilityRole="header" style={[shared.total, styles.title]}>
            {I18n.t("checkout_payment_method")}
          </Text>
          <ScrollView offsetHeader="none" contentContainerStyle={styles.list}>
            <Text style={shared.note}>{I18n.t("checkout_saved_cards")}</Text>
            {cards.map((card) => (
              <CardRow key={card.id} card={card} onPress={() => select(card)} />
            ))}
            <Button title={I18n.t("checkout_add_new_card")} onPress={create} textStyle={shared.link} />
          </ScrollView>
        </>
      )}
    </Overlay>
  );
}

function CardRow({ card, onPress }: { card: SessionCard; onPress: () => void }) {
  const { icons } = ThemeManager;
  const { image, text, number } = getPaymentMethodData(card.type?.toUpperCase(), card.mask || card.ccMasked);
  return (
    <Touchable
      accessibilityLabel={undefined}
      accessibilityRole="radio"
      aria-checked={Boolean(card.isSelected)}
      onPress={onPress}
      style={[styles.card, card.isSelected && styles.selected]}
    >
      <Image source={(card.isSelected ? icons.radio2Checked : icons.radio2Unchecked)()} style={shared.icon} />
      <Image source={image()} resizeMode="contain" style={styles.brand} />
      <Text style={shared.text}>{`${text} ${number}`}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  sheet: { height: "0.5 * $screenHeight" },
  title: { padding: "$edgeSpacing" },
  list: { paddingHorizontal: "$edgeSpacing", paddingBottom: "$safeAreaBottomSpacing + 15", gap: 8 },
  card: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    minHeight: 52,
    paddingHorizontal: 12,
    borderRadius: 8,
  },
  selected: { backgroundColor: "$lightBlueColor" },
  brand: { width: 32, height: 20 },
});
