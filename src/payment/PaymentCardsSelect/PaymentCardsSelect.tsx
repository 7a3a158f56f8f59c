import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Text } from "../../kit/Text";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";
import { PaymentCardActions } from "../PaymentCardActions";
import { PaymentCardRowSelect } from "../PaymentCardRowSelect";

export interface PaymentCardsSelectProps {
  navigator: ScreenNavigator;
  onCreateOrSelectCard: (id: string) => void;
}

/** The customer's cards to choose from, and the way to a new one. */
export function PaymentCardsSelect({ navigator, onCreateOrSelectCard }: PaymentCardsSelectProps) {
  const dispatch = useAppDispatch();
  const { cards, selectedPaymentCardId } = useAppSelector(({ paymentCard }) => paymentCard);
  const addCard = () =>
    void navigator.showModal({
      screen: "zarn.PaymentCardFormScreen",
      passProps: {
        onCreateCard: (id: string, cvv: string) => {
          // The new card is selected by now; if another takes its place, the code goes again.
          dispatch(PaymentCardActions.setCvv(cvv));
          onCreateOrSelectCard(id);
        },
      },
    });
  return (
    <View style={styles.box}>
      {cards.length > 0 ? (
        <View accessibilityRole="radiogroup" accessibilityLabel={I18n.t("card_number")} style={styles.cards}>
          <Text allowFontScaling style={styles.heading}>
            {I18n.t("card_number")}
          </Text>
          {cards.map((card, index) => (
            <PaymentCardRowSelect
              key={index}
              card={card}
              isSelected={card.id === selectedPaymentCardId}
              onSelect={onCreateOrSelectCard}
            />
          ))}
        </View>
      ) : null}
      <Button
        title={I18n.t("add_new_card")}
        onPress={addCard}
        style={[styles.add, cards.length > 0 && styles.spacedAdd]}
        textStyle={styles.addText}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { paddingHorizontal: 12, paddingBottom: 8 },
  cards: { gap: 4 },
  heading: { fontSize: 12, color: "$steelColor" },
  add: { alignSelf: "flex-start", minHeight: 44 },
  spacedAdd: { marginTop: 8 },
  addText: { fontSize: 14, fontWeight: "bold", color: "$accentColor" },
});
