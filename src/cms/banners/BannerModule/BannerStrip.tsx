/*
 * Lays banners side by side without gaps and wraps them when a line is full. A width of 360 with
 * numPerRow 2 gives 180 each; a missing or zero numPerRow gives one to a line.
 */
import { memo } from "react";
import { View } from "react-native";
import { bannersOf } from "../CmsBanner";
import type { LayoutProps } from "./BannerModule";
import { BannerWithCountdown } from "./BannerWithCountdown";
import { styles } from "./styles";

/** Banners from edge to edge. */
export const BannerStrip = memo(function BannerStrip({ data, width, shared }: LayoutProps) {
  return (
    <View style={styles.wrap}>
      {bannersOf(data).map((banner, index) => (
        <BannerWithCountdown
          key={index}
          {...shared}
          bannerData={banner}
          bannerContainerWidth={width / (data.numPerRow || 1)}
        />
      ))}
    </View>
  );
});
