/*
 * Builds a navigation host that keeps nothing but the registered screens and the listeners of its
 * signals. The `on` functions subscribe to a signal and the entry for the same event under `emit`
 * fires it, so a test plays the host's part. Operations such as `push` and `setRoot` record their
 * calls but fire no signal: a test that needs a screen to appear after a push must emit that
 * itself. Each call makes its own signals, mocks and map, so two fakes share nothing.
 */
import { vi } from "vitest";
import type {
  HostedScreen,
  Layout,
  NavigationHost,
  ScreenEvent,
  ScreenOptions,
  TabPressedEvent,
  TabSelectedEvent,
} from "../../platform";
import { signal } from "../ports/signal";

/** Draws nothing: every operation is a mock that settles at once, and `emit` sends the host's events. */
export function fakeNavigation() {
  const appLaunched = signal<void>();
  const screenAppeared = signal<ScreenEvent>();
  const screenDisappeared = signal<ScreenEvent>();
  const tabSelected = signal<TabSelectedEvent>();
  const tabPressed = signal<TabPressedEvent>();
  const buttonPressed = signal<{ componentId: string; buttonId: string }>();
  const modalDismissed = signal<ScreenEvent>();
  // Holds the loaders, not the screens: registering stores the function without running it.
  const screens = new Map<string, () => Promise<HostedScreen>>();

  // Checked by `satisfies` and not annotated, so the result keeps the mocks' own types beside
  // `screens` and `emit`.
  return {
    /** The screens registered so far, by name. */
    screens,
    emit: {
      // Drops any argument; the other emitters take the event.
      appLaunched: () => appLaunched.emit(),
      screenAppeared: screenAppeared.emit,
      screenDisappeared: screenDisappeared.emit,
      tabSelected: tabSelected.emit,
      tabPressed: tabPressed.emit,
      buttonPressed: buttonPressed.emit,
      modalDismissed: modalDismissed.emit,
    },
    registerComponent: vi.fn((name: string, load: () => Promise<HostedScreen>) => {
      // A second registration under the same name replaces the first.
      screens.set(name, load);
    }),
    registerOthers: vi.fn((_register: () => Promise<void>) => {}),
    setDefaultOptions: vi.fn((_options: ScreenOptions) => {}),
    setRoot: vi.fn(async (_layout: { root: Layout }): Promise<unknown> => undefined),
    push: vi.fn(async (_componentId: string, _layout: Layout): Promise<unknown> => undefined),
    pop: vi.fn(async (_componentId: string, _options?: ScreenOptions): Promise<unknown> => undefined),
    popToRoot: vi.fn(async (_componentId: string): Promise<unknown> => undefined),
    setStackRoot: vi.fn(async (_componentId: string, _layout: Layout): Promise<unknown> => undefined),
    showModal: vi.fn(async (_layout: Layout): Promise<unknown> => undefined),
    dismissModal: vi.fn(
      async (_componentId: string, _options?: ScreenOptions): Promise<unknown> => undefined,
    ),
    dismissAllModals: vi.fn(async (_options?: ScreenOptions): Promise<unknown> => undefined),
    countModals: vi.fn(() => 0),
    showOverlay: vi.fn(async (_layout: Layout): Promise<unknown> => undefined),
    dismissOverlay: vi.fn(async (_componentId: string): Promise<unknown> => undefined),
    dismissAllOverlays: vi.fn(async (): Promise<unknown> => undefined),
    mergeOptions: vi.fn((_componentId: string, _options: ScreenOptions) => {}),
    updateProps: vi.fn((_componentId: string, _props: object) => {}),
    constants: vi.fn(async () => ({ topBarHeight: 44, statusBarHeight: 47, bottomTabsHeight: 49 })),
    onAppLaunched: appLaunched.on,
    onScreenAppeared: screenAppeared.on,
    onScreenDisappeared: screenDisappeared.on,
    onTabSelected: tabSelected.on,
    onTabPressed: tabPressed.on,
    onButtonPressed: buttonPressed.on,
    onModalDismissed: modalDismissed.on,
  } satisfies NavigationHost & Record<string, unknown>;
}
