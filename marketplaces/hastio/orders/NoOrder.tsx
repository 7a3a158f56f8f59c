/*
 * Fills the screen with an empty state where there is no order to show. With an order number it
 * adds a hint and leaves the customer waiting; without one there is nothing to wait for, so it
 * offers a button home instead.
 */
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { closeModals } from "../../../src/navigation/closeModals";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { HTButton } from "../kit/HTButton";
import { HTEmptyList } from "../kit/HTEmptyList";
import { htNavigation } from "../navigation/htNavigation";

interface NoOrderProps {
  /** A link may name none: then nobody asks for the order. */
  orderNr: string | undefined;
  navigator: ScreenNavigator;
}

/** For as long as the server doesn't tell of an order. */
export function NoOrder({ orderNr, navigator }: NoOrderProps) {
  // Home is set first and the modals are closed after that, without waiting for them.
  const goHome = () => {
    htNavigation(navigator).goToHome();
    void closeModals();
  };
  // An empty number counts as none, just like `undefined`: no hint, but the button.
  return (
    <View style={styles.screen}>
      <HTEmptyList
        msg={I18n.t("ht_tracking_no_order")}
        subMsg={orderNr && I18n.t("ht_tracking_no_order_hint")}
        imageSources="emptyOrdersList"
      />
      {orderNr ? null : (
        <HTButton title={I18n.t("ht_tracking_to_home")} onPress={goHome} style={styles.button} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingBottom: "$safeAreaBottomSpacing + 24" },
  button: { alignSelf: "center", minWidth: 200, minHeight: 48 },
});
