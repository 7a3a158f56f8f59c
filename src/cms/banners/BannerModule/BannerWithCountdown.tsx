import { type StyleProp, View, type ViewStyle } from "react-native";
import { CountDownTimer } from "../../../kit/CountDownTimer";
import { BannerContent, type BannerContentProps } from "../BannerContent";
import type { CmsBanner } from "../CmsBanner";
import type { BannerModuleProps } from "./BannerModule";
import { styles } from "./styles";

interface Props extends Pick<BannerContentProps, "bannerStyle" | "textLayoutStyle"> {
  row: BannerModuleProps;
  banner: CmsBanner;
  width: number;
  style?: StyleProp<ViewStyle>;
}

/** What every banner is told of its row. */
export const inputsOfRow = ({
  data,
  navigator,
  canonicalUrl,
  isViewable,
  isHomeScreen,
}: BannerModuleProps) => ({
  navigator,
  canonicalUrl,
  isViewable,
  isHomeScreen,
  textColor: data.textColor,
  moduleType: data.type,
});

/** A banner that may carry a flip clock, which leaves the touches to it. */
export function BannerWithCountdown({ row, banner, width, style, ...look }: Props) {
  return (
    <View style={style}>
      <BannerContent {...inputsOfRow(row)} {...look} bannerData={banner} bannerContainerWidth={width} />
      {banner.countdown ? (
        <View style={styles.clock} pointerEvents="none">
          <CountDownTimer countDown={banner.countdown} />
        </View>
      ) : null}
    </View>
  );
}
