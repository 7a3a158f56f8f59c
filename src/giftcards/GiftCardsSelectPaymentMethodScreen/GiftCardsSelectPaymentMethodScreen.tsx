/*
 * Puts the shared CardChoice into the gift cards' overlay, with gift card wording. The props of
 * the screen pass through unchanged, and the sheet's handle lets the choice close the overlay that
 * surrounds it.
 */
import { useRef } from "react";
import { I18n } from "../../i18n/I18n";
import type { OverlayHandle } from "../../kit/Overlay";
import type { ScreenProps } from "../../navigation/screens";
import { CardChoice, type CardChoiceProps } from "../../ordering/byCard/CardChoice";
import { StyleSheet } from "../../theme/StyleSheet";
import type { GiftCardOrderDraft } from "../GiftCardData";
import { GiftCardsOverlay } from "../GiftCardsOverlay";

export interface GiftCardsSelectPaymentMethodScreenProps extends ScreenProps, CardChoiceProps {
  orderDetails: GiftCardOrderDraft;
}

/** Another card to pay gift cards with, also at once. */
export function GiftCardsSelectPaymentMethodScreen(props: GiftCardsSelectPaymentMethodScreenProps) {
  // Filled once the overlay is mounted. The optional call in onClose does nothing before that.
  const sheet = useRef<OverlayHandle>(null);
  return (
    <GiftCardsOverlay
      scrollsItself
      ref={sheet}
      navigator={props.navigator}
      shouldHandleKeyboard
      accessibilityLabel={I18n.t("gc_change_payment_method")}
    >
      {() => (
        <CardChoice
          {...props}
          title={I18n.t("gc_change_payment_method")}
          addTitle={I18n.t("gc_add_new_card")}
          listStyle={styles.cards}
          onClose={() => sheet.current?.close()}
        />
      )}
    </GiftCardsOverlay>
  );
}

/**
 * Leaves room for what stands around the list in the sheet: on a screen 800 high the cards get at
 * most 0.78 * 800 - 140 = 484 and scroll beyond that.
 */
const styles = StyleSheet.create({ cards: { maxHeight: "0.78 * $screenHeight - 140" } });
