import { Linking, Platform } from "react-native";

/** The value can't end early or add fields of its own to the link. */
const encode = (value: string) => encodeURIComponent(value).replace(/%40/g, "@").replace(/%2B/g, "+");

const links = {
  map: (place: string) => `${Platform.OS === "ios" ? "maps" : "geo"}:0,0?q=${encode(place)}`,
  phone: (number: string) => `tel:${encode(number)}`,
  email: (address: string) => `mailto:${encode(address)}`,
};

/** Hands a seller's detail to the phone's app for it, if there is one. */
export function openContact(kind: keyof typeof links, value: string): void {
  Linking.openURL(links[kind](value)).catch(() => undefined);
}
