/*
 * Draws one ad through the platform's AdBanner and holds the space for it. The box starts at the
 * first requested size and follows each size the ad reports; a failure empties the view and tells
 * the parent. Because the memo compares only the ad unit, new callbacks, sizes or styles have no
 * effect until the unit changes.
 */
import { memo, useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { platform } from "../../../../platform";
import { ThemeManager } from "../../../theme/ThemeManager";

export interface AdRequest {
  adUnitID: string;
  /** Such as "320x50"; the first is the size to start with. */
  adSizes: readonly string[];
  ratio?: number;
}

interface Props {
  payload: AdRequest;
  style?: StyleProp<ViewStyle>;
  onDidReceiveAd: () => void;
  onDidFailToReceiveAd: () => void;
}

/**
 * "320x50" gives 320 by 50. An empty list, or a word such as "fluid", gives the screen's width and
 * no height, as 0 and NaN both fall through.
 */
function startSize([first = ""]: readonly string[]) {
  const [width, height] = first.split("x").map(Number);
  return { width: width || ThemeManager.metrics.screenWidth(), height: height || 0 };
}

/** An ad that the ad manager loads by itself. It never loads again for anything but another ad unit. */
export const GoogleAdView = memo(
  function GoogleAdView({ payload, style, onDidReceiveAd, onDidFailToReceiveAd }: Props) {
    const [size, setSize] = useState(() => startSize(payload.adSizes));
    const [hasFailed, setHasFailed] = useState(false);
    if (hasFailed) return null;
    const { AdBanner } = platform.views;
    return (
      <View style={size}>
        <AdBanner
          unitId={payload.adUnitID}
          sizes={payload.adSizes}
          ratio={payload.ratio}
          style={style}
          onSizeChange={({ width, height }) => {
            // A repeated report of the same size sets no state, so it causes no further render.
            if (width !== size.width || height !== size.height) setSize({ width, height });
          }}
          onAdLoaded={onDidReceiveAd}
          onAdFailed={() => {
            setHasFailed(true);
            onDidFailToReceiveAd();
          }}
        />
      </View>
    );
  },
  (before, after) => before.payload.adUnitID === after.payload.adUnitID,
);
