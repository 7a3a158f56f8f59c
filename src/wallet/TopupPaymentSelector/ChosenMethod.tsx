/*
 * Shows the one payment method in use: a saved card with its CVV field, Apple Pay, or a row for
 * adding a card. It holds no state; the CVV and the choice come from the parent, and edits go back
 * through the callbacks.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { CvvInput } from "../../payment/CvvInput";
import { CvvHint } from "../../payment/SavedCards";
import type { SavedPaymentCard } from "../../payment/SavedPaymentCard";
import { ThemeManager } from "../../theme/ThemeManager";
import { AddCardRow } from "./AddCardRow";
import { CardText } from "./CardText";
import { styles } from "./styles";

interface Props {
  card?: SavedPaymentCard;
  isApplePay: boolean;
  cvv: string;
  onChangeCvv: (cvv: string) => void;
  onAddCard: () => void;
}

/** What pays, or how to get something that does. */
export function ChosenMethod({ card, isApplePay, cvv, onChangeCvv, onAddCard }: Props) {
  // A card wins over isApplePay, so the CVV field is there whenever a card is given.
  if (card) {
    return (
      <>
        <View style={styles.row}>
          <CardText card={card} />
          <CvvInput value={cvv} onChange={onChangeCvv} brand={card.ccType} />
        </View>
        <CvvHint cvv={cvv} brand={card.ccType} />
      </>
    );
  }
  // Reached only without a card. If Apple Pay isn't the choice either, nothing can pay yet, so
  // adding a card is offered.
  if (!isApplePay) return <AddCardRow onPress={onAddCard} />;
  return (
    <View style={styles.row}>
      <Image source={ThemeManager.icons.applePay()} resizeMode="contain" style={styles.brand} />
      <Text allowFontScaling style={styles.text}>
        {I18n.t("apple_pay")}
      </Text>
    </View>
  );
}
