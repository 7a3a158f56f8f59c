/*
 * Draws a year's savings as a horizontal row of bars that works as a radio group. Bars are scaled
 * against the year's largest total, and months not meant for display are left out of the list. The
 * parent owns the selection: a press only reports the month through onSelect, and the new value
 * returns as a prop. When another year arrives, the list jumps so that the selected month is in
 * view.
 */
import { useEffect, useEffectEvent, useRef } from "react";
import { View } from "react-native";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { VirtualList, type VirtualListHandle } from "../../kit/VirtualList";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import type { VIPSavingsPage } from "../TouchpointPages";
import type { VIPSavingsMonth } from "../VIPService";

interface Props extends Pick<VIPSavingsPage, "months" | "maxBarHeight"> {
  year: readonly VIPSavingsMonth[];
  /** From 0 for January. */
  selected: number;
  /**
   * Gets the month counted from 0, like the selected prop, and is not called for the month that is
   * selected already.
   */
  onSelect: (month: number) => void;
}

const GAP = 24;
const LEAST_HEIGHT = 2;

/** Which column is to stand at the edge: two before the selected one, as far as there are some. */
export function firstInView(shown: readonly VIPSavingsMonth[], selected: number): number {
  // The selection counts from 0 and monthNr from 1. With all twelve months shown and July selected
  // (6), monthNr 7 is found at position 6 and the result is 4, so May stands at the edge.
  const position = shown.findIndex(({ monthNr }) => monthNr === selected + 1);
  // The floor covers the first two columns and also a selected month that is not shown: findIndex
  // then gives -1, and -3 becomes 0.
  return Math.max(0, position - 2);
}

/** What each month of a year has saved. */
export function SavingsGraph({ year, selected, onSelect, months = [], maxBarHeight = 100 }: Props) {
  // A missing total counts as 0, since a single undefined would turn the maximum into NaN and
  // spoil the height of each bar. Months that are not displayed take part in the scale as well.
  const largest = Math.max(...year.map(({ total = 0 }) => total));
  const shown = year.filter(({ shouldDisplay }) => shouldDisplay);
  // Five columns, each with its gap, fill the screen's width less one gap. At a width of 384 that
  // is (384 - 24) / 5 - 24 = 48 for a column.
  const width = (ThemeManager.metrics.screenWidth() - GAP) / 5 - GAP;
  const { zarnGrey3 } = ThemeManager.colors;
  const list = useRef<VirtualListHandle>(null);
  // An effect event reads the current columns and selection when it is called, so the effect below
  // can depend on the year alone.
  const scroll = useEffectEvent(() =>
    list.current?.scrollToIndex({ index: firstInView(shown, selected), animated: false }),
  );
  // A month that is pressed is in view already.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each year
  useEffect(() => {
    // An empty list has no index 0 to scroll to.
    if (shown.length > 0) scroll();
  }, [year]);
  return (
    <VirtualList
      ref={list}
      horizontal
      accessibilityRole="radiogroup"
      showsHorizontalScrollIndicator={false}
      data={shown}
      keyExtractor={({ monthNr }) => String(monthNr)}
      contentContainerStyle={styles.graph}
      renderItem={({ item: { monthNr = 1, total = 0 }, index }) => {
        const isSelected = monthNr - 1 === selected;
        // With a largest total of 200 and a maximum height of 100, a total of 50 gives 25, and a
        // total of 1 gives 0.5, which is raised to 2 so that the bar stays visible. A year without
        // savings skips the division, as 0 / 0 would give NaN.
        const height = largest > 0 ? Math.max(LEAST_HEIGHT, (total / largest) * maxBarHeight) : LEAST_HEIGHT;
        // The names are listed from January at index 0, hence the step down from monthNr.
        const label = months[monthNr - 1];
        return (
          <Touchable
            accessibilityLabel={[label, total].join(": ")}
            accessibilityRole="radio"
            aria-checked={isSelected}
            onPress={isSelected ? undefined : () => onSelect(monthNr - 1)}
            style={[
              styles.column,
              { width, minHeight: maxBarHeight + 52, marginEnd: index < shown.length - 1 ? GAP : 0 },
            ]}
          >
            <Text style={[styles.total, isSelected && styles.selectedTotal]}>{total}</Text>
            <View style={[styles.bar, { height, backgroundColor: isSelected ? "#1C1C1B" : zarnGrey3() }]} />
            <Text style={styles.month}>{label}</Text>
          </Touchable>
        );
      }}
    />
  );
}

const styles = StyleSheet.create({
  graph: { paddingHorizontal: "$edgeSpacing" },
  column: { alignItems: "center", justifyContent: "flex-end", gap: 4 },
  total: { fontSize: 13, color: "$zarnGrey1" },
  selectedTotal: { fontWeight: "bold", color: "#1C1C1B" },
  bar: { alignSelf: "stretch", borderTopStartRadius: 4, borderTopEndRadius: 4 },
  month: { fontSize: 12, lineHeight: 18 },
});
