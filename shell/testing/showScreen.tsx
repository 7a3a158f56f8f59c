import { act, fireEvent, render, screen } from "@testing-library/react";
import type { ComponentType, ReactElement } from "react";
import { Provider } from "react-redux";
import type { UnknownAction } from "redux";
import { vi } from "vitest";
import { providePlatform } from "../../platform";
import { configureStore } from "../../src/app/configureStore";
import { texts } from "../../src/app/texts";
import { I18n } from "../../src/i18n/I18n";
import { Marketplace } from "../../src/marketplace/Marketplace";
import type { MarketplaceKey } from "../../src/marketplace/MarketplaceContext";
import type { ScreenProps } from "../../src/navigation/screens";
import { CurrentScreen } from "../../src/navigation/useVisibleEffect";
import { appStore } from "../../src/store/appStore";
import { fakeNavigator } from "./fakeNavigator";
import { fakeServer, type Reply } from "./fakeServer";
import { fakePlatform } from "./fakes";

interface Surroundings {
  /** What the server answers, by how the paths end; everything else gets an empty record. */
  answers?: Record<string, Reply>;
  marketplace?: MarketplaceKey;
  /** "ar-ae" shows it in Arabic. */
  locale?: string;
  /** What the store has heard before, such as `CustomerActions.signInSuccess({ id: 1 })`. */
  actions?: readonly UnknownAction[];
  /** For a phone or a navigator that must answer otherwise from the start. */
  phone?: ReturnType<typeof fakePlatform>;
  navigator?: ReturnType<typeof fakeNavigator>;
}

/** Lets answers arrive and draws what they change; under `vi.useFakeTimers()` also lets time pass. */
export const settle = (milliseconds = 0) =>
  act(async () => {
    if (vi.isFakeTimers()) await vi.advanceTimersByTimeAsync(milliseconds);
    else await new Promise((resolve) => setTimeout(resolve, milliseconds));
  });

/** Presses what has this name, and waits for what comes of it. */
export async function press(name: string | RegExp, role = "button") {
  // Under a clock that stands still nobody can wait for it: it must be there.
  const found = vi.isFakeTimers() ? screen.getByRole(role, { name }) : screen.findByRole(role, { name });
  fireEvent.click(await found);
  await settle();
}

/** Draws a component as the app would: with the whole store and its workers, all texts, a phone and a server. */
export async function show(element: ReactElement, surroundings: Surroundings = {}) {
  const { answers = {}, marketplace = "zarn", locale = "en-ae", actions = [] } = surroundings;
  const { phone = fakePlatform(), navigator = fakeNavigator() } = surroundings;
  providePlatform(phone);
  const server = fakeServer(answers);
  I18n.configure(...texts);
  I18n._selectedLocale = locale;
  Marketplace._selectedMarketplace = marketplace;
  const store = configureStore();
  appStore.set(store);
  actions.forEach(store.dispatch);
  const view = render(element, {
    wrapper: ({ children }) => (
      <Provider store={store}>
        <Marketplace.context.Provider value={Marketplace.getContextObjForMarketplace(marketplace)}>
          <CurrentScreen value={navigator}>{children}</CurrentScreen>
        </Marketplace.context.Provider>
      </Provider>
    ),
  });
  await settle();
  return { ...view, phone, navigator, server, store };
}

/**
 * Opens a screen with the properties that its opener gives:
 *
 *     const { server, navigator } = await showScreen(HelpScreen, { code: "a" }, { answers: { "page/a": page } });
 */
export function showScreen<Props extends Pick<ScreenProps, "navigator">>(
  Screen: ComponentType<Props>,
  props: Omit<Props, keyof ScreenProps>,
  { navigator = fakeNavigator(), ...surroundings }: Surroundings = {},
) {
  const all = { componentId: "screen", navigator, ...props } as unknown as Props;
  return show(<Screen {...all} />, { navigator, ...surroundings });
}
