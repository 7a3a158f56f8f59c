import { useEffect, useRef } from "react";
import type { CmsModuleItem } from "../../../../src/cms/CmsPage";
import { Module } from "../../../../src/cms/Module";
import type { ViewableRow } from "../../../../src/kit/ViewableItemsHandler";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { useSameEntries } from "../../../../src/utils/useSameEntries";

interface Props {
  navigator: ScreenNavigator;
  item: CmsModuleItem;
}

/** What the quick shop could bring in the meantime. */
export function InstantCarousel({ navigator, item }: Props) {
  const row = useRef<ViewableRow>(null);
  // Each answer brings the row anew, and its products are asked for only once.
  const [sameItem = item] = useSameEntries([item]);
  useEffect(() => {
    row.current?.onViewableChanged?.(true);
    row.current?.onTrackingChange?.(true);
  }, []);
  return (
    <Module
      ref={row}
      item={sameItem}
      index={0}
      canonicalUrl="/food/tracking"
      navigator={navigator}
      isActiveScreen={navigator.screenIsCurrentlyVisible()}
    />
  );
}
