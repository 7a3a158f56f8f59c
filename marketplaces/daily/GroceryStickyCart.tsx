/*
 * Shows a floating bar with the number of items in the grocery cart, the subtotal when there is
 * one, and the words that lead to the cart. Both figures come straight from the store, so the bar
 * takes no props and disappears by itself when the cart is empty.
 */
import { View } from "react-native";
import { I18n } from "../../src/i18n/I18n";
import { Price } from "../../src/kit/Price";
import { Text } from "../../src/kit/Text";
import { Touchable } from "../../src/kit/Touchable";
import { EventEmitter } from "../../src/links/EventEmitter";
import { useAppSelector } from "../../src/store/AppHooks";
import { StyleSheet } from "../../src/theme/StyleSheet";
import { ThemeManager } from "../../src/theme/ThemeManager";

const showCart = () => EventEmitter.handleDeepLink({ payload: "inAppDeepLink", link: "/cart" });

/** The grocery cart's total, which stays in view while the customer fills it. */
export function GroceryStickyCart() {
  const count = useAppSelector(({ groceryCart }) => groceryCart.cartData.count);
  const subtotal = useAppSelector(({ groceryCart }) => groceryCart.cartData.orderSubtotal);
  // Stands below both selectors, because hooks must run in the same order on every render.
  if (count === 0) return null;
  // A subtotal of null or undefined leaves out the price together with its dividing line, while 0
  // is still shown as a price.
  return (
    <View style={styles.place}>
      <Touchable accessibilityLabel={undefined} onPress={showCart} style={styles.bar}>
        <Text style={styles.count}>{count}</Text>
        {subtotal == null ? null : (
          <>
            <Price price={subtotal} style={styles.text} />
            <View style={styles.line} />
          </>
        )}
        <Text style={styles.text}>{I18n.t("grocery_view_cart")}</Text>
      </Touchable>
    </View>
  );
}

/**
 * `place` spans the whole width, and "box-none" lets touches beside the bar reach what lies
 * beneath. The badge is 28 high in a bar of 44, which leaves 8 above and below, the same as
 * `paddingStart`.
 */
const styles = StyleSheet.create({
  place: {
    position: "absolute",
    bottom: 15,
    start: 0,
    end: 0,
    alignItems: "center",
    pointerEvents: "box-none",
  },
  bar: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    height: 44,
    paddingStart: 8,
    paddingEnd: 18,
    borderRadius: 22,
    backgroundColor: "$accentColor",
    ...ThemeManager.styles.shadow(0.2),
  },
  count: {
    minWidth: 28,
    height: 28,
    paddingHorizontal: 6,
    overflow: "hidden",
    borderRadius: 14,
    lineHeight: 28,
    fontSize: 13,
    fontWeight: "bold",
    textAlign: "center",
    color: "$accentColor",
    backgroundColor: "$whiteColor",
  },
  text: { fontSize: 14, fontWeight: "bold", color: "$whiteColor" },
  line: { width: 1, height: 18, backgroundColor: "rgba(255, 255, 255, 0.5)" },
});
