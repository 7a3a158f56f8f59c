import { useEffect, useState } from "react";
import { AppState } from "react-native";
import { LocationProviderV2 } from "./LocationProviderV2";

/**
 * In degrees; asked again whenever the app comes to the front, or `occasion` is another one. Nothing while it can't be
 * had.
 */
export function useDevicePosition(occasion?: unknown): { lat: number; lng: number } | null {
  const [position, setPosition] = useState<{ lat: number; lng: number } | null>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another occasion is worth another look
  useEffect(() => {
    let isMounted = true;
    const ask = async () => {
      const found = await LocationProviderV2.getCurrentPosition({ maximumAge: 1000 }).catch(() => null);
      if (isMounted) setPosition(found && { lat: found.coords.latitude, lng: found.coords.longitude });
    };
    void ask();
    const subscription = AppState.addEventListener("change", (state) => {
      if (state === "active") void ask();
    });
    return () => {
      isMounted = false;
      subscription.remove();
    };
  }, [occasion]);
  return position;
}
