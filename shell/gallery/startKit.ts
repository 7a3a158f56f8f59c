import { Provider } from "react-redux";
import { platform } from "../../platform";
import { App } from "../../src/app/App";
import { Marketplace } from "../../src/marketplace/Marketplace";
import { WhoamiActions } from "../../src/marketplace/whoami";
import { registerScreens } from "../../src/navigation/NavigationKit";
import { dir, look, looks } from "./address";

declare module "../../src/navigation/ScreenParams" {
  interface ScreenParams {
    Gallery: object;
  }
}

/** Starts the app as its own start does, but with the stories in place of its first screen. */
export async function startKit(): Promise<void> {
  const marketplace = looks[look];
  await platform.storage.setItem(Marketplace.ASYNC_STORAGE_MARKETPLACE_KEY, marketplace);
  await platform.preferences.setItem("locale", dir === "rtl" ? "ar-ae" : "en-ae");
  App.configure();
  await App.loadFeatures();
  await App.localeConfiguration();
  await App.prepareForRender();
  await App.loadFeatures();
  // Currency, picture addresses and the like come from the server.
  await new Promise<void>((resolve) => {
    App.store.dispatch(WhoamiActions.getWhoami(() => resolve(), resolve));
  });

  const load = () => import("./StoryScreen");
  registerScreens(App.store, Provider, [{ Gallery: { load, marketplace } }]);
  await platform.navigation.setRoot({
    root: {
      stack: {
        children: [{ component: { name: "zarn.Gallery", id: "gallery" } }],
        options: { topBar: { visible: false } },
      },
    },
  });
}
