/*
 * Shows a sheet with a card form and hands the new card to whoever opened it. The form gives the
 * typed card to `submit`, which saves it, takes the new id and the cards out of the answer, passes
 * them to `onCreateCard` with the typed cvv and then dismisses all overlays. If the screen has
 * gone by the time the answer comes, neither the callback nor an error message follows. The back
 * button closes just this sheet.
 */
import { useRef } from "react";
import { Keyboard, View } from "react-native";
import { platform } from "../../../../platform";
import { getDefaultApiError } from "../../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../../src/api/showGenericError";
import { useNoScreenshots } from "../../../../src/device/useNoScreenshots";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Overlay, type OverlayHandle } from "../../../../src/kit/Overlay";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { cardsIn } from "../../../../src/payment/cardsIn";
import { PaymentCardForm } from "../../../../src/payment/PaymentCardForm";
import type { CardFormData, SavedPaymentCard } from "../../../../src/payment/SavedPaymentCard";
import { saveCard } from "../../../../src/payment/saveCard";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { present } from "../../../../src/utils/present";
import { useIsHere } from "../../../../src/utils/useIsHere";

export interface InstantAddPaymentCardScreenProps extends ScreenProps {
  supportedCardSchemes?: readonly { code: string }[];
  /** Gets all cards as they are now. The code that was typed needn't be typed again. */
  onCreateCard: (id: string, cvv: string, cards: readonly SavedPaymentCard[]) => void;
}

/** Takes a new card, and pays with it. */
export function InstantAddPaymentCardScreen(props: InstantAddPaymentCardScreenProps) {
  const { navigator, supportedCardSchemes, onCreateCard } = props;
  // The overlay's own close button is hidden, so the back button in the head closes the sheet
  // through this handle. It is null until the overlay is mounted, hence the `?.` there.
  const sheet = useRef<OverlayHandle>(null);
  const isHere = useIsHere();
  useNoScreenshots();

  const submit = async (card: CardFormData) => {
    Keyboard.dismiss();
    try {
      const answer = await saveCard(card);
      // Who has closed the form has chosen otherwise.
      if (!isHere()) return;
      // The id becomes a string because `onCreateCard` takes one: 17 turns into "17". A failed
      // dismissal is swallowed, so it can't show an error for a card that has already been saved.
      onCreateCard(String(answer.idCreated), card.cvv, cardsIn(answer));
      await platform.navigation.dismissAllOverlays().catch(() => undefined);
    } catch (error) {
      // The `try` also spans `onCreateCard`, so what that throws is shown like a failed save.
      if (isHere()) showGenericError(getDefaultApiError(error));
    }
  };
  // Codes go to the form in lower case: "VISA" and "Visa" both become "visa". The prop is
  // optional, so it passes through `present` before it is mapped.
  const brands = present(supportedCardSchemes).map(({ code }) => code.toLowerCase());
  return (
    <Overlay
      ref={sheet}
      navigator={navigator}
      shouldHandleKeyboard
      hideCloseButton
      accessibilityLabel={I18n.t("instant_add_new_card_title")}
    >
      {() => (
        <View>
          <View style={styles.head}>
            <Touchable
              accessibilityLabel={I18n.t("menu_back")}
              onPress={() => sheet.current?.close()}
              style={styles.back}
            >
              <Image source={ThemeManager.icons.back()} style={styles.icon} />
            </Touchable>
            <Text allowFontScaling accessibilityRole="header" style={styles.title}>
              {I18n.t("instant_add_new_card_title")}
            </Text>
          </View>
          <PaymentCardForm title={I18n.t("add_my_card")} brands={brands} onSubmit={submit} />
        </View>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: "row", alignItems: "center", gap: 8, paddingTop: 16, paddingHorizontal: 8 },
  back: { width: 40, height: 40, alignItems: "center", justifyContent: "center" },
  icon: { width: 20, height: 20 },
  title: { flex: 1, fontSize: "$instantHeading", fontWeight: "bold", color: "$instantCTAColor" },
});
