/*
 * Draws the selected card with its code field, or a button to add a card where none is selected,
 * above the button that orders. It keeps no state: card, code and progress come from the checkout
 * object, and typing and ordering go back through its callbacks. While the phone is offline
 * WhenOnline replaces only the order button, so the card and the code can still be changed.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { Validation } from "../../kit/Validation";
import { CvvInput } from "../../payment/CvvInput";
import { CardNumber, CvvHint } from "../../payment/SavedCards";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { WhenOnline } from "../WhenOnline";
import type { useCardCheckout } from "./useCardCheckout";

interface Props {
  /**
   * Taken from the hook's own return type, so a change there shows up here as a type error instead
   * of drifting apart.
   */
  checkout: ReturnType<typeof useCardCheckout>;
  payWith: string;
  addTitle: string;
  onChangeCard: () => void;
  onAddCard: () => void;
  /** Beneath the button. */
  children?: ReactNode;
}

/** The foot of a checkout: the card that pays, its code, and the button that orders. */
export function CardFooter({ checkout, payWith, addTitle, onChangeCard, onAddCard, children }: Props) {
  // The two flags differ: isPlacing alone locks the card row and disables the order button, while
  // isLoading puts the button in its loading state and lifts the lock that isPlacing would put on
  // it.
  const { selectedCard, cvv, isLoading, isPlacing, onChangeCvv, onSubmit } = checkout;
  // Ordering needs a card and a code without an error for that card's type. Without a card this is
  // undefined, not false, so it is only used negated.
  const isReady = selectedCard && !Validation.getCVVErrorFromType(cvv, selectedCard.ccType);
  return (
    <View style={styles.footer}>
      {selectedCard ? (
        <View>
          <View style={styles.payment}>
            <Touchable
              accessibilityLabel={undefined}
              disabled={isPlacing}
              onPress={onChangeCard}
              style={styles.card}
            >
              <Text allowFontScaling style={styles.payWith}>
                {payWith}
              </Text>
              <CardNumber card={selectedCard} />
              <Image source={ThemeManager.icons.arrowDown()} style={styles.arrow} />
            </Touchable>
            <CvvInput value={cvv} onChange={onChangeCvv} brand={selectedCard.ccType} />
          </View>
          <CvvHint cvv={cvv} brand={selectedCard.ccType} />
        </View>
      ) : (
        <Button
          title={addTitle}
          disabled={isPlacing}
          onPress={onAddCard}
          style={styles.add}
          textStyle={styles.addText}
        />
      )}
      <WhenOnline>
        <PrimaryButton
          title={I18n.t("place_order_button").toUpperCase()}
          onPress={() => selectedCard && onSubmit({ cvv, cardId: selectedCard.id })}
          isLoading={isLoading}
          disabled={!isReady || (isPlacing && !isLoading)}
        />
      </WhenOnline>
      {children}
    </View>
  );
}

/**
 * The card row wraps and has a least height instead of a fixed one, so enlarged text makes the
 * footer taller rather than being cut off. The shadow's negative offset casts it upwards, over the
 * content above.
 */
const styles = StyleSheet.create({
  footer: {
    gap: 12,
    paddingHorizontal: 16,
    paddingTop: 12,
    paddingBottom: "$safeAreaBottomSpacing + 15",
    borderTopStartRadius: 16,
    borderTopEndRadius: 16,
    backgroundColor: "$whiteColor",
    boxShadow: "0 -2px 12px rgba(0, 0, 0, 0.12)",
  },
  payment: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 8 },
  card: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    alignContent: "center",
    columnGap: 6,
    minHeight: 44,
  },
  payWith: { flexShrink: 1, fontSize: 14, color: "$steelColor" },
  arrow: { width: 14, height: 14 },
  add: { alignSelf: "flex-start", minHeight: 44, justifyContent: "center" },
  addText: { fontSize: 14, fontWeight: "bold", color: "$accentColor" },
});
