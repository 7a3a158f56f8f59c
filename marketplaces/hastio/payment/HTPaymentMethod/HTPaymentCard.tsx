/*
 * Draws one saved card as a radio row with its brand and last digits. The chosen card gets a field
 * for the security code beside it, unless it has a subscription. It holds neither the choice nor
 * the code: both come in as props, and changes go back through the callbacks.
 */
import { useRef } from "react";
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { RadioRow } from "../../../../src/kit/RadioRow";
import { Text } from "../../../../src/kit/Text";
import type { TextInput } from "../../../../src/kit/TextInput";
import { Touchable } from "../../../../src/kit/Touchable";
import { CvvInput } from "../../../../src/payment/CvvInput";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { lastDigits } from "../../../../src/utils/lastDigits";
import { leftToRight } from "../../../../src/utils/leftToRight";
import type { HTSavedCard } from "../../cards/HTSavedCard";
import { Icons } from "../../theme/Icons";
import { HTColors, HTFontSizes, HTSpacing } from "../../theme/tokens";

interface HTPaymentCardProps {
  card: HTSavedCard;
  /** The `id_token` of the chosen one. */
  selectedCard?: string;
  saveSelectedCard: (card: HTSavedCard) => void;
  cvv?: string;
  /**
   * Hears of the text at each change. The caller has to pass it back as `cvv`, or the field won't
   * show it.
   */
  onCVVChange?: (cvv: string) => void;
}

/** A saved card. Its bank wants to see the security code before it is charged here for the first time. */
export function HTPaymentCard(props: HTPaymentCardProps) {
  const { card, selectedCard, saveSelectedCard, cvv = "", onCVVChange } = props;
  const { id_token, cc_masked = "", cc_type, has_subscription } = card;
  const field = useRef<TextInput>(null);
  // The token is compared as a string, so 12 matches "12". With no `selectedCard` the result is
  // false even for a card without a token, because `String(undefined)` is a text and not
  // `undefined`.
  const isSelected = String(id_token) === selectedCard;
  const brand = cc_type === "MASTERCARD" ? Icons.masterCardType() : Icons.visaCardType();
  // A press on the picture or the space around the code field focuses the field through `field`.
  // That wrapper is kept out of accessibility and keyboard focus, so that the input itself is what
  // one reaches.
  return (
    <View style={styles.line}>
      <RadioRow isSelected={isSelected} onPress={() => saveSelectedCard(card)} style={styles.choice}>
        <Image source={brand} resizeMode="contain" style={styles.brand} />
        <Text style={styles.label}>
          {`${I18n.t("card_ending")} `}
          <Text style={styles.number}>{leftToRight(lastDigits(cc_masked))}</Text>
        </Text>
      </RadioRow>
      {isSelected && !has_subscription ? (
        <Touchable
          accessibilityLabel={undefined}
          accessible={false}
          focusable={false}
          activeOpacity={1}
          onPress={() => field.current?.ref?.focus()}
          style={styles.code}
        >
          <CvvInput ref={field} value={cvv} onChange={(text) => onCVVChange?.(text)} brand={cc_type} />
          <Image source={Icons.cvv()} style={styles.picture} />
        </Touchable>
      ) : null}
    </View>
  );
}

/**
 * On a narrow screen the code field wraps below the card. `marginStart: "auto"` keeps it at the
 * far end of its line in either place.
 */
const styles = StyleSheet.create({
  line: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: HTSpacing.level4 },
  choice: { flexGrow: 1, gap: HTSpacing.level5 },
  brand: { width: 32, height: 20 },
  label: { flexShrink: 1, fontSize: HTFontSizes.level7, color: HTColors.fontPrimary },
  number: { fontSize: HTFontSizes.level7, fontWeight: "bold", color: HTColors.fontPrimary },
  code: { flexDirection: "row", alignItems: "center", gap: HTSpacing.level4, marginStart: "auto" },
  picture: { width: 24, height: 24 },
});
