/*
 * Lets the customer set the least rating on a slider. The value lives in local state until the
 * frame calls getSearch, which writes it into the search as a range with a lower bound only.
 */
import { useState } from "react";
import { I18n } from "../../../i18n/I18n";
import { Text } from "../../../kit/Text";
import type { ScreenProps } from "../../../navigation/screens";
import { FilterTypes } from "../../../store/statuses";
import { StyleSheet } from "../../../theme/StyleSheet";
import { amountOf } from "../../../utils/amountOf";
import type { FilterDetailProps } from "../FilterDetailProps";
import { FilterFrame } from "../FilterFrame";
import { RatingSlider, ratingBounds } from "../RatingSlider";
import { rangeIn, withFilter } from "../searchChanges";

const { PRODUCT_RATING } = FilterTypes;

/** How good products must at least be. */
export function FilterRatingScreen(props: FilterDetailProps & ScreenProps) {
  const { search } = props;
  // Read from the search on the first render only; later the slider owns the value. A missing or
  // zero rating starts at the lower end of the slider.
  const [min, setMin] = useState(amountOf(rangeIn(search, PRODUCT_RATING)?.min) || ratingBounds.min);
  // The filter name is cleared after the spread, so the frame gets none and the title is drawn
  // here instead, with a translated one as the fallback.
  return (
    <FilterFrame
      {...props}
      filterName={undefined}
      sheetShare={0.8}
      getSearch={() => withFilter(search, PRODUCT_RATING, { min })}
    >
      <Text allowFontScaling accessibilityRole="header" style={styles.title}>
        {props.filterName ?? I18n.t("filter_rating_title")}
      </Text>
      <Text allowFontScaling style={styles.description}>
        {I18n.t("filter_rating_description")}
      </Text>
      <RatingSlider value={min} onChangeValue={setMin} />
    </FilterFrame>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: "$appFontTitleSmall", fontWeight: "bold" },
  description: { marginVertical: 8, lineHeight: 20, color: "$steelColor" },
});
