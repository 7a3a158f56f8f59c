import { useEffect, useState } from "react";
import { Platform } from "react-native";
import { ApplePayManager } from "./ApplePayManager";

/** Whether this phone has a wallet to pay with; nothing until that is known. */
export function useApplePay(): boolean | undefined {
  const [isAvailable, setAvailable] = useState(Platform.OS === "ios" ? undefined : false);
  useEffect(() => {
    if (Platform.OS === "ios") void ApplePayManager.isApplePayAvailable().then(setAvailable);
  }, []);
  return isAvailable;
}
