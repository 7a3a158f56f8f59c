import { Linking } from "react-native";

/** Starts a call; the phone itself asks before it dials. */
export const callPhone = (number: string): void =>
  void Linking.openURL(`tel:${number.replace(/[^\d+]/g, "")}`).catch(() => undefined);
