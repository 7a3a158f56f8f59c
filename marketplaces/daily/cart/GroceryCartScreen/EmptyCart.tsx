/*
 * Fills the cart screen when there is nothing in the cart: a picture, two texts and a button that
 * leads to the home tab. It keeps no state and reads nothing from the store, so whoever shows it
 * decides that the cart is empty.
 */
import { ScrollView } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { TabBarItemIndex } from "../../../../src/marketplace/TabBarItemIndex";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { GroceryButton } from "../../ScreenFooter";

/**
 * The navigator is needed just for the button, which switches tabs and pushes no screen onto the
 * cart.
 */
export const EmptyCart = ({ navigator }: { navigator: ScreenNavigator }) => (
  <ScrollView bounces={false} contentContainerStyle={styles.content}>
    <Image source={ThemeManager.images.emptyCart()} style={styles.picture} />
    <Text allowFontScaling accessibilityRole="header" style={styles.title}>
      {I18n.t("empty_cart_header")}
    </Text>
    <Text allowFontScaling style={styles.message}>
      {I18n.t("empty_cart_message")}
    </Text>
    <GroceryButton
      title={I18n.t("empty_cart_button")}
      onPress={() => navigator.switchToTab(TabBarItemIndex.HOME)}
      style={styles.button}
    />
  </ScrollView>
);

/**
 * `flexGrow` lets the content fill the screen and be centred, yet still grow and scroll when large
 * letters need more height. `flex: 1` would tie it to the visible height.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: "center", justifyContent: "center", padding: 32 },
  picture: { width: 140, height: 140 },
  title: { marginTop: 24, fontSize: 20, fontWeight: "bold", textAlign: "center" },
  message: {
    marginTop: 8,
    fontSize: 15,
    lineHeight: 22,
    textAlign: "center",
    color: "$groceryShuttleGray",
  },
  button: { marginTop: 24, paddingHorizontal: 32 },
});
