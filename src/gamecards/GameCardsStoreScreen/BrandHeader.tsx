/*
 * Shows a brand's name and logo on a gradient of its own colours, with a search field and a button
 * for the filters below. It holds no search or filter state: the typed text and the press go to
 * the parent, which narrows the list. The text colour follows from the background, so that the
 * name stays readable on it.
 */
import { View } from "react-native";
import { platform } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { SearchInput } from "../../kit/SearchInput";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { ColorUtils } from "../../utils/ColorUtils";
import { presentTexts } from "../../utils/presentTexts";
import type { GameCardBrand } from "../GameCardData";

interface Props {
  /**
   * May be missing. The header then shows the cream background without a name, and the filter
   * button stays disabled because there are no stores to choose from.
   */
  brand?: GameCardBrand;
  onSearch: (text: string) => void;
  onOpenFilters: () => void;
}

/** The brand in its own colours, and the ways to narrow its cards down. */
export function BrandHeader({ brand, onSearch, onOpenFilters }: Props) {
  // Invalid colours go before the first two are picked, so a valid one moves up: ["red",
  // "#0000FF"] leaves "#0000FF" as the first.
  const colors = presentTexts(brand?.colors).filter(ColorUtils.isValidHexColor);
  // The defaults cover short lists. Without a valid colour both ends are cream; with "#0000FF"
  // alone, to takes the value of from and the surface is plain. Colours after the second are
  // ignored.
  const [from = ThemeManager.colors.gameCardsCreamColor(), to = from] = colors;
  // Judged by the first colour alone, since the gradient runs from left to right and the names
  // begin at the left. Black goes on a bright colour and white on a dark one.
  const ink = ColorUtils.isBrightColor(from)
    ? ThemeManager.colors.zarnBlack()
    : ThemeManager.colors.whiteColor();
  return (
    <View style={styles.header}>
      <platform.views.Gradient colors={[from, to]} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={fill} />
      <View style={styles.brand}>
        <View style={styles.names}>
          <Text allowFontScaling style={[styles.label, { color: ink }]}>
            {I18n.t("gm_c_brand")}
          </Text>
          <Text allowFontScaling accessibilityRole="header" style={[styles.name, { color: ink }]}>
            {brand?.name}
          </Text>
        </View>
        <Image source={brand?.logoUrl} resizeMode="contain" style={styles.logo} />
      </View>
      <View style={styles.tools}>
        <SearchInput
          onChangeText={onSearch}
          placeholder={I18n.t("gm_c_search_card_placeholder")}
          icon={ThemeManager.icons.gameCardsSearchGrey()}
          style={styles.search}
        />
        <Touchable
          accessibilityLabel={undefined}
          disabled={!brand?.stores}
          onPress={onOpenFilters}
          style={styles.filters}
        >
          <Image source={ThemeManager.icons.gameCardsFilter()} style={styles.icon} />
          <Text allowFontScaling style={styles.filtersText}>
            {I18n.t("gm_c_filters")}
          </Text>
        </Touchable>
      </View>
    </View>
  );
}

/**
 * Names may shrink, so a long brand name wraps beside the logo, which keeps its width of 60. In
 * the row below, the search field takes the space that the filter button leaves.
 */
const styles = StyleSheet.create({
  header: { gap: 12, padding: "$edgeSpacing" },
  brand: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 12 },
  names: { flexShrink: 1 },
  label: { fontSize: 12, lineHeight: 17 },
  name: { fontSize: 20, lineHeight: 28, fontWeight: "bold" },
  logo: { width: 60, height: 35 },
  tools: { flexDirection: "row", alignItems: "center", gap: 8 },
  search: { flex: 1, minHeight: 44, backgroundColor: "$whiteColor" },
  filters: {
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    minHeight: 44,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: "$whiteColor",
  },
  icon: { width: 18, height: 18 },
  filtersText: { fontSize: 14, fontWeight: "600" },
});
