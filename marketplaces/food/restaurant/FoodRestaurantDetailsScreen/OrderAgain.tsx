/*
 * Shows the customer's past orders here as cards that scroll sideways, each with a button that
 * opens the reorder screen. A tap goes through the page's `inTurn`, and when its turn comes
 * `showReorderScreen` reads the page's state and opens the modal. The modal gets that state as it
 * is then, together with `inTurn` itself and the callbacks that tell the page of a changed or
 * expired basket.
 */
import { View } from "react-native";
import { formatDate } from "../../../../src/i18n/formatDate";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { HorizontalScrollView } from "../../../../src/kit/HorizontalScrollView";
import { Price } from "../../../../src/kit/Price";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { present } from "../../../../src/utils/present";
import type { FoodPastOrderData } from "../../FoodPastOrderData";
import type { RestaurantPage } from "../RestaurantPage";

/**
 * Has to be called in turn: it reads the state at the moment of the call, and outside a turn it
 * could hand over a session code or items that a running load is about to replace.
 */
function showReorderScreen(page: RestaurantPage, order: FoodPastOrderData): void {
  const { restaurant, menuItemsMap, sessionCode, checkoutSessionData } = page.state;
  // Nobody waits for this promise, so the turn ends once the modal has been asked for. The modal
  // queues its own work on the same `inTurn`, which would otherwise stand behind this turn.
  void page.opener.showModal({
    screen: "zarn.FoodReorderScreen",
    passProps: {
      order,
      menuItemsMap,
      sessionCode,
      inTurn: page.inTurn,
      sessionItems: checkoutSessionData.items,
      restaurant,
      outletCode: page.visit.outletCode,
      deliveryType: restaurant.deliveryType,
      scheduleAt: restaurant.scheduleAt,
      onSessionExpire: page.onSessionExpire,
      onUpdateSessionSuccess: page.onUpdateSession,
    },
  });
}

function PastOrder({ order, onPress }: { order: FoodPastOrderData; onPress: () => void }) {
  const { title, orderTotal, placedAt } = order;
  // The title counts as the first entry, and the line below it tells how many come on top: three
  // entries give "+" and the text for 2, a single one gives no line. An empty list comes to -1,
  // which hides the line too.
  const others = present(order.items).length - 1;
  return (
    <View style={styles.card}>
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.name}>
          {title}
        </Text>
        {others > 0 ? <Text style={styles.line}>+ {I18n.t("item", { count: others })}</Text> : null}
        <View style={styles.facts}>
          <Price price={orderTotal} isCompact style={styles.total} />
          <View style={styles.separator} />
          <Text style={styles.line}>{formatDate(placedAt, "DD MMM YY")}</Text>
        </View>
      </View>
      <Button
        title={I18n.t("food_order_again_item_button")}
        accessibilityLabel={`${I18n.t("food_order_again_item_button")}: ${title ?? ""}`}
        onPress={onPress}
        style={styles.button}
        textStyle={styles.buttonText}
      />
    </View>
  );
}

/** What the customer had here before. */
export function OrderAgain({ page, orders }: { page: RestaurantPage; orders: readonly FoodPastOrderData[] }) {
  // Without orders the heading goes as well.
  if (orders.length === 0) return null;
  // A tap during a refresh waits for it to end, and the modal then opens with the state it left
  // behind.
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={styles.title}>
        {I18n.t("food_order_again")}
      </Text>
      <HorizontalScrollView
        data={orders}
        keyExtractor={(_order, index) => String(index)}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => (
          <PastOrder order={item} onPress={() => page.inTurn(async () => showReorderScreen(page, item))} />
        )}
      />
    </View>
  );
}

/**
 * Each card has an end margin of 12, the last one too. The list's end padding is therefore 12 less
 * than the edge spacing, so that the last card stops right at the edge. Whoever changes
 * `marginEnd` in `card` has to change `list` with it.
 */
const styles = StyleSheet.create({
  section: { paddingVertical: 14 },
  title: {
    marginBottom: 12,
    paddingHorizontal: "$edgeSpacing",
    fontSize: 18,
    fontWeight: "bold",
    color: "$foodChineseBlack",
  },
  list: { paddingStart: "$edgeSpacing", paddingEnd: "$edgeSpacing - 12" },
  card: {
    width: 270,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    marginEnd: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: "$foodBrightGray",
    borderRadius: 12,
  },
  texts: { flex: 1, gap: 3 },
  name: { fontSize: 14, fontWeight: "600", color: "$foodChineseBlack" },
  line: { fontSize: 12, color: "$foodSlateGray" },
  facts: { flexDirection: "row", alignItems: "center" },
  total: { fontSize: 12, fontWeight: "600", color: "$foodChineseBlack" },
  separator: { width: 1, height: 10, marginHorizontal: 6, backgroundColor: "$foodSlateGray" },
  button: {
    height: 34,
    justifyContent: "center",
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: "$accentColor",
    borderRadius: 17,
  },
  buttonText: { fontSize: 13, fontWeight: "bold", color: "$accentColor" },
});
