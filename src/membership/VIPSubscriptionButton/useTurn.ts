import { useState } from "react";

/** The button at work. */
let atWork: object | undefined;
/** How many subscriptions have begun. */
let begun = 0;

export type Turn = ReturnType<typeof useTurn>;

/** There is one subscription at a time, whichever buttons are pressed. */
export function useTurn() {
  const [button] = useState(() => ({}));
  const [begunBefore] = useState(() => begun);
  return {
    isOwn: () => atWork === button,
    /** Answers what ends the turn, or nothing while a button is at work. */
    take: (): (() => void) | undefined => {
      if (atWork) return undefined;
      atWork = button;
      return () => {
        atWork = undefined;
      };
    },
    /** A subscription has begun since the button was drawn. It sells no other: its customer may not know yet. */
    isOver: () => begun !== begunBefore,
    noteBegun: () => {
      begun += 1;
    },
  };
}
