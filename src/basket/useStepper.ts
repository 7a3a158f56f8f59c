import { useState, useSyncExternalStore } from "react";
import { amountOf } from "../utils/amountOf";
import { useLatest } from "../utils/useLatest";
import { Wishes } from "./Wishes";

export interface StepperSettings {
  /** Whose line it is. Without one the stepper counts for itself. */
  basket?: { wishes: Wishes };
  line?: string;
  /** In the basket, as the server last said. */
  quantity: number;
  /** The least that can be ordered: fewer are none. */
  least?: number;
  most?: number;
  /**
   * How long further presses are waited for, in milliseconds; while the server is asked, none is taken. Without it
   * each press is a change of its own.
   */
  pause?: number;
  /** Asks the server, and calls back when the basket has its new number. Until then the stepper is busy. */
  change: (wanted: number, onEnd: () => void, step: 1 | -1) => void;
  /** Whether a press shows before the server has answered; it does unless this says no. */
  isAhead?: (wanted: number) => boolean;
}

export interface Stepper {
  count: number;
  /** The server is being asked. */
  isBusy: boolean;
  isFull: boolean;
  /** The next one less takes it out of the basket. */
  isLast: boolean;
  add: () => void;
  take: () => void;
}

/** Servers count in texts, too, and may leave out how many there are of what isn't there. */
const countIn = ({ quantity }: StepperSettings) => amountOf(quantity);

/** Plus and minus for a line of a basket. Presses count from the number that the last one led to, however quick. */
export function useStepper(settings: StepperSettings): Stepper {
  const { basket, line = "", most = Number.POSITIVE_INFINITY, pause } = settings;
  const quantity = countIn(settings);
  const least = settings.least || 1;
  const [own] = useState(() => new Wishes());
  const wishes = basket?.wishes ?? own;
  const read = () => wishes.getState()[line];
  const wish = useSyncExternalStore(wishes.subscribe, read, read);
  const latest = useLatest(settings);

  const countFrom = (wish = read()) => (wish?.isAhead ? wish.asked : quantity);
  const press = (step: 1 | -1) => {
    // What was last asked for, though it may not be drawn yet.
    const from = countFrom();
    const isAtEnd = step > 0 ? from >= most : from <= 0;
    if (isAtEnd || (pause !== undefined && read()?.open)) return;
    const next = step > 0 ? Math.max(from + 1, least) : from - 1;
    const wanted = next < least ? 0 : next;
    wishes.press(line, {
      asked: wanted,
      isAhead: settings.isAhead?.(wanted) ?? true,
      pause,
      send: (onEnd) => {
        // One more and one less, and there is nothing to ask for.
        if (pause !== undefined && wanted === countIn(latest.current)) onEnd();
        else latest.current.change(wanted, onEnd, step);
      },
    });
  };

  const count = countFrom(wish);
  return {
    count,
    isBusy: Boolean(wish?.open),
    isFull: count >= most,
    isLast: count <= least,
    add: () => press(1),
    take: () => press(-1),
  };
}
