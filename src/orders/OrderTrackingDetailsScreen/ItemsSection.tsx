/*
 * Lists the items being tracked under a heading that counts them, with links for what can be done
 * about them. It handles both a page that follows a single item and one with groups of items.
 * Whether an action is available, its label and its effect all come from offer, so this component
 * holds no rules of its own about them.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Text } from "../../kit/Text";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { OrderStatusValues } from "../../store/statuses";
import { present } from "../../utils/present";
import type { OrderTrackingData } from "../OrderData";
import { OrderItem } from "../OrderItem";
import type { OrderItemData } from "../OrderItemData";
import { styles } from "./styles";
import { trackedItem } from "./trackedItem";
import type { useTrackingActions } from "./useTrackingActions";

interface Props {
  navigator: ScreenNavigator;
  order: OrderTrackingData;
  /**
   * Typed from the hook's result, so a change to what offer returns shows up here when types are
   * checked.
   */
  offer: ReturnType<typeof useTrackingActions>["offer"];
}

/**
 * The order here is the order of the links on the page. The const assertion keeps the names as
 * literals, so offer can be called with them without a cast.
 */
const links = ["cancel_items", "proof_of_delivery", "cancel_shipment", "cancel_virtual_shipment"] as const;

/** What is on its way, and what can be done about these items. */
export function ItemsSection({ navigator, order, offer }: Props) {
  // The server may send an empty item record for a whole order. That counts as no item, so such an
  // order is still counted by its groups.
  const item = trackedItem(order);
  const groups = present(order.itemGroups);
  // The groups are flattened just for counting; they are drawn one by one below, with their own
  // headings.
  const items = item ? [item] : groups.flatMap((group) => present(group.items));
  // Cancelled items don't count as long as others remain. Of three items with one cancelled the
  // heading says 2; with all three cancelled the length is 0, and the || in the heading falls back
  // to 3.
  const coming = items.filter(({ status }) => status !== OrderStatusValues.CANCELLED);
  // Decides on the note under the heading. Cancelling a virtual shipment isn't considered, and
  // orders of type "dartex" go without the note in any case.
  const canCancel = offer("cancel_items") || offer("cancel_shipment");
  // Serves the single item and the groups alike. The index in the key keeps two items of the same
  // offer apart, and a missing quantity is taken as 0, so no quantity is shown for it.
  const drawItem = (one: OrderItemData, index: number) => (
    <OrderItem
      key={`${one.offerCode} ${index}`}
      item={one}
      navigator={navigator}
      showQuantity={(one.quantity ?? 0) > 1}
      showReturnability
      style={styles.item}
    />
  );
  return (
    <View style={styles.block}>
      <View style={styles.heading}>
        <Text accessibilityRole="header" style={styles.title}>
          {I18n.t("items_summary", { count: coming.length || items.length })}
        </Text>
        {links.map((name) => {
          // Asked anew on each render, so label and handler follow the order as last loaded.
          const action = offer(name);
          return <Button key={name} title={action?.text} onPress={action?.press} textStyle={styles.link} />;
        })}
      </View>
      {canCancel && order.type !== "dartex" ? (
        <Text style={styles.note}>{I18n.t("items_summary_message")}</Text>
      ) : null}
      {item ? drawItem(item, 0) : null}
      {groups.map((group, index) => (
        <View key={group.text ?? index}>
          {group.isTextVisible ? <Text style={styles.group}>{group.text}</Text> : null}
          {present(group.items).map(drawItem)}
        </View>
      ))}
    </View>
  );
}
