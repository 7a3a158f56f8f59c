import { useEffect, useEffectEvent, useState } from "react";
import type { AddressData } from "./AddressData";
import { MapUtil } from "./MapUtil";
import { useDevicePosition } from "./useDevicePosition";

/** Whether the device is far from an address, as it was known last. `onVerdict` hears of every new look at it. */
export function useIsFarAway(address: AddressData, onVerdict?: (isFar: boolean) => void): boolean {
  const position = useDevicePosition();
  const [isFar, setFar] = useState(false);
  const report = useEffectEvent((verdict: boolean) => onVerdict?.(verdict));

  useEffect(() => {
    if (!position || !address.lat || !address.lng) return;
    const verdict = MapUtil.isFarFromSelectedAddress(address, position);
    setFar(verdict);
    report(verdict);
  }, [position, address]);
  return isFar;
}
