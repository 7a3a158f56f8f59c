import { useEffect, useEffectEvent, useRef, useState } from "react";
import { AppState, Platform } from "react-native";
import { type Position, platform } from "../../../platform";
import { type LocationError, LocationProvider } from "../../../src/address/LocationProvider";
import { LocationProviderV2 } from "../../../src/address/LocationProviderV2";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { useNewest } from "../../../src/utils/useNewest";

const { denied, disabled, never_ask_again, unavailable } = LocationProvider.getLocationError;

const untilRequest = 500;
const untilAndroidSettles = 500;

const reasonOf = (error: unknown) => {
  if (error === unavailable) return disabled;
  return [denied, disabled, never_ask_again].find((known) => known === error) ?? "other";
};

/**
 * Asks the phone where it is, by the way that its last refusal leaves open. Asks again by itself when the customer
 * comes back, perhaps from the settings.
 */
export function useLocationPrompt(
  navigator: ScreenNavigator,
  firstError: LocationError | undefined,
  onPosition: (position: Position) => void,
) {
  // Perhaps the customer was never asked: until then the phone's settings know nothing of it.
  const [reason, setReason] = useState<string | undefined>(firstError === denied ? undefined : firstError);
  const [isLoading, setLoading] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const tell = useEffectEvent(onPosition);
  // Who has closed the sheet meanwhile, perhaps to choose another place, keeps what they have.
  const begin = useNewest();

  const locate = async (showLocationDialog: boolean) => {
    const isNewest = begin();
    try {
      const options = { showLocationDialog, forceLocationRequest: true };
      const position = await LocationProviderV2.getCurrentPosition(options);
      if (isNewest()) tell(position);
    } catch (error) {
      if (!isNewest()) return;
      setReason(reasonOf(error));
      if (Platform.OS === "android") timer.current = setTimeout(() => setLoading(false), untilAndroidSettles);
      else setLoading(false);
    }
  };
  const request = (showLocationDialog = false) => {
    setLoading(true);
    timer.current = setTimeout(() => void locate(showLocationDialog), untilRequest);
  };

  const comeBack = useEffectEvent(() => {
    if (!isLoading) request();
  });
  useEffect(() => {
    const subscription = AppState.addEventListener("change", (state) => {
      if (state === "active") comeBack();
    });
    return () => {
      subscription.remove();
      clearTimeout(timer.current);
    };
  }, []);

  const press = () => {
    AnalyticsZAT.track("gps_detect_click");
    if (Platform.OS === "ios" && reason === disabled) {
      void navigator.showOverlay({ screen: "zarn.FoodEnableLocationScreen" });
    } else if (reason === denied || reason === never_ask_again) {
      platform.permissions.openSettings().catch(() => undefined);
    } else {
      request(Platform.OS === "android" && reason === disabled);
    }
  };
  return { isLoading, press };
}
