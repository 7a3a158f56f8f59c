/*
 * Draws a checkbox that switches express delivery on or off in a search and hands the new search
 * to onPress. The filter goes by two names, is_fbz and fulfillment. Reading and removing take both
 * into account, while switching on writes just the one that useLegacyFilter picks. The chip keeps
 * no state, so its tick changes when its owner passes a new search.
 */
import { memo } from "react";
import { View } from "react-native";
import { I18n } from "../../../i18n/I18n";
import { Image } from "../../../kit/Image";
import { Loader } from "../../../kit/Loader";
import { Touchable } from "../../../kit/Touchable";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import type { CatalogSearchQuery } from "../../CatalogPageData";
import { codesOf, withFilter, withoutFilter } from "../searchChanges";

interface Props {
  search: CatalogSearchQuery;
  onPress: (search: CatalogSearchQuery) => void;
  /** The search knows the filter by its older name. */
  useLegacyFilter?: boolean;
  isLoading?: boolean;
}

/**
 * Only the first code is compared, so a "1" further on doesn't switch the chip on.
 */
const isExpress = ({ f }: CatalogSearchQuery): boolean => codesOf(f?.is_fbz)[0] === "1";
const isExpressV2 = ({ f }: CatalogSearchQuery): boolean => codesOf(f?.fulfillment)[0] === "express";

/** Without either of its names: a link may hold the other one. */
function withoutExpress(search: CatalogSearchQuery): CatalogSearchQuery {
  // The second step must start from the result of the first, or a search with both names would
  // keep one. A fulfillment other than express is left alone.
  const rest = isExpress(search) ? withoutFilter(search, "is_fbz") : search;
  return isExpressV2(rest) ? withoutFilter(rest, "fulfillment") : rest;
}

/** Leaves what comes fast from the shop's own warehouse. */
function Chip({ search, onPress, useLegacyFilter, isLoading }: Props) {
  // Either name counts, whatever useLegacyFilter says. Otherwise a search from a link could look
  // unticked, and a press would add the second name instead of removing the first.
  const isOn = isExpress(search) || isExpressV2(search);
  const [filter, value] = useLegacyFilter ? ["is_fbz", ["1"]] : ["fulfillment", "express"];
  const { icons, images } = ThemeManager;
  return (
    <Touchable
      accessibilityLabel={I18n.t("flag_express")}
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isOn }}
      isBusy={isLoading}
      onPress={() => onPress(isOn ? withoutExpress(search) : withFilter(search, filter, value))}
      style={styles.chip}
    >
      <Image source={isOn ? icons.checkboxChecked() : icons.checkboxUnchecked()} style={styles.box} />
      <View>
        <Image source={images.expressFilter()} style={[styles.name, isLoading && styles.hidden]} />
        {isLoading ? (
          <Loader size={24} color={ThemeManager.colors.accentColor()} style={styles.loader} />
        ) : null}
      </View>
    </Touchable>
  );
}

/**
 * The two checks hang on the component, so other code can ask them about a search without drawing
 * a chip.
 */
export const FilterExpress = Object.assign(memo(Chip), { isExpress, isExpressV2 });

/**
 * While loading, the name is made transparent rather than removed and the loader lies over it, so
 * the chip keeps its width.
 */
const styles = StyleSheet.create({
  chip: { flexDirection: "row", alignItems: "center", height: 30 },
  box: { width: 20, height: 20, marginEnd: 6 },
  name: { width: 70, height: 24 },
  hidden: { opacity: 0 },
  loader: { position: "absolute", top: 0, bottom: 0, start: 0, end: 0 },
});
