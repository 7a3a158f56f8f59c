import type { Dispatch } from "redux";
import { onceInFront } from "../../../src/navigation/onceInFront";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { isRecord } from "../../../src/utils/isRecord";
import { InstantCartActions } from "../cart/InstantCartActions";
import { InstantConfigActions } from "../config/InstantConfigActions";
import { type InstantConfigData, InstantConfigService } from "../config/InstantConfigService";
import { InstantOrderRatingCalloutController } from "../orders/InstantOrderRatingCalloutController";
import { InstantFeatureOnboardingController } from "./InstantFeatureOnboardingController";
import { InstantStartupOverlaysQueue as queue } from "./InstantStartupOverlaysQueue";

async function loadConfig(dispatch: Dispatch): Promise<InstantConfigData | undefined> {
  try {
    const { data } = await InstantConfigService.getInstantConfig();
    if (!isRecord(data)) return undefined;
    dispatch(InstantConfigActions.getInstantConfigSuccess(data));
    return data;
  } catch {
    return undefined;
  }
}

/**
 * Loads the cart and the account, and shows what the home has to say by itself: how was the last order, and then what
 * is new. Answers how to stop.
 */
export function startInstantHome(navigator: ScreenNavigator, dispatch: Dispatch): () => void {
  dispatch(InstantCartActions.getCartData({}));
  const config = loadConfig(dispatch);

  // What lay over the last home has gone with it.
  InstantOrderRatingCalloutController.isPresented = false;
  InstantFeatureOnboardingController.isPresented = false;
  queue.enqueue(InstantOrderRatingCalloutController.getRatingCallout, undefined, [navigator]);
  const introduce = async () =>
    InstantFeatureOnboardingController.presentOnboardingScreen(navigator, (await config)?.onboarding);
  queue.enqueue(() => void introduce(), undefined, []);
  onceInFront(navigator, queue.start);
  return () => {
    queue.flush();
    queue.runNext();
  };
}
