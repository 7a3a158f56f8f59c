/*
 * Draws a row's banners as tiles of one width in a horizontal list, under an optional header and
 * subtitle. The list takes its props for the kept place from `useKeptPlace` and reports items that
 * come into or leave tracking to the callback from `useBannerImpressions`.
 */
import { View } from "react-native";
import { OptimizedFlatList } from "../../../kit/OptimizedFlatList";
import { Text } from "../../../kit/Text";
import { StyleSheet } from "../../../theme/StyleSheet";
import { amountOf } from "../../../utils/amountOf";
import { BannerContent } from "../../banners/BannerContent";
import { type BannerModuleProps, useBannerImpressions } from "../../banners/BannerModule";
import { type BannerRow, bannersOf, isMoving } from "../../banners/CmsBanner";
import { ModuleHeader } from "../../ModuleHeader";
import { linkContextOf } from "../../moduleTable";
import { useKeptPlace } from "../../useKeptPlace";

export interface EasyBannerScroller extends BannerRow {
  subtitle?: string;
  /** Of a tile, in points; its height follows from the banner's ratio. */
  bannerWidth?: number;
}

interface EasyBannerScrollerModuleProps extends BannerModuleProps {
  data: EasyBannerScroller;
}

/**
 * Part of each tile's step and its end margin. The row's end padding takes off the same 8 as a
 * literal, so change both together: with a page padding of 16, 8 of padding and the last tile's 8
 * make 16 again.
 */
const GAP = 8;

/** Banner tiles in a row, under a line of text. */
export function EasyBannerScrollerModule(props: EasyBannerScrollerModuleProps) {
  const { data, isHomeScreen, isViewable, isTrackable } = props;
  const { moduleHeader, subtitle } = data;
  // `||` and not `??`, so that a width of 0 also becomes 150.
  const bannerWidth = amountOf(data.bannerWidth) || 150;
  const page = linkContextOf(props);
  const place = useKeptPlace(data);
  const trackBanner = useBannerImpressions(props, 2);
  const banners = bannersOf(data);
  // Must stay below the hooks, which have to run whether or not there are banners.
  if (banners.length === 0) return null;

  // Without a header the module brings its own space above and below. The list is told the width
  // of a tile with its gap, 158 by default. A banner that does not move gets a constant false for
  // `isViewable`, so scrolling the row in and out does not change that prop.
  return (
    <View style={[styles.module, !moduleHeader && styles.bare]}>
      {moduleHeader ? (
        <ModuleHeader
          {...page}
          data={moduleHeader}
          isHomeScreen={isHomeScreen}
          widgetCode={data.widgetCode}
          textColor={data.textColor}
          type={data.type}
        />
      ) : null}
      {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
      <OptimizedFlatList
        {...place}
        horizontal
        data={banners}
        showsHorizontalScrollIndicator={false}
        initialItemWidth={bannerWidth + GAP}
        isTrackable={isTrackable}
        onItemTrackingChange={trackBanner}
        contentContainerStyle={styles.row}
        renderItem={({ item: banner }) => (
          <View style={styles.tile}>
            <BannerContent
              {...page}
              isHomeScreen={isHomeScreen}
              isViewable={isMoving(banner) && isViewable}
              bannerData={banner}
              bannerContainerWidth={bannerWidth}
              moduleType={data.type}
            />
          </View>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  module: { justifyContent: "center" },
  bare: { paddingTop: 2, paddingBottom: 12 },
  subtitle: {
    marginHorizontal: "$staticPagePadding",
    marginBottom: 8,
    fontSize: "$increasedMediumFont",
    color: "$steelColor",
  },
  // The last tile brings its own gap.
  row: { paddingStart: "$staticPagePadding", paddingEnd: "$staticPagePadding - 8" },
  tile: { position: "relative", marginEnd: GAP },
});
