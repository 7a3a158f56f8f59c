/*
 * Lists the saved cards and, where available, Apple Pay as one radio group, followed by a row for
 * adding a card. A press only reports the choice; the marks follow the props, so a row shows as
 * selected once the parent has taken it over. The add row stands outside the group because it is
 * an action and not a choice.
 */
import { ScrollView, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { RadioRow } from "../../kit/RadioRow";
import { Text } from "../../kit/Text";
import type { SavedPaymentCard } from "../../payment/SavedPaymentCard";
import { ThemeManager } from "../../theme/ThemeManager";
import { AddCardRow } from "./AddCardRow";
import { CardText } from "./CardText";
import { styles } from "./styles";

interface Props {
  cards: readonly SavedPaymentCard[];
  /**
   * Undefined while no saved card is selected, in which case no card row is marked.
   */
  selectedId?: string;
  hasApplePay: boolean;
  /**
   * The parent must not set this together with selectedId, or two rows of the group would be
   * marked.
   */
  isApplePaySelected: boolean;
  /** `null` stands for Apple Pay. */
  onChoose: (id: string | null) => void;
  onAddCard: () => void;
}

/** Every way to pay. */
export const MethodList = (props: Props) => (
  <ScrollView keyboardShouldPersistTaps="handled" style={styles.list}>
    <View
      accessibilityRole="radiogroup"
      accessibilityLabel={I18n.t("wallet_top_up_payment_selector_second_title")}
    >
      {props.cards.map((card) => (
        <RadioRow
          key={card.id}
          isMarkLast
          isSelected={card.id === props.selectedId}
          onPress={() => props.onChoose(card.id)}
          style={styles.row}
        >
          <CardText card={card} />
        </RadioRow>
      ))}
      {props.hasApplePay ? (
        <RadioRow
          isMarkLast
          isSelected={props.isApplePaySelected}
          onPress={() => props.onChoose(null)}
          style={styles.row}
        >
          <Image source={ThemeManager.icons.applePay()} resizeMode="contain" style={styles.brand} />
          <Text allowFontScaling style={styles.text}>
            {I18n.t("apple_pay")}
          </Text>
        </RadioRow>
      ) : null}
    </View>
    <AddCardRow onPress={props.onAddCard} />
  </ScrollView>
);
