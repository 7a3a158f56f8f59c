import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";

export interface ScrollPositionCallbacks {
  onEnterTop?: () => void;
  onExitTop?: () => void;
  onMoveDown?: () => void;
  onMoveUp?: () => void;
}

/** Turns a list's scroll events into its few moments that matter: it leaves the top, returns, turns round. */
export class ScrollPositionProvider {
  private offset = 0;
  private direction: "up" | "down" | undefined;

  constructor(private readonly callbacks: ScrollPositionCallbacks) {}

  onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>): void => {
    const { onEnterTop, onExitTop, onMoveDown, onMoveUp } = this.callbacks;
    // A list that is pulled beyond its top is still at its top.
    const offset = Math.max(0, nativeEvent.contentOffset.y);
    if (offset === this.offset) return;
    if (this.offset === 0) onExitTop?.();
    if (offset === 0) onEnterTop?.();
    const direction = offset > this.offset ? "down" : "up";
    this.offset = offset;
    if (direction === this.direction) return;
    this.direction = direction;
    if (direction === "down") onMoveDown?.();
    else onMoveUp?.();
  };
}
