/*
 * Draws a page from the server's widgets as one scrolling list. The widgets pass through rowsOf,
 * which splits or drops some, then through a filter on rowWidgets, and what remains becomes the
 * list's data. Each row's component comes from the same map and gets the widget as data beside the
 * surroundings, inside an error boundary of its own. Scroll events go to a position provider that
 * reports leaving and reaching the top.
 */
import { type ReactElement, useEffectEvent, useMemo, useState } from "react";
import { ErrorBoundary } from "../../../src/kit/ErrorBoundary";
import { FlatList } from "../../../src/kit/FlatList";
import { Loader } from "../../../src/kit/Loader";
import { ScrollPositionProvider } from "../../../src/kit/ScrollPositionProvider";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { useSame } from "../../../src/utils/useSame";
import type { HTWidgetData } from "../catalog/HTWidgetData";
import { HTLoader } from "../kit/HTLoader";
import { DeviceHeight, HTColors, HTSpacing } from "../theme/tokens";
import { rowsOf } from "./rowsOf";
import { type RowSurroundings, rowWidgets } from "./rowWidgets";

export interface HTModuleWrapperProps extends RowSurroundings {
  modules?: readonly HTWidgetData[];
  loadMore?: () => void;
  onReload?: () => void;
  isDataLoading?: boolean;
  /** Called with true when the customer leaves the top of the page. */
  onSwitcherBottomBarHidden?: (isHidden: boolean) => void;
  /** Instead of the rows, where there are none. */
  emptyView?: ReactElement;
  /** Below all rows. */
  footer?: ReactElement;
}

/** The rows of a page as the server describes them. What it names and the app doesn't know is left out. */
export function HTModuleWrapper(props: HTModuleWrapperProps) {
  const {
    modules,
    loadMore,
    onReload,
    isDataLoading,
    onSwitcherBottomBarHidden,
    emptyView,
    footer,
    ...rest
  } = props;
  // Unknown types are dropped before the rows are counted, not while drawing, so a page made only
  // of them still gets its loader or emptyView.
  const rows = useMemo(() => rowsOf(modules ?? []).filter(({ type }) => rowWidgets.has(type)), [modules]);
  // The rest object is built anew on each render, while a list's extraData should change only when
  // rows must be drawn again; hence the way through useSame.
  const surroundings = useSame(rest);
  const hideBar = useEffectEvent((isHidden: boolean) => onSwitcherBottomBarHidden?.(isHidden));
  // Made once per mounted page. Its callbacks keep calling hideBar, which reads the latest
  // onSwitcherBottomBarHidden, so a changed prop needs no new provider.
  const [position] = useState(
    () => new ScrollPositionProvider({ onEnterTop: () => hideBar(false), onExitTop: () => hideBar(true) }),
  );
  // Only a load with no rows takes the whole place. With rows on hand they stay, and the small
  // loader stands in for the footer.
  if (isDataLoading && rows.length === 0) return <HTLoader style={styles.loader} />;

  // Keys begin with the index because the rows split from one store list share a widgetCode: the
  // third row, with code x and store noor, is "2 x noor".
  return (
    <FlatList
      offsetHeader="none"
      data={rows}
      extraData={surroundings}
      keyExtractor={({ widgetCode, stores }, index) =>
        `${index} ${widgetCode ?? ""} ${stores?.[0]?.storeCode ?? ""}`
      }
      renderItem={({ item }) => {
        // The filter has already removed types without a component; the check remains because
        // Map.get may return undefined.
        const Row = rowWidgets.get(item.type);
        return Row ? (
          <ErrorBoundary>
            <Row {...surroundings} data={item} />
          </ErrorBoundary>
        ) : null;
      }}
      ListEmptyComponent={emptyView}
      ListFooterComponent={isDataLoading ? <Loader style={styles.more} color={HTColors.primary} /> : footer}
      onEndReached={loadMore}
      onRefresh={onReload}
      onScroll={position.onScroll}
      scrollEventThrottle={16}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    />
  );
}

const styles = StyleSheet.create({
  loader: { flexGrow: 0, flexBasis: DeviceHeight / 2 },
  more: { padding: HTSpacing.level8 },
});
