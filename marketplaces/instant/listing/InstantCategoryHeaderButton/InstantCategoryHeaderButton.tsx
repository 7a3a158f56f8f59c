/*
 * Shows the caption and name of the current shelf, and on a press offers the values of the
 * matching facet in an overlay. The facet is found by the pill's code, and that same code is the
 * key under which the chosen value goes into the new search. The choice is handed to the owner
 * through onSearchChange. Until the owner reports that the load is done, a loader replaces the
 * arrow and the button is disabled.
 */
import { useState } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import type { CatalogFacet, CatalogSearchQuery } from "../../../../src/catalog/CatalogPageData";
import { codesOf } from "../../../../src/catalog/filters/searchChanges";
import { Image } from "../../../../src/kit/Image";
import { Loader } from "../../../../src/kit/Loader";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { present } from "../../../../src/utils/present";
import { useIsHere } from "../../../../src/utils/useIsHere";
import type { InstantNavPill } from "../InstantListing";
import type { OnLoadDone } from "../InstantListingContent";

interface Value {
  code: string;
  name?: string;
  count?: number;
}

interface Props {
  navigator: ScreenNavigator;
  search: CatalogSearchQuery;
  navPill: InstantNavPill;
  facets?: readonly CatalogFacet[];
  canonicalUrl?: string;
  onSearchChange: (search: CatalogSearchQuery, onDone: OnLoadDone) => void;
}

/** Says in which part of the shop the customer is, and leads to the others. */
export function InstantCategoryHeaderButton(props: Props) {
  const { navigator, search, navPill, facets, canonicalUrl: curl, onSearchChange } = props;
  const { code, filterName, name } = navPill;
  const [isLoading, setLoading] = useState(false);
  const isHere = useIsHere();

  const handleSelectedCategory = (chosen: string) => {
    AnalyticsZAT.track("cat_select", { cc: chosen });
    setLoading(true);
    AnalyticsZAT.track("navpill_dropdown_selected", { code, value: chosen, curl });
    // `f` is replaced whole, so filters set within the last shelf are dropped, while the other
    // fields of the search stay. With code "shelf", an `f` of { shelf: "a", brand: "b" } and "c"
    // chosen, the new one is { shelf: "c" }.
    onSearchChange({ ...search, f: { [code]: chosen } }, () => {
      // The load can outlive the button, so its state is touched only while it is still here. The
      // owner has to call this after a failed load too, or the button stays disabled.
      if (isHere()) setLoading(false);
    });
  };
  const onCategoryButtonPress = () => {
    const facet = present(facets).find((one) => one.code === code);
    // Without a facet for this pill there is nothing to offer: no overlay opens and no click is
    // tracked.
    if (!facet) return;
    AnalyticsZAT.track("navpill_dropdown_clicked", { code, curl });
    const values = present(facet.data as readonly Value[] | undefined);
    // The overlay shows one text field per item, so the count is written into a copy's name: "Ice"
    // with 12 becomes "Ice (12)", and a missing count reads "(0)". The code stays as it was, since
    // onSelect needs it.
    const list = values.map((value) => ({ ...value, name: `${value.name ?? ""} (${value.count ?? 0})` }));
    void oneAtATime(navigator).showOverlay({
      screen: "zarn.ListingOverlayScreen",
      passProps: {
        list,
        itemIdKey: "code",
        itemTextKey: "name",
        selectedItem: codesOf(search.f?.[facet.code])[0],
        isOverlay: true,
        filterName,
        onSelect: (value: Value) => handleSelectedCategory(value.code),
      },
    });
  };
  return (
    <Touchable
      accessibilityLabel={`${filterName ?? ""} ${name ?? ""}`.trim()}
      onPress={onCategoryButtonPress}
      disabled={isLoading}
      style={styles.button}
    >
      <View style={styles.texts}>
        <Text style={styles.caption} numberOfLines={1}>
          {filterName}
        </Text>
        <View style={styles.line}>
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
          {isLoading ? (
            <Loader size={14} />
          ) : (
            <Image source={ThemeManager.icons.instantArrowDown()} style={styles.arrow} />
          )}
        </View>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { flexShrink: 1, minHeight: 44, justifyContent: "center" },
  texts: { gap: 1 },
  caption: { fontSize: 11, color: "$steelColor" },
  line: { flexDirection: "row", alignItems: "center", gap: 6 },
  name: { flexShrink: 1, fontSize: 16, fontWeight: "bold" },
  arrow: { width: 14, height: 14 },
});
