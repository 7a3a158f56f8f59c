/*
 * Lets the customer tick brands in a long, searchable list and apply them together. useBrands
 * brings the brands page by page, and the regular ones get separator letters before they reach the
 * list. The ticked codes live in this component, apart from the loaded brands, so they outlast a
 * new search text or another page. The popular chips and the list rows change that same selection.
 * Nothing reaches the listing until the frame's apply button calls getSearch, which puts the codes
 * under brand in a copy of the search.
 */
import { useMemo, useState } from "react";
import { View } from "react-native";
import { I18n } from "../../../i18n/I18n";
import { FeedbackView } from "../../../kit/FeedbackView";
import { FlatList } from "../../../kit/FlatList";
import { ListItem } from "../../../kit/ListItem";
import { Loader } from "../../../kit/Loader";
import { SearchInput } from "../../../kit/SearchInput";
import { Text } from "../../../kit/Text";
import { Touchable } from "../../../kit/Touchable";
import type { ScreenProps } from "../../../navigation/screens";
import { StyleSheet } from "../../../theme/StyleSheet";
import type { Brand } from "../../CatalogPageData";
import type { FilterDetailProps } from "../FilterDetailProps";
import { FilterFrame } from "../FilterFrame";
import { choicesIn, codesOf, toggle } from "../searchChanges";
import { addSeparationLetters } from "./addSeparationLetters";
import { useBrands } from "./useBrands";

/** Any number of brands, out of all that a listing has. */
export function FilterBrandScreen(props: FilterDetailProps & ScreenProps) {
  const { search, code, canonicalUrl } = props;
  const brands = useBrands(canonicalUrl);
  const { popularBrands, regularBrands, isLoading } = brands;
  // Worked out on the first render only, so a later change of the search prop doesn't undo what
  // has been ticked. Codes that stand directly under the filter's key in the search win; choicesIn
  // is asked only when there are none there.
  const [selectedBrands, setSelectedBrands] = useState(() => {
    const own = codesOf(search[code]);
    return own.length > 0 ? own : choicesIn(search, code);
  });
  // Starts from the selection of the current render. The list gets selectedBrands as extraData
  // because its entries stay the same after a tick, and without it the rows would not be drawn
  // anew.
  const updateSelectedBrands = (brand: string) => setSelectedBrands(toggle(selectedBrands, brand));
  // Ticking a brand renders the screen again but leaves regularBrands as it was, so the list keeps
  // the same entries. Ash, Aspen and Birch become A, Ash, Aspen, B, Birch. The letters carry no
  // code, and by that renderItem tells a heading from a brand.
  const entries = useMemo(() => addSeparationLetters(regularBrands), [regularBrands]);
  // An empty list means no results only once no page is on its way. The message then takes the
  // place of the popular brands, so those are hidden too when a text matches nothing.
  const hasNone = regularBrands.length === 0 && !isLoading;

  return (
    <FeedbackView
      state={brands.screenState}
      errorView={{ message: brands.message, buttonAction: () => void brands.loadBrands() }}
    >
      {() => (
        <FilterFrame {...props} isOverlay={false} getSearch={() => ({ ...search, brand: selectedBrands })}>
          <SearchInput onChangeText={brands.search} returnKeyType="done" style={styles.search} />
          <FlatList
            data={entries}
            offsetHeader="none"
            isKeyboardAware
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
            keyExtractor={(entry, index) => entry.code ?? entry.name ?? String(index)}
            extraData={selectedBrands}
            onEndReached={brands.loadMore}
            ListHeaderComponent={
              hasNone ? (
                <Text allowFontScaling style={styles.none}>
                  {I18n.t("no_results_found")}
                </Text>
              ) : (
                <PopularBrands
                  brands={popularBrands}
                  selected={selectedBrands}
                  onToggle={updateSelectedBrands}
                />
              )
            }
            ListFooterComponent={isLoading ? <Loader style={styles.loader} /> : null}
            renderItem={({ item: { code: brand, name, count } }) =>
              brand === undefined ? (
                <Text accessibilityRole="header" style={styles.letter}>
                  {name}
                </Text>
              ) : (
                <ListItem
                  isMultiSelect
                  text={`${name} (${count ?? 0})`}
                  isSelected={selectedBrands.includes(brand)}
                  handleSelectItem={() => updateSelectedBrands(brand)}
                />
              )
            }
          />
        </FilterFrame>
      )}
    </FeedbackView>
  );
}

/**
 * Codes are exchanged here, not brands, so that chips and list rows can share one selection.
 */
interface PopularBrandsProps {
  brands: readonly Brand[];
  selected: readonly string[];
  onToggle: (code: string) => void;
}

function PopularBrands({ brands, selected, onToggle }: PopularBrandsProps) {
  // Without this the heading would stand over an empty row.
  if (brands.length === 0) return null;
  return (
    <View style={styles.popular}>
      <Text allowFontScaling accessibilityRole="header" style={styles.title}>
        {I18n.t("popular_brands")}
      </Text>
      <View style={styles.chips}>
        {brands.map(({ code, name }) => {
          // Read from the shared selection and not kept in the chip, so a brand that is both
          // popular and in the list is ticked in both places.
          const isSelected = selected.includes(code);
          return (
            <Touchable
              key={code}
              accessibilityLabel={name}
              accessibilityRole="checkbox"
              accessibilityState={{ checked: isSelected }}
              onPress={() => onToggle(code)}
              style={[styles.chip, isSelected && styles.selectedChip]}
            >
              <Text style={isSelected && styles.selectedName}>{name}</Text>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  search: { marginBottom: 12 },
  none: { marginVertical: 16, color: "$steelColor" },
  loader: { height: 60 },
  letter: { paddingHorizontal: 10, lineHeight: 30, fontWeight: "bold", backgroundColor: "$lightGrayColor" },
  popular: { marginBottom: 16 },
  title: { marginBottom: 12, fontWeight: "bold" },
  chips: { flexDirection: "row", flexWrap: "wrap", gap: 10 },
  chip: {
    justifyContent: "center",
    minHeight: 36,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: "$zarnGrey3",
    borderRadius: 18,
  },
  selectedChip: { borderColor: "$blueColor" },
  selectedName: { color: "$blueColor" },
});
