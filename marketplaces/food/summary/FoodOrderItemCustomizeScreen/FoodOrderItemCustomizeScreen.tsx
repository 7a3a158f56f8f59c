/*
 * Shows a sheet on which the quantity of one basket line is chosen first and sent afterwards. The
 * ticker changes a local draft; the main button sends that draft through `onUpdateQty` and closes
 * the sheet once it has been accepted. The line's own `qty` stays the measure of whether there is
 * anything to send. The other button, for dishes with modifiers, leaves the draft behind and hands
 * over to `onCustomize`.
 */
import { useState } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { Overlay, useSheet } from "../../../../src/kit/Overlay";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { QuantitySelectorTicker } from "../../../../src/kit/QuantitySelectorTicker";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { present } from "../../../../src/utils/present";
import type { FoodSessionItem } from "../../FoodCheckoutSessionData";
import type { FoodMenuItemsMap } from "../../FoodMenuData";
import { sheetStyles } from "../../menu/sheetStyles";
import { getQuantityMax } from "../getQuantityMax";

export interface FoodOrderItemCustomizeScreenProps extends ScreenProps {
  sessionItem: FoodSessionItem;
  /**
   * Needed besides the line itself because the limit on the ticker is worked out by
   * `getQuantityMax` from the line, its neighbours and the menu.
   */
  sessionItems: readonly FoodSessionItem[];
  menuItemsMap: FoodMenuItemsMap;
  /** Tells the customer of a failure itself. */
  onUpdateQty: (itemCode: string, itemHash: string, qty: number) => Promise<unknown>;
  onCustomize: () => void;
}

/** One line of the basket: how many of it, or none any more, or with other options. */
export function FoodOrderItemCustomizeScreen(props: FoodOrderItemCustomizeScreenProps) {
  const { navigator, sessionItem, sessionItems, menuItemsMap, onUpdateQty, onCustomize } = props;
  const { itemCode, itemHash, qty } = sessionItem;
  // Can be missing from the menu. The sheet then has no name, description or options button, but
  // the quantity can still be changed.
  const item = menuItemsMap[itemCode];
  const { sheet, close } = useSheet();
  // The draft starts at the line's quantity and does not follow later changes of `sessionItem`
  // while the sheet is mounted.
  const [quantity, setQuantity] = useState(qty);
  const [isLoading, setLoading] = useState(false);

  // The direction is told from the previous draft, not from the basket: from 2 to 3 is "plus", and
  // back to 2 is "minus", although the basket never changed.
  const select = (wanted: number) => {
    const direction = wanted > quantity ? "plus" : "minus";
    setQuantity(wanted);
    AnalyticsZAT.track(`item_quantity_changer_${direction}_click`, { ic: itemCode });
  };
  // An unchanged quantity closes the sheet without a request. A draft of 0 is sent like any other
  // number, and the button's title says beforehand that it removes the line.
  const update = async () => {
    if (quantity === qty) return close();
    setLoading(true);
    // Closing hangs on success alone. After a failure the rejection is swallowed, because
    // `onUpdateQty` has told the customer already, and the sheet stays open with the draft for
    // another try.
    await onUpdateQty(itemCode, itemHash, quantity).then(close, () => undefined);
    setLoading(false);
  };
  // The draft quantity is not sent on this path; whatever was picked on the ticker is dropped with
  // the sheet.
  const customize = () => {
    onCustomize();
    close();
    AnalyticsZAT.track("item_customize_click", { ic: itemCode });
  };
  return (
    <Overlay
      {...sheet}
      navigator={navigator}
      animationArbitraryHeight={400}
      accessibilityLabel={item?.name}
      contentContainerStyle={sheetStyles.sheet}
    >
      {() => (
        <View style={sheetStyles.content}>
          <Text accessibilityRole="header" style={sheetStyles.title}>
            {item?.name}
          </Text>
          {item?.itemDesc ? <Text style={styles.description}>{item.itemDesc}</Text> : null}
          <QuantitySelectorTicker
            quantity={quantity}
            quantityMin={0}
            quantityMax={getQuantityMax(sessionItem, sessionItems, menuItemsMap)}
            size={37}
            disabled={isLoading}
            onSelectQuantity={select}
            style={styles.ticker}
            quantityTextStyle={styles.quantity}
          />
          {present(item?.modifiers).length > 0 ? (
            <Button
              title={I18n.t("food_customize_session_item")}
              disabled={isLoading}
              onPress={customize}
              style={sheetStyles.secondary}
              textStyle={sheetStyles.secondaryText}
            />
          ) : null}
          <PrimaryButton
            title={I18n.t(
              quantity > 0
                ? "food_customize_session_item_button"
                : "food_customize_session_item_button_remove",
            )}
            isLoading={isLoading}
            onPress={() => void update()}
            style={sheetStyles.primary}
          />
        </View>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  description: { marginTop: 8, fontSize: 14, lineHeight: 20, color: "$foodSlateGray" },
  ticker: { alignSelf: "center", marginVertical: 28 },
  quantity: { minWidth: 64, textAlign: "center", fontSize: 24, fontWeight: "bold" },
});
