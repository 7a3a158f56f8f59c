/*
 * Gives a component a navigator that records calls and opens nothing. One flag holds the
 * visibility; `appear` and `disappear` change it and then tell the listeners.
 */
import { vi } from "vitest";
import type { ScreenNavigator } from "../../src/navigation/ScreenNavigator";
import { signal } from "../ports/signal";

/** A visible screen's navigator, for tests of components. `appear` and `disappear` do what the host would. */
export function fakeNavigator() {
  const appeared = signal<void>();
  const disappeared = signal<void>();
  let isVisible = true;
  const opened = async (_request?: unknown): Promise<unknown> => undefined;
  return {
    componentId: "screen",
    isTabScreen: () => false,
    push: vi.fn(opened),
    showModal: vi.fn(opened),
    showOverlay: vi.fn(opened),
    dismissModal: vi.fn(opened),
    dismissOverlay: vi.fn(opened),
    pop: vi.fn(opened),
    popToRoot: vi.fn(opened),
    resetTo: vi.fn(opened),
    switchToTab: vi.fn((_index: number) => undefined),
    screenIsCurrentlyVisible: () => isVisible,
    screenHeader: () => "back" as const,
    onAppear: (handler: () => void) => {
      // The screen starts visible, so a handler usually runs while it subscribes, and again at
      // each later `appear`.
      if (isVisible) handler();
      return appeared.on(handler);
    },
    onDisappear: disappeared.on,
    appear: () => {
      // Set before the event, so that a handler asking `screenIsCurrentlyVisible` gets the new
      // answer.
      isVisible = true;
      appeared.emit();
    },
    disappear: () => {
      isVisible = false;
      disappeared.emit();
    },
  } satisfies ScreenNavigator & Record<string, unknown>;
}
