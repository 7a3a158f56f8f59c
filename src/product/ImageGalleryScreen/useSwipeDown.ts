import { useRef, useState } from "react";
import { type GestureResponderHandlers, PanResponder } from "react-native";
import { useLatest } from "../../utils/useLatest";

/** How far aside a finger may go, and how fast it must be at the end. */
const width = 80;
const speed = 0.3;

/** A quick finger down, except over a picture that is enlarged: there it moves the picture. */
export function useSwipeDown(
  onSwipe: () => void,
): GestureResponderHandlers & { onZoom: (zoom: number) => void } {
  const zoom = useRef(1);
  const latest = useLatest(onSwipe);
  const [responder] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_event, { dx, dy, numberActiveTouches }) =>
        numberActiveTouches === 1 && zoom.current <= 1 && dy > 5 && dy > Math.abs(dx),
      onPanResponderRelease: (_event, { dx, vy }) => {
        if (vy > speed && Math.abs(dx) < width) latest.current();
      },
    }),
  );
  return {
    ...responder.panHandlers,
    onZoom: (next) => {
      zoom.current = next;
    },
  };
}
