/*
 * Draws the product together with its order number and gift message, leaving out either row when
 * its value is missing or empty. Both forms of the returnable item place it inside their own
 * Touchable. OrderItem is therefore made not clickable, so that a press on the product chooses the
 * item.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Text } from "../../kit/Text";
import { GiftMessageRow } from "../../orders/GiftMessageRow";
import { OrderItem } from "../../orders/OrderItem";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { leftToRight } from "../../utils/leftToRight";
import type { ReturnableItemProps } from "./ReturnableItem";

/** What it is, and with which order it came. */
export const ItemAndOrder = ({ item, orderNumber, navigator }: ReturnableItemProps) => (
  <View style={styles.item}>
    <OrderItem item={item} isClickable={false} showDeliveryTime={false} style={styles.product} />
    {orderNumber ? (
      <Text style={styles.order}>
        {I18n.t("order_id")} <Text style={styles.number}>{leftToRight(orderNumber)}</Text>
      </Text>
    ) : null}
    {item.giftMessage ? (
      <GiftMessageRow
        message={item.giftMessage}
        icon={ThemeManager.icons.giftYellow}
        navigator={navigator}
        style={styles.gift}
      />
    ) : null}
  </View>
);

/**
 * item takes the width left in the row, and product drops its padding because the surrounding
 * block brings its own.
 */
const styles = StyleSheet.create({
  item: { flex: 1 },
  product: { padding: 0 },
  order: { marginTop: 8, fontSize: 12 },
  number: { fontSize: 12, fontWeight: "bold" },
  gift: { marginTop: 8 },
});
