import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { RadioRow } from "../../kit/RadioRow";
import { Marketplace } from "../../marketplace/Marketplace";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { CvvInput } from "../CvvInput";
import type { SavedPaymentCard } from "../SavedPaymentCard";
import { CardNumber } from "./CardNumber";
import { CvvHint } from "./CvvHint";

export interface SavedCardsProps<Card extends SavedPaymentCard> {
  cards: readonly Card[];
  chosenId: string | null | undefined;
  /** Also gets the card that is chosen already. */
  onChoose: (card: Card) => void;
  /** The code of the chosen card; absent where nobody asks for one. */
  cvv?: string;
  onChangeCvv?: (cvv: string) => void;
  /** A code that is missing is to be typed at once. */
  shouldFocusCvv?: boolean;
  /** Opens the form for another card. */
  onAdd?: () => void;
  addTitle?: string;
  isBusy?: boolean;
}

/** The customer's cards to choose from, the code of the chosen one, and the way to a new one. */
export function SavedCards<Card extends SavedPaymentCard>(props: SavedCardsProps<Card>) {
  const { cards, chosenId, onChoose, cvv, onChangeCvv, shouldFocusCvv, onAdd, isBusy = false } = props;
  return (
    <View>
      <View accessibilityRole="radiogroup" accessibilityLabel={I18n.t("saved_cards")}>
        {cards.map((card) => {
          const isChosen = card.id === chosenId;
          const isCodeWanted = isChosen && cvv !== undefined && onChangeCvv !== undefined;
          return (
            <View key={card.id} style={[styles.card, isChosen && styles.chosen]}>
              <View style={styles.line}>
                <RadioRow
                  isSelected={isChosen}
                  disabled={isBusy}
                  onPress={() => onChoose(card)}
                  style={styles.choice}
                >
                  <CardNumber card={card} />
                </RadioRow>
                {isCodeWanted ? (
                  <View style={styles.code}>
                    <CvvInput
                      value={cvv}
                      onChange={onChangeCvv}
                      brand={card.ccType}
                      autoFocus={shouldFocusCvv}
                    />
                  </View>
                ) : null}
              </View>
              {isCodeWanted ? <CvvHint cvv={cvv} brand={card.ccType} /> : null}
            </View>
          );
        })}
      </View>
      {onAdd ? (
        <Button
          title={props.addTitle ?? I18n.t("add_new_card")}
          disabled={isBusy}
          onPress={onAdd}
          style={styles.add}
          textStyle={styles.addText}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 12, borderRadius: 8 },
  chosen: {
    backgroundColor: () =>
      Marketplace.isZarn() ? ThemeManager.colors.lightBlueColor() : ThemeManager.colors.softBrandColor(),
  },
  // Large letters put the code beneath the card.
  line: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: 10 },
  choice: { flex: 1, minWidth: "140 * $textScale", gap: 10 },
  code: { marginStart: "auto" },
  add: { alignSelf: "flex-start", minHeight: 48, marginHorizontal: 12, alignItems: "flex-start" },
  addText: { fontSize: 14, fontWeight: "bold", color: "$accentColor" },
});
