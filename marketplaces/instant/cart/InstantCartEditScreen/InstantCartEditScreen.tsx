/*
 * Lists the lines of the store's cart in a sheet, each with its quantity and, where it has
 * choices, a way to change them. Quantities are changed in the line itself; the new cart comes
 * back through `onUpdateQty`, and the sheet closes once that cart has no items. Changing choices
 * closes the sheet and opens the customization screen instead.
 */
import { useRef } from "react";
import { ScrollView, View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Overlay, type OverlayHandle } from "../../../../src/kit/Overlay";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import type { InstantCartData, InstantCartLine } from "../InstantCartData";
import { InstantCartItem } from "./InstantCartItem";

/** Everything in the cart, to change how much of it there is. Leaves with the last of it. */
export function InstantCartEditScreen({ navigator }: ScreenProps) {
  const sheet = useRef<OverlayHandle>(null);
  const { items, itemQtyMap } = useAppSelector(({ instantCart }) => instantCart.cartData);
  // Called without a cart, `cart?.items.length` is undefined and not 0, so the sheet stays open.
  const onUpdateQty = (cart?: InstantCartData) => {
    if (cart?.items.length === 0) sheet.current?.close();
  };
  // Not every server says which lines have choices. Where a product has several, they tell them apart.
  const isChosen = ({ sku, itemCode, isFreebie }: InstantCartLine) =>
    !isFreebie && items.some((one) => one.sku === sku && one.itemCode !== itemCode && !one.isFreebie);
  // `qty` is the stepper's count at the time of the press, put in place of the line's own by the
  // caller below, so the next screen starts from what the customer sees.
  const customize = ({ sku, qty, itemCode, selectedModifiers }: InstantCartLine) => {
    sheet.current?.close();
    void navigator.showModal({
      screen: "zarn.InstantCustomizationScreen",
      passProps: { sku, qtyInCart: qty, itemCode, modifiersInCart: selectedModifiers },
    });
  };
  // `??` lets a `false` from the server stand; only a missing `isCustomizable` is worked out by
  // `isChosen`. Cake as "plain" and as "happy" makes both lines customizable, while "plain" beside
  // a free "gift" makes neither so. The key falls back to sku and place where there is no
  // `itemCode`.
  return (
    <Overlay
      scrollsItself
      ref={sheet}
      navigator={navigator}
      accessibilityLabel={I18n.t("instant_edit_cart_title")}
    >
      {() => (
        <View style={styles.content}>
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {I18n.t("instant_edit_cart_title")}
          </Text>
          <ScrollView bounces={false} showsVerticalScrollIndicator={false} style={styles.list}>
            {items.map((line, index) => (
              <InstantCartItem
                key={line.itemCode ?? `${line.sku} ${index}`}
                cartItem={{ ...line, isCustomizable: line.isCustomizable ?? isChosen(line) }}
                itemQtyMap={itemQtyMap}
                onUpdateQty={onUpdateQty}
                onCustomizePress={(qty) => customize({ ...line, qty })}
              />
            ))}
          </ScrollView>
        </View>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  content: {
    gap: 8,
    paddingTop: 24,
    paddingHorizontal: "$edgeSpacing",
    paddingBottom: "$safeAreaBottomSpacing + 12",
  },
  title: { fontSize: "$instantHeading", fontWeight: "bold", color: "$instantCTAColor" },
  list: { flexGrow: 0, minHeight: 150, maxHeight: "$screenHeight * 0.7" },
});
