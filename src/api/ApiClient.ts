import axios, {
  AxiosError,
  type AxiosInstance,
  type AxiosRequestConfig,
  type AxiosResponse,
  type CreateAxiosDefaults,
  type InternalAxiosRequestConfig,
} from "axios";
import { Marketplace } from "../marketplace/Marketplace";
import {
  getAbTestConfigValues,
  getAbTestVariants,
  getLatLng,
  getSelectedAddressCode,
  getSelectedAddressKey,
  getSelectedUphoneCode,
  getWhoamiHeaders,
} from "../marketplace/requestContext";
import config, { type Environment } from "./altConfig";
import { ConfigUtil, type CustomConfig } from "./ConfigUtil";
import { addDefaultHeaders, isOwnRequest } from "./defaultHeaders";
import { toLogAddress, toLogText } from "./logText";
import { noteSignOut } from "./noteSignOut";
import { XAlertControl } from "./XAlertControl";

/** What the client reports to, handed over when the app starts. */
export interface ClientConnections {
  track(event: string, parameters: Record<string, unknown>): void;
  /** The screens that the customer came through. */
  breadcrumbs(): readonly string[];
  /** Records requests for staff accounts. */
  logger: {
    readonly isEnabled: boolean;
    log(title: string, method: string, url: string, headers: string, body: string): void;
  };
}

let connections: ClientConnections | undefined;

export function connectClient(to: ClientConnections): void {
  connections = to;
}

const withoutPlace = ["whoami-v1", "customer-v1", "geo-v1"];

/** Where the customer is and shops, and what the server asked to hear back. */
export function onSendRequestInterceptor(request: InternalAxiosRequestConfig): InternalAxiosRequestConfig {
  if (!isOwnRequest(request)) return request;
  addDefaultHeaders(request);
  const { headers, url = "" } = request;
  if (!withoutPlace.some((service) => url.includes(service))) {
    const { lat, lng } = getLatLng() ?? {};
    if (lat && lng && !(headers.has("x-lat") && headers.has("x-lng"))) {
      headers.set({ "x-lat": lat, "x-lng": lng });
    }
    const address = {
      "X-AddressCode": getSelectedAddressCode(),
      "X-AddressKey": getSelectedAddressKey(),
      "X-UphoneCode": getSelectedUphoneCode(),
    };
    for (const [name, value] of Object.entries(address)) if (value) headers.set(name, value);
  }
  for (const [name, value] of Object.entries(getWhoamiHeaders() ?? {})) {
    if (canSend(name, value)) headers.set(name, value);
  }
  const variants = getAbTestVariants();
  if (variants && canSend("X-ABX", variants)) headers.set("X-ABX", variants);
  const values = getAbTestConfigValues();
  if (Object.keys(values).length > 0) headers.set("X-ABY", asciiJson(values));
  return request;
}

/** A platform refuses the whole request for one header that it can't write. */
function canSend(name: string, value: unknown): boolean {
  return /^[\w!#$%&'*+.^`|~-]+$/.test(name) && value != null && /^[ -~]*$/.test(String(value));
}

function asciiJson(value: unknown): string {
  return JSON.stringify(value).replace(
    /[^ -~]/g,
    (character) => `\\u${character.charCodeAt(0).toString(16).padStart(4, "0")}`,
  );
}

/**
 * A network that wants a sign-in first, and a server that is being mended, answer everything with a web page. Neither
 * that nor a record that was cut off is an answer, whatever its status says.
 */
function refuseBrokenAnswer(response: AxiosResponse): AxiosResponse {
  const { config, request, data } = response;
  if (typeof data !== "string" || !/^\s*[<[{]/.test(data) || config.responseType || !isOwnRequest(config)) {
    return response;
  }
  throw new AxiosError("The answer can't be read", AxiosError.ERR_BAD_RESPONSE, config, request ?? {});
}

export function onResponseSuccessInterceptor(response: AxiosResponse): AxiosResponse {
  log("<-- RES", response);
  showAlert(response);
  return response;
}

export function onResponseFailureInterceptor(
  error: AxiosError<{ error?: { type?: string } }>,
): Promise<never> {
  const { response } = error;
  log("<-- ERR", response);
  noteSignOut(error);
  if (Marketplace.isFood()) {
    connections?.track("response_failure", {
      status: response?.status ?? "Network request failed",
      method: response?.config.method?.toUpperCase(),
      url: response?.config.url && toLogAddress(response.config.url),
      error: response?.data?.error,
      errorType: response?.data?.error?.type,
      stack: connections.breadcrumbs(),
    });
  }
  return Promise.reject(error);
}

function log(title: string, response: AxiosResponse | undefined): void {
  if (!connections?.logger.isEnabled) return;
  const { method = "", url = "" } = response?.config ?? {};
  try {
    connections.logger.log(
      `${title} ${response?.status ?? ""}`,
      method.toUpperCase(),
      toLogAddress(url),
      toLogText(response?.headers),
      toLogText(response?.data),
    );
  } catch {
    // The answer matters more than its record.
  }
}

function showAlert({ headers }: AxiosResponse): void {
  if (!headers["x-alert"]) return;
  try {
    const { message, type, key } = JSON.parse(headers["x-alert"]);
    if (message && typeof message === "string" && type === "alert") {
      void XAlertControl.show(message, typeof key === "string" ? key : undefined);
    }
  } catch {
    // Not an alert.
  }
}

export interface Client extends Omit<AxiosInstance, "delete"> {
  /** Goes out as a POST: some networks drop a DELETE or its body. */
  delete<Answer = unknown>(
    path: string,
    body?: unknown,
    options?: AxiosRequestConfig,
  ): Promise<AxiosResponse<Answer>>;
}

/** A client with the shared headers and hooks; its own headers go before the shared ones. */
export function createClient(defaults: CreateAxiosDefaults): Client {
  const client = axios.create({ timeout: 10_000, withCredentials: true, ...defaults });
  client.defaults.headers["Content-Type"] = "application/json";
  client.interceptors.request.use(onSendRequestInterceptor);
  client.interceptors.response.use(refuseBrokenAnswer);
  client.interceptors.response.use(onResponseSuccessInterceptor, onResponseFailureInterceptor);
  return Object.assign(client as Omit<AxiosInstance, "delete">, {
    delete: <Answer>(path: string, body?: unknown, options?: AxiosRequestConfig) =>
      client.post<Answer>(path, body, { ...options, headers: { "X-HTTP-Method-Override": "DELETE" } }),
  });
}

/** The one way to the server. Paths are relative to the selected marketplace's address. */
export const ApiClient = createClient({ baseURL: getBaseUrl() });

export function getBaseUrl(env: Environment = config.env, customConfig?: CustomConfig): string {
  ConfigUtil.updateConfig(env, customConfig);
  const { api } = Marketplace.shop;
  return env === "staging" ? config[`staging${api}ApiUrl`] : config[`production${api}ApiUrl`];
}

export function setBaseUrl({
  env,
  customConfig,
}: {
  env?: Environment;
  customConfig?: CustomConfig;
} = {}): void {
  ApiClient.defaults.baseURL = getBaseUrl(env, customConfig);
}

/** "https://api-app.zarn.example/_svc/mp-vip-api-v1/": where a side service answers. */
export function getServiceBaseUrl(suffix: string, service: string): string {
  const domain = config.env === "staging" ? config.stagingZarnBaseDomain : config.productionZarnBaseDomain;
  const subDomain = service === "mp-payment-api-public" ? "api-app" : config.defaultSubDomain;
  return `https://${subDomain}${suffix && `-${suffix}`}.${domain}/_svc/${service}/`;
}
