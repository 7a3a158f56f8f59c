/*
 * Builds a navigator with a fixed component id and no header or tab, in the context of the
 * marketplace that is selected at the time of the call.
 */
import { Marketplace } from "../marketplace/Marketplace";
import { createNavigator } from "../navigation/createNavigator";
import { HeaderTypes } from "../navigation/HeaderTypes";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";

/**
 * Whoever listens for appearing or disappearing gets something to remove, as from a real screen,
 * though neither is ever reported.
 */
const silent = { remove: () => undefined };

/** That of the gallery's own screen, for stories of components that open others. */
export const galleryNavigator = (): ScreenNavigator =>
  createNavigator({
    componentId: "gallery",
    header: HeaderTypes.NONE,
    isTab: false,
    tabIndex: undefined,
    context: Marketplace.getContextObjForMarketplace(Marketplace.getSelectedMarketplace()),
    // Effects that wait for a visible screen can run at once.
    isVisible: () => true,
    onAppear: () => silent,
    onDisappear: () => silent,
  });
