import { platform } from "../../platform";
import type { AppStore } from "../store/appStore";
import { LazyScreen } from "./LazyScreen";
import { navigationWrapper, type StoreProvider } from "./navigationWrapper";
import type { ScreenEntry, Screens } from "./screens";

/**
 * Makes every screen known to the navigation host as "zarn." and its name. Where tables share a name,
 * the later one holds.
 */
export function registerScreens(store: AppStore, provider: StoreProvider, tables: readonly Screens[]): void {
  const screens: Screens = Object.assign({}, ...tables);
  for (const [name, entry] of Object.entries(screens)) {
    platform.navigation.registerComponent(`zarn.${name}`, async () =>
      navigationWrapper(
        await screenOf(name, entry),
        provider,
        store,
        entry.header,
        entry.tabIndex,
        entry.marketplace,
      ),
    );
  }
}

/** Every tab has to listen for links from the start, so the first screen of a tab does not wait for its code. */
async function screenOf(name: string, entry: ScreenEntry) {
  const load = async () => (await entry.load()).default;
  return entry.tabIndex === undefined ? load() : new LazyScreen(name, load);
}
