import type { Subscription } from "./navigation";

type Flat = Record<string, string | number | boolean | null | undefined>;

export interface CrashReporter {
  start(): void;
  /** Null after sign-out. */
  setUser(user: { id?: string | number; email?: string } | null): void;
  setTag(name: string, value: string): void;
  addBreadcrumb(breadcrumb: {
    category: string;
    message: string;
    data?: Record<string, unknown>;
    level?: "info" | "warning" | "error";
  }): void;
  captureException(error: unknown): void;
}

/** The mobile analytics bridge. */
export interface AnalyticsManager {
  /** Null after sign-out. */
  setUserId(id: string | null): void;
  setUserProperties(properties: Flat): void;
  trackEvent(name: string, parameters: Record<string, unknown>): void;
}

export interface AttributionEvent {
  code: string;
  revenue?: { amount: number; currency: string };
  callbackParameters?: Record<string, string>;
  partnerParameters?: Record<string, string>;
  transactionId?: string;
}

export interface AttributionSdk {
  start(settings: { appToken: string; environment: "sandbox" | "production" }): void;
  trackEvent(event: AttributionEvent): void;
  setPushToken(token: string): void;
  addSessionCallbackParameter(key: string, value: string): void;
  removeSessionCallbackParameter(key: string): void;
  addSessionPartnerParameter(key: string, value: string): void;
  removeSessionPartnerParameter(key: string): void;
  /** Reports a link that the customer opened. */
  appWillOpenUrl(url: string): void;
  getAttribution(): Promise<readonly Record<string, string>[]>;
  getDeferredDeeplink(): Promise<string>;
  addListener(event: "adjust_attribution", listener: (data: Record<string, string>) => void): Subscription;
  addListener(event: "adjust_deferred_deeplink", listener: (link: string) => void): Subscription;
}

export interface MessagingSdk {
  start(): void;
  changeUser(id: string): void;
  addAlias(alias: string, label: string): void;
  setAttributes(attributes: Record<string, unknown>): void;
  logEvent(name: string, properties?: Record<string, unknown>): void;
  registerPushToken(token: string): void;
}

/** Push of the phone's own system. */
export interface NotificationManager {
  /** Asks for the permission where the phone wants that, and registers. */
  register(): Promise<void>;
  getInitialLink(): Promise<string>;
  getInitialMessagingLink(): Promise<string>;
  getDeviceToken(): Promise<string>;
  onRegistered(listener: (token: string) => void): Subscription;
}

export interface PushMessage {
  title?: string;
  body?: string;
  data?: Record<string, string>;
}

/** The messaging service that both phone systems share. */
export interface CloudMessaging {
  getToken(): Promise<string>;
  onTokenRefresh(listener: (token: string) => void): Subscription;
  /** A message that arrives while the app is in front. */
  onMessage(listener: (message: PushMessage) => void): Subscription;
  /** A notification pressed while the app was in the background. */
  onOpened(listener: (message: PushMessage) => void): Subscription;
  /** The notification that started the app. */
  getInitial(): Promise<PushMessage | null>;
}

export interface DocumentStore {
  signInAnonymously(): Promise<{ uid: string }>;
  /** Merges the fields into the document. */
  set(collection: string, id: string, fields: Record<string, unknown>): Promise<void>;
  get(collection: string, id: string): Promise<Record<string, unknown> | null>;
}

export interface SupportChat {
  initialize(settings: Record<string, string>): void;
  startChat(settings: Record<string, unknown>): void;
}

export interface ApplePay {
  isAvailable(): Promise<boolean>;
  /** Whether the wallet holds a card. */
  isConfigured(): Promise<boolean>;
  /** Leads the customer to add a card to the wallet. */
  configure(): void;
  /** The payment token; nothing when the customer closed the sheet. The last item is the total. */
  show(request: {
    countryCode: string;
    currencyCode: string;
    items: readonly { label: string; amount: number }[];
  }): Promise<string | undefined>;
}

export interface Sdks {
  crashReporter: CrashReporter;
  analytics: AnalyticsManager;
  attribution: AttributionSdk;
  messaging: MessagingSdk;
  notifications: NotificationManager;
  cloudMessaging: CloudMessaging;
  documentStore: DocumentStore;
  /** Chat with food and quick-commerce agents. */
  zendeskChat: SupportChat;
  /** Chat with the help centre. */
  freshdeskChat: SupportChat;
  applePay: ApplePay;
}
