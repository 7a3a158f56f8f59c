/*
 * Puts the shared CardChoice into an overlay, with titles for game cards. The props pass through
 * to CardChoice, but those set after the spread win, so a title or an onClose from outside has no
 * effect here.
 */
import { useRef } from "react";
import { I18n } from "../../i18n/I18n";
import { Overlay, type OverlayHandle } from "../../kit/Overlay";
import type { ScreenProps } from "../../navigation/screens";
import { CardChoice, type CardChoiceProps } from "../../ordering/byCard/CardChoice";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

export type GameCardsSelectPaymentMethodScreenProps = ScreenProps & CardChoiceProps;

/** Another card to pay game cards with, also at once. */
export function GameCardsSelectPaymentMethodScreen(props: GameCardsSelectPaymentMethodScreenProps) {
  // CardChoice closes the sheet through this handle and doesn't call the navigator for it. The ref
  // is null while no overlay is mounted, hence the optional call.
  const sheet = useRef<OverlayHandle>(null);
  return (
    <Overlay
      scrollsItself
      ref={sheet}
      navigator={props.navigator}
      shouldHandleKeyboard
      animationArbitraryHeight={0.8 * ThemeManager.metrics.screenHeight()}
      accessibilityLabel={I18n.t("gm_c_change_payment_method")}
    >
      {() => (
        <CardChoice
          {...props}
          title={I18n.t("gm_c_change_payment_method")}
          addTitle={I18n.t("gm_c_add_new_card")}
          keepsCode
          listStyle={styles.cards}
          onClose={() => sheet.current?.close()}
        />
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({ cards: { maxHeight: "0.4 * $screenHeight" } });
