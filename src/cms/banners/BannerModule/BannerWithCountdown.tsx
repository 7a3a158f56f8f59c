/*
 * Wraps a banner in a view that takes the caller's style, while the other props go on to the
 * banner; a clock, if there is one, fills the same view.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { CountDownTimer } from "../../../kit/CountDownTimer";
import { BannerContent, type BannerContentProps } from "../BannerContent";
import { styles } from "./styles";

interface Props extends BannerContentProps {
  style?: StyleProp<ViewStyle>;
}

/** A banner that may carry a flip clock, which leaves the touches to it. */
export function BannerWithCountdown({ style, ...banner }: Props) {
  // The timer is keyed by its end time, so a new end time mounts a new timer.
  const countdown = banner.bannerData?.countdown;
  return (
    <View style={style}>
      <BannerContent {...banner} />
      {countdown ? (
        <View style={styles.clock} pointerEvents="none">
          <CountDownTimer key={countdown.endTime} countDown={countdown} />
        </View>
      ) : null}
    </View>
  );
}
