/*
 * Lists the shipments of an order that is passed in whole, so nothing is loaded here. Each
 * shipment becomes a card with its number, its delivery status, its documents and the items packed
 * in it. Shipments without items are left out, yet the others keep the numbers they had. The
 * product details come from the order and are passed down to every card.
 */
import { View } from "react-native";
import { I18n } from "../../../../../src/i18n/I18n";
import { FlatList } from "../../../../../src/kit/FlatList";
import { ScreenView } from "../../../../../src/kit/ScreenView";
import { Text } from "../../../../../src/kit/Text";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import type { ScreenComponent, ScreenProps } from "../../../../../src/navigation/screens";
import { Documents } from "../../../../../src/orders/Documents";
import { OrderStatusValues } from "../../../../../src/store/statuses";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { leftToRight } from "../../../../../src/utils/leftToRight";
import { present } from "../../../../../src/utils/present";
import { DailyOrderStatusPill } from "../../../DailyOrderStatusPill";
import type { DailyOrderDetailsData, DailyShipmentData, SkuEnricher } from "../DailyOrderData";
import { OrderedItem } from "../OrderedItem";

/**
 * The order has to bring its shipments and product details with it, as the screen reads both
 * straight from this prop.
 */
export interface DailyOrderShipmentsScreenProps extends ScreenProps {
  order: DailyOrderDetailsData;
}

/** What an order has been packed into. */
export const DailyOrderShipmentsScreen: ScreenComponent = (props: DailyOrderShipmentsScreenProps) => {
  const { navigator, order } = props;
  // Numbering comes before filtering, so a card keeps its place in the order even if another is
  // hidden. Of three shipments whose second has no items, the first and third are shown as 1 and
  // 3. Swapping the two steps would call the third one 2.
  const shipments = present(order.shipments)
    .map((shipment, index) => ({ shipment, number: index + 1 }))
    .filter(({ shipment }) => present(shipment.items).length > 0);
  // The list key joins the shipment number with the position. The position alone differs between
  // any two shipments, so keys stay unique even if a shipment number is repeated or missing.
  return (
    <ScreenView style={styles.screen}>
      <FlatList
        data={shipments}
        offsetHeader="none"
        keyExtractor={({ shipment, number }) => `${shipment.shipmentNr}-${number}`}
        contentContainerStyle={styles.content}
        renderItem={({ item }) => (
          <Shipment {...item} skuEnricher={order.skuEnricher} navigator={navigator} />
        )}
      />
    </ScreenView>
  );
};
// A function, so that the title is translated when the options are read.
DailyOrderShipmentsScreen.options = () => ({ topBar: { title: { text: I18n.t("daily_shipments") } } });

/**
 * What a card needs beyond the shipment itself: the number counted by the screen, and the order's
 * product details, which aren't part of the shipment.
 */
interface Props {
  shipment: DailyShipmentData;
  number: number;
  skuEnricher?: SkuEnricher | null;
  navigator: ScreenNavigator;
}

/**
 * Draws one card. The shipment number goes through leftToRight so that it keeps its reading order
 * inside right-to-left text, and it can be selected for copying.
 */
function Shipment({ shipment, number, skuEnricher, navigator }: Props) {
  const { shipmentNr, isDelivered, documents, items } = shipment;
  // There are just two outcomes here: anything not marked as delivered, including a missing mark,
  // counts as shipped. The same value is the key of the translated text and the code given to the
  // pill, so the two can't disagree.
  const status = isDelivered ? OrderStatusValues.DELIVERED : OrderStatusValues.SHIPPED;
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <Text allowFontScaling accessibilityRole="header" style={styles.title}>
          {`${I18n.t("shipment")} ${number} : `}
          <Text allowFontScaling selectable style={styles.number}>
            {leftToRight(shipmentNr)}
          </Text>
        </Text>
        <DailyOrderStatusPill value={I18n.t(status)} statusCode={status} />
      </View>
      <Documents hideIcon documents={documents} navigator={navigator} style={styles.documents} />
      <View style={styles.divider} />
      {present(items).map((item, index) => (
        <OrderedItem
          key={`${item.skuConfig}-${index}`}
          item={item}
          skuEnricher={skuEnricher}
          navigator={navigator}
        />
      ))}
    </View>
  );
}

/**
 * The bottom padding adds 24 to the safe area, so the last card can scroll clear of the screen's
 * edge. The card has no bottom padding of its own and clips its content to the rounded corners.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: "$lightGrayColor" },
  content: { paddingBottom: "$safeAreaBottomSpacing + 24" },
  card: {
    marginTop: 12,
    marginHorizontal: "$edgeSpacing",
    paddingTop: 14,
    overflow: "hidden",
    borderRadius: 12,
    backgroundColor: "$whiteColor",
  },
  header: { flexDirection: "row", alignItems: "center", gap: 8, paddingHorizontal: "$edgeSpacing" },
  title: { flex: 1, fontSize: 14 },
  number: { fontWeight: "bold" },
  documents: { paddingTop: 12, paddingHorizontal: "$edgeSpacing" },
  divider: { height: 1, marginTop: 14, backgroundColor: "$borderColor" },
});
