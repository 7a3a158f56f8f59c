/*
 * Drives a sheet or popup with one animated offset, counted in points below its resting place: 0
 * is up, `distance` is away. Coming up, following the finger and leaving write to that same value,
 * and `presence` is read from it. The finger's part needs two measures, where the sheet stands in
 * the window and how tall it is. A swipe that goes far enough just calls `dismiss`; it is `leave`
 * that takes the sheet away.
 */
import { useEffect, useRef } from "react";
import { Animated, Easing, type LayoutChangeEvent, PanResponder, type View } from "react-native";
import { useLatest } from "../../utils/useLatest";
import { useStillness } from "../useStillness";

interface Options {
  isPopup?: boolean;
  animationArbitraryHeight?: number;
  animationDuration?: number;
  tension?: number;
  isFading?: boolean;
  canBeSwiped: boolean;
  dismiss: () => void;
}

/** Only the upper part of a sheet can be swiped: further down may stand a list or a wheel. */
const GRIP = 56;
/** Slow at both ends. */
const easing = Easing.inOut(Easing.ease);

/** Brings a sheet up, lets a finger pull it down, and takes it away. */
export function useSheetMotion(options: Options) {
  const {
    isPopup,
    animationArbitraryHeight = 300,
    animationDuration = 250,
    tension = 40,
    isFading,
  } = options;
  const distance = isPopup ? 40 : animationArbitraryHeight;
  const offset = useRef(new Animated.Value(distance)).current;
  const box = useRef<View>(null);
  const top = useRef(0);
  const height = useRef(0);
  const isStill = useStillness();
  // The responder below is made once, so it reads `canBeSwiped` and `dismiss` from here; taken
  // directly they would stay those of the first render.
  const latest = useLatest(options);

  // Clamping stops the spring at 0, so the sheet does not shoot past its place and show a gap
  // beneath it.
  const comeUp = useRef(() =>
    (isFading
      ? Animated.timing(offset, { toValue: 0, duration: animationDuration, easing, useNativeDriver: true })
      : Animated.spring(offset, { toValue: 0, tension, overshootClamping: true, useNativeDriver: true })
    ).start(),
  ).current;
  useEffect(() => {
    if (isStill) offset.setValue(0);
    else comeUp();
  }, [isStill, offset, comeUp]);

  const drag = useRef(
    PanResponder.create({
      // Answers false, so the touch still goes to what lies under the finger; it serves to measure
      // the sheet's top for the moves that follow.
      onStartShouldSetPanResponderCapture: () => {
        box.current?.measureInWindow((_x, y) => {
          top.current = y;
        });
        return false;
      },
      // `moveY - dy` is where the finger came down. With the top at 200, a touch that began at 240
      // may pull and one at 260 may not, since the grip ends at 256. Taps and sideways swipes fail
      // the two tests on `dy`.
      onMoveShouldSetPanResponder: (_event, { moveY, dx, dy }) =>
        latest.current.canBeSwiped && moveY - dy < top.current + GRIP && dy > 8 && dy > Math.abs(dx),
      onPanResponderMove: (_event, { dy }) => offset.setValue(Math.max(0, dy)),
      // A quick flick is enough, however short; a slow pull must pass a third of the height, 200
      // points for a sheet of 600.
      onPanResponderRelease: (_event, { dy, vy }) => {
        if (vy > 0.5 || dy > height.current / 3) latest.current.dismiss();
        else comeUp();
      },
      onPanResponderTerminate: comeUp,
    }),
  ).current;

  return {
    offset,
    /** 1 while the sheet is up. */
    presence: offset.interpolate({ inputRange: [0, distance], outputRange: [1, 0], extrapolate: "clamp" }),
    sheet: {
      ref: box,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        height.current = nativeEvent.layout.height;
      },
      ...drag.panHandlers,
    },
    // A sheet of 500 points has to travel 500, as 300 would leave its top in view; a popup or a
    // fading sheet moves just `distance`.
    leave: (onLeft: () => void) =>
      Animated.timing(offset, {
        toValue: isPopup || isFading ? distance : Math.max(distance, height.current),
        duration: isStill ? 0 : animationDuration,
        easing,
        useNativeDriver: true,
      }).start(onLeft),
  };
}
