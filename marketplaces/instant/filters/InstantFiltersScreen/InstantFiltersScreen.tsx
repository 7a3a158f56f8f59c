/*
 * Lists the filters of a listing with the number of choices in each, and opens a screen for the
 * one pressed. Such a screen answers with a whole new listing, which is kept here as `answer` and
 * replaces the search, the filters and the count that came in the props. The next filter starts
 * from that search, so choices add up. The listing beneath learns of it when the customer applies,
 * and leaving by the header drops the answer.
 */
import { useState } from "react";
import { ScrollView, View } from "react-native";
import type { CatalogSearchQuery } from "../../../../src/catalog/CatalogPageData";
import { codesOf } from "../../../../src/catalog/filters/searchChanges";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { isSameData } from "../../../../src/utils/isSameData";
import { present } from "../../../../src/utils/present";
import { useIsHere } from "../../../../src/utils/useIsHere";
import { InstantModalHeader } from "../../InstantModalHeader";
import type { InstantFilterAttribute, InstantListing } from "../../listing/InstantListing";
import { styles as shared } from "../styles";
import { fetchListing } from "../useFilteredListing";

export interface InstantFiltersScreenProps extends ScreenProps {
  /**
   * The search as it was when the screen opened. It holds until the first answer brings its own.
   */
  search: CatalogSearchQuery;
  nbHits?: number;
  filterAttributes: readonly InstantFilterAttribute[];
  /** What a reset leads back to. */
  initialSearch: CatalogSearchQuery;
  /** Gets the whole listing of the filtered search. */
  onApplyFilter: (answer: InstantListing) => void;
}

const CATEGORY = "category";
const PRICE = "filter_attr_price";

/** The category is where the customer is. Both ends of a price are one choice. */
function selectedCount({ f }: CatalogSearchQuery, code: string): number {
  // Category and price are taken out of `others`, so a row for the category finds nothing there
  // and gets no badge. A price with both ends set counts as 1, while another filter counts its
  // codes, three for three brands.
  const { [CATEGORY]: _, [PRICE]: price, ...others } = f ?? {};
  if (code === PRICE) return codesOf(price).some(Boolean) ? 1 : 0;
  return codesOf(others[code]).length;
}

/** All that a listing can be narrowed by. Each choice is counted at once, and shown in the listing when applied. */
export function InstantFiltersScreen(props: InstantFiltersScreenProps) {
  const { navigator, initialSearch, onApplyFilter } = props;
  // Undefined until a filter or a reset has been answered, which also tells `apply` whether there
  // is anything to hand over.
  const [answer, setAnswer] = useState<InstantListing>();
  const [isResetting, setResetting] = useState(false);
  const isHere = useIsHere();
  const search = answer?.search ?? props.search;
  const filterAttributes = present(answer?.filterAttributes ?? props.filterAttributes);
  // `??` keeps an answer of 0 hits, where `||` would fall back to the old count.
  const count = answer?.nbHits ?? props.nbHits ?? 0;

  const close = () => void navigator.dismissModal();
  // The filter screen gets `setAnswer` as its `onApplyFilter`, so its result comes back here and
  // not to the listing. It is pushed onto this modal, so going back leads to this list again.
  const open = (filterAttribute: InstantFilterAttribute) => {
    const passProps = { search, filterAttribute, onApplyFilter: setAnswer, isOverlay: false };
    const screen =
      filterAttribute.code === PRICE ? "zarn.InstantFilterPriceScreen" : "zarn.InstantFilterGenericScreen";
    void oneAtATime(navigator).push({ screen, passProps });
  };
  // Fetches the listing of the initial search but leaves the current order as it is. The result
  // becomes the answer like that of a filter, so it too reaches the listing only by applying. Rows
  // and buttons are locked meanwhile, which keeps a filter from being opened on a search about to
  // be replaced.
  const reset = async () => {
    setResetting(true);
    // The order is no filter.
    const first = await fetchListing({ ...initialSearch, sort: search.sort });
    // The customer may have closed the screen during the request, and then there is no state left
    // to set.
    if (!isHere()) return;
    setResetting(false);
    // Without a listing the earlier answer stays, and with it the choices shown.
    if (first) setAnswer(first);
  };
  // Without an answer nothing was changed, so the listing is left as it is and the screen just
  // closes.
  const apply = () => {
    if (answer) onApplyFilter(answer);
    close();
  };
  return (
    <View style={styles.screen}>
      <InstantModalHeader title={I18n.t("instant_filter")} onClose={close} />
      <ScrollView style={styles.list}>
        {filterAttributes.map((attribute) => {
          // Read from the latest answer's search, so a badge changes as soon as a filter screen
          // has reported back.
          const selected = selectedCount(search, attribute.code);
          return (
            <Touchable
              key={attribute.code}
              accessibilityLabel={undefined}
              disabled={isResetting}
              onPress={() => open(attribute)}
              style={styles.row}
            >
              <Text allowFontScaling style={styles.name}>
                {attribute.title}
              </Text>
              {selected > 0 ? <Text style={styles.badge}>{selected}</Text> : null}
              <Image source={ThemeManager.icons.instantArrowRightLarge()} style={styles.arrow} />
            </Touchable>
          );
        })}
      </ScrollView>
      <View style={shared.buttons}>
        <PrimaryButton
          isOutlined
          title={I18n.t("reset_common")}
          disabled={isSameData(search.f ?? {}, initialSearch.f ?? {})}
          isLoading={isResetting}
          onPress={() => void reset()}
          style={shared.narrow}
        />
        <PrimaryButton
          title={I18n.t("instant_show_results", { count })}
          disabled={isResetting}
          onPress={apply}
          style={shared.wide}
        />
      </View>
    </View>
  );
}

/**
 * The badge is at least as wide as its line is high, 24, with a radius of 12: a single digit sits
 * in a circle, and longer numbers stretch it to a pill.
 */
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    paddingTop: "$statusBarHeight",
    paddingBottom: "$safeAreaBottomSpacing + 12",
    backgroundColor: "$whiteColor",
  },
  list: { flex: 1 },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    minHeight: 52,
    marginHorizontal: "$edgeSpacing",
    borderBottomWidth: 1,
    borderColor: "$borderColor",
  },
  name: { flex: 1, fontSize: 16 },
  badge: {
    minWidth: 24,
    overflow: "hidden",
    paddingHorizontal: 6,
    borderRadius: 12,
    fontSize: 13,
    lineHeight: 24,
    fontWeight: "600",
    textAlign: "center",
    color: "$whiteColor",
    backgroundColor: "$instantCTAColor",
  },
  arrow: { width: 16, height: 16 },
});
