import type { ReactElement } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { Loader } from "../kit/Loader";
import { OptimizedFlatList } from "../kit/OptimizedFlatList";
import { StyleSheet } from "../theme/StyleSheet";
import { ThemeManager } from "../theme/ThemeManager";
import { present } from "../utils/present";

interface Props<Entry> {
  entries: readonly (Entry | null)[] | null | undefined;
  /** Draws a row; every second one stands on a ground of its own. */
  renderEntry: (entry: Entry, ground: StyleProp<ViewStyle>) => ReactElement;
  /** A further page is on its way. */
  isLoading?: boolean;
  onEndReached?: () => void;
}

/** The frame of the wallet's lists. Without entries it draws nothing. */
export function WalletList<Entry>({ entries, renderEntry, isLoading, onEndReached }: Props<Entry>) {
  const shown = present(entries);
  if (shown.length === 0) return null;
  return (
    <OptimizedFlatList
      data={shown}
      offsetHeader="none"
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item, index }) => renderEntry(item, index % 2 === 1 ? styles.second : undefined)}
      initialVisibleItems={6}
      initialItemHeight={ThemeManager.metrics.screenHeight() / 4}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
      extraData={isLoading}
      onEndReached={onEndReached}
      ListFooterComponent={isLoading ? <Loader style={styles.loader} /> : null}
    />
  );
}

const styles = StyleSheet.create({
  second: { backgroundColor: "#FCFCFD" },
  content: { paddingBottom: 45 },
  loader: { paddingVertical: 12 },
});
