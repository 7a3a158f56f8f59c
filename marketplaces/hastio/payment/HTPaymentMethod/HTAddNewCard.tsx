/*
 * Shows a form for a new card and hands what was entered to the caller's `addCard`. If the card is
 * kept, the overlay closes; if not, the form stays open with an alert, and the customer can try
 * again.
 */
import { useState } from "react";
import { I18n } from "../../../../src/i18n/I18n";
import { Text } from "../../../../src/kit/Text";
import { PaymentCardForm } from "../../../../src/payment/PaymentCardForm";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { useIsHere } from "../../../../src/utils/useIsHere";
import type { HTCardInput } from "../../cards/HTPaymentCardUtils";
import { HTColors, HTFontSizes, HTSpacing } from "../../theme/tokens";

interface HTAddNewCardProps {
  /** Says whether the card is kept now. */
  addCard: (card: HTCardInput) => Promise<boolean>;
  /**
   * Without it the form simply stays after a success.
   */
  closeOverlay?: () => void;
}

const brands = ["visa", "mastercard", "amex"];

/** Takes another card, which the customer keeps. */
export function HTAddNewCard({ addCard, closeOverlay }: HTAddNewCardProps) {
  const [hasFailed, setFailed] = useState(false);
  const isHere = useIsHere();
  // Passes on just these three fields, whatever else the form may hand over.
  const add = async ({ cardNumber, expiryDate, cvv }: HTCardInput) => {
    // Takes the alert of an earlier attempt away before the next one begins.
    setFailed(false);
    const isAdded = await addCard({ cardNumber, expiryDate, cvv });
    // The form may be gone by the time the answer arrives. Then there is nothing left to close or
    // to mark as failed.
    if (!isHere()) return;
    // A failure has to arrive as `false`, since that is what brings up the alert.
    if (isAdded) closeOverlay?.();
    else setFailed(true);
  };
  return (
    <>
      <Text accessibilityRole="header" style={styles.title}>
        {I18n.t("ht_payment_add_card")}
      </Text>
      <PaymentCardForm
        isAlwaysKept
        brands={brands}
        title={I18n.t("ht_payment_save_card")}
        buttonStyle={styles.button}
        disabledButtonStyle={styles.disabled}
        onSubmit={add}
      >
        {hasFailed ? (
          <Text accessibilityRole="alert" style={styles.failure}>
            {I18n.t("ht_payment_card_not_saved")}
          </Text>
        ) : null}
      </PaymentCardForm>
    </>
  );
}

const styles = StyleSheet.create({
  title: {
    paddingTop: HTSpacing.level9,
    paddingHorizontal: HTSpacing.level8,
    fontSize: HTFontSizes.level10,
    fontWeight: "bold",
    color: HTColors.fontPrimary,
  },
  button: { backgroundColor: HTColors.secondary },
  disabled: { backgroundColor: HTColors.backgroundDisabled },
  failure: { fontSize: HTFontSizes.level6, color: HTColors.statusClosed },
});
