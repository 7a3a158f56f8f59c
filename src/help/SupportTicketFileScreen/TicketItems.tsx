/*
 * Lists the items as rows that can be marked. Which ones are marked is decided by `selectedItems`
 * alone; a press only reports the item's number, and the parent answers with a new list.
 */
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { OrderItem } from "../../orders/OrderItem";
import { ThemeManager } from "../../theme/ThemeManager";
import type { TicketItem } from "../TicketService";
import { styles } from "./styles";

interface Props {
  items: readonly TicketItem[];
  /**
   * Numbers, not positions, so the marks don't depend on the order of `items`.
   */
  selectedItems: readonly string[];
  /**
   * Called for marking and unmarking alike; the receiver has to work out which one it is.
   */
  onPress: (itemNr: string) => void;
}

/** The order's items, of which the customer marks those that the ticket is about. */
export function TicketItems({ items, selectedItems, onPress }: Props) {
  const { radioChecked, radioUnchecked } = ThemeManager.icons;
  return (
    <>
      <Text allowFontScaling accessibilityRole="header" style={styles.label}>
        {I18n.t("select_items")}
      </Text>
      <Text allowFontScaling style={styles.subtitle}>
        {I18n.t("select_items_subtext")}
      </Text>
      {items.map((item, index) => {
        // Drives both the picture and the accessibility state, so what is seen and what is read
        // out agree. Several rows can be chosen at once, hence the checkbox role.
        const isChosen = selectedItems.includes(item.itemNr);
        // The number is also the key and must therefore be unique in the list.
        return (
          <Touchable
            key={item.itemNr}
            accessibilityRole="checkbox"
            accessibilityLabel={item.title}
            accessibilityState={{ checked: isChosen }}
            onPress={() => onPress(item.itemNr)}
            style={[styles.item, index === items.length - 1 && styles.lastItem]}
          >
            <OrderItem
              item={item}
              isClickable={false}
              showQuantity={false}
              showDeliveryTime={false}
              style={styles.itemRow}
            />
            <Image source={isChosen ? radioChecked() : radioUnchecked()} style={styles.radio} />
          </Touchable>
        );
      })}
    </>
  );
}
