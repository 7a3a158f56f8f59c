import { Linking } from "react-native";

/** Starts a call; the phone itself asks before it dials. Some servers send a number as one, without quotes. */
export const callPhone = (number: string): void =>
  void Linking.openURL(`tel:${String(number).replace(/[^\d+]/g, "")}`).catch(() => undefined);
