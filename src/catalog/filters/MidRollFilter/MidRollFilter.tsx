/*
 * Shows a filter card among the products of a listing and turns what is chosen on it into a new
 * search. The choice starts from the search through `valuesIn` and is put back into it by
 * `withValues`, either when Apply is pressed or when the full list of values is opened. Both ways
 * end in `onFilter`, whose callback ends the card's loading state or settles the promise that the
 * opened screen waits for. The type of the filter decides which control is drawn and which shape
 * the choice has.
 */
import { memo, useEffect, useState } from "react";
import { ScrollView, View } from "react-native";
import { useRowState } from "../../../cms/useRowState";
import { I18n } from "../../../i18n/I18n";
import { Button } from "../../../kit/Button";
import { Image } from "../../../kit/Image";
import { PrimaryButton } from "../../../kit/PrimaryButton";
import { Text } from "../../../kit/Text";
import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import { FilterTypes } from "../../../store/statuses";
import { ThemeManager } from "../../../theme/ThemeManager";
import type { CatalogFacet, CatalogSearchQuery, MidRollFilterInfo } from "../../CatalogPageData";
import { detailScreen } from "../detailScreen";
import { type PriceTexts, priceErrors } from "../priceErrors";
import { RatingSlider } from "../RatingSlider";
import { toggle } from "../searchChanges";
import { CardPrice } from "./CardPrice";
import { type CardValues, optionRows, valuesIn, withValues } from "./cardValues";
import { MidRollFilterOptions } from "./MidRollFilterOptions";
import { styles } from "./styles";

export interface MidRollFilterProps {
  filterInfo: MidRollFilterInfo;
  search: CatalogSearchQuery;
  /** The filter with all its values. */
  viewAllData?: CatalogFacet;
  /** Loads the search; `done` hears whether it is shown now. */
  onFilter: (search: CatalogSearchQuery, done: (isShown: boolean) => void) => void;
  navigator: ScreenNavigator;
  canonicalUrl?: string;
  /** Holds the page still while a finger is on the slider. */
  togglePageScrolling: (isHeld: boolean) => void;
  onTrackViewAll: () => void;
  /**
   * `pageName` is "view_all" when the choice was applied on the opened screen, and is left out for
   * the card's own Apply.
   */
  onTrackApplyFilter: (values: CardValues, pageName?: string) => void;
}

const { PRICE, PRODUCT_RATING } = FilterTypes;

/** A filter between the products, for whoever has not found the right one yet. */
export const MidRollFilter = memo(function MidRollFilter(props: MidRollFilterProps) {
  const { filterInfo, search, viewAllData, onFilter, navigator, togglePageScrolling } = props;
  const { type = "" } = filterInfo;
  // The choice is kept under the `filterInfo` object, so a card that is taken down and mounted
  // again with the same object gets it back, even if the search doesn't hold it yet.
  const [values, setValues] = useRowState<CardValues>(filterInfo, "values", valuesIn(search, type));
  const [isLoading, setLoading] = useState(false);
  // Only a price can be wrong. For other types the first test already decides, so `priceErrors`
  // never sees a list of codes or a rating.
  const isReady = type !== PRICE || !Object.values(priceErrors(values as PriceTexts)).some(Boolean);

  // A card that is taken down under a finger gets no touch end, so the page is released here. The
  // cleanup also runs when the function changes, so a caller should pass a stable one.
  useEffect(() => () => togglePageScrolling(false), [togglePageScrolling]);

  const apply = () => {
    props.onTrackApplyFilter(values);
    // Set before `onFilter`, which may call back at once; the other way round the button would
    // stay busy.
    setLoading(true);
    // Loading ends whether the search is shown or not, and the choice stays on the card.
    onFilter(withValues(search, type, values), () => setLoading(false));
  };

  const viewAll = (facet: CatalogFacet) => {
    props.onTrackViewAll();
    void navigator.push({
      screen: detailScreen(type),
      passProps: {
        search: withValues(search, type, values),
        data: facet.data,
        code: facet.code,
        canonicalUrl: props.canonicalUrl,
        isOverlay: false,
        filterName: facet.name,
        // Turns the callback into a promise: it is fulfilled when the search is shown and
        // rejected, without a reason, when it isn't.
        onApplyFilter: (applied: CatalogSearchQuery) => {
          props.onTrackApplyFilter(valuesIn(applied, type), "view_all");
          return new Promise<void>((resolve, reject) => {
            // The merge is one level deep: `f` is replaced as a whole, while a field that
            // `applied` lacks keeps its value from `search`.
            onFilter({ ...search, ...applied }, (isShown) => (isShown ? resolve() : reject()));
          });
        },
      },
    });
  };

  return (
    <View style={styles.card}>
      <View style={styles.titleRow}>
        <Image source={ThemeManager.icons.filterIcon()} style={styles.icon} />
        <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
          {filterInfo.title ?? viewAllData?.name}
        </Text>
        {viewAllData ? (
          <Button
            title={I18n.t("view_all")}
            onPress={() => viewAll(viewAllData)}
            style={styles.viewAll}
            textStyle={styles.viewAllText}
          />
        ) : null}
      </View>
      {type === PRICE ? (
        <CardPrice price={values as PriceTexts} onChange={setValues} />
      ) : type === PRODUCT_RATING ? (
        <RatingSlider
          value={(values as { min?: number }).min}
          onChangeValue={(min) => setValues({ min })}
          onTouchStart={() => togglePageScrolling(true)}
          onTouchEnd={() => togglePageScrolling(false)}
        />
      ) : (
        <Options filterInfo={filterInfo} selected={values as readonly string[]} onChange={setValues} />
      )}
      <PrimaryButton
        title={I18n.t("apply")}
        isLoading={isLoading}
        disabled={!isReady}
        onPress={apply}
        style={styles.apply}
      />
    </View>
  );
});

interface OptionsProps {
  filterInfo: MidRollFilterInfo;
  selected: readonly string[];
  onChange: (selected: readonly string[]) => void;
}

/**
 * A tap hands over the whole new list: with ["x"] selected, "y" gives ["x", "y"] and "x" gives an
 * empty one.
 */
const Options = ({ filterInfo, selected, onChange }: OptionsProps) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.strip}>
    <View style={styles.rows}>
      {optionRows(filterInfo.filters ?? []).map((row, index) => (
        <View key={index} style={styles.row}>
          {row.map(({ filter = "", text = "" }) => (
            <MidRollFilterOptions
              key={filter}
              filterOption={{ filter, text }}
              isSelected={selected.includes(filter)}
              onToggleOption={(code) => onChange(toggle(selected, code))}
            />
          ))}
        </View>
      ))}
    </View>
  </ScrollView>
);
