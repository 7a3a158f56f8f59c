import type { FlatListHandle } from "../FlatList";

/** Brings the selected row into view; the last rows only as far as the list reaches. */
export function scrollToSelectedItem(
  list: NonNullable<FlatListHandle["flatListRef"]>,
  place: { position: number; count: number; visible: number },
): void {
  const { position, count, visible } = place;
  if (position >= 0 && count - position > visible) {
    list.scrollToIndex({ index: position, animated: false });
  } else if (position > visible) {
    list.scrollToEnd({ animated: false });
  }
}
