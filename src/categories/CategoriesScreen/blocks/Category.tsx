/*
 * Draws the links of a block as rows of tiles and handles their presses. A press first puts the
 * address in front of the recent categories, in storage and in the store, and then opens the link.
 */
import { useCallback } from "react";
import { View } from "react-native";
import { useStore } from "react-redux";
import type { AppState } from "../../../store/AppState";
import { CategoryTypes } from "../../../store/statuses";
import { present } from "../../../utils/present";
import { CategoriesActions } from "../../CategoriesActions";
import { CategoriesUtil } from "../../CategoriesUtil";
import type { CategoryLink } from "../../CategoryMenuData";
import { styles } from "../styles";
import type { BlockProps } from "./BlockProps";
import { CategoryItem } from "./CategoryItem";
import { openLink } from "./openLink";
import { tileLayout } from "./tileLayout";

/** A grid of links. Those that are followed are remembered, but for the wide ones, which are banners. */
export function Category({ category, menuName, navigator }: BlockProps) {
  const { type } = category;
  // The store is read at the moment of the press and not subscribed to. So a change of the history
  // doesn't alter the callback below, and the memoized tiles needn't render again for it.
  const store = useStore<AppState>();
  const open = useCallback(
    ({ url = "", name }: CategoryLink) => {
      if (type !== CategoryTypes.COLUMN_1) {
        const { recentCategories, categoriesMap } = store.getState().categories;
        const change = (urls: readonly string[]) =>
          void store.dispatch(CategoriesActions.setRecentCategories(urls));
        CategoriesUtil.setRecentCategories(recentCategories, url, change, categoriesMap);
      }
      openLink({ navigator, url, name, menuName });
    },
    [store, navigator, type, menuName],
  );

  // The gaps go by the position among the items that are left after present, so missing entries
  // don't upset the row ends.
  const { width, spacing } = tileLayout(type);
  const items = present(category.items);
  if (items.length === 0) return null;
  return (
    <View style={styles.tiles}>
      {items.map((item, index) => (
        <CategoryItem
          key={`${item.url}-${index}`}
          item={item}
          width={width}
          spacing={spacing(index)}
          onPress={open}
        />
      ))}
    </View>
  );
}
