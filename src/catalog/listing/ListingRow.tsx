/*
 * Draws one row of product tiles, with a page module above it where the list supplies one. What
 * the tiles have in common travels in a single frame object, so memoized rows and tiles can skip a
 * redraw while that object stays the same. Visibility goes the other way: the list calls the
 * handle of the row, which passes the news to the module and has the tracker report the tiles.
 */
import { memo, type Ref, useImperativeHandle, useMemo, useRef } from "react";
import { View } from "react-native";
import { Recommendation } from "../../analytics/Recommendation";
import type { CmsModuleItem } from "../../cms/CmsPage";
import { Module } from "../../cms/Module";
import type { PageContext } from "../../cms/moduleTable";
import { ProductBox } from "../../kit/ProductBox";
import type { ViewableRow } from "../../kit/ViewableItemsHandler";
import type { AbTest } from "../../marketplace/WhoamiData";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import type { ListingContent } from "./ListingContent";
import type { ListingTracker } from "./ListingTracker";
import { getFinalProductIndex, type Tile, type TileRow } from "./listingRows";

/** What all tiles of a listing share, until it shows something else. */
export interface ListingFrame {
  navigator: ScreenNavigator;
  canonicalUrl?: string;
  storeCode?: string;
  hitId: string;
  content: ListingContent;
  tracker: ListingTracker;
  abTests: Readonly<Record<string, AbTest>>;
  isLayoutList: boolean;
  /**
   * Tiles in a full row. Positions are worked out from it, so it must be the number the rows were
   * cut with.
   */
  perRow: number;
}

interface Props {
  ref?: Ref<ViewableRow>;
  row: TileRow;
  frame: ListingFrame;
  /** A page module at the top of the row, and its page. */
  inline?: CmsModuleItem;
  page?: PageContext;
}

/** Tiles side by side. The row counts as seen with all of them. */
export const ListingRow = memo(function ListingRow({ ref, row, frame, inline, page }: Props) {
  const { content, tracker, isLayoutList, perRow } = frame;
  const { rowData, rowIndex } = row;
  // Stays null in a row without a module, hence the optional calls in the handle.
  const module = useRef<ViewableRow>(null);
  // The handle is made anew with the tracker, row or perRow, so a call to it reports the tiles now
  // drawn and not those of an earlier row.
  useImperativeHandle(
    ref,
    () => ({
      onViewableChanged: (isViewable) => module.current?.onViewableChanged?.(isViewable),
      onTrackingChange: (isTrackable) => {
        module.current?.onTrackingChange?.(isTrackable);
        if (isTrackable) tracker.trackTiles(row, perRow);
      },
    }),
    [tracker, row, perRow],
  );
  return (
    <View>
      {inline && page ? (
        <Module
          {...page}
          ref={module}
          item={inline}
          index={rowIndex}
          analytics={content.analyticsAt(rowIndex * perRow)}
        />
      ) : null}
      <View style={isLayoutList ? styles.line : [styles.row, gridSpacing(perRow)]}>
        {rowData.map((item, place) => (
          <ListingTile
            key={place}
            item={item}
            index={getFinalProductIndex(rowIndex, place, perRow)}
            frame={frame}
          />
        ))}
      </View>
    </View>
  );
});

/** What the tiles leave of the screen's width stands between and beside them. */
function gridSpacing(perRow: number) {
  const { screenWidth, productBoxVerticalWidth } = ThemeManager.metrics;
  // Two tiles have three gaps: on a screen 390 wide with tiles of 180, (390 - 360) / 3 gives 10.
  // Tiles wider than the screen together would give a negative gap, which is held at 0.
  const gap = Math.max(0, (screenWidth() - perRow * productBoxVerticalWidth()) / (perRow + 1));
  return { columnGap: gap, paddingHorizontal: gap };
}

const { PAGE_CATALOG } = Recommendation.EVENTS;

const ListingTile = memo(function ListingTile(props: { item: Tile; index: number; frame: ListingFrame }) {
  const { item, index, frame } = props;
  const { canonicalUrl, hitId, content } = frame;
  const parentContext = useMemo(
    () => ({
      canonicalUrl,
      previousHitId: `catalog:${hitId}`,
      previousPosition: { ix: index },
      productIndex: index,
      plx: PAGE_CATALOG,
      hitId,
    }),
    [canonicalUrl, hitId, index],
  );
  // The index counts from 1 while analyticsAt counts from 0, so it is given one less. The tile
  // made of mpHits is known by being the very object in the state, not by its content.
  return (
    <ProductBox
      item={item}
      horizontal={frame.isLayoutList}
      navigator={frame.navigator}
      parentContext={parentContext}
      storeCode={frame.storeCode}
      analytics={content.analyticsAt(index - 1)}
      isPLP
      abTests={frame.abTests}
      isCrossMPBox={item === content.state.mpHits}
    />
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: "row", marginBottom: 20 },
  line: { marginBottom: 4, paddingHorizontal: "$edgeSpacing" },
});
