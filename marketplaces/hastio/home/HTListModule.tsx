/*
 * Turns the stores, orders or products of one widget into cards and lays them out in a row or a
 * column. `HTListModule` looks up the builder for its `type` in `cardsOf`, which returns pairs of
 * a key and a `draw` function; from there on the layout needn't know what kind of card it holds.
 * The basket's members come in as optional props and are only passed on to the cards that use
 * them.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { HorizontalScrollView } from "../../../src/kit/HorizontalScrollView";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import type { HTBasketHook } from "../basket/useHTBasket";
import type { HTProductData } from "../catalog/HTProductData";
import type { HTStoreData } from "../catalog/HTStoreData";
import type { HTWidgetData } from "../catalog/HTWidgetData";
import { HTListModuleCardType } from "../codes";
import { HTRecentOrderCard } from "../orders/HTRecentOrderCard";
import { HTProductCardRegular } from "../product/HTProductCardRegular";
import { HTProductCardSmall } from "../product/HTProductCardSmall";
import { HTNewStoreCard, HTStoreCard, HTStoreCardMini } from "../stores";
import { HTSpacing } from "../theme/tokens";

/**
 * The basket hook's members are partial because lists of stores make no use of them.
 */
export interface HTListModuleProps extends Partial<HTBasketHook> {
  type: HTListModuleCardType;
  data: HTWidgetData;
  navigator: ScreenNavigator;
  horizontal?: boolean;
  /** Of products to choose from. */
  onProductSelect?: (product: HTProductData) => void;
  /**
   * Compared by product code, so it needn't be the same object as the one in the list.
   */
  selectedProduct?: HTProductData;
  showQty?: boolean;
  /** Of products that are in no basket. */
  currencyCode?: string;
}

/**
 * Taken apart so that the plain names can serve as computed keys in `cardsOf`.
 */
const {
  ShortStoreCard,
  MiniStoreCard,
  RegularStoreCard,
  NewStoreCard,
  RecentOrderCard,
  ProductCardSmall,
  ProductCardSlim,
  ProductCardRegular,
  ProductCardSelectable,
} = HTListModuleCardType;

interface Card {
  key: string;
  /**
   * A function and not a finished element, so a card is made only when the layout asks for it.
   */
  draw: () => ReactNode;
}

/**
 * The four kinds of store card differ only in the `draw` that they hand in; it is wrapped here so
 * that it already knows its store. Without stores the list is empty.
 */
function storeCards(
  { data, navigator }: HTListModuleProps,
  draw: (store: HTStoreData, navigator: ScreenNavigator) => ReactNode,
): Card[] {
  const { stores = [] } = data;
  return stores.map((store) => ({ key: store.storeCode, draw: () => draw(store, navigator) }));
}

/**
 * Shared by three card types that differ only in `variant`. Missing products give an empty list.
 */
function productCards(props: HTListModuleProps, variant: "regular" | "slim" | "selectable"): Card[] {
  const { data, navigator, onProductSelect, selectedProduct, showQty, currencyCode } = props;
  const { basket, isLoading, incrementItemQty, decrementItemQty } = props;
  return (data.products ?? []).map((product) => ({
    key: product.productCode,
    // With nothing selected, the optional chain yields undefined, which equals no product's code,
    // so no card is marked.
    draw: () => (
      <HTProductCardRegular
        {...{ product, navigator, variant, showQty, basket, isLoading, incrementItemQty, decrementItemQty }}
        isSelected={selectedProduct?.productCode === product.productCode}
        onSelect={onProductSelect}
        currencyCode={currencyCode}
      />
    ),
  }));
}

/**
 * The `Record` covers every card type: one added to the codes won't compile until it has a builder
 * here.
 */
const cardsOf: Record<HTListModuleCardType, (props: HTListModuleProps) => Card[]> = {
  [RegularStoreCard]: (props) =>
    storeCards(props, (store, navigator) => <HTStoreCard full {...{ store, navigator }} />),
  [ShortStoreCard]: (props) =>
    storeCards(props, (store, navigator) => <HTStoreCard {...{ store, navigator }} />),
  [MiniStoreCard]: (props) =>
    storeCards(props, (store, navigator) => <HTStoreCardMini {...{ store, navigator }} />),
  [NewStoreCard]: (props) =>
    storeCards(props, (store, navigator) => <HTNewStoreCard {...{ store, navigator }} />),
  // Of the basket's members this card needs only `reOrder`, which stays undefined if the caller
  // passed none.
  [RecentOrderCard]: ({ data, navigator, reOrder }) =>
    (data.orders ?? []).map((order) => ({
      key: order.orderNr,
      draw: () => <HTRecentOrderCard {...{ order, navigator, reOrder }} />,
    })),
  [ProductCardSmall]: ({ data }) =>
    (data.products ?? []).map(({ productCode }) => ({
      key: productCode,
      draw: () => <HTProductCardSmall />,
    })),
  [ProductCardRegular]: (props) => productCards(props, "regular"),
  [ProductCardSlim]: (props) => productCards(props, "slim"),
  [ProductCardSelectable]: (props) => productCards(props, "selectable"),
};

/** Cards of one kind, in a row or one below another. */
export function HTListModule(props: HTListModuleProps) {
  const cards = cardsOf[props.type](props);
  // Nothing at all is drawn for an empty widget, not even the column with its padding.
  if (cards.length === 0) return null;
  if (!props.horizontal) {
    return (
      <View style={styles.column}>
        {cards.map(({ key, draw }) => (
          <View key={key}>{draw()}</View>
        ))}
      </View>
    );
  }
  // The spacing sits on the cards: each has a margin at its end, and the first one also at its
  // start. Start and end follow the reading direction, so the row also works from right to left.
  return (
    <HorizontalScrollView
      data={cards}
      keyExtractor={({ key }) => key}
      renderItem={({ item, index }) => (
        <View style={[styles.card, index === 0 && styles.first]}>{item.draw()}</View>
      )}
    />
  );
}

/**
 * Shared by both layouts, so a row and a column begin at the same distance from the screen's edge.
 */
const edge = HTSpacing.level6;

const styles = StyleSheet.create({
  column: { gap: HTSpacing.level4, paddingHorizontal: edge },
  card: { marginEnd: HTSpacing.level5 },
  first: { marginStart: edge },
});
