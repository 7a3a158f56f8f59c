/*
 * Lets the customer search the options of one filter, mark several and apply or clear them. Marks
 * live in this screen until they are confirmed, when `useFilteredListing` takes them over. The
 * hook also says whether applying or clearing is under way, which locks the rows and the buttons.
 * The same content serves as sheet and as screen, with `FilterFrame` choosing the surroundings.
 */
import { useMemo, useState } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { codesOf, toggle } from "../../../../src/catalog/filters/searchChanges";
import { I18n } from "../../../../src/i18n/I18n";
import { FlatList } from "../../../../src/kit/FlatList";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { RadioRow } from "../../../../src/kit/RadioRow";
import { SearchInput } from "../../../../src/kit/SearchInput";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { present } from "../../../../src/utils/present";
import { FilterFrame } from "../FilterFrame";
import { styles as shared } from "../styles";
import { type FilterScreenProps, useFilteredListing } from "../useFilteredListing";

export type InstantFilterGenericScreenProps = FilterScreenProps;

/** The values of one filter, of which several can be chosen. */
export function InstantFilterGenericScreen(props: InstantFilterGenericScreenProps) {
  const { navigator, search, filterAttribute, isOverlay } = props;
  const { code, title, options } = filterAttribute;
  // What the current search already filters by, as opposed to `selected`, which may hold marks
  // that haven't been applied yet.
  const inForce = codesOf(search.f?.[code]);
  const [query, setQuery] = useState("");
  // Begins with what is in force, and from then on follows the presses alone, since the initial
  // value is read at the first render. Typing a query doesn't touch it: a marked option that the
  // query hides is still applied.
  const [selected, setSelected] = useState<readonly string[]>(inForce);
  const { overlay, close, isApplying, isClearing, apply, clear } = useFilteredListing(props);
  // Options without a title are left out, and an empty query keeps all others. Codes are turned
  // into strings because they serve as list keys and are looked up in `selected`, where the number
  // 38 wouldn't equal the string "38".
  const shown = useMemo(() => {
    const wanted = query.toLowerCase();
    return (
      present(options)
        // Sizes and years may come as numbers.
        .filter(({ title }) => title && String(title).toLowerCase().includes(wanted))
        .map((option) => ({ ...option, code: String(option.code) }))
    );
  }, [options, query]);

  // Switches off both buttons, so a filter in force is lifted with the clearing button and not by
  // confirming an empty selection.
  const isEmpty = selected.length === 0;
  // Marks that were never applied need no new listing, so closing is enough to drop them. While a
  // clear runs the rows are drawn unmarked, but `selected` keeps its codes, and the marks come
  // back if the screen is still open when it ends.
  const clearAll = () => {
    AnalyticsZAT.track("filter_clear_all");
    if (inForce.length > 0) clear();
    else close();
  };
  return (
    <FilterFrame {...{ navigator, overlay, isOverlay, title }} onBack={close}>
      <View style={styles.search}>
        <SearchInput onChangeText={setQuery} placeholder={I18n.t("search")} returnKeyType="done" />
      </View>
      <FlatList
        data={shown}
        extraData={selected}
        offsetHeader="none"
        isKeyboardAware
        keyboardShouldPersistTaps="handled"
        keyExtractor={(option) => option.code}
        style={isOverlay ? styles.sheetList : styles.list}
        ListHeaderComponent={
          shown.length > 0 ? null : <Text style={styles.none}>{I18n.t("instant_filter_no_results")}</Text>
        }
        renderItem={({ item: option }) => (
          <RadioRow
            isMulti
            isMarkLast
            title={`${option.title} (${option.count ?? 0})`}
            titleStyle={styles.option}
            isSelected={!isClearing && selected.includes(option.code)}
            disabled={isApplying || isClearing}
            onPress={() => setSelected((latest) => toggle(latest, option.code))}
            style={styles.row}
          />
        )}
      />
      <View style={shared.buttons}>
        <PrimaryButton
          isOutlined
          title={I18n.t("instant_clear_all")}
          disabled={isApplying || isEmpty}
          isLoading={isClearing}
          loaderColor={ThemeManager.colors.instantCTAColor()}
          onPress={clearAll}
          style={[shared.narrow, isEmpty && styles.faded]}
        />
        <PrimaryButton
          title={I18n.t("instant_confirm_selection")}
          disabled={isClearing || isEmpty}
          isLoading={isApplying}
          onPress={() => apply(selected)}
          style={shared.wide}
        />
      </View>
    </FilterFrame>
  );
}

/**
 * In a sheet the list takes the height of its rows, up to 40 percent of the screen, 320 of 800. On
 * a screen of its own it fills what the search field and the buttons leave.
 */
const styles = StyleSheet.create({
  search: { paddingHorizontal: "$edgeSpacing" },
  list: { flex: 1 },
  sheetList: { flexGrow: 0, maxHeight: "$screenHeight * 0.4" },
  row: { paddingHorizontal: "$edgeSpacing" },
  option: { fontSize: 15 },
  none: { padding: 24, textAlign: "center", color: "$steelColor" },
  faded: { opacity: 0.4 },
});
