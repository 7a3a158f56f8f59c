/*
 * Shows a picture cut to a share of its height, with a button that opens and closes it. One
 * animated value, 0 for collapsed and 1 for open, drives the frame's maximum height, while the
 * picture keeps its full size and is clipped. The collapsed flag lives in `useRowState` and flips
 * when the movement has ended.
 */
import { memo, useRef, useState } from "react";
import { Animated, Easing, PixelRatio } from "react-native";
import { I18n } from "../../../i18n/I18n";
import { Animation } from "../../../kit/Animation";
import { Image } from "../../../kit/Image";
import { Touchable } from "../../../kit/Touchable";
import { useStillness } from "../../../kit/useStillness";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import type { Frame } from "../../CmsPage";
import { EmptyRow } from "../../ModuleWrapper";
import { useRowState } from "../../useRowState";

export interface ExpandableImage extends Frame {
  imageUrl?: string;
  /** Height in per cent of the width. */
  ratio?: number;
  /** The share of the height that shows while collapsed, between 0 and 1. */
  collapsedPct?: number;
  isCollapsed?: boolean;
}

const DURATION = 500;

/** The picture's size, and its height while collapsed. */
export function imageSizes(screenWidth: number, ratio: number, collapsedPct: number) {
  // The frame is centred, so the 36 points leave 18 on either side.
  const width = screenWidth - 36;
  const height = PixelRatio.roundToNearestPixel((ratio / 100) * width);
  return { width, height, collapsedHeight: Math.floor(height * collapsedPct) };
}

/** A tall picture that shows its upper part until it is opened. */
export const ExpandableImageModule = memo(function ExpandableImageModule({
  data,
}: {
  data: ExpandableImage;
}) {
  const { imageUrl, ratio, collapsedPct } = data;
  const [isModuleCollapsed, setCollapsed] = useRowState(data, "isCollapsed", Boolean(data.isCollapsed));
  const [isButtonVisible, setButtonVisible] = useState(true);
  // Begins at the end that fits the row's state, so an open row appears open without moving. The
  // ref keeps the first value across renders.
  const moduleHeight = useRef(new Animated.Value(isModuleCollapsed ? 0 : 1)).current;
  const isStill = useStillness();
  // Stands below the hooks. A ratio or share of 0 counts as missing.
  if (!imageUrl || !ratio || !collapsedPct) return <EmptyRow />;

  const { width, height, collapsedHeight } = imageSizes(
    ThemeManager.metrics.screenWidth(),
    ratio,
    collapsedPct,
  );
  const toggle = () => {
    // With the button gone, no second press can start a movement against the running one.
    setButtonVisible(false);
    const duration = isStill ? 0 : DURATION;
    Animation.perform(moduleHeight, isModuleCollapsed ? 1 : 0, duration, Easing.inOut(Easing.exp), () => {
      // Changed only now, so that the icon and label switch together with the button's return.
      setCollapsed(!isModuleCollapsed);
      setButtonVisible(true);
    });
  };
  // For heights 162 and 540, a value of 0.5 gives 351.
  const maxHeight = moduleHeight.interpolate({ inputRange: [0, 1], outputRange: [collapsedHeight, height] });
  const { expandModule, contractModule } = ThemeManager.icons;
  return (
    <Animated.View style={[styles.frame, { width, maxHeight }]}>
      <Image source={{ uri: imageUrl }} style={{ width, height }} resizeMode="cover" />
      {isButtonVisible ? (
        <Touchable
          accessibilityLabel={I18n.t(isModuleCollapsed ? "show_more" : "show_less")}
          accessibilityState={{ expanded: !isModuleCollapsed }}
          onPress={toggle}
          style={styles.button}
        >
          <Image source={isModuleCollapsed ? expandModule() : contractModule()} style={styles.icon} />
        </Touchable>
      ) : null}
    </Animated.View>
  );
});

/**
 * `overflow` does the cropping. The button hangs on the frame's bottom edge and not the picture's,
 * so it is in view in both states.
 */
const styles = StyleSheet.create({
  frame: { alignSelf: "center", overflow: "hidden", borderRadius: 16 },
  button: {
    position: "absolute",
    end: 20,
    bottom: 20,
    width: 32,
    height: 32,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 16,
    backgroundColor: "$whiteColor",
  },
  icon: { width: 18, height: 18 },
});
