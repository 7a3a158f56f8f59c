import { type PointerEvent, useRef } from "react";

/** Less is the tremble of a press. */
const tremble = 6;
/** A finger that has rested this long throws nothing any more, in milliseconds. */
const rest = 80;
/** Points in a millisecond. */
const quick = 0.4;
const duration = 240;
const easing = "cubic-bezier(0.32, 0.72, 0, 1)";

interface Drag {
  pointer: number;
  start: number;
  at: number;
  time: number;
  speed: number;
  isMoving: boolean;
}

interface Props {
  axis: "x" | "y";
  /** -1 where the way leads to the left. */
  forward?: 1 | -1;
  canStart?(target: Element): boolean;
  /** How long the whole way is. */
  getLength(): number;
  /** Shows the share of the way that is done, with the CSS transition to use. */
  place(share: number, transition: string): void;
  /** It came back: everything stands as before. */
  clear(): void;
  leave(): void;
}

/** Lets a finger pull something off the screen: far enough or quick enough and it goes, else it comes back. */
export function useDragAway({ axis, forward = 1, canStart, getLength, place, clear, leave }: Props) {
  const drag = useRef<Drag>(null);
  const isSettling = useRef(false);
  const where = (event: PointerEvent) => (axis === "x" ? event.clientX : event.clientY) * forward;

  const end = (event: PointerEvent) => {
    const held = drag.current;
    if (!held || held.pointer !== event.pointerId) return;
    drag.current = null;
    if (!held.isMoving) return;
    const speed = event.timeStamp - held.time < rest ? held.speed : 0;
    const isFar = held.at - held.start > getLength() / 2;
    const goes = event.type === "pointerup" && (isFar ? speed > -quick : speed > quick);
    isSettling.current = true;
    place(goes ? 1 : 0, `${duration}ms ${easing}`);
    setTimeout(() => {
      isSettling.current = false;
      if (goes) leave();
      else clear();
    }, duration);
  };

  return {
    onPointerDown(event: PointerEvent) {
      if (!event.isPrimary || isSettling.current || !(event.target instanceof Element)) return;
      if (canStart && !canStart(event.target)) return;
      const start = where(event);
      drag.current = {
        pointer: event.pointerId,
        start,
        at: start,
        time: event.timeStamp,
        speed: 0,
        isMoving: false,
      };
    },
    onPointerMove(event: PointerEvent) {
      const held = drag.current;
      if (!held || held.pointer !== event.pointerId) return;
      const at = where(event);
      if (!held.isMoving && at - held.start < tremble) return;
      if (!held.isMoving) event.currentTarget.setPointerCapture(event.pointerId);
      held.isMoving = true;
      held.speed = (at - held.at) / Math.max(event.timeStamp - held.time, 1);
      held.at = at;
      held.time = event.timeStamp;
      place(Math.min(Math.max((at - held.start) / getLength(), 0), 1), "");
    },
    onPointerUp: end,
    onPointerCancel: end,
  };
}
