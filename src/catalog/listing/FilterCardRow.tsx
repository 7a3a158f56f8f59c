/*
 * Puts a filter card between the tiles of a listing and links it to the listing's shared content
 * and tracker. The content supplies the current search and takes the changed one, while the
 * tracker hears of the card being shown and clicked.
 */
import { memo, useEffect, useSyncExternalStore } from "react";
import { MidRollFilter } from "../filters/MidRollFilter";
import type { ListingFrame } from "./ListingRow";
import type { FilterRow } from "./listingRows";

interface Props {
  row: FilterRow;
  /** Its place in the list. */
  index: number;
  frame: ListingFrame;
}

/** A filter between the tiles, for customers who are shown any. */
export const FilterCardRow = memo(function FilterCardRow({ row, index, frame }: Props) {
  const { content, tracker, abTests } = frame;
  // This follows the pending search too, so the card shows a new choice before its answer comes.
  const search = useSyncExternalStore(content.subscribe, content.chosenSearch);
  const isShown = abTests.mid_roll_filters?.config?.enabled === 1;
  // The effect stands before the early return because hooks must run in the same order on each
  // render.
  useEffect(() => {
    if (isShown) tracker.trackCard(row, index);
  }, [isShown, tracker, row, index]);
  if (!isShown) return null;
  // The final true of getCatalogData marks a change from a card: the list does not scroll to its
  // top, and a failure shows an error.
  return (
    <MidRollFilter
      filterInfo={row.filterInfo}
      viewAllData={row.viewAllData}
      search={search}
      navigator={frame.navigator}
      canonicalUrl={frame.canonicalUrl}
      togglePageScrolling={content.togglePageScrolling}
      onFilter={(changed, done) => void content.getCatalogData(changed, done, true)}
      onTrackViewAll={() => tracker.trackCardClick("mfilter_view_all_click", row)}
      onTrackApplyFilter={(filter_values, mfilter_pn = "plp") =>
        tracker.trackCardClick("mfilter_click", row, { filter_values, mfilter_pn })
      }
    />
  );
});
