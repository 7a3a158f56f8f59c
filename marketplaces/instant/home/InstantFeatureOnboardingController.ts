/*
 * Decides whether an introduction is due and keeps the queue of startup overlays moving. The
 * introduction's key is compared with the stored one; if it is new, it is stored and the overlay
 * opens. The queue goes on when there is nothing to show, and otherwise once the overlay has left
 * or failed to open.
 */
import { platform } from "../../../platform";
import { Marketplace } from "../../../src/marketplace/Marketplace";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import type { InstantOnboarding } from "../config/InstantConfigService";
import { InstantStartupOverlaysQueue } from "./InstantStartupOverlaysQueue";

/** Introduces what is new, once. Only the last thing introduced is remembered. */
export class InstantFeatureOnboardingController {
  /**
   * Set before the first wait of the presenting part, so that a second call in the meantime can't
   * open another overlay.
   */
  static isPresented = false;
  static readonly LAST_ONBOARDING_KEY = "@ZarnAppStore:instant-last-onboarding-key";

  static async didPresentOnboardingAlready(onboardingKey: string): Promise<boolean> {
    const key = InstantFeatureOnboardingController.LAST_ONBOARDING_KEY;
    // A failed read counts as nothing stored, so the introduction may show again.
    return (await platform.storage.getItem(key).catch(() => null)) === onboardingKey;
  }

  static setOnboardingKey(onboardingKey: string): Promise<void> {
    const key = InstantFeatureOnboardingController.LAST_ONBOARDING_KEY;
    return platform.storage.setItem(key, onboardingKey).catch(() => undefined);
  }

  static async presentOnboardingScreen(
    navigator: ScreenNavigator,
    onboarding?: InstantOnboarding | null,
  ): Promise<void> {
    const controller = InstantFeatureOnboardingController;
    const { onboardingKey, popUp } = onboarding ?? {};
    const isNew = onboardingKey && !(await controller.didPresentOnboardingAlready(onboardingKey));
    if (!isNew || !popUp || Object.keys(popUp).length === 0) {
      InstantStartupOverlaysQueue.runNext();
      return;
    }
    const isInFront = navigator.screenIsCurrentlyVisible() && Marketplace.isInstant();
    if (!isInFront || controller.isPresented) return;
    controller.isPresented = true;
    const onDismiss = () => {
      controller.isPresented = false;
      InstantStartupOverlaysQueue.runNext();
    };
    // Stored before the overlay opens, so it counts as introduced even when opening fails.
    await controller.setOnboardingKey(onboardingKey);
    await navigator
      .showOverlay({
        screen: "zarn.InstantFeatureOnboardingScreen",
        passProps: { popUp, onboardingKey, onDismiss },
      })
      .catch(onDismiss);
  }
}
