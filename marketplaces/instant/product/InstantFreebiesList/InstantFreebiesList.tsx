/*
 * Shows gifts in a slider and reports an impression the first time each position comes into view
 * on an active screen. Two ways lead to `report`: the slider's change of slide, and an effect for
 * the first gift. Both share one set of reported positions, so their order doesn't matter.
 */
import { useEffect, useEffectEvent, useRef } from "react";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { Slider } from "../../../../src/kit/Slider";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type { InstantFreebie } from "../../catalog/InstantProductDetails";
import { InstantFreebieItem } from "./InstantFreebieItem";

interface Props {
  navigator?: ScreenNavigator;
  freebies: readonly InstantFreebie[];
  trackingParams?: object;
  /** For what explains a gift: a product's page closes itself. */
  onPress?: () => void;
  isActiveScreen?: boolean;
}

const SIDE = 16;

/** The gifts that come with a product. */
export function InstantFreebiesList(props: Props) {
  const { navigator, freebies, trackingParams, onPress, isActiveScreen = false } = props;
  // Holds positions, not codes, and lives as long as the component, so leaving the screen and
  // coming back reports nothing twice.
  const reported = useRef(new Set<number>()).current;
  const report = (position: number) => {
    const freebie = freebies[position];
    // A position is marked only after these checks, so a gift passed on an inactive screen can
    // still be reported later.
    if (!freebie || !isActiveScreen || reported.has(position)) return;
    reported.add(position);
    AnalyticsZAT.track("freebie_impression", { ...trackingParams, fc: freebie.freebieCode });
  };
  // An effect event sees the latest props, so the effect below need not run again when only
  // `trackingParams` changes.
  const reportFirst = useEffectEvent(() => report(0));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the first one is seen without a movement
  useEffect(() => reportFirst(), [isActiveScreen, freebies]);

  const room = ThemeManager.metrics.screenWidth();
  // Several gifts are made narrower by one more `SIDE`, which leaves room for the edge of the
  // next. On a screen of 375, a single gift gets 375 - 32 = 343, and two or more get 375 - 48 =
  // 327 each.
  const width = room - (freebies.length > 1 ? 3 * SIDE : 2 * SIDE);
  return (
    <Slider
      itemWidth={width}
      slideSpacing={8}
      sliderLeftPadding={SIDE}
      isSlideSizeScrolling
      onVisibleSlideChange={report}
      indicatorColor={ThemeManager.colors.instantGrayColor2()}
      indicatorActiveColor="#38AE04"
      indicatorStyle={styles.bar}
      pagerStyle={styles.bars}
      views={freebies.map((freebie, index) => (
        <InstantFreebieItem
          key={freebie.freebieCode ?? index}
          {...{ navigator, freebie, trackingParams, onPress }}
        />
      ))}
    />
  );
}

const styles = StyleSheet.create({
  bars: { position: "relative", bottom: 0, marginTop: 10 },
  bar: { width: 16, height: 3, borderRadius: 2 },
});
