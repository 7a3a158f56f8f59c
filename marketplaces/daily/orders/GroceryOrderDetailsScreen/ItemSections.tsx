/*
 * Lists the ordered items section by section, each under a pill with its item count. A section
 * that has deliveries shows its items grouped by delivery, with a link to the photo where there is
 * one, and a section without them shows its items directly. Both ways end in Items, which draws
 * the rows. Cancelling is left to the parent through onCancelItems.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { present } from "../../../../src/utils/present";
import type { GroceryOrderItem, GroceryOrderItemSection } from "../../checkout/GroceryCheckoutData";
import { OrderPill } from "../OrderPill";
import { showDocument } from "../showDocument";
import { OrderItem } from "./OrderItem";
import { styles } from "./styles";

interface Props {
  itemSections?: readonly GroceryOrderItemSection[] | null;
  /** Absent where nothing can be cancelled any more. */
  onCancelItems?: () => void;
  navigator: ScreenNavigator;
}

/** What was ordered, by how far it is. */
export function ItemSections({ itemSections, onCancelItems, navigator }: Props) {
  const sections = present(itemSections);
  // Leaves out the wrapper too, so no empty block takes up space in the list.
  if (sections.length === 0) return null;
  // Opens the document viewer as an image. It is reached only from deliveries that carry a pod, so
  // the url is not empty.
  const showProofOfDelivery = (url: string) =>
    showDocument(navigator, { url, title: I18n.t("grocery_delivery_photo"), type: "image" });
  // The cancel link stands in the first section only, and only while that section has no
  // deliveries. It covers the cancellable items of the entire order, so repeating it per section
  // would offer the same thing twice.
  return (
    <View style={styles.sections}>
      {sections.map(({ title, statusColor, ...section }, index) => {
        const items = present(section.items);
        // Decides the layout below: one delivery is enough for the items to be taken from the
        // deliveries instead of from the section.
        const deliveries = present(section.podSections);
        // A section with neither items nor deliveries would be a bare title with a count of 0.
        if (items.length === 0 && deliveries.length === 0) return null;
        return (
          <View key={`${title}-${index}`} style={styles.section}>
            <View style={styles.row}>
              <OrderPill color={statusColor} style={styles.count}>
                {items.length}
              </OrderPill>
              <Text allowFontScaling accessibilityRole="header" style={styles.sectionTitle}>
                {title}
              </Text>
              {index === 0 && deliveries.length === 0 && onCancelItems ? (
                <Touchable accessibilityLabel={undefined} onPress={onCancelItems}>
                  <Text allowFontScaling style={styles.link}>
                    {I18n.t("grocery_order_details_cancel_items")}
                  </Text>
                </Touchable>
              ) : null}
            </View>
            {deliveries.map(({ deliveryDate, pod, ...delivery }, place) => (
              <View key={`${deliveryDate}-${place}`} style={styles.delivery}>
                <View style={styles.row}>
                  <Text allowFontScaling style={styles.deliveryDate}>
                    {I18n.t("grocery_delivered_date", { date: deliveryDate ?? "" })}
                  </Text>
                  {pod ? (
                    <Touchable accessibilityLabel={undefined} onPress={() => showProofOfDelivery(pod)}>
                      <Text allowFontScaling style={styles.link}>
                        {I18n.t("grocery_view_delivery_photo")}
                      </Text>
                    </Touchable>
                  ) : null}
                </View>
                <Items items={delivery.items} />
              </View>
            ))}
            {deliveries.length === 0 ? <Items items={items} /> : null}
          </View>
        );
      })}
    </View>
  );
}

/**
 * The index is part of the key because the same sku may occur twice in a list, and equal keys
 * would make React mix up the rows.
 */
const Items = ({ items }: { items?: readonly GroceryOrderItem[] | null }) =>
  present(items).map((item, index) => <OrderItem key={`${item.sku}-${index}`} item={item} />);
