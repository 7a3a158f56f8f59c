/*
 * Turns the page of an earlier order into a grid where quantities are chosen, and decides how they
 * get into the cart. The choice is the only state kept here besides the sending flag; items, load
 * and totals are derived from it and the page on each render. Up to the limit the button sends
 * everything at once through useBulkUpdate. Beyond it, the button opens the review screen, which
 * gets the load and the items and does the sending itself.
 */
import { useState } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { FlatList } from "../../../../src/kit/FlatList";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { amountOf } from "../../../../src/utils/amountOf";
import { present } from "../../../../src/utils/present";
import { InstantBuyAgainProduct } from "../../product/InstantBuyAgainProduct";
import { BulkButton } from "../BulkButton";
import type { BuyAgainPage, PreviousOrderItem } from "../BuyAgainPage";
import { exceeds, excessOf, withItems } from "../capacity";
import { useBulkUpdate } from "../useBulkUpdate";

interface Props {
  navigator: ScreenNavigator;
  orderNr: string;
  page: BuyAgainPage;
}

const PER_ROW = 3;

/** A product that was ordered with different choices is there once for each. */
const keyOf = ({ sku, modifiers = [] }: PreviousOrderItem) => [sku, ...modifiers].join(" ");

/**
 * Counts only what is chosen here, not what the cart holds, and rounds to two decimals: 4 breads
 * at 3.1 make 12.4.
 */
const totalOf = (items: readonly PreviousOrderItem[], value: (item: PreviousOrderItem) => number) =>
  Math.round(items.reduce((sum, item) => sum + (item.qtyDesired ?? 0) * value(item), 0) * 100) / 100;

/** The products three to a row, and the button that takes all that is chosen. */
export function BuyAgainItems({ navigator, orderNr, page }: Props) {
  const { maxCartLimits, bulkyCartLimits, ctaText = {}, reviewText } = page;
  // Keyed by keyOf and not by sku, so that a cake with candles and a plain one keep separate
  // numbers. A key that is missing means 0.
  const [chosen, setChosen] = useState<Readonly<Record<string, number>>>({});
  const { isSending, update } = useBulkUpdate(navigator);

  // The number in the cart may arrive as text. It has to be a number before it is added to the
  // choice, or "2" and 1 would join to "21".
  const items = present(page.previousOrderItems).map((item) => ({
    ...item,
    qtyInCart: amountOf(item.qtyInCart),
    qtyDesired: chosen[keyOf(item)] ?? 0,
  }));
  // Four products make two rows, one of 3 and one of 1; the last row isn't filled up.
  const rows = Array.from({ length: Math.ceil(items.length / PER_ROW) }, (_, row) =>
    items.slice(row * PER_ROW, (row + 1) * PER_ROW),
  );
  const held = items.map((item) => ({ item, more: item.qtyInCart }));
  // When the page doesn't say what the whole cart takes up, the products of this order that are in
  // it are summed instead.
  const inCart = page.cartVolumetrics ?? withItems({ volume: 0, weight: 0 }, held);
  const load = withItems(
    inCart,
    items.map((item) => ({ item, more: item.qtyDesired })),
  );
  // The lower hurdle comes first: if there is a limit for bulky carts, passing it is enough to ask
  // for a review. A load that just equals the limit isn't over it, so with a limit of 5, a cart of
  // 2 and 3 more still goes straight in.
  const limit = bulkyCartLimits ?? maxCartLimits;
  const isOver = exceeds(load, limit);
  const event = {
    oid: orderNr,
    total_qty: totalOf(items, () => 1),
    atc_amt: totalOf(items, ({ offerPrice }) => amountOf(offerPrice)),
  };

  // A product that is both chosen and in the cart goes only into orderAgainItems, with both
  // numbers. The two lists must not overlap, or the review would send it twice.
  const review = () => {
    const trackingParams = {
      ...event,
      bo: exceeds(load, bulkyCartLimits),
      vd: excessOf(load.volume, limit?.volume),
      wd: excessOf(load.weight, limit?.weight),
    };
    void oneAtATime(navigator).push({
      screen: "zarn.InstantBuyAgainReviewScreen",
      passProps: {
        currentVolumetrics: load,
        cartLimit: maxCartLimits,
        bulkyCartLimit: bulkyCartLimits,
        reviewText,
        orderAgainItems: items.filter(({ qtyDesired }) => qtyDesired > 0),
        cartItems: items.filter(({ qtyDesired, qtyInCart }) => qtyDesired === 0 && qtyInCart > 0),
        trackingParams,
      },
    });
    AnalyticsZAT.track("buy_again_review_cart_click", trackingParams);
  };
  // The quantities sent are totals for the cart, so what it holds is added: 2 milks and 1 more are
  // sent as 3. Products nobody chose go along with the number they have, even 0. As added, only
  // products that weren't in the cart before are reported.
  const addAll = () =>
    update({
      wanted: items.map((item) => ({ item, qty: item.qtyDesired + item.qtyInCart })),
      added: items
        .filter(({ qtyDesired, qtyInCart }) => qtyDesired > 0 && !qtyInCart)
        .map((item) => ({ item, qty: item.qtyDesired })),
      event,
      onSuccess: () => AnalyticsZAT.track("buy_again_success", event),
    });

  // Label, notice and action of the button all hang on isOver and must change together. A cart
  // that is already over the limit can be reviewed with nothing chosen, which is why the button is
  // locked only below it.
  const title = isOver ? ctaText.overThreshold : ctaText.belowThreshold;
  return (
    <>
      <FlatList
        data={rows}
        extraData={chosen}
        bounces={false}
        offsetHeader="none"
        keyExtractor={([first], index) => (first ? keyOf(first) : String(index))}
        style={styles.list}
        contentContainerStyle={styles.rows}
        renderItem={({ item: row }) => (
          <View style={styles.row}>
            {row.map((product, column) => (
              <InstantBuyAgainProduct
                key={keyOf(product)}
                product={product}
                index={column}
                onSelectQuantity={(_sku, quantity) =>
                  setChosen((latest) => ({ ...latest, [keyOf(product)]: quantity }))
                }
              />
            ))}
          </View>
        )}
      />
      <BulkButton
        title={(title ?? "").toUpperCase()}
        notice={isOver ? ctaText.overThresholdMessage : undefined}
        disabled={event.total_qty === 0 && !isOver}
        isLoading={isSending}
        onPress={isOver ? review : addAll}
      />
    </>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  rows: { paddingVertical: 12, paddingHorizontal: 6 },
  row: { flexDirection: "row" },
});
