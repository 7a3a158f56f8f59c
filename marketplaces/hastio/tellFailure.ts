import { isSignInWanted } from "../../src/api/isSignInWanted";
import type { ScreenNavigator } from "../../src/navigation/ScreenNavigator";
import { showMessage } from "./kit/showMessage";

/** What each screen is saying. */
const shown = new WeakMap<ScreenNavigator, string>();

/**
 * Shows why the server refused, and not a second time while it can still be read. What the server didn't put into
 * words isn't told.
 */
export function tellFailure(navigator: ScreenNavigator | undefined, failure: unknown): void {
  const { response } = (failure ?? {}) as { response?: { data?: { error?: unknown } | null } };
  const text = response?.data?.error;
  if (!navigator || !text || typeof text !== "string" || shown.get(navigator) === text) return;
  shown.set(navigator, text);
  const onGone = () => {
    if (shown.get(navigator) === text) shown.delete(navigator);
  };
  showMessage(navigator, { msg: text, onGone });
}

/** Whether a screen is telling why something failed. */
export const isTelling = (navigator: ScreenNavigator): boolean => shown.has(navigator);

/** What is read again every few seconds may fail as often. */
const REST = 60_000;
/** When each screen last told of something that nobody had asked for. */
const unasked = new WeakMap<ScreenNavigator, number>();

/**
 * The same where nobody has asked for anything: not over something else, and not again and again. That somebody has to
 * sign in again is for the screen to say.
 */
export function tellUnasked(navigator: ScreenNavigator | undefined, failure: unknown): void {
  if (isSignInWanted(failure)) return;
  if (!navigator || isTelling(navigator) || Date.now() - (unasked.get(navigator) ?? 0) < REST) return;
  tellFailure(navigator, failure);
  if (isTelling(navigator)) unasked.set(navigator, Date.now());
}

/** The answer. Where the server refuses, the customer hears why before the caller does. */
export async function told<Answer>(navigator: ScreenNavigator, answer: Promise<Answer>): Promise<Answer> {
  try {
    return await answer;
  } catch (failure) {
    tellFailure(navigator, failure);
    throw failure;
  }
}
