/*
 * Turns a touch that begins near the leading edge into a pull on the last two scenes of a stack.
 * Pointer down records the start, each move places both scenes by the share of the width covered,
 * and up or cancel sends them to one side with a transition. Once that time is over, the top
 * screen is popped or the inline styles are taken off. The drag lives in a ref, so moving causes
 * no render here.
 */
import { type PointerEvent, type RefObject, useRef } from "react";
import { Platform } from "react-native";
import type { ScreenOptions } from "../../platform";
import type { BrowserNavigation } from "./host";
import { mergeOptions } from "./options";
import type { StackNode } from "./tree";

const edge = 24;
const settle = "cubic-bezier(0.32, 0.72, 0, 1)";

interface Drag {
  pointer: number;
  start: number;
  at: number;
  time: number;
  speed: number;
}

interface Props {
  host: BrowserNavigation;
  element: RefObject<HTMLDivElement | null>;
  node: StackNode;
  inherited: ScreenOptions;
  direction: "ltr" | "rtl";
}

/** On an iPhone a finger that comes in from the leading edge pulls the screen away. */
export function useSwipeBack({ host, element, node, inherited, direction }: Props) {
  const drag = useRef<Drag>(null);
  const top = node.children.at(-1);
  const allowed =
    Platform.OS === "ios" &&
    node.children.length > 1 &&
    !node.transition &&
    mergeOptions(inherited, top?.options).popGesture !== false;
  if (!allowed || !top) return {};

  // Multiplied by this, a pull away from the leading edge is positive in either writing direction.
  const forward = direction === "rtl" ? -1 : 1;
  const scenes = () => [...(element.current?.children ?? [])].slice(-2) as HTMLElement[];
  const width = () => element.current?.clientWidth || 1;
  const place = (distance: number, duration = 0) => {
    const [under, over] = scenes();
    const share = Math.min(Math.max(distance / width(), 0), 1);
    if (!under || !over) return;
    under.dataset.peeks = "";
    for (const scene of [under, over])
      scene.style.transition = duration ? `transform ${duration}ms ${settle}` : "";
    over.style.transform = `translateX(${share * 100 * forward}%)`;
    // The lower screen comes in from 30% off: at half the way, left to right, the upper one stands
    // at 50% and this one at -15%.
    under.style.transform = `translateX(${(share - 1) * 30 * forward}%)`;
  };
  const clear = () => {
    for (const scene of scenes()) {
      scene.style.transform = scene.style.transition = "";
      delete scene.dataset.peeks;
    }
  };

  const end = (event: PointerEvent) => {
    const held = drag.current;
    if (!held || held.pointer !== event.pointerId) return;
    drag.current = null;
    const distance = (held.at - held.start) * forward;
    if (distance <= 0) return clear();
    // On a width of 400, 210 with speed 0 leaves, and so does 50 with speed 0.5. Moving back
    // faster than 0.2 stops both, and a cancelled touch comes back.
    const leaves =
      event.type === "pointerup" &&
      (distance > width() / 2 || held.speed * forward > 0.4) &&
      held.speed * forward > -0.2;
    place(leaves ? width() : 0, 220);
    setTimeout(() => {
      if (!leaves) return clear();
      // The way out has been shown already, so the pop has no animation of its own. The styles
      // stay until it is done, or the old screen would jump back into view.
      void host.pop(top.id, { animations: { pop: { enabled: false } } }).then(clear);
    }, 220);
  };

  return {
    onPointerDown(event: PointerEvent) {
      const box = element.current?.getBoundingClientRect();
      if (!box || !event.isPrimary) return;
      const start = event.clientX;
      if ((forward === 1 ? start - box.left : box.right - start) > edge) return;
      drag.current = { pointer: event.pointerId, start, at: start, time: event.timeStamp, speed: 0 };
    },
    onPointerMove(event: PointerEvent) {
      const held = drag.current;
      if (!held || held.pointer !== event.pointerId) return;
      const distance = (event.clientX - held.start) * forward;
      if (distance > 6 && !element.current?.hasPointerCapture(event.pointerId)) {
        element.current?.setPointerCapture(event.pointerId);
      }
      held.speed = (event.clientX - held.at) / Math.max(event.timeStamp - held.time, 1);
      held.at = event.clientX;
      held.time = event.timeStamp;
      place(distance);
    },
    onPointerUp: end,
    onPointerCancel: end,
  };
}
