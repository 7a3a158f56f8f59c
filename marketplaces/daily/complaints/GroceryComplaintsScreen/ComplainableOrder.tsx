/*
 * Draws one order as a card: its number and a delivered mark at the top, its items in the middle,
 * the date and the link for reporting a problem below. It keeps no state and doesn't open anything
 * itself; a press on the link goes to the caller through onPress, while the rest of the card has
 * no press of its own.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { leftToRight } from "../../../../src/utils/leftToRight";
import { present } from "../../../../src/utils/present";
import { ItemStrip } from "../../checkout/ItemStrip";
import { OrderPill } from "../../orders/OrderPill";
import type { GroceryComplainableOrder } from "../GroceryComplaintData";

interface Props {
  order: GroceryComplainableOrder;
  onPress: () => void;
}

/**
 * The link has the same words on each card, so its accessibility label adds the order number, as
 * in "Report a problem D1". Without that a screen reader couldn't tell the cards' links apart.
 */
export const ComplainableOrder = ({ order, onPress }: Props) => (
  <View style={styles.card}>
    <View style={styles.row}>
      <Text allowFontScaling style={styles.number}>
        {leftToRight(order.orderNr)}
      </Text>
      <OrderPill color={ThemeManager.colors.accentColor()}>
        {I18n.t("grocery_complaints_delivered")}
      </OrderPill>
    </View>
    <ItemStrip items={present(order.orderItems)} />
    <View style={styles.row}>
      <Text allowFontScaling style={styles.date}>
        {order.deliveryDate}
      </Text>
      <Touchable
        accessibilityLabel={`${I18n.t("grocery_complaints_action")} ${leftToRight(order.orderNr)}`}
        onPress={onPress}
      >
        <Text allowFontScaling style={styles.action}>
          {I18n.t("grocery_complaints_action")}
        </Text>
      </Touchable>
    </View>
  </View>
);

/**
 * Rows may wrap, so with large text the second part moves below the first instead of being
 * squeezed. The border of 8 at the top sets a card off from what is above it.
 */
const styles = StyleSheet.create({
  card: {
    gap: 14,
    padding: "$edgeSpacing",
    borderTopWidth: 8,
    borderTopColor: "$groceryWhiteLilacColor",
  },
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    columnGap: 12,
  },
  number: { fontSize: 15, fontWeight: "bold" },
  date: { flexShrink: 1, fontSize: 14, fontWeight: "bold" },
  action: { fontSize: 14, textDecorationLine: "underline", color: "$accentColor" },
});
