/*
 * Lists the saved cards and, beneath them, a button that unfolds the form for a new one. The
 * parent decides whether the form is open, and `useChoice` holds the chosen card and its code, so
 * this section only passes on what the customer does. A saved card and the open form exclude each
 * other on screen.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { I18n } from "../../../../../src/i18n/I18n";
import { Image } from "../../../../../src/kit/Image";
import { Text } from "../../../../../src/kit/Text";
import { Touchable } from "../../../../../src/kit/Touchable";
import { PaymentCardForm } from "../../../../../src/payment/PaymentCardForm";
import { SavedCards } from "../../../../../src/payment/SavedCards";
import type { CardFormData } from "../../../../../src/payment/SavedPaymentCard";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { FeeMessage } from "./FeeMessage";
import { styles } from "./styles";
import type { useChoice } from "./useChoice";

interface Props {
  /**
   * Follows whatever the hook returns, so the two can't drift apart.
   */
  choice: ReturnType<typeof useChoice>;
  fee: number | string | undefined;
  /**
   * While open, no card is marked and the fee beneath the list is hidden. The choice itself is
   * kept, so closing the form brings the same card back.
   */
  isFormOpen: boolean;
  onToggleForm: (isOpen: boolean) => void;
  onCreate: (card: CardFormData) => Promise<unknown>;
  /** Off until what stands in the form beside the card is settled, too. */
  canCreate: boolean;
  /** What else there is to agree to before a new card is used. */
  children: ReactNode;
}

/** The customer's cards, and the way to a new one. */
export function CardSection(props: Props) {
  const { choice, fee, isFormOpen, onToggleForm, onCreate, canCreate, children } = props;
  // `cvv` reaches the list only if a code is wanted, and is undefined otherwise.
  const { cards, card, isCvvWanted, cvv } = choice;
  const { dailyArrowBlack, dailyArrowDownBlack, plus } = ThemeManager.icons;
  return (
    <View>
      <Text allowFontScaling accessibilityRole="header" style={styles.sectionTitle}>
        {I18n.t("saved_cards")}
      </Text>
      <SavedCards
        cards={cards}
        chosenId={isFormOpen ? undefined : card?.id}
        onChoose={({ id }) => {
          // Without this the form would stay open and the card just chosen would not be marked.
          onToggleForm(false);
          choice.chooseCard(id);
        }}
        cvv={isCvvWanted ? cvv : undefined}
        onChangeCvv={choice.setCvv}
      />
      {card && !isFormOpen ? <FeeMessage fee={fee} /> : null}
      <Touchable
        accessibilityLabel={undefined}
        aria-expanded={isFormOpen}
        onPress={() => onToggleForm(!isFormOpen)}
        style={styles.add}
      >
        <Image source={plus()} style={styles.icon} />
        <Text allowFontScaling style={styles.addText}>
          {I18n.t("daily_payment_method_add_new_card")}
        </Text>
        <Image source={isFormOpen ? dailyArrowDownBlack() : dailyArrowBlack()} style={styles.arrow} />
      </Touchable>
      {isFormOpen ? (
        <PaymentCardForm
          title={I18n.t("add_my_card")}
          isAlwaysKept
          isLocked={!canCreate}
          buttonStyle={styles.confirm}
          onSubmit={onCreate}
        >
          {children}
        </PaymentCardForm>
      ) : null}
    </View>
  );
}
