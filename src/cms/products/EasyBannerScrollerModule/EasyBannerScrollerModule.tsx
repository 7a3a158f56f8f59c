import { View } from "react-native";
import { Analytics } from "../../../analytics/Analytics";
import { OptimizedFlatList } from "../../../kit/OptimizedFlatList";
import { Text } from "../../../kit/Text";
import { StyleSheet } from "../../../theme/StyleSheet";
import { BannerContent } from "../../banners/BannerContent";
import type { CmsBanner } from "../../banners/CmsBanner";
import type { CmsModuleItem } from "../../CmsPage";
import { ModuleHeader } from "../../ModuleHeader";
import type { PageContext } from "../../moduleTable";
import { rowMemory } from "../../rowMemory";
import { useKeptPlace } from "../../useKeptPlace";

export interface EasyBannerScroller extends CmsModuleItem {
  subtitle?: string;
  /** Of a tile; its height follows from the banner's ratio. */
  bannerWidth?: number;
  banners?: readonly CmsBanner[];
}

interface EasyBannerScrollerModuleProps
  extends Pick<PageContext, "navigator" | "canonicalUrl" | "analytics" | "isHomeScreen"> {
  data: EasyBannerScroller;
  isViewable: boolean;
  isTrackable: boolean;
}

const GAP = 8;

/** Banner tiles in a row, under a line of text. */
export function EasyBannerScrollerModule({ data, isTrackable, ...page }: EasyBannerScrollerModuleProps) {
  const { moduleHeader, subtitle, bannerWidth = 150, banners = [] } = data;
  const place = useKeptPlace(data);
  if (banners.length === 0) return null;

  const { navigator, canonicalUrl, analytics, isHomeScreen } = page;
  const trackImpression = (isSeen: boolean, position: number) => {
    const reported = rowMemory(data, "bannerImpressions", () => new Set<number>());
    if (!isSeen || reported.has(position)) return;
    reported.add(position);
    Analytics.trackGapt({
      type: "impression",
      data: banners[position],
      fromUrl: canonicalUrl,
      toUrl: banners[position]?.linkUrl,
      analytics,
    });
  };
  return (
    <View style={[styles.module, !moduleHeader && styles.bare]}>
      {moduleHeader ? (
        <ModuleHeader
          data={moduleHeader}
          navigator={navigator}
          canonicalUrl={canonicalUrl}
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
        onItemTrackingChange={trackImpression}
        contentContainerStyle={styles.row}
        renderItem={({ item: banner }) => (
          <View style={styles.tile}>
            <BannerContent
              {...page}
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
