import { useEffect, useRef } from "react";
import { usesKeys } from "../react-native/controlKeys";

const focusable = 'button:not(:disabled), a[href], input:not(:disabled), textarea, [tabindex="0"]';

export const ways = (area: Element): HTMLElement[] =>
  [...area.querySelectorAll<HTMLElement>(focusable)].filter(
    (one) => one.tabIndex >= 0 && one.getAttribute("aria-disabled") !== "true" && !one.closest("[inert]"),
  );

/** Where something that has the focus stands, for the time when it is gone. */
interface Place {
  element: HTMLElement;
  /** What it stands in, the nearest first. */
  around: readonly Element[];
  box: DOMRect;
}

function placeOf(element: HTMLElement, screen: HTMLElement): Place {
  const around: Element[] = [];
  for (let one = element.parentElement; one && one !== screen; one = one.parentElement) around.push(one);
  return { element, around: [...around, screen], box: element.getBoundingClientRect() };
}

/** The element itself, or what has taken its place. Either may take a moment, as where the server is asked first. */
function successorOf({ element, around, box }: Place): HTMLElement | undefined {
  const area = around.find((one) => one.isConnected);
  if (!area) return undefined;
  const found = ways(area);
  if (element.isConnected) return found.find((one) => one === element);
  // A plus that grows into a stepper is the stepper's plus, at the end.
  const isRTL = getComputedStyle(area).direction === "rtl";
  const distance = (one: HTMLElement) => {
    const { left, right, top, bottom } = one.getBoundingClientRect();
    const aside = isRTL ? left - box.left : right - box.right;
    return Math.hypot(aside, (top + bottom - box.top - box.bottom) / 2);
  };
  return found.sort((one, other) => distance(one) - distance(other))[0];
}

const isLost = () =>
  document.activeElement === document.body || Boolean(document.activeElement?.closest("[inert]"));

/** What a screen reader reads out as the screen opens: a sheet by its name, any other by its title. */
function enter(screen: HTMLElement): void {
  const sheet = screen.querySelector<HTMLElement>('[aria-modal="true"]');
  sheet?.setAttribute("tabindex", "-1");
  (sheet ?? screen).focus({ preventScroll: true });
}

/**
 * Who uses a keyboard goes on where they were: after another screen has covered this one, and when what they pressed
 * gives way to something else.
 */
export function useFocus(element: { current: HTMLElement | null }, isFront: boolean): void {
  const last = useRef<Place>(undefined);
  useEffect(() => {
    const screen = element.current;
    if (!screen || !isFront) return;
    /** What had the focus was taken away. Whoever has left it by themselves isn't called back. */
    let isTaken = false;
    const goOn = () => {
      const next = last.current && successorOf(last.current);
      next?.focus({ preventScroll: true });
      return next;
    };
    if (isLost() && !goOn()) enter(screen);

    const changes = new MutationObserver(() => {
      // The sheet's code may come after the screen.
      if (document.activeElement === screen) enter(screen);
      const before = last.current?.element;
      isTaken ||= Boolean(before && (!before.isConnected || before.matches(":disabled")));
      if (isTaken && usesKeys() && isLost()) goOn();
    });
    changes.observe(screen, { childList: true, subtree: true, attributeFilter: ["disabled"] });
    const events = new AbortController();
    const remember = ({ target }: Event) => {
      if (target instanceof HTMLElement && target !== screen && !target.matches(".nav-skip"))
        last.current = placeOf(target, screen);
    };
    const { signal } = events;
    screen.addEventListener(
      "focusin",
      (event) => {
        isTaken = false;
        remember(event);
      },
      { signal },
    );
    // It may have moved since it got the focus.
    screen.addEventListener(
      "keydown",
      (event) => {
        if (event.key === "Enter" || event.key === " ") remember(event);
      },
      { signal },
    );
    return () => {
      events.abort();
      changes.disconnect();
    };
  }, [element, isFront]);
}
