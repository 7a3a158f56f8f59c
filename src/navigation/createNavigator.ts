/*
 * Binds the host's navigation calls to one screen, so that a screen can open, close and replace
 * others without handling its own id. Pushes, modals and overlays carry the owner's tab and
 * marketplace along in their props and go through `arrivals.expect`, while closing, resetting and
 * switching tabs go straight to the host. Visibility and the appear handlers are the owner's,
 * which keeps that state.
 */
import { platform, type ScreenOptions, type Subscription, type TransitionOptions } from "../../platform";
import { arrivals } from "../links/arrivals";
import type { MarketplaceContext } from "../marketplace/MarketplaceContext";
import type { HeaderType } from "./HeaderTypes";
import type { ScreenNavigator } from "./ScreenNavigator";

/** What a navigator needs to know of the screen that owns it. */
export interface NavigatorOwner {
  componentId: string;
  header: HeaderType;
  isTab: boolean;
  /**
   * A screen that is not the root of a tab hands on the tab it was opened from, if it was told
   * one.
   */
  tabIndex: number | undefined;
  context: MarketplaceContext;
  isVisible(): boolean;
  onAppear(handler: () => void): Subscription;
  onDisappear(handler: () => void): Subscription;
}

/**
 * Switches the movement off and holds the content at full opacity from start to end.
 */
const atOnce: TransitionOptions = { enabled: false, content: { alpha: { from: 1, to: 1 } } };

/** A faded push loses its other animations to the fade. */
const pushOptions = (options: ScreenOptions = {}, animationType?: "fade"): ScreenOptions =>
  animationType === "fade" ? { ...options, animations: { ...options.animations, push: atOnce } } : options;

/** Opens a screen above all others, for who has none of their own. */
export const showModal: ScreenNavigator["showModal"] = ({ id, screen, passProps, options }) =>
  arrivals.expect(
    platform.navigation.showModal({
      stack: {
        ...(id !== undefined && { id }),
        children: [
          {
            component: {
              name: screen,
              passProps,
              options: { modalPresentationStyle: "overCurrentContext", ...options },
            },
          },
        ],
      },
    }),
  );

export function createNavigator(owner: NavigatorOwner): ScreenNavigator {
  const { componentId } = owner;
  const { navigation } = platform;
  // The owner's values come last and win: a screen of tab 4 that hands on `screenTabIndex: 1`
  // still opens the next one with 4.
  const passOn = (passProps?: object) => ({
    ...passProps,
    screenTabIndex: owner.tabIndex,
    marketplaceParentContext: owner.context,
  });

  return {
    componentId,
    isTabScreen: () => owner.isTab,
    push: ({ screen, passProps, options, animationType }) =>
      arrivals.expect(
        navigation.push(componentId, {
          component: {
            name: screen,
            passProps: passOn(passProps),
            options: pushOptions(options, animationType),
          },
        }),
      ),
    showModal: (request) => showModal({ ...request, passProps: passOn(request.passProps) } as typeof request),
    // Both settings follow the caller's own, which therefore cannot turn off the keyboard handling
    // or give the overlay a background. Other overlay and layout options are kept.
    showOverlay: ({ screen, passProps, options }) =>
      arrivals.expect(
        navigation.showOverlay({
          component: {
            name: screen,
            passProps: passOn(passProps),
            options: {
              ...options,
              overlay: { ...options?.overlay, handleKeyboardEvents: true },
              layout: { ...options?.layout, componentBackgroundColor: "transparent" },
            },
          },
        }),
      ),
    dismissModal: (options = {}) => navigation.dismissModal(componentId, options),
    dismissOverlay: () => navigation.dismissOverlay(componentId),
    // The caller's options come last, so `animations` among them would replace the fade.
    pop: ({ animationType, ...options } = {}) =>
      navigation.pop(componentId, {
        ...(animationType === "fade" && { animations: { pop: atOnce } }),
        ...options,
      }),
    popToRoot: () => navigation.popToRoot(componentId),
    // Adds neither tab nor marketplace: the new root gets the caller's props alone. `animations`
    // in the options replace what `animated` asks for.
    resetTo: ({ screen, passProps, options, animated }) =>
      navigation.setStackRoot(componentId, {
        component: {
          name: screen,
          ...(passProps && { passProps }),
          options: { animations: { setStackRoot: { enabled: animated } }, ...options },
        },
      }),
    switchToTab: (currentTabIndex) =>
      navigation.mergeOptions(componentId, { bottomTabs: { currentTabIndex } }),
    screenIsCurrentlyVisible: owner.isVisible,
    screenHeader: () => owner.header,
    onAppear: owner.onAppear,
    onDisappear: owner.onDisappear,
  };
}
