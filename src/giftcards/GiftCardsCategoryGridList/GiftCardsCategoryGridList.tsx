/*
 * Shows categories of gift cards as a grid of three columns, in the order of categoryList, with a
 * tile for all categories where the caller puts viewAll into that list. A press on a category
 * tracks an event and pushes its screen; a press on the other tile slides the search screen up
 * from below. The catalog is not drawn here but travels on to both screens.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { FlatList } from "../../kit/FlatList";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import type { GiftCardCatalog, GiftCardCategory } from "../GiftCardData";

/** The tile that leads to all categories. */
export const viewAll = { type: "view_all" } as const;
type Entry = GiftCardCategory | typeof viewAll;

/** Categories may have a type, too. */
const isViewAll = (entry: Entry): entry is typeof viewAll => "type" in entry && entry.type === viewAll.type;

interface Props {
  navigator: ScreenNavigator;
  giftCardsCatalog: GiftCardCatalog;
  categoryList: readonly Entry[];
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Decides whether the list scrolls by itself, whether it renders its rows lazily, and which
   * event a press is tracked as. Left out, it counts as false.
   */
  isSearch?: boolean;
}

const COLUMNS = 3;

/** Two designs, one peeking out from behind the other, or what the category stands for. */
function CategoryPicture({ category }: { category: GiftCardCategory }) {
  // A missing theme_list counts as an empty one. The pair needs two designs, so with one or none
  // the icon is shown, and designs after the second are ignored.
  const [first, second] = category.theme_list ?? [];
  if (!first || !second) {
    return <Image source={category.icon_url} resizeMode="contain" style={styles.picture} />;
  }
  // Later siblings are painted over earlier ones, so the second design has to come first to lie at
  // the back. A design without an address is left out by itself.
  return (
    <View style={styles.picture}>
      {second.image_url ? <Image source={second.image_url} style={[styles.card, styles.backCard]} /> : null}
      {first.image_url ? <Image source={first.image_url} style={[styles.card, styles.frontCard]} /> : null}
    </View>
  );
}

/** The occasions that there are gift cards for. */
export function GiftCardsCategoryGridList(props: Props) {
  const { navigator, giftCardsCatalog, categoryList, containerStyle, isSearch } = props;

  // The way back is the push reversed: at a screen height of 800 the content moves from 800 to 0
  // in 300 ms, and on return from 0 to 800.
  const openAll = () => {
    const height = ThemeManager.metrics.screenHeight();
    const slide = (from: number, to: number) => ({ content: { translationY: { from, to, duration: 300 } } });
    void navigator.push({
      screen: "zarn.GiftCardsSearchByCategoryScreen",
      passProps: { giftCardsCatalog },
      options: { animations: { push: slide(height, 0), pop: slide(0, height) } },
    });
  };
  const openCategory = (selectedCategory: GiftCardCategory) => {
    AnalyticsZAT.track(isSearch ? "giftcard_search_click" : "giftcard_category_click", {
      name: selectedCategory.category_name,
    });
    void navigator.push({
      screen: "zarn.GiftCardsCategoryScreen",
      passProps: { giftCardsCatalog, selectedCategory },
    });
  };
  // A list that doesn't scroll by itself can't tell which rows are in sight, so outside the search
  // all rows are rendered at once. Names serve as keys and must differ within one list; a category
  // without a name falls back to its index.
  return (
    <FlatList
      data={categoryList}
      numColumns={COLUMNS}
      offsetHeader="none"
      bounces={false}
      // The landing scrolls as a whole.
      scrollEnabled={isSearch === true}
      disableVirtualization={!isSearch}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      keyExtractor={(entry, index) =>
        isViewAll(entry) ? entry.type : (entry.category_name ?? String(index))
      }
      columnWrapperStyle={styles.row}
      contentContainerStyle={containerStyle}
      renderItem={({ item }) =>
        isViewAll(item) ? (
          <Touchable accessibilityLabel={undefined} onPress={openAll} style={styles.tile}>
            <Text style={styles.viewAll}>{I18n.t("gc_view_all_categories")}</Text>
          </Touchable>
        ) : (
          <Touchable accessibilityLabel={undefined} onPress={() => openCategory(item)} style={styles.tile}>
            <CategoryPicture category={item} />
            <Text numberOfLines={2} style={styles.name}>
              {item.category_name}
            </Text>
          </Touchable>
        )
      }
    />
  );
}

/**
 * The 72 in the tile's width is what the row spends on spacing: 2 × 9 of padding and 6 × 9 of
 * margins around three tiles. On a screen 390 wide a tile gets (390 - 72) / 3 = 106, and 3 × 106 +
 * 72 fills the row exactly. Changing COLUMNS or a margin means changing this sum.
 */
const styles = StyleSheet.create({
  row: { marginBottom: 13, paddingHorizontal: 9 },
  tile: {
    width: "($screenWidth - 72) / 3",
    height: 113,
    marginHorizontal: 9,
    paddingHorizontal: 4,
    alignItems: "center",
    justifyContent: "center",
    gap: 6,
    borderRadius: 10,
    backgroundColor: "$lightGrayColor",
  },
  picture: { width: 75, height: 53 },
  card: {
    position: "absolute",
    width: 54,
    height: 33,
    borderRadius: 3,
    boxShadow: "0 1px 3px rgba(0, 0, 0, 0.2)",
  },
  backCard: { top: 4, start: 4, transform: [{ rotate: "-16.75deg" }] },
  frontCard: { bottom: 0, end: 0 },
  name: { textAlign: "center", fontSize: 12, fontWeight: "bold" },
  viewAll: { textAlign: "center", fontSize: 13, fontWeight: "bold", color: "$accentColor" },
});
