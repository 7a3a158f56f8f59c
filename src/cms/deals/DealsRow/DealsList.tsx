/*
 * Lays columns of cards out in a sideways list that remembers its place, with an indicator below
 * when the columns are wider than the screen. Each scroll event feeds both the kept place and the
 * indicator.
 */
import { type ComponentType, memo, useRef } from "react";
import { Animated, View } from "react-native";
import { OptimizedFlatList } from "../../../kit/OptimizedFlatList";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import { scrolledBy, useKeptPlace } from "../../useKeptPlace";
import type { DealCardProps, DealsItem } from "../deals";
import { ScrollIndicator } from "./ScrollIndicator";

export interface DealsListProps<Deal> extends Omit<DealCardProps<Deal>, "deal"> {
  data: DealsItem;
  /**
   * The outer array runs sideways; each inner one is stacked from top to bottom.
   */
  columns: readonly (readonly Deal[])[];
  Card: ComponentType<DealCardProps<Deal>>;
  cardWidth: number;
}

const GAP = 12;

function List<Deal>({ data, columns, Card, cardWidth, ...page }: DealsListProps<Deal>) {
  // onScroll is taken out of the spread because the list's own handler has to call it and move the
  // indicator too.
  const { onScroll, ...place } = useKeptPlace(data);
  // An animated value held in a ref moves the thumb without drawing the list again.
  const scrolled = useRef(new Animated.Value(0)).current;
  const parentContext = { ...page.parentContext, widgetName: data.name };
  // What does not fit on the screen: ten columns of 144 take 12 + 10 × 156 = 1572, so a screen of
  // 390 hides 1182.
  const hidden = GAP + columns.length * (cardWidth + GAP) - ThemeManager.metrics.screenWidth();
  return (
    <>
      <OptimizedFlatList
        {...place}
        horizontal
        data={columns}
        keyExtractor={(_column, index) => String(index)}
        renderItem={({ item: column }) => (
          <View style={{ width: cardWidth }}>
            {column.map((deal, index) => (
              <View key={index} style={styles.slot}>
                <Card {...page} parentContext={parentContext} deal={deal} />
              </View>
            ))}
          </View>
        )}
        ItemSeparatorComponent={Gap}
        initialItemWidth={cardWidth + GAP}
        showsHorizontalScrollIndicator={false}
        style={styles.scroller}
        contentContainerStyle={styles.content}
        onScroll={(event) => {
          onScroll(event);
          scrolled.setValue(scrolledBy(event));
        }}
      />
      {hidden > 0 ? <ScrollIndicator scrolled={scrolled} length={hidden} /> : null}
    </>
  );
}

/** Columns of deals side by side. Draws nothing again when its row comes on the screen or is reported. */
export const DealsList = memo(List) as typeof List;

const Gap = () => <View style={styles.gap} />;

/**
 * The gap's padding of 6 on either side makes up the 12 counted above.
 */
const styles = StyleSheet.create({
  scroller: { marginTop: 12 },
  content: { paddingHorizontal: GAP },
  gap: { padding: GAP / 2 },
  slot: { marginBottom: 12 },
});
