/*
 * Turns the keyboard's show and hide events into the height by which it covers the view.
 */
import { type RefObject, useEffect, useState } from "react";
import { Keyboard } from "./Keyboard";

/** How much of a scrolling view must end earlier while the keyboard is open. */
export function useRoomForKeyboard(view: RefObject<HTMLElement | null>, isActive = false): number {
  const [room, setRoom] = useState(0);
  useEffect(() => {
    if (!isActive) return;
    const shown = Keyboard.addListener("keyboardDidShow", ({ endCoordinates }) => {
      const bottom = view.current?.getBoundingClientRect().bottom ?? 0;
      // A view that ends at 800 under a keyboard starting at 500 needs 300; one that ends above it
      // needs 0.
      setRoom(Math.max(0, bottom - endCoordinates.screenY));
    });
    const hidden = Keyboard.addListener("keyboardDidHide", () => setRoom(0));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, [view, isActive]);
  return room;
}
