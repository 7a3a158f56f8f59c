/*
 * Shows a sheet with the basket lines of one dish, each with its own quantity, and a button to add
 * the dish once more. The lines start from the props and then live in state, where the session
 * that comes back from a change replaces them. Changes run through useBasketChange, whose flag
 * locks the rows and the button meanwhile. Customizing a line or adding another closes the sheet
 * and hands over to the caller. The sheet also closes when no line is left or the session has
 * expired.
 */
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { SafeArea } from "../../../../src/device/SafeArea";
import { I18n } from "../../../../src/i18n/I18n";
import { Overlay, useSheet } from "../../../../src/kit/Overlay";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { Text } from "../../../../src/kit/Text";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type { InTurn } from "../../../../src/utils/inTurn";
import { present } from "../../../../src/utils/present";
import type { FoodCheckoutSessionData, FoodSessionItem } from "../../FoodCheckoutSessionData";
import type { FoodMenuItemsMap } from "../../FoodMenuData";
import type { FoodMenuModifiersMap } from "../../FoodMenuModifierData";
import { FoodCheckoutService } from "../../FoodServices";
import { FoodAnalytics } from "../../FoodUtils";
import { FoodMenuModifierItem } from "../FoodMenuModifierItem";
import { getItemQuantity } from "../getItemQuantity";
import { sheetStyles } from "../sheetStyles";
import { useBasketChange } from "../useBasketChange";

export interface FoodItemModifierQtyScreenProps extends ScreenProps {
  itemCode: string;
  /** The dish's lines in the basket. */
  sessionItems: readonly FoodSessionItem[];
  menuItemsMap: FoodMenuItemsMap;
  menuModifiersMap: FoodMenuModifiersMap;
  sessionCode: string;
  inTurn?: InTurn;
  onAddNewItem: () => void;
  onCustomizeSessionItem: (line: FoodSessionItem) => void;
  onSessionExpire?: () => void;
  /** With the sheet's own navigator, for whoever has something to show in its place. */
  onUpdateSessionSuccess: (session: FoodCheckoutSessionData, navigator: ScreenNavigator) => void;
}

/** The ways in which the customer has ordered a dish so far, to change, to add to, or to take off. */
export function FoodItemModifierQtyScreen(props: FoodItemModifierQtyScreenProps) {
  const { navigator, itemCode, menuItemsMap, menuModifiersMap, sessionCode } = props;
  // A dish that is missing from the map still gets an object to work with, but without a name and
  // without a limit on its quantity.
  const item = menuItemsMap[itemCode] ?? { itemCode };
  const { sheet, close } = useSheet();
  // The prop only gives the first value; when it changes later, the list does not follow.
  const [lines, setLines] = useState(props.sessionItems);
  const { isChanging, changeBasket } = useBasketChange({
    sessionCode,
    inTurn: props.inTurn,
    // The caller hears of the expiry before the sheet is told to close.
    onSessionExpire: () => {
      props.onSessionExpire?.();
      close();
    },
    // The session holds other dishes too, so only the lines of this one are kept. The caller is
    // told even when the sheet is closing, since its own copy of the basket has to follow.
    onUpdateSessionSuccess: (session) => {
      const left = present(session.items).filter((line) => line.itemCode === itemCode);
      setLines(left);
      if (left.length === 0) close();
      props.onUpdateSessionSuccess(session, navigator);
    },
  });
  // What may still be added, shared by all lines. With maxQty 6 and lines of 2 and 3 the rest is
  // 1, so the rows allow up to 3 and 4. Without maxQty it is infinite.
  const rest = (item.maxQty ?? Number.POSITIVE_INFINITY) - getItemQuantity(lines, itemCode);

  const selectQuantity = async ({ itemHash, qty, modifiers = {} }: FoodSessionItem, wanted: number) => {
    // The first function sends the change, the second tells from a session whether it has taken
    // effect. A line that is gone counts as 0, so taking off the last one is recognised as well.
    const session = await changeBasket(
      (code) => FoodCheckoutService.setSessionItemQuantity({ sessionCode: code, itemHash, qty: wanted }),
      ({ items }) => (present(items).find((line) => line.itemHash === itemHash)?.qty ?? 0) === wanted,
    );
    if (!session) return;
    const hasModifiers = Object.keys(modifiers).length > 0;
    // qty is what the line held when it was drawn: going from 3 to 1 gives -2, tracked as 2 taken
    // off.
    const change = wanted - qty;
    FoodAnalytics.trackCart({ itemCode, qty: Math.abs(change), isAdded: change > 0, hasModifiers }, session);
  };
  // Does not wait for the closing to finish before the next step begins.
  const leave = (next: () => void) => {
    close();
    next();
  };

  return (
    <Overlay
      scrollsItself
      {...sheet}
      navigator={navigator}
      accessibilityLabel={item.name}
      contentContainerStyle={sheetStyles.sheet}
    >
      {() => (
        <View style={styles.content}>
          <View style={styles.header}>
            <Text style={styles.hint}>{I18n.t("food_in_your_basket")}</Text>
            <Text accessibilityRole="header" style={styles.name}>
              {item.name}
            </Text>
          </View>
          <ScrollView style={styles.list}>
            {lines.map((line, index) => (
              <FoodMenuModifierItem
                key={line.itemHash}
                item={item}
                line={line}
                menuItemsMap={menuItemsMap}
                menuModifiersMap={menuModifiersMap}
                quantityMax={line.qty + rest}
                isLast={index === lines.length - 1}
                disabled={isChanging}
                onCustomize={() => leave(() => props.onCustomizeSessionItem(line))}
                onSelectQuantity={(quantity) => selectQuantity(line, quantity)}
              />
            ))}
          </ScrollView>
          <PrimaryButton
            title={I18n.t("food_add_another")}
            isOutlined
            disabled={isChanging}
            onPress={() => leave(props.onAddNewItem)}
            style={styles.add}
          />
        </View>
      )}
    </Overlay>
  );
}

/**
 * The list grows to three quarters of what the screen leaves after 130: on a screen 800 high that
 * is 502.5, and further lines scroll.
 */
const styles = StyleSheet.create({
  content: { flexShrink: 1, paddingBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : 17) },
  header: { padding: "$edgeSpacing", borderBottomWidth: 1, borderColor: "$borderColor" },
  hint: { fontSize: "$appFontCallout", color: "$foodSlateGray" },
  name: { marginTop: 2, fontSize: 24, fontWeight: "bold", color: "$foodChineseBlack" },
  list: { maxHeight: () => 0.75 * (ThemeManager.metrics.screenHeight() - 130) },
  add: { marginHorizontal: "$edgeSpacing", marginTop: 8, borderRadius: 14 },
});
