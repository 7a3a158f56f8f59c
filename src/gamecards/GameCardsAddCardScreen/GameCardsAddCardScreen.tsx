/*
 * Shows the form for a new card in an overlay, together with a warning, and passes the result to
 * whoever opened it. Nothing is ordered here: `NewCardForm` yields the card, the overlay is
 * dismissed, and then the callback from the props goes on with the payment.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Overlay } from "../../kit/Overlay";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import { NewCardForm } from "../../ordering/byCard/NewCardForm";
import type { NewCard } from "../../ordering/byCard/useCardCheckout";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

export interface GameCardsAddCardScreenProps extends ScreenProps {
  /** Orders with the card that was just added. */
  onSubmitForNewlyAddedCard?: (added: NewCard) => void;
}

/** Takes a new card, which pays at once. */
export const GameCardsAddCardScreen = ({
  navigator,
  onSubmitForNewlyAddedCard,
}: GameCardsAddCardScreenProps) => (
  <Overlay
    scrollsItself
    navigator={navigator}
    shouldHandleKeyboard
    accessibilityLabel={I18n.t("gm_c_add_new_card")}
  >
    {() => (
      <NewCardForm
        title={I18n.t("gm_c_add_new_card")}
        text={I18n.t("gm_c_add_new_card_text")}
        buttonTitle={I18n.t("gm_c_add_and_pay")}
        onSubmit={async (added) => {
          // Awaited, so that the order starts after the overlay is dismissed; if the dismissal
          // rejects, the callback isn't called.
          await navigator.dismissOverlay();
          // Without a callback the overlay just closes, and the card goes nowhere.
          onSubmitForNewlyAddedCard?.(added);
        }}
      >
        <View style={styles.warning}>
          <Image source={ThemeManager.icons.gameCardsAlertTriangle()} style={styles.icon} />
          <Text allowFontScaling style={styles.text}>
            {I18n.t("gm_c_card_warning")}
          </Text>
        </View>
      </NewCardForm>
    )}
  </Overlay>
);

/**
 * `flex: 1` keeps the text to the width that the icon leaves, so that a long warning wraps.
 */
const styles = StyleSheet.create({
  warning: { flexDirection: "row", alignItems: "center", gap: 8 },
  icon: { width: 18, height: 18 },
  text: { flex: 1, fontSize: 12, lineHeight: 17 },
});
