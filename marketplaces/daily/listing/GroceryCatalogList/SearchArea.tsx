/*
 * Builds the row above a grocery listing, in one form for the home and one for a listing page.
 * Both combine the button that opens the overlay of categories with a search bar that fills the
 * remaining width. The listing page adds a way back and names the button after the current
 * category, while the home uses a fixed title.
 */
import { View } from "react-native";
import type { CatalogListProps } from "../../../../src/catalog/listing/CatalogList";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { SearchBarButton } from "../../../../src/search/SearchBarButton";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { styles } from "./styles";

interface CategoriesButtonProps {
  navigator: ScreenNavigator;
  title: string;
  /**
   * Gives the title its larger, bold style, which overrides the normal one by coming later, and
   * lets the text shrink to fit its single line.
   */
  isHome?: boolean;
}

/** The way to all aisles, named after the one that the customer is in. */
const MainCategoriesButton = ({ navigator, title, isHome = false }: CategoriesButtonProps) => (
  <Touchable
    accessibilityLabel={title}
    onPress={() =>
      void oneAtATime(navigator).showOverlay({
        screen: "zarn.GroceryCategoriesOverlayScreen",
        passProps: { parentNavigator: navigator },
      })
    }
    style={styles.categories}
  >
    <Text
      numberOfLines={1}
      adjustsFontSizeToFit={isHome}
      style={[styles.categoriesText, isHome && styles.homeCategoriesText]}
    >
      {title}
    </Text>
    <Image source={ThemeManager.icons.groceryCategoryButtonArrowDown()} style={styles.categoriesArrow} />
  </Touchable>
);

/**
 * A missing query becomes an empty string before it reaches the search bar; the placeholder here
 * is the plain word for search.
 */
export const HomeSearchBarArea = ({ navigator, searchQuery = "" }: CatalogListProps) => (
  <View style={styles.area}>
    <MainCategoriesButton
      isHome
      navigator={navigator}
      title={I18n.t("grocery_home_screen_categories_button")}
    />
    <SearchBarButton
      navigator={navigator}
      searchQuery={searchQuery}
      placeholderText={I18n.t("search")}
      style={styles.search}
    />
  </View>
);

interface PLPHeaderAreaProps extends CatalogListProps {
  /**
   * Undefined until a listing names its main category. Without a name the categories button is
   * left out and the search bar takes its room.
   */
  category: string | undefined;
  /** What was searched for, also where a link led here. */
  wanted: string | undefined;
}

/** In place of a top bar: the way back, to the other aisles, and into search. */
export const PLPHeaderArea = (props: PLPHeaderAreaProps) => {
  // `wanted` is only a placeholder here, while `searchQuery` is handed on as the query itself. The
  // `||` further down matters: an empty `wanted` also falls back to the word for search, which
  // `??` would not do.
  const { navigator, searchQuery = "", category, wanted } = props;
  // On a tab screen the back button is left out; elsewhere it pops the current screen.
  return (
    <View style={styles.area}>
      {navigator.isTabScreen() ? null : (
        <Touchable
          accessibilityLabel={I18n.t("back")}
          onPress={() => void navigator.pop()}
          style={styles.back}
        >
          <Image source={ThemeManager.icons.back()} style={styles.backIcon} />
        </Touchable>
      )}
      {category ? <MainCategoriesButton navigator={navigator} title={category} /> : null}
      <SearchBarButton
        navigator={navigator}
        searchQuery={searchQuery}
        placeholderText={wanted || I18n.t("search")}
        style={styles.search}
        buttonStyle={styles.searchButton}
      />
    </View>
  );
};
