import { Linking } from "react-native";

/** Servers name pages, maps and chats; anything else is not for the phone to open. */
export function openOutside(address = ""): void {
  if (/^(https?|geo|maps|comgooglemaps|whatsapp|tel|mailto|zarn):/i.test(address)) {
    Linking.openURL(address).catch(() => undefined);
  }
}
