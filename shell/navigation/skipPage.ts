import { say } from "../ports/say";
import { element, phone } from "../react-native/phone";
import { ways } from "./useFocus";

/** Fewer stops are soon passed, in a list that soon ends. */
const many = 8;

function listAround(one: Element): Element | undefined {
  for (let around = one.parentElement; around && around !== phone(); around = around.parentElement) {
    if (/auto|scroll/.test(getComputedStyle(around).overflowY)) return around;
  }
  return undefined;
}

const stopsAfter = (from: Element): HTMLElement[] =>
  ways(phone()).filter((one) => from.compareDocumentPosition(one) & Node.DOCUMENT_POSITION_FOLLOWING);

/** The bars below a long page, such as "View cart" and the tabs, if they are far from who stands at `from`. */
function findBars(from: Element): HTMLElement | undefined {
  const ahead = stopsAfter(from);
  const last = ahead.findLastIndex(listAround);
  const list = ahead[last] && listAround(ahead[last]);
  if (!list) return undefined;
  // Long lists have only those rows that are near.
  const isLong = list.scrollHeight - list.scrollTop > 2 * list.clientHeight;
  return isLong || last >= many ? ahead[last + 1] : undefined;
}

function offer(bars: HTMLElement, from: HTMLElement): void {
  const goOn = (event: Event) => {
    const { key, shiftKey } = event as KeyboardEvent;
    if (key !== "Tab") return;
    event.preventDefault();
    // The screen knows what has taken the place of what is gone by now.
    if (!from.isConnected) skip.blur();
    else (shiftKey ? from : stopsAfter(from)[0])?.focus();
  };
  const skip = element(
    "button",
    {
      type: "button",
      class: "nav-skip",
      click: () => bars.focus(),
      blur: () => skip.remove(),
      keydown: goOn,
    },
    say("Skip to the bar below", "انتقل إلى الشريط السفلي"),
  );
  // It goes with its screen.
  (from.closest("[data-screen]") ?? phone()).append(skip);
  skip.focus({ preventScroll: true });
}

/**
 * Who uses a keyboard would pass hundreds of products on the way to the cart. Their first Tab on a page, and the one
 * after each press, offers to skip them; another one goes on as if nothing had been between. Sheets are soon passed.
 */
export function offerToSkip(): void {
  let pressed: HTMLElement | undefined;
  const onKey = (event: KeyboardEvent) => {
    const { key, target, shiftKey } = event;
    if (!(target instanceof HTMLElement)) return;
    if (key !== "Tab") {
      const isPress = (key === "Enter" || key === " ") && !target.matches("input, textarea");
      pressed = isPress ? target : undefined;
      return;
    }
    // A button that waits for the server has lost the focus, or is gone for a while.
    const from = target === document.body ? pressed : target;
    if (!from || !phone().contains(from) || from.closest('[aria-modal="true"]')) return;
    const isDue = pressed || from.matches("[data-screen]");
    pressed = undefined;
    const bars = isDue && !shiftKey && findBars(from);
    if (!bars) return;
    event.preventDefault();
    offer(bars, from);
  };
  // Controls keep their own presses to themselves.
  document.addEventListener("keydown", onKey, true);
  // Fingers go where they like.
  const onTouch = ({ target }: Event) => {
    pressed = undefined;
    const skip = document.querySelector<HTMLElement>(".nav-skip");
    if (skip !== target) skip?.blur();
  };
  document.addEventListener("pointerdown", onTouch, true);
}
