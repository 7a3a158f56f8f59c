import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";

export interface ScrollPositionCallbacks {
  onEnterTop?: () => void;
  onExitTop?: () => void;
  onMoveDown?: () => void;
  onMoveUp?: () => void;
}

const top = 8;
const turn = 24;

/**
 * Turns a list's scroll events into the few moments that matter: it leaves its top, comes back to it, and
 * changes direction by more than a finger's tremble.
 */
export class ScrollPositionProvider {
  private isAtTop = true;
  private direction: "up" | "down" | undefined;
  /** The furthest point of the present direction. */
  private extreme = 0;
  private length: number | undefined;

  constructor(private readonly callbacks: ScrollPositionCallbacks) {}

  onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>): void => {
    const { onEnterTop, onExitTop, onMoveDown, onMoveUp } = this.callbacks;
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const offset = contentOffset.y;
    const isAtTop = offset <= top;
    if (isAtTop !== this.isAtTop) {
      this.isAtTop = isAtTop;
      if (isAtTop) onEnterTop?.();
      else onExitTop?.();
    }

    // When rows change their height, or what leaves above the list makes it longer at its end, it moves by itself,
    // and nobody has turned back.
    const hasNewLength = this.length !== undefined && this.length !== contentSize.height;
    this.length = contentSize.height;
    if (!isAtTop && (hasNewLength || offset + layoutMeasurement.height >= contentSize.height - 1)) {
      this.extreme = offset;
      return;
    }

    const isFurther = this.direction === "up" ? offset < this.extreme : offset > this.extreme;
    if (this.direction && isFurther) this.extreme = offset;
    const moved = offset - this.extreme;
    if (Math.abs(moved) < turn) return;
    this.extreme = offset;
    this.direction = moved > 0 ? "down" : "up";
    if (moved > 0) onMoveDown?.();
    else onMoveUp?.();
  };
}
