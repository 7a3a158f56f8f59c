/*
 * Draws a help page as one scrolling list, with the caller's header and footer around the order
 * cards. The groups, the selected group and the search text go through findOrders, and each order
 * that is left becomes a card; a tap on it hands the whole order to onPress. Nothing is kept in
 * state here, so a new group or text comes in as props and the orders are filtered again on that
 * render. The strip of item pictures is exported too, with a larger form for use outside a card.
 */
import type { ReactElement } from "react";
import { ScrollView, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { EmptyView } from "../../kit/EmptyView";
import { FlatList } from "../../kit/FlatList";
import { Image } from "../../kit/Image";
import { ImageCDN } from "../../kit/ImageCDN";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { OrderCardData } from "../../orders/OrderData";
import type { OrderItemData } from "../../orders/OrderItemData";
import { ThemeManager } from "../../theme/ThemeManager";
import { leftToRight } from "../../utils/leftToRight";
import { present } from "../../utils/present";
import { descriptionOf, findOrders } from "./orderGroups";
import { styles } from "./styles";
import type { OrderChoice } from "./useHelp";

interface Props {
  choice?: OrderChoice;
  searchText: string;
  onPress: (order: OrderCardData) => void;
  header: ReactElement;
  footer: ReactElement;
  /** What lies over the top. */
  offsetTop: number;
  onScroll: (y: number) => void;
}

/** The page, with the orders to pick from in its middle where it asks for one. */
export function OrderList({ choice, searchText, onPress, header, footer, offsetTop, onScroll }: Props) {
  // Without a choice both defaults apply: findOrders gets no groups, the list has no rows, and the
  // page is just its header and footer.
  const { groups = [], selectedGroup = "" } = choice ?? {};
  // A blank text matches any field, so it keeps each order of the group that has an item with
  // fields. An order without items drops out even then.
  const orders = findOrders(groups, selectedGroup, searchText);
  return (
    <FlatList
      data={orders}
      keyExtractor={({ orderNr, shipmentNr, itemNr }) => `${orderNr} ${shipmentNr} ${itemNr}`}
      renderItem={({ item }) => <OrderCard order={item} dataGroup={selectedGroup} onPress={onPress} />}
      estimatedItemSize={220}
      offsetHeader="none"
      offsetTop={offsetTop}
      onScroll={({ nativeEvent }) => onScroll(nativeEvent.contentOffset.y)}
      keyboardShouldPersistTaps="handled"
      ListHeaderComponent={header}
      ListEmptyComponent={choice ? <NoOrders /> : null}
      ListFooterComponent={footer}
      contentContainerStyle={styles.content}
    />
  );
}

const NoOrders = () => (
  <EmptyView
    image={ThemeManager.images.emptySearch}
    title={I18n.t("empty_filter_orders_title")}
    message={I18n.t("empty_filter_orders_text")}
    style={styles.empty}
  />
);

interface CardProps {
  order: OrderCardData;
  /**
   * Decides the wording of the description. In "completed" the status goes first, so "Delivered"
   * and "on Monday" give "Delivered on Monday"; in other groups the message stands alone.
   */
  dataGroup: string;
  onPress: (order: OrderCardData) => void;
}

function OrderCard({ order, dataGroup, onPress }: CardProps) {
  const description = descriptionOf(order, dataGroup);
  const number = leftToRight(order.orderNr);
  return (
    <Touchable
      accessibilityLabel={`${I18n.t("order_id")} ${number}. ${description}`}
      onPress={() => onPress(order)}
      style={styles.card}
    >
      <View style={styles.cardHead}>
        <Text allowFontScaling style={styles.orderNumber}>
          {I18n.t("order_id")} <Text style={styles.semibold}>{number}</Text>
        </Text>
        {order.type === "dartex" ? (
          <Image source={ThemeManager.images.dartex()} resizeMode="contain" style={styles.express} />
        ) : null}
      </View>
      <OrderTiles items={order.items} />
      {description ? (
        <Text allowFontScaling style={styles.description}>
          {description}
        </Text>
      ) : null}
    </Touchable>
  );
}

interface TilesProps {
  items: readonly OrderItemData[] | undefined;
  /**
   * Widens tiles and pictures from 96 to 128 and lets the strip run over the page's side padding.
   */
  isLarge?: boolean;
}

/**
 * Tiles are keyed by their position, which is enough as they hold no state. A missing quantity
 * counts as 1, and the badge shows from 2 upwards, so a single item has none.
 */
export function OrderTiles({ items, isLarge = false }: TilesProps) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={isLarge && styles.toTheEdges}
      contentContainerStyle={styles.tiles}
    >
      {present(items).map(({ imageKey, quantity = 1, brand, title }, index) => (
        <View key={index} style={[styles.tile, isLarge && styles.largeTile]}>
          <ImageCDN
            imageKey={imageKey}
            resizeMode="contain"
            style={[styles.picture, isLarge && styles.largePicture]}
          />
          {quantity > 1 ? (
            <Text style={styles.quantity}>
              x<Text style={styles.bold}>{quantity}</Text>
            </Text>
          ) : null}
          <Text numberOfLines={1} style={styles.brand}>
            {brand}
          </Text>
          <Text numberOfLines={2} style={styles.itemTitle}>
            {title}
          </Text>
        </View>
      ))}
    </ScrollView>
  );
}
