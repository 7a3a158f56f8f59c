/*
 * Shows two checkbox chips that switch delivery filters in a listing's search. The chips keep no
 * state: the tick is read from the search, and a press hands a changed search to the parent. The
 * tick therefore moves only once the parent passes that search back down. While the listing loads,
 * both chips are disabled and show a loader.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import type { CatalogFacet, CatalogSearchQuery } from "../../../../src/catalog/CatalogPageData";
import { isOn, withFilter, withoutFilter } from "../../../../src/catalog/filters/searchChanges";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Loader } from "../../../../src/kit/Loader";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import { fill } from "../../../../src/theme/fill";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";

interface FilterProps {
  search: CatalogSearchQuery;
  /** The listing is being narrowed down. */
  isLoading: boolean;
  /** Gets the search with the filter turned on or off. */
  onPress: (search: CatalogSearchQuery) => void;
}

interface Props extends FilterProps {
  /**
   * Used only to find the name of the earliest delivery day; the chips themselves work from the
   * search.
   */
  facets: readonly CatalogFacet[];
}

/**
 * The same code finds the facet in the listing and names the filter in the search, so both must
 * agree with it.
 */
const EARLIEST = "is_earliest_delivery";
const INSTANT = "is_instant_delivery";

/** Narrows a listing down to what comes soon. */
export const DailyDeliveryFilters = (props: Props) => (
  <View style={styles.row}>
    <DailyFilterEarliestDelivery {...props} />
    <DailyFilterInstantDelivery {...props} />
  </View>
);

/**
 * Shown in the daily marketplace only. If the listing has no facet with this code, or the facet
 * has no name, the chip stays and just drops its second line.
 */
function DailyFilterEarliestDelivery({ facets, ...filter }: Props) {
  if (!Marketplace.isDaily()) return null;
  const day = facets.find(({ code }) => code === EARLIEST)?.name;
  return (
    <Chip {...filter} code={EARLIEST}>
      <Image source={ThemeManager.icons.dailyEarlyDeliveryFilter()} style={styles.icon} />
      <View>
        <Text style={styles.text}>{I18n.t("daily_earliest_delivery_filter_arrives")}</Text>
        {day ? <Text style={styles.text}>{day}</Text> : null}
      </View>
    </Chip>
  );
}

/**
 * Has no marketplace check of its own, so this chip can stand alone in the row.
 */
const DailyFilterInstantDelivery = (filter: FilterProps) => (
  <Chip {...filter} code={INSTANT} label={I18n.t("gc_instant_delivery")}>
    <View style={styles.instant}>
      <Image source={ThemeManager.icons.dailyInstantTag()} style={styles.icon} />
      <Text style={styles.text}>{I18n.t("gc_instant_delivery")}</Text>
    </View>
  </Chip>
);

interface ChipProps extends FilterProps {
  code: string;
  label?: string;
  children: ReactNode;
}

/**
 * Works out the next search from the current one on each press: an active filter is removed by its
 * code, an inactive one is set to the single value "1". Disabling the chip during loading keeps a
 * second press from building on a search that is still being answered.
 */
function Chip({ search, isLoading, onPress, code, label, children }: ChipProps) {
  const isActive = isOn(search, code);
  const { checkboxChecked, checkboxUnchecked } = ThemeManager.icons;
  return (
    <Touchable
      accessibilityLabel={label}
      accessibilityRole="checkbox"
      aria-checked={isActive}
      disabled={isLoading}
      onPress={() => onPress(isActive ? withoutFilter(search, code) : withFilter(search, code, ["1"]))}
      style={styles.chip}
    >
      <Image source={isActive ? checkboxChecked() : checkboxUnchecked()} style={styles.box} />
      <View>
        <View style={[styles.block, isLoading && styles.hidden]}>{children}</View>
        {isLoading ? (
          <View style={[fill, styles.loading]}>
            <Loader size={24} color={ThemeManager.colors.accentColor()} />
          </View>
        ) : null}
      </View>
    </Touchable>
  );
}

/**
 * `hidden` makes the content transparent but leaves it in the layout. It keeps the chip's size,
 * and the loader, laid over it with `fill`, has an area to be centred in.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 10, paddingHorizontal: "$edgeSpacing", paddingBottom: 8 },
  chip: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: "$borderColor",
  },
  box: { width: 18, height: 18 },
  block: { flexDirection: "row", alignItems: "center", gap: 6 },
  hidden: { opacity: 0 },
  loading: { alignItems: "center", justifyContent: "center" },
  icon: { width: 18, height: 18 },
  text: { fontSize: 11, fontWeight: "bold" },
  instant: { flexDirection: "row", alignItems: "center", gap: 4 },
});
