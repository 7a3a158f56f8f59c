/*
 * Fills the screen with a picture, a message and one button when there is nothing to order. Where
 * the button leads is up to the caller.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { HTButton } from "../../kit/HTButton";
import { HTEmptyList } from "../../kit/HTEmptyList";
import { HTColors } from "../../theme/tokens";

export const EmptyBasket = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.screen}>
    <HTEmptyList
      msg={I18n.t("ht_basket_empty")}
      subMsg={I18n.t("ht_basket_empty_hint")}
      imageSources="emptyBasket"
    />
    <HTButton title={I18n.t("ht_basket_to_store")} onPress={onPress} style={styles.button} />
  </View>
);

/**
 * The 24 comes on top of the safe area, so the button stays clear of the screen's lower edge.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, paddingBottom: "$safeAreaBottomSpacing + 24", backgroundColor: HTColors.white },
  button: { alignSelf: "center", minWidth: 200, minHeight: 48 },
});
