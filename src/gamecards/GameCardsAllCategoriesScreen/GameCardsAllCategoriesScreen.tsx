/*
 * Lays out the brands it was given in three columns and narrows them as the customer types. It
 * fetches nothing: brands, cart limit and VAT message come as props, and the last two are just
 * handed on to the screen of the brand that is pressed. The options below give the pushed screen
 * its header and its movement.
 */
import { useState } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { FlatList } from "../../kit/FlatList";
import { ScreenView } from "../../kit/ScreenView";
import { SearchInput } from "../../kit/SearchInput";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { BrandTile } from "../BrandTile";
import { creamOptions } from "../creamOptions";
import type { GameCardBrand } from "../GameCardData";
import { NoResults } from "../NoResults";

export interface GameCardsAllCategoriesScreenProps extends ScreenProps {
  /**
   * The whole list. The search filters it anew at each render and leaves the array itself
   * untouched.
   */
  brands: readonly GameCardBrand[];
  maxCartItems?: number;
  vatMessage?: string;
}

/** Every brand of the store, to be found by its name. */
export const GameCardsAllCategoriesScreen: ScreenComponent<GameCardsAllCategoriesScreenProps> = (props) => {
  const { navigator, brands, maxCartItems, vatMessage } = props;
  const [search, setSearch] = useState("");
  // Kept in state, so that one wrapper serves every render instead of a new one for each letter
  // typed.
  const [taps] = useState(() => oneAtATime(navigator));
  // Name and search are both lowercased, so "AND 1" finds "Brand 1" and "Brand 12". The text may
  // be anywhere in the name. A brand without a name drops out as soon as something is typed.
  const wanted = search.toLowerCase();
  const found = brands.filter(({ name = "" }) => name.toLowerCase().includes(wanted));
  const open = (brandData: GameCardBrand) =>
    void taps.push({
      screen: "zarn.GameCardsStoreScreen",
      passProps: { brandData, maxCartItems, vatMessage },
    });
  // `BrandTile` works out its column from `index` in steps of three, so `numColumns` has to stay
  // at 3. With "handled", a tile reacts to the first tap even while the keyboard is open.
  return (
    <ScreenView style={styles.screen}>
      <View style={styles.search}>
        <SearchInput
          onChangeText={setSearch}
          placeholder={I18n.t("gm_c_search_by_brand_placeholder")}
          placeholderTextColor={ThemeManager.colors.zarnGrey2()}
          icon={ThemeManager.icons.gameCardsSearchGrey()}
          style={styles.input}
        />
      </View>
      <FlatList
        data={found}
        numColumns={3}
        offsetHeader="none"
        bounces={false}
        keyboardShouldPersistTaps="handled"
        keyExtractor={({ brandCode }) => brandCode}
        renderItem={({ item, index }) => <BrandTile brand={item} index={index} onPress={() => open(item)} />}
        ListEmptyComponent={<NoResults text={I18n.t("gm_c_no_search_results_sub_title")} />}
        contentContainerStyle={styles.brands}
      />
    </ScreenView>
  );
};

/** It rises like a sheet, although it is pushed. */
const rising = (from: number, to: number) => ({ content: { translationY: { from, to, duration: 300 } } });

// A function, so that height, language and colours are read when the options are asked for. With a
// height of 800, the push moves the content from 800 to 0 and the pop from 0 to 800.
GameCardsAllCategoriesScreen.options = () => {
  const height = ThemeManager.metrics.screenHeight();
  // Taken apart so that the header's other members can be spread back in below; a new `topBar` on
  // its own would replace them all.
  const { topBar, ...options } = creamOptions("");
  const text = I18n.t("gm_c_search_by_brand_screen_title");
  return {
    ...options,
    topBar: {
      ...topBar,
      visible: true,
      title: { text, color: ThemeManager.colors.zarnBlack() },
      background: { color: "#E6E6E6" },
    },
    animations: { push: rising(height, 0), pop: rising(0, height) },
  };
};

/**
 * The list's bottom padding keeps the last row clear of the device's safe area.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: "$gameCardsCreamColor" },
  search: { padding: "$edgeSpacing" },
  input: { backgroundColor: "$whiteColor" },
  brands: { paddingHorizontal: "$edgeSpacing", paddingBottom: "$safeAreaBottomSpacing" },
});
