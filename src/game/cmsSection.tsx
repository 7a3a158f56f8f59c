/*
 * Builds a list section from those of a page's rows that belong to one position, and draws each as
 * a module. The modules' refs go into the caller's viewability handler, which must therefore be
 * the one that serves the same list.
 */
import config from "../api/altConfig";
import type { CmsPage } from "../cms/CmsPage";
import { Module } from "../cms/Module";
import { StaticPageUtil } from "../cms/StaticPageUtil";
import { section } from "../kit/CompoundFlatList";
import type { ViewableItemsHandler } from "../kit/ViewableItemsHandler";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";

interface Input {
  navigator: ScreenNavigator;
  /** Tells the rows when they are seen. */
  viewable: ViewableItemsHandler;
  cms?: CmsPage;
  position: "top" | "middle" | "bottom";
}

/** The server's rows at one place of a page of the league. */
export const cmsSection = ({ navigator, viewable, cms, position }: Input) =>
  section({
    data: StaticPageUtil.getFilteredCmsData(cms, position),
    // Refs are stored by the row's index within this section. React calls the ref with null when a
    // row unmounts, which empties its slot.
    renderItem: (item, index) => (
      <Module
        ref={(row) => {
          viewable.itemsRefs[index] = row;
        }}
        navigator={navigator}
        item={item}
        index={index}
        canonicalUrl={config.zurUrl}
        isActiveScreen
        isActiveTab
      />
    ),
  });
