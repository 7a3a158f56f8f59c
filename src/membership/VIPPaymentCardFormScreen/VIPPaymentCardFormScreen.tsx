/*
 * Takes a new card through PaymentCardForm, saves it and hands the result to the caller. On
 * success the caller is told and the modal is dismissed; on failure the form stays open and an
 * error is shown. The screen state covers the time of saving.
 */
import { useState } from "react";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { showGenericError } from "../../api/showGenericError";
import { useNoScreenshots } from "../../device/useNoScreenshots";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { ScrollView } from "../../kit/ScrollView";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { cardsIn } from "../../payment/cardsIn";
import { PaymentCardForm } from "../../payment/PaymentCardForm";
import type { CardFormData, SavedPaymentCard } from "../../payment/SavedPaymentCard";
import { saveCard } from "../../payment/saveCard";
import { ScreenState } from "../../store/states";
import { ThemeManager } from "../../theme/ThemeManager";
import { useIsHere } from "../../utils/useIsHere";
import { RatioImage } from "../RatioImage";

export interface VIPPaymentCardFormScreenProps extends ScreenProps {
  /** Gets the new card's id, the code that was typed with it, and all cards. */
  onCreateCard?: (id: string, cvv: string, cards: readonly SavedPaymentCard[]) => void;
  addCardTopImageUrl?: string;
  addCardTopImageRatio?: number;
}

/** Adds a card that the membership can be paid with. */
export const VIPPaymentCardFormScreen: ScreenComponent = (props: VIPPaymentCardFormScreenProps) => {
  const { navigator, onCreateCard, addCardTopImageUrl, addCardTopImageRatio } = props;
  const [screenState, setScreenState] = useState<ScreenState>(ScreenState.SUCCESS);
  const isHere = useIsHere();
  useNoScreenshots();
  // Deals with its own failures, so the form that gets it as onSubmit sees the promise fulfilled
  // even when saving has failed.
  const create = async (card: CardFormData) => {
    setScreenState(ScreenState.RELOADING);
    try {
      const answer = await saveCard(card);
      // Who has closed the form meanwhile has gone on without this card.
      if (!isHere()) return;
      // The caller gets the card before the modal goes. The security code is taken from what was
      // typed, while the id, turned into a string, and the list of cards come from the answer. An
      // error thrown by the callback lands in the catch below, and the modal then stays.
      onCreateCard?.(String(answer.idCreated), card.cvv, cardsIn(answer));
      void navigator.dismissModal();
    } catch (failure) {
      if (isHere()) showGenericError(getDefaultApiError(failure));
    } finally {
      // Runs on every path, the early return included, so the screen never stays in RELOADING.
      setScreenState(ScreenState.SUCCESS);
    }
  };
  return (
    <FeedbackView state={screenState}>
      {() => (
        <ScrollView isKeyboardAware keyboardShouldPersistTaps="handled">
          <RatioImage
            uri={addCardTopImageUrl}
            width={ThemeManager.metrics.screenWidth()}
            ratio={addCardTopImageRatio}
          />
          <PaymentCardForm title={I18n.t("add_my_card")} onSubmit={create} />
        </ScrollView>
      )}
    </FeedbackView>
  );
};
// A function and not a plain object, so the title is translated when the options are asked for and
// not when the module loads.
VIPPaymentCardFormScreen.options = () => ({ topBar: { title: { text: I18n.t("card_form_title") } } });
