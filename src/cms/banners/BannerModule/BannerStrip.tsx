import { View } from "react-native";
import type { BannerModuleProps } from "./BannerModule";
import { BannerWithCountdown } from "./BannerWithCountdown";
import { bannersOf, rowWidth } from "./layouts";
import { styles } from "./styles";

/** Banners from edge to edge. */
export function BannerStrip(props: BannerModuleProps) {
  const { data, effectiveScreenWidth } = props;
  const width = rowWidth(effectiveScreenWidth) / (data.numPerRow || 1);
  return (
    <View style={styles.wrap}>
      {bannersOf(data).map((banner, index) => (
        <BannerWithCountdown key={index} row={props} banner={banner} width={width} />
      ))}
    </View>
  );
}
