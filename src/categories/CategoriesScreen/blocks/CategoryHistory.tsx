/*
 * Joins the recent addresses with the menu's links, both from the store, and draws the result with
 * the ordinary grid under a title and a clear button. A press in that grid updates the same list,
 * so the block reorders itself.
 */
import { useMemo } from "react";
import { View } from "react-native";
import { I18n } from "../../../i18n/I18n";
import { Button } from "../../../kit/Button";
import { Text } from "../../../kit/Text";
import { useAppDispatch, useAppSelector } from "../../../store/AppHooks";
import { CategoriesActions } from "../../CategoriesActions";
import { CategoriesUtil } from "../../CategoriesUtil";
import { styles } from "../styles";
import type { BlockProps } from "./BlockProps";
import { Category } from "./Category";

/** The categories that the customer visited last. */
export function CategoryHistory({ category, ...rest }: BlockProps) {
  const dispatch = useAppDispatch();
  const recentCategories = useAppSelector(({ categories }) => categories.recentCategories);
  const categoriesMap = useAppSelector(({ categories }) => categories.categoriesMap);
  // The copy keeps the block's own type, which gives three columns and lets presses here count as
  // visits too.
  const visited = useMemo(() => {
    const items = CategoriesUtil.getCategoriesFromUrls(recentCategories, categoriesMap);
    return { ...category, items };
  }, [category, recentCategories, categoriesMap]);

  // Both copies have to go: with the store alone cleared, the next mount of the screen would read
  // the old list back from storage.
  const clear = () => {
    CategoriesUtil.clearRecentCategories();
    dispatch(CategoriesActions.clearRecentCategories());
  };
  if (visited.items.length === 0 || !category.name) return null;
  return (
    <View>
      <View style={styles.header}>
        <Text accessibilityRole="header" style={styles.headerText}>
          {category.name}
        </Text>
        <Button
          title={I18n.t("clear")}
          onPress={clear}
          style={styles.headerButton}
          textStyle={styles.headerAction}
        />
      </View>
      <Category {...rest} category={visited} />
    </View>
  );
}
