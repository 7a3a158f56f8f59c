import { AppState } from "react-native";
import type { Dispatch } from "redux";
import { refreshSoon } from "../../../src/home/refreshSoon";
import { WhoamiActions } from "../../../src/marketplace/whoami";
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
 * is new. Who comes back to the app later is asked for again, and the shop's settings with them. Answers how to stop.
 */
export function startInstantHome(navigator: ScreenNavigator, dispatch: Dispatch): () => void {
  dispatch(InstantCartActions.getCartData({}));
  const config = loadConfig(dispatch);

  // What lay over the last home has gone with it.
  InstantOrderRatingCalloutController.isPresented = false;
  InstantFeatureOnboardingController.isPresented = false;
  queue.enqueue(InstantOrderRatingCalloutController.getRatingCallout, undefined, [navigator]);
  const introduce = async () => {
    const onboarding = (await config)?.onboarding;
    // Meanwhile the customer may have gone on.
    onceInFront(
      navigator,
      () => void InstantFeatureOnboardingController.presentOnboardingScreen(navigator, onboarding),
    );
  };
  queue.enqueue(() => void introduce(), undefined, []);
  onceInFront(navigator, queue.start);
  const refresh = () => void dispatch(WhoamiActions.getWhoami());
  const comeBack = AppState.addEventListener("change", (state) => {
    if (state === "active") refreshSoon(refresh);
  });
  return () => {
    comeBack.remove();
    queue.flush();
    queue.runNext();
  };
}
