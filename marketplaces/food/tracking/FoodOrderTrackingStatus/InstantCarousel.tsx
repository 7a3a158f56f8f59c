import { useEffect, useRef } from "react";
import type { CmsModuleItem } from "../../../../src/cms/CmsPage";
import { Module } from "../../../../src/cms/Module";
import type { ViewableRow } from "../../../../src/kit/ViewableItemsHandler";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";

interface Props {
  navigator: ScreenNavigator;
  item: CmsModuleItem;
}

/** What the quick shop could bring in the meantime. */
export function InstantCarousel({ navigator, item }: Props) {
  const row = useRef<ViewableRow>(null);
  useEffect(() => row.current?.onViewableChanged?.(true), []);
  return (
    <Module
      ref={row}
      item={item}
      index={0}
      canonicalUrl="/food/tracking"
      navigator={navigator}
      isActiveScreen={navigator.screenIsCurrentlyVisible()}
    />
  );
}
