import axios, { type InternalAxiosRequestConfig } from "axios";
import { Platform } from "react-native";
import { Marketplace } from "../marketplace/Marketplace";
import type { MarketplaceKey } from "../marketplace/MarketplaceContext";
import config from "./altConfig";
import { isOwnAddress } from "./ownHosts";

/** The phone's system under the name that the server knows. */
export const platformName = Platform.OS === "android" ? "android" : "ios";

const headers: Record<string, string> = {
  "Cache-Control": "no-cache",
  "X-Platform": platformName,
  "X-Build": config.build,
  "X-Content": "mobile",
};

export function setDeviceId(deviceId: string): void {
  headers["X-Device-ID"] = deviceId;
}

export function setVisitorId(visitorId: string): void {
  if (visitorId) headers["X-Visitor-Id"] = visitorId;
}

export function setLocaleHeader(locale: string): void {
  headers["X-Locale"] = locale;
}

export function setMarketplaceHeader(key: MarketplaceKey): void {
  const { experience, mp } = Marketplace.shopOf(key);
  headers["x-experience"] = experience;
  headers["X-Mp"] = mp;
}

/** The headers of a raw transfer: where it comes from, and nothing about the customer. */
export const getDeviceHeaders = (): Record<string, string> => ({
  "X-Platform": platformName,
  "X-Device-ID": headers["X-Device-ID"] ?? "",
  "X-Build": config.build,
});

export function isOwnRequest({ baseURL, url }: InternalAxiosRequestConfig): boolean {
  return isOwnAddress(axios.getUri({ baseURL, url }));
}

/** What a request or its client sets itself stays. Other hosts learn neither device nor visitor. */
export function addDefaultHeaders(request: InternalAxiosRequestConfig): InternalAxiosRequestConfig {
  if (isOwnRequest(request)) {
    for (const [name, value] of Object.entries(headers)) request.headers.set(name, value, false);
  }
  return request;
}

// One-off requests, made without a client, carry them too.
axios.interceptors.request.use(addDefaultHeaders);
