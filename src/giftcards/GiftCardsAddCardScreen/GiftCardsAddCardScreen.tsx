/*
 * Shows the form for a new card in an overlay that makes room for the keyboard. Once the form
 * hands over the card, the overlay is closed and the card goes to the page that opened it, which
 * does the ordering.
 */
import { I18n } from "../../i18n/I18n";
import type { ScreenProps } from "../../navigation/screens";
import { NewCardForm } from "../../ordering/byCard/NewCardForm";
import type { NewCard } from "../../ordering/byCard/useCardCheckout";
import { GiftCardsOverlay } from "../GiftCardsOverlay";

export interface GiftCardsAddCardScreenProps extends ScreenProps {
  /** Orders with the card that was just added. */
  onSubmitForNewlyAddedCard: (added: NewCard) => void;
}

/** Takes a new card, which pays at once. */
export const GiftCardsAddCardScreen = ({
  navigator,
  onSubmitForNewlyAddedCard,
}: GiftCardsAddCardScreenProps) => (
  <GiftCardsOverlay
    scrollsItself
    navigator={navigator}
    shouldHandleKeyboard
    accessibilityLabel={I18n.t("gc_add_new_card")}
  >
    {() => (
      <NewCardForm
        title={I18n.t("gc_add_new_card")}
        text={I18n.t("gc_add_new_card_text")}
        buttonTitle={I18n.t("gc_add_and_pay")}
        onSubmit={async (added) => {
          // Closing is awaited, so whatever the order opens next doesn't meet this overlay on its
          // way out. If closing fails, nothing is ordered.
          await navigator.dismissOverlay();
          onSubmitForNewlyAddedCard(added);
        }}
      />
    )}
  </GiftCardsOverlay>
);
