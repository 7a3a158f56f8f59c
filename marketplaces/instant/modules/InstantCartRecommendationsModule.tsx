/*
 * Shows recommended products as a strip of small tiles, with a tab bar above it when there is more
 * than one tab. A row without tabs is treated as its own single tab, so the same path serves both
 * shapes. The index of the open tab lives in row state; it picks the products, the code that tiles
 * report and the strip whose place is kept. A tile is `InstantRecoItem`, which fixes some of the
 * settings of `StripTile` for this use.
 */
import { ScrollView, View } from "react-native";
import type { Frame } from "../../../src/cms/CmsPage";
import { ModuleWrapper } from "../../../src/cms/ModuleWrapper";
import type { ModuleInputs } from "../../../src/cms/moduleTable";
import { useRowState } from "../../../src/cms/useRowState";
import { I18n } from "../../../src/i18n/I18n";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import type { InstantHit } from "../catalog/InstantHit";
import { ProductStrip } from "./ProductStrip";
import { StripTile, type StripTileProps, stripTileSize } from "./StripTile";
import { useOwnImpression } from "./useOwnImpression";

interface Tab {
  code?: string;
  title?: string;
  /**
   * May be missing or empty for one tab while others have products.
   */
  products?: readonly InstantHit[];
}

export interface Recommendations extends Frame {
  products?: readonly InstantHit[];
  /** In place of `products`. */
  tabs?: readonly Tab[];
  /**
   * Also decides the height of the box shown for an empty tab, through `stripTileSize`.
   */
  numPerRow?: number;
}

/**
 * The omitted props are set by `InstantRecoItem` itself, so callers cannot pass them.
 */
type InstantRecoItemProps = Omit<
  StripTileProps,
  "debounceTime" | "productProps" | "summaryProps" | "showPrice"
>;

export function InstantRecoItem(tile: InstantRecoItemProps) {
  // Tells the product screen which tab the product came from. The tile's own `parentContext`
  // remains as it was, and the cart event takes the code from `tabCode`.
  const parentContext = { recTabCode: tile.tabCode };
  return (
    <StripTile
      {...tile}
      showPrice
      debounceTime={800}
      productProps={{ parentContext, parentNavigator: tile.navigator }}
      summaryProps={{ parentNavigator: tile.navigator }}
    />
  );
}

interface TabBarProps {
  tabs: readonly Tab[];
  /**
   * Index into `tabs`, not a tab's code.
   */
  open: number;
  onOpen: (index: number) => void;
}

const TabBar = ({ tabs, open, onOpen }: TabBarProps) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.bar}>
    <View accessibilityRole="tablist" style={styles.tabs}>
      {tabs.map(({ code, title }, index) => (
        <Touchable
          key={code ?? index}
          accessibilityRole="tab"
          accessibilityLabel={title}
          aria-selected={index === open}
          onPress={() => onOpen(index)}
          style={[styles.tab, index === open && styles.openTab]}
        >
          <Text style={[styles.tabText, index === open && styles.openTabText]}>{title}</Text>
        </Touchable>
      ))}
    </View>
  </ScrollView>
);

/** Products that suit the cart or the page, on tabs where there are several kinds. */
export function InstantCartRecommendationsModule(inputs: ModuleInputs) {
  const { navigator, canonicalUrl, parentContext } = inputs;
  const item: Recommendations = inputs.item;
  // With `[item]` the row's own `products` are read as those of a tab, and a length of 1 keeps the
  // tab bar away.
  const { tabs = [item], numPerRow, widgetCode, moduleHeader } = item;
  const [open, setOpen] = useRowState(item, "tab", 0);
  useOwnImpression(inputs);
  // A remembered index can lie beyond a shorter list of tabs; the empty object then leads to the
  // text for no products instead of a crash.
  const tab: Tab = tabs[open] ?? {};
  const { products = [], code } = tab;
  // Hides the row when no tab has products. With 0 products on the first tab and 5 on the second
  // the row stays, so that the second can be reached.
  if (!tabs.some((one) => one.products?.length)) return null;
  // The strip has `open` as its key, so a change of tab mounts a new one, and `tab` as its row, so
  // places are kept per tab. An empty tab gets a box as high as a tile's picture, which limits how
  // far the page below moves on switching.
  return (
    <ModuleWrapper item={item} navigator={navigator} canonicalUrl={canonicalUrl} hideHeader>
      <View style={styles.box}>
        {moduleHeader?.titleText ? (
          <Text accessibilityRole="header" style={styles.title}>
            {moduleHeader.titleText}
          </Text>
        ) : null}
        {tabs.length > 1 ? <TabBar tabs={tabs} open={open} onOpen={setOpen} /> : null}
        {products.length > 0 ? (
          <ProductStrip
            key={open}
            row={tab}
            products={products}
            numPerRow={numPerRow}
            renderItem={({ item: product, index }) => (
              <InstantRecoItem
                item={product}
                index={index}
                navigator={navigator}
                numPerRow={numPerRow}
                parentContext={parentContext}
                widgetCode={widgetCode}
                tabCode={code}
              />
            )}
          />
        ) : (
          <View style={[styles.empty, { height: stripTileSize(numPerRow).height }]}>
            <Text style={styles.emptyText}>{I18n.t("instant_no_recommendations")}</Text>
          </View>
        )}
      </View>
    </ModuleWrapper>
  );
}

/**
 * `flexGrow: 0` keeps the horizontal scroll view of the tabs from stretching beyond their height.
 */
const styles = StyleSheet.create({
  box: { paddingVertical: 16, gap: 12, backgroundColor: "$instantFadedBlueColor" },
  title: { paddingHorizontal: 16, fontSize: 16, fontWeight: "bold", color: "$instantCTAColor" },
  bar: { flexGrow: 0 },
  tabs: { flexDirection: "row", gap: 8, paddingHorizontal: 16 },
  tab: { justifyContent: "center", minHeight: 36, paddingHorizontal: 14, borderRadius: 18 },
  openTab: { backgroundColor: "$whiteColor" },
  tabText: { fontSize: 14, color: "$instantCTAColor" },
  openTabText: { fontWeight: "bold" },
  empty: { alignItems: "center", justifyContent: "center" },
  emptyText: { color: "$steelColor" },
});
