import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { SavedCards } from "../../payment/SavedCards";
import type { SavedPaymentCard } from "../../payment/SavedPaymentCard";
import type { VIPPaymentCardFormScreenProps } from "../VIPPaymentCardFormScreen";

interface Props
  extends Pick<
    VIPPaymentCardFormScreenProps,
    "onCreateCard" | "addCardTopImageUrl" | "addCardTopImageRatio"
  > {
  navigator: ScreenNavigator;
  cards: readonly SavedPaymentCard[];
  selectedPaymentCardId: string | undefined;
  onSelect: (cardId: string) => void;
}

/** Opens the form for a card that the membership can be paid with. */
export const openCardForm = ({
  navigator,
  onCreateCard,
  addCardTopImageUrl,
  addCardTopImageRatio,
}: Omit<Props, "cards" | "selectedPaymentCardId" | "onSelect">) =>
  void oneAtATime(navigator).showModal({
    screen: "zarn.VIPPaymentCardFormScreen",
    passProps: { onCreateCard, addCardTopImageUrl, addCardTopImageRatio },
  });

/** The cards that the membership can be paid with, and the way to a new one. Its code is asked for beside the button. */
export const VIPPaymentCardSelect = ({ cards, selectedPaymentCardId, onSelect, ...form }: Props) => (
  <SavedCards
    cards={cards}
    chosenId={selectedPaymentCardId}
    onChoose={({ id }) => id !== selectedPaymentCardId && onSelect(id)}
    onAdd={() => openCardForm(form)}
  />
);
