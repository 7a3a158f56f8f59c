/*
 * Draws the optional title of a scroller and a pressable, animated arrow beside it. The scroller
 * passes in how far it has scrolled, twice over: as an animated value that fades the arrow, and as
 * isAtEnd, which stops the animation, disables the press and hides the text. A press goes back to
 * the scroller, which does the scrolling.
 */
import { useEffect, useRef } from "react";
import { Animated, I18nManager, View } from "react-native";
import { platform, type VectorAnimationHandle } from "../../../../platform";
import { I18n } from "../../../i18n/I18n";
import { Text } from "../../../kit/Text";
import { Touchable } from "../../../kit/Touchable";
import { ThemeManager } from "../../../theme/ThemeManager";
import type { BannerRow } from "../CmsBanner";
import { styles } from "./styles";

interface Props {
  row: BannerRow;
  indicator: Animated.Value;
  isAtEnd: boolean;
  onPress: () => void;
}

/** The title of a scroller, and an arrow that shows that there is more. */
export function ScrollerHeader({ row, indicator, isAtEnd, onPress }: Props) {
  const { titleText, titleColor } = row.moduleHeader ?? {};
  const arrow = useRef<VectorAnimationHandle>(null);
  // At the end the arrow stops and goes back to its first frame; scrolling back starts it again.
  // The handle is empty until the animation has mounted, so each call allows for that.
  useEffect(() => {
    if (!isAtEnd) {
      arrow.current?.play();
      return;
    }
    arrow.current?.pause();
    arrow.current?.reset();
  }, [isAtEnd]);
  // Full strength at the start, 0.7 after 40 and 0.4 from 80 on; clamping keeps it there however
  // far the list goes.
  const opacity = indicator.interpolate({ inputRange: [0, 80], outputRange: [1, 0.4], extrapolate: "clamp" });
  return (
    <View style={styles.scrollerHeader}>
      {titleText ? (
        <Text
          accessibilityRole="header"
          style={[styles.scrollerTitle, titleColor ? { color: titleColor } : null]}
        >
          {titleText}
        </Text>
      ) : null}
      <Touchable
        accessibilityLabel={I18n.t("instant_swipe")}
        disabled={isAtEnd}
        onPress={onPress}
        style={styles.swipe}
      >
        {row.showScrollerArrowText && !isAtEnd ? (
          <Text style={[styles.swipeText, titleColor ? { color: titleColor } : null]}>
            {I18n.t("instant_swipe")}
          </Text>
        ) : null}
        <Animated.View style={{ opacity, transform: [{ scaleX: I18nManager.isRTL ? -1 : 1 }] }}>
          <platform.views.VectorAnimation
            ref={arrow}
            source={ThemeManager.images.aInstantBannerScrollerArrow()}
            autoPlay
            loop
            style={styles.scrollerArrow}
          />
        </Animated.View>
      </Touchable>
    </View>
  );
}
