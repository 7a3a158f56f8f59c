let isByKey = false;
document.addEventListener("keydown", () => (isByKey = true), true);
document.addEventListener("pointerdown", () => (isByKey = false), true);

/** The last press, on whatever screen, was one of a key. Fingers leave no place to go on from. */
export const usesKeys = (): boolean => isByKey;

/** Browsers press a real button by the space bar, react-native-web no control but those. */
const others = ":is([role=checkbox], [role=radio], [role=switch], [role=tab]):not(button)";

/** Forward, and back. In Arabic the next choice stands to the left. */
const arrows: Partial<Record<string, number>> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 };

/** Choices side by side, and what holds them. */
const groups = [
  ["[role=radio]", "[role=radiogroup]"],
  ["[role=tab]", "[role=tablist]"],
] as const;

/** Arrows only move the focus, since some choices act at once. Says whether there is a group to move in. */
function moveFocus(from: HTMLElement, key: string): boolean {
  const [choice, around] = groups.find(([choice]) => from.matches(choice)) ?? [];
  const group = around && from.closest(around);
  let step = arrows[key];
  if (!group || !step) return false;
  if (/Left|Right/.test(key) && getComputedStyle(group).direction === "rtl") step = -step;
  const choices = [...group.querySelectorAll<HTMLElement>(choice)].filter(
    (one) => one.closest(around) === group && one.getAttribute("aria-disabled") !== "true",
  );
  choices.at((choices.indexOf(from) + step) % choices.length)?.focus();
  return true;
}

/** Where an amount is typed by keys on the screen, those of a keyboard do the same. */
function pressKeypad(key: string): void {
  for (const one of document.querySelectorAll<HTMLElement>('[data-testid^="keypad-"]')) {
    if (one.dataset.testid === `keypad-${key}` && !one.closest("[inert]")) one.click();
  }
}

document.addEventListener("keydown", (event) => {
  const { key, target, repeat, defaultPrevented } = event;
  if (!(target instanceof HTMLElement) || defaultPrevented) return;
  if (!event.ctrlKey && !event.metaKey && !target.matches("input, textarea")) pressKeypad(key);
  const isPress = key === " " && target.matches(others);
  // The page would scroll.
  if (isPress || moveFocus(target, key)) event.preventDefault();
  if (isPress && !repeat) target.click();
});
