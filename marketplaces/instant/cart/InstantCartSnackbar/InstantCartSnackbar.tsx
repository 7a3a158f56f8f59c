/*
 * Draws the snack bar held in the store and slides it in from below the screen and out again. The
 * store decides whether it is visible or leaving; an effect turns that into a target offset, and
 * the shared animated value carries the bar there. The content stays rendered while the bar
 * leaves, so it slides out with its words still on it, but it can no longer be focused. A press is
 * tracked first and may then lead to the cart.
 */
import { useEffect, useRef } from "react";
import { Animated, Easing, View } from "react-native";
import { platform } from "../../../../platform";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { Animation } from "../../../../src/kit/Animation";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { CanFocus, Touchable } from "../../../../src/kit/Touchable";
import { useStillness } from "../../../../src/kit/useStillness";
import { EventEmitter } from "../../../../src/links/EventEmitter";
import { shouldSnackBarLeave } from "../../../../src/snackbar/snackBar";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";

/** Far enough to be out of sight. */
const BELOW = 200;

interface Props {
  /** The screen has no tabs beneath it. */
  noTabBar?: boolean;
}

/** What the cart's server says of the last change. Each screen that changes the cart draws it once, as its last. */
export function InstantCartSnackbar({ noTabBar = false }: Props) {
  const snackBar = useAppSelector((state) => state.snackBar);
  // The ref keeps the first value across renders. It starts out of sight, so the first show has a
  // way to travel.
  const shift = useRef(new Animated.Value(BELOW)).current;
  // With stillness asked for, the bar jumps to its place in 0 ms.
  const duration = useStillness() ? 0 : 500;
  const { isVisible, snackBarConfig } = snackBar;
  const isLeaving = shouldSnackBarLeave(snackBar);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of the duration moves nothing
  useEffect(() => {
    // Negative offsets lift the bar from the bottom edge, by 30 without tabs and by 8 with them.
    // When it is neither visible nor leaving, the place is undefined and nothing moves. New words
    // on a visible bar change no dependency, so it doesn't slide in again.
    const place = isVisible ? (noTabBar ? -30 : -8) : isLeaving ? BELOW : undefined;
    if (place !== undefined) Animation.perform(shift, place, duration, Easing.inOut(Easing.linear));
  }, [isVisible, noTabBar, isLeaving]);

  // Has to stay below the hooks, which must run in the same order on every render.
  if (!snackBarConfig) return null;
  const { icon, bgColor, title, titleColor, text, textColor, cta, msgCode, msgType } = snackBarConfig;
  const press = () => {
    // Tracked before the check, so a cta other than "cart" is reported too, though it leads
    // nowhere.
    AnalyticsZAT.track("action_toast_press", { msgc: msgCode, msgt: msgType });
    if (cta !== "cart") return;
    EventEmitter.handleDeepLink({ link: "/cart", payload: "inAppDeepLink" });
    // The link is handled first and the dismissals aren't awaited. Their rejections are swallowed,
    // or they would surface as unhandled ones.
    platform.navigation.dismissAllModals().catch(() => undefined);
    platform.navigation.dismissAllOverlays().catch(() => undefined);
  };
  // Shared by the pressable and the plain row. Below a title the text gets one line; alone it gets
  // two.
  const content = (
    <>
      {icon ? <Image source={icon} resizeMode="contain" style={styles.icon} /> : null}
      <View style={styles.words} accessibilityLiveRegion="polite">
        {title ? (
          <Text style={[styles.title, { color: titleColor }]} numberOfLines={2}>
            {title}
          </Text>
        ) : null}
        {text ? (
          <Text style={[styles.text, { color: textColor }]} numberOfLines={title ? 1 : 2}>
            {text}
          </Text>
        ) : null}
      </View>
    </>
  );
  return (
    <Animated.View
      aria-hidden={isLeaving}
      style={[styles.bar, { backgroundColor: bgColor, transform: [{ translateY: shift }] }]}
    >
      <CanFocus value={!isLeaving}>
        {cta ? (
          <Touchable accessibilityLabel={undefined} onPress={press} style={styles.row}>
            {content}
          </Touchable>
        ) : (
          <View style={styles.row}>{content}</View>
        )}
      </CanFocus>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: "absolute",
    start: 0,
    end: 0,
    bottom: 0,
    zIndex: 2,
    elevation: 1,
    marginHorizontal: 8,
    borderRadius: 12,
  },
  row: { flexDirection: "row", alignItems: "center", minHeight: 56, padding: 12 },
  icon: { width: 30, height: 30, marginEnd: 12 },
  words: { flex: 1 },
  title: { fontSize: "$increasedLargeFont", fontWeight: "bold" },
  text: { marginTop: 4, fontSize: "$increasedBaseFont" },
});
