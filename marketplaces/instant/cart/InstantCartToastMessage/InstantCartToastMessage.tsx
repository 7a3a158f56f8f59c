/*
 * Shows the first toast among the cart's messages as a strip, in the instant marketplace alone. It
 * keeps no state or timer: the strip follows the cart in the store and goes once a new cart comes
 * without a toast.
 */
import { View } from "react-native";
import { StaticImage } from "../../../../src/kit/StaticImage";
import { Text } from "../../../../src/kit/Text";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { present } from "../../../../src/utils/present";
import { InstantCartMessagesTypes } from "../../instantConstants";

/** What the server has to say about the cart, for as long as it says so. */
export function InstantCartToastMessage() {
  const messages = useAppSelector(({ instantCart }) => instantCart.cartData.messages);
  // A cart may come without messages, and present lets the search run all the same. Messages of
  // other types are skipped: with a popup followed by two toasts, the first toast is the one
  // drawn.
  const toast = present(messages).find(({ type }) => type === InstantCartMessagesTypes.TOAST);
  // Checked after the selector, since a hook may not be skipped between renders.
  if (!toast || !Marketplace.isInstant()) return null;
  return (
    <View accessibilityLiveRegion="polite" style={[styles.strip, { backgroundColor: toast.bgColor }]}>
      {toast.icon ? (
        <View style={styles.icon}>
          <StaticImage url={toast.icon} width={12} />
        </View>
      ) : null}
      <Text style={styles.text}>{toast.text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 8,
  },
  icon: { marginEnd: 5 },
  text: {
    flexShrink: 1,
    fontSize: "$increasedMediumFont",
    fontWeight: "500",
    textAlign: "center",
    color: "$whiteColor",
  },
});
