import { Marketplace } from "../marketplace/Marketplace";
import { createNavigator } from "../navigation/createNavigator";
import { HeaderTypes } from "../navigation/HeaderTypes";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";

const silent = { remove: () => undefined };

/** For stories of components that open screens. Sheets open; there is no stack to push on. */
export const galleryNavigator = (): ScreenNavigator => {
  const navigator = createNavigator({
    componentId: "gallery",
    header: HeaderTypes.NONE,
    isTab: false,
    tabIndex: undefined,
    context: Marketplace.getContextObjForMarketplace(Marketplace.getSelectedMarketplace()),
    isVisible: () => true,
    onAppear: () => silent,
    onDisappear: () => silent,
  });
  return { ...navigator, push: (request) => navigator.push(request).catch(() => undefined) };
};
