/*
 * Asks the catalogue for the tiles of one widget code and shows them as a sideways list on a
 * gradient panel. The answer goes into row state, and its arrival draws the panel and lets the
 * first impressions be reported. Impressions come from two sides, an effect for the leading tiles
 * and the list's own tracking, and both go through `trackTile`, which asks `isFirstTime` before it
 * sends. A press reports a click and opens a modal screen with the products of the pressed tile,
 * handing on the tile's analytics names in the parent context.
 */
import { useEffect } from "react";
import { View } from "react-native";
import { platform } from "../../../platform";
import { AnalyticsHelper } from "../../../src/analytics/AnalyticsHelper";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import type { Frame } from "../../../src/cms/CmsPage";
import { ModuleWrapper } from "../../../src/cms/ModuleWrapper";
import type { ModuleInputs } from "../../../src/cms/moduleTable";
import { isFirstTime } from "../../../src/cms/rowMemory";
import { useKeptPlace } from "../../../src/cms/useKeptPlace";
import { useRowState } from "../../../src/cms/useRowState";
import { I18n } from "../../../src/i18n/I18n";
import { Image } from "../../../src/kit/Image";
import { ImageCDN } from "../../../src/kit/ImageCDN";
import { OptimizedFlatList } from "../../../src/kit/OptimizedFlatList";
import { OptimizedView } from "../../../src/kit/OptimizedView";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { oneAtATime } from "../../../src/navigation/oneAtATime";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import { withoutNulls } from "../../../src/utils/withoutNulls";
import { type BestsellerTile, InstantCatalogService } from "../catalog/InstantCatalogService";

/**
 * The row as the page delivers it. It holds looks and a widget code but no tiles; those are
 * requested separately.
 */
export interface Bestsellers extends Frame {
  /** Of the panel, from top to bottom. */
  colors?: readonly string[];
  /**
   * Left out, tiles show the translated `view_all`. An empty string survives the `??` in the list
   * and hides the link, because the tile tests the text for truth.
   */
  linkText?: string;
}

interface TileProps {
  tile: BestsellerTile;
  /**
   * Worked out once by the module, as the list needs the same number for `initialItemWidth`.
   */
  width: number;
  linkText: string;
  /**
   * Shared by the title, the link text and the tint of the arrow.
   */
  color: string;
  /**
   * The first colour of the panel. It is undefined-tolerant because it is read by index.
   */
  countColor: string | undefined;
  onPress: () => void;
}

/**
 * Space after a tile, in the tile's own end margin. The width of tiles, the list's item width and
 * the end padding of the row all count on it.
 */
const GAP = 12;
/**
 * Pictures in a tile. The fourth place of the two-by-two grid is kept for the count, so this must
 * agree with the `[0, 1, 2]` drawn below.
 */
const CELLS = 3;

function InstantBestsellersModuleTile({ tile, width, linkText, color, countColor, onPress }: TileProps) {
  const { title, skus = [] } = tile;
  // A tile without products draws nothing, though it keeps its index in the list and in tracking.
  if (skus.length === 0) return null;
  // Five products give three pictures and "+2"; three give 0 and an empty fourth cell. With two
  // products this is -1, and the third cell stays as a blank box, so the grid keeps its shape.
  const more = skus.length - CELLS;
  const text = [styles.title, { color }];
  return (
    <Touchable
      accessibilityLabel={undefined}
      onPress={onPress}
      activeOpacity={0.8}
      style={[styles.tile, { width }]}
    >
      <View style={styles.cells}>
        {[0, 1, 2].map((cell) => (
          <View key={cell} style={styles.cell}>
            <ImageCDN imageKey={skus[cell]?.image_key} resizeMode="contain" style={styles.picture} />
          </View>
        ))}
        <View style={styles.cell}>
          {more > 0 ? <Text style={[styles.more, { color: countColor }]}>+{more}</Text> : null}
        </View>
      </View>
      <Text style={text} numberOfLines={1}>
        {title}
      </Text>
      {linkText ? (
        <View style={styles.link}>
          <Text style={[styles.linkText, { color }]}>{linkText}</Text>
          <Image
            source={ThemeManager.icons.instantBestsellerArrow()}
            style={[styles.arrow, { tintColor: color }]}
          />
        </View>
      ) : null}
    </Touchable>
  );
}

/** What sells best, shelf by shelf, on a panel in colours. */
export function InstantBestsellersModule(inputs: ModuleInputs) {
  const { navigator, canonicalUrl, parentContext, isInScreenBounds, isTrackable } = inputs;
  const item: Bestsellers = inputs.item;
  const { widgetCode = "", colors: given = [], moduleHeader } = item;
  // An empty list counts as no colours, which the default in the line above would let through,
  // since it covers undefined alone.
  const colors = given.length === 0 ? ["#CC0C51", "#CF530E"] : given;
  const [tiles, setTiles] = useRowState<readonly BestsellerTile[]>(item, "tiles", []);
  const place = useKeptPlace(item);

  // biome-ignore lint/correctness/useExhaustiveDependencies: one request for each code
  useEffect(() => {
    // The key contains the widget code, so a new code on the same row asks again, while mounting
    // the row again with the same code does not.
    if (!isFirstTime(item, `tiles of ${widgetCode}`)) return;
    // Nulls are taken out before the tiles are stored, because defaults such as `skus = []` stand
    // in for undefined but not for null. A failed request is swallowed and leaves the tiles as
    // they were, so a row that had none stays hidden.
    InstantCatalogService.getBestsellerWidgetTiles(widgetCode).then(
      ({ data }) => setTiles(withoutNulls(data)?.tiles ?? []),
      () => undefined,
    );
  }, [item, widgetCode]);

  const previousHitId = parentContext?.previousHitId ?? "";
  const trackTile = (isSeen: boolean, index: number) => {
    const tile = tiles[index];
    // `isFirstTime` stands last on purpose: a tile that is unseen, not yet trackable or not yet
    // loaded must not use up its one report. The key is the position in the row.
    if (!isTrackable || !isSeen || !tile || !isFirstTime(item, `tile ${index}`)) return;
    // The products' promotions are gathered from the whole tile, however deep they lie, and one
    // event reports them together.
    const promotions = AnalyticsHelper.searchFlattenDeep(tile, "gapt");
    const { assetList, positionList } = AnalyticsHelper.getAssetsAndWidgetList(promotions);
    AnalyticsZAT.track("tiled_asset_impression", {
      aid: assetList.join(","),
      wid: positionList.join(","),
      aidMap: AnalyticsHelper.formatAssetIdAndWidgetId(promotions),
      curl: canonicalUrl,
      wc: tile.gapt?.position,
      ac: tile.gapt?.name,
      toUrl: tile.linkUrl,
      phid: previousHitId,
    });
  };
  // The first ones are in sight as soon as the row is.
  // biome-ignore lint/correctness/useExhaustiveDependencies: those that change what is reported
  useEffect(() => {
    // Before the answer arrives `tiles[index]` is undefined and nothing is sent; the change of
    // `tiles` runs this again. About 2.4 tiles fit the screen, so two are wholly in sight. When
    // the list reports the same indexes, `isFirstTime` stops a second event.
    for (const index of [0, 1]) trackTile(true, index);
  }, [tiles, isTrackable, canonicalUrl, previousHitId]);

  // Has to stay below the hooks, whose order must be the same on every render. It also hides the
  // row while the request is under way.
  if (tiles.length === 0 || !Array.isArray(colors)) return null;
  // `gapt.name` travels as `ac` and `gapt.position` as `wc`, as in the impression. In the modal's
  // context they are spread last, so they win over values of the same name from the parent.
  const open = ({ title, skus, gapt }: BestsellerTile) => {
    const { name: ac, position: wc } = gapt ?? {};
    AnalyticsZAT.track("tiled_asset_click", { ac, wc, phid: previousHitId, plx: parentContext?.plx ?? "" });
    void oneAtATime(navigator).showModal({
      screen: "zarn.InstantBestsellersScreen",
      passProps: { title, products: skus, parentContext: { ...parentContext, ac, wc } },
    });
  };
  const { Gradient } = platform.views;
  // Takes off 16 at both sides and the 1.4 gaps between 2.4 tiles, so that a cut-off tile hints at
  // more. A screen of 375 gives (375 - 32 - 16.8) / 2.4 = 135.9, rounded to 136.
  const width = Math.round((ThemeManager.metrics.screenWidth() - 32 - 1.4 * GAP) / 2.4);
  // `||` lets an empty colour fall back to white as well.
  const color = moduleHeader?.titleColor || ThemeManager.colors.whiteColor();
  return (
    <ModuleWrapper item={item} navigator={navigator} canonicalUrl={canonicalUrl} hideHeader>
      <OptimizedView isVisible={isInScreenBounds} height={300}>
        <Gradient
          // One colour alone makes no gradient.
          colors={colors.length > 1 ? colors : [...colors, ...colors]}
          style={styles.panel}
        >
          {moduleHeader?.titleText ? (
            <Text accessibilityRole="header" style={[styles.header, { color }]}>
              {moduleHeader.titleText}
            </Text>
          ) : null}
          <OptimizedFlatList
            {...place}
            horizontal
            data={tiles}
            showsHorizontalScrollIndicator={false}
            automaticallyAdjustContentInsets={false}
            initialItemWidth={width + GAP}
            waitForInteraction
            isTrackable={isTrackable}
            onItemTrackingChange={trackTile}
            contentContainerStyle={styles.row}
            renderItem={({ item: tile }) => (
              <InstantBestsellersModuleTile
                tile={tile}
                width={width}
                linkText={item.linkText ?? I18n.t("view_all")}
                color={color}
                countColor={colors[0]}
                onPress={() => open(tile)}
              />
            )}
          />
        </Gradient>
      </OptimizedView>
    </ModuleWrapper>
  );
}

/**
 * Two cells of 48% fill a line and leave 4% between them, so four cells wrap into two lines. At
 * the end of the row, 4 of padding and the last tile's margin of 12 make the same 16 as at its
 * start.
 */
const styles = StyleSheet.create({
  panel: { paddingVertical: 16 },
  header: { paddingHorizontal: 16, marginBottom: 12, fontSize: 18, fontWeight: "bold" },
  // The last tile brings its own gap.
  row: { paddingStart: 16, paddingEnd: 16 - GAP },
  tile: { marginEnd: GAP, padding: 8, borderRadius: 12, backgroundColor: "rgba(0, 0, 0, 0.2)" },
  cells: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", rowGap: 6 },
  cell: {
    width: "48%",
    aspectRatio: 1 / 1.371,
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
    borderRadius: 8,
    backgroundColor: "$instantLightGrayColor",
  },
  picture: { width: "100%", height: "100%" },
  more: { fontSize: 18, fontWeight: "bold" },
  title: { marginTop: 8, fontSize: 14, fontWeight: "bold" },
  link: { flexDirection: "row", alignItems: "center", gap: 4, marginTop: 2 },
  linkText: { fontSize: 12 },
  arrow: { width: 14, height: 14 },
});
