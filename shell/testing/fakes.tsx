/*
 * Assembles a platform from the device's functions, those of outside services, a navigation host
 * and plain boxes in place of native views. By default things go well: permissions are granted,
 * the connection is online and payment is available, while pickers and lists come back empty.
 * Stored items, copied text and documents belong to the call that made them, so each fake platform
 * starts without any. Where a port has `emit`, it fires the signals that the same port's `on`
 * functions or `addListener` subscribe to.
 */
import type { PropsWithChildren } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { vi } from "vitest";
import type {
  ApplicationModule,
  AttributionEvent,
  Contact,
  FileAnswer,
  FileTransfer,
  KeyValueStorage,
  PermissionName,
  PermissionState,
  PhotoOptions,
  PickedPhoto,
  Platform,
  Position,
  PushMessage,
  ShareContent,
} from "../../platform";
import { signal } from "../ports/signal";
import { fakeNavigation } from "./fakeNavigation";

/**
 * A phone in memory, for tests: `providePlatform(fakePlatform())`. Every function is a mock, so a test can
 * ask what was called, and answer otherwise with `mockResolvedValueOnce` and the like. `emit` on a port
 * sends what a phone would.
 */
export function fakePlatform() {
  // The views are copied, so a test that replaces one changes its own platform and not the shared
  // `fakeViews`.
  return {
    ...fakeDevice(),
    ...fakeSdks(),
    navigation: fakeNavigation(),
    views: { ...fakeViews },
  } satisfies Platform;
}

/**
 * Derived from the function and not from `Platform`, so that tests can reach the mocks' methods,
 * `items` and `emit`.
 */
export type FakePlatform = ReturnType<typeof fakePlatform>;

/**
 * A map that is passed in is used itself, not copied. The default is made anew at each call, which
 * keeps `storage` and `preferences` apart.
 */
function fakeStorage(items = new Map<string, string>()) {
  // A missing key reads as null, but a stored empty string comes back as it is, since `??`
  // replaces just null and undefined.
  return {
    /** What is stored now; a test may also write here. */
    items,
    getItem: vi.fn(async (key: string): Promise<string | null> => items.get(key) ?? null),
    setItem: vi.fn(async (key: string, value: string) => {
      items.set(key, value);
    }),
    removeItem: vi.fn(async (key: string) => {
      items.delete(key);
    }),
  } satisfies KeyValueStorage & Record<string, unknown>;
}

/**
 * One object answers for all fake platforms, so a change made to it would reach later tests. For
 * another place, override the mock's answer instead.
 */
const dubai: Position = { coords: { latitude: 25.2048, longitude: 55.2708, accuracy: 10 }, timestamp: 0 };

function fakeDevice() {
  // `check` and `request` each wrap this in a mock of their own, so a test can change the answer
  // of one while the other still grants.
  const granted = async (_name: PermissionName): Promise<PermissionState> => "granted";
  // `pick` and `take` answer undefined until a test supplies a photo; `pickSeveral` answers an
  // empty list.
  const noPhoto = async (_options?: PhotoOptions): Promise<PickedPhoto | undefined> => undefined;
  // The annotation lets a test write arguments into what starts as an empty object.
  const launchArguments: ApplicationModule["launchArguments"] = {};
  // Shared by `setString` and `getString`, so that a read gives back the last text copied.
  let copied = "";
  return {
    storage: fakeStorage(),
    preferences: fakeStorage(),
    application: {
      launchArguments,
      restart: vi.fn(() => {}),
      getURL: vi.fn(async () => ""),
      clearUrl: vi.fn(() => {}),
      setBlackBackground: vi.fn(() => {}),
      setScreenshotsAllowed: vi.fn((_allowed: boolean) => {}),
      startAppUpdate: vi.fn(async () => true),
      refreshWidgets: vi.fn(() => {}),
      isHuaweiFlavour: vi.fn(async () => false),
      lockOrientation: vi.fn((_orientation: "portrait" | "landscape" | "any") => {}),
      initRateDialog: vi.fn((_locale: string) => {}),
      showRateDialog: vi.fn(async () => {}),
      requestStoreReview: vi.fn(() => {}),
    },
    deviceInfo: {
      getUniqueId: vi.fn(async () => "device-1"),
      getIds: vi.fn(async () => ({ advertisingId: "ad-1", vendorId: "vendor-1", androidId: "android-1" })),
      getSafeAreaInsets: vi.fn(async () => ({ top: 47, bottom: 34, left: 0, right: 0 })),
      hasSystemFeature: vi.fn(async (_feature: string) => false),
      languages: ["en-AE"] as readonly string[],
      brand: "Apple",
      model: "iPhone 15",
      systemVersion: "17.4",
      deviceType: "Handset" as "Handset" | "Tablet",
    },
    permissions: { check: vi.fn(granted), request: vi.fn(granted), openSettings: vi.fn(async () => {}) },
    location: { getCurrentPosition: vi.fn(async (_options?: object): Promise<Position> => dubai) },
    contacts: { getAll: vi.fn(async (): Promise<Contact[]> => []) },
    sharing: {
      open: vi.fn(async (_content: ShareContent) => true),
      openIn: vi.fn(async (_app: string, _content: ShareContent) => {}),
    },
    clipboard: {
      setString: vi.fn((text: string) => {
        copied = text;
      }),
      getString: vi.fn(async () => copied),
    },
    haptics: { trigger: vi.fn((_style: string) => {}) },
    photos: {
      pick: vi.fn(noPhoto),
      pickSeveral: vi.fn(async (_options: PhotoOptions): Promise<PickedPhoto[]> => []),
      take: vi.fn(noPhoto),
    },
    files: {
      fetch: vi.fn(async (_request: Parameters<FileTransfer["fetch"]>[0], options?: { path?: string }) =>
        fakeAnswer({ path: options?.path }),
      ),
      dirs: { DocumentDir: "/documents", PictureDir: "/pictures" },
      exists: vi.fn(async (_path: string) => false),
      remove: vi.fn(async (_path: string) => {}),
    },
    connection: { isOnline: vi.fn(() => true), onChange: vi.fn(() => ({ remove: () => {} })) },
    images: {
      preload: vi.fn(async (_urls: readonly string[]) => {}),
      clearMemoryCache: vi.fn(async () => {}),
      canDecode: vi.fn(async (_dataUri: string) => true),
    },
    arViewer: { openARModelFile: vi.fn(async (_localPath: string, _pageLink: string) => {}) },
    random: { bytes: vi.fn((count: number) => crypto.getRandomValues(new Uint8Array(count))) },
  };
}

/** An answer of `files.fetch`. */
export function fakeAnswer({ path = "", status = 200, text = "" } = {}): FileAnswer {
  // The path asked for in the options of `files.fetch` comes back from `path()`, but no file is
  // written: `exists` still answers false afterwards.
  return {
    path: () => path,
    // A failure is reported here and nowhere else: with a status of 404 the answer still arrives
    // and its body can be read.
    info: () => ({ status, headers: {} }),
    text: async () => text,
    // `btoa` throws on characters above code 255, so an Arabic text makes this promise reject
    // while `text()` still gives it. "abc" becomes "YWJj".
    base64: async () => btoa(text),
  };
}

function fakeSdks() {
  const registered = signal<string>();
  const tokenRefresh = signal<string>();
  const message = signal<PushMessage>();
  const opened = signal<PushMessage>();
  const attribution = signal<Record<string, string>>();
  const deferred = signal<string>();
  // Keyed by collection and id together, as in "users/7", so the same id may occur in two
  // collections.
  const documents = new Map<string, Record<string, unknown>>();
  // This and the two helpers below are functions, so that each use gets a new mock. With a shared
  // one, calls of `setTag` would also count as calls of `addAlias`.
  const chat = () => ({
    initialize: vi.fn((_settings: Record<string, string>) => {}),
    startChat: vi.fn((_settings: Record<string, unknown>) => {}),
  });
  const pair = () => vi.fn((_key: string, _value: string) => {});
  const text = () => vi.fn((_text: string) => {});
  // `start`, `register` and `configure` record their calls and change nothing: the ports answer
  // without them, and `register` doesn't fire `onRegistered`. A test emits `registered` for that.
  return {
    crashReporter: {
      start: vi.fn(() => {}),
      setUser: vi.fn((_user: { id?: string | number; email?: string } | null) => {}),
      setTag: pair(),
      addBreadcrumb: vi.fn((_breadcrumb: object) => {}),
      captureException: vi.fn((_error: unknown) => {}),
    },
    analytics: {
      setUserId: vi.fn((_id: string | null) => {}),
      setUserProperties: vi.fn((_properties: object) => {}),
      trackEvent: vi.fn((_name: string, _parameters: object) => {}),
    },
    attribution: {
      start: vi.fn((_settings: object) => {}),
      trackEvent: vi.fn((_event: AttributionEvent) => {}),
      setPushToken: text(),
      addSessionCallbackParameter: pair(),
      removeSessionCallbackParameter: text(),
      addSessionPartnerParameter: pair(),
      removeSessionPartnerParameter: text(),
      appWillOpenUrl: text(),
      getAttribution: vi.fn(async (): Promise<readonly Record<string, string>[]> => []),
      getDeferredDeeplink: vi.fn(async () => ""),
      addListener(
        event: "adjust_attribution" | "adjust_deferred_deeplink",
        listener: ((data: Record<string, string>) => void) | ((link: string) => void),
      ) {
        // Testing `event` doesn't narrow the type of `listener`, which is a separate parameter;
        // hence the casts.
        return event === "adjust_attribution"
          ? attribution.on(listener as (data: Record<string, string>) => void)
          : deferred.on(listener as (link: string) => void);
      },
      emit: { attribution: attribution.emit, deferredDeeplink: deferred.emit },
    },
    messaging: {
      start: vi.fn(() => {}),
      changeUser: text(),
      addAlias: pair(),
      setAttributes: vi.fn((_attributes: Record<string, unknown>) => {}),
      logEvent: vi.fn((_name: string, _properties?: Record<string, unknown>) => {}),
      registerPushToken: text(),
    },
    notifications: {
      register: vi.fn(async () => {}),
      getInitialLink: vi.fn(async () => ""),
      getInitialMessagingLink: vi.fn(async () => ""),
      getDeviceToken: vi.fn(async () => "push-token"),
      onRegistered: registered.on,
      emit: { registered: registered.emit },
    },
    cloudMessaging: {
      getToken: vi.fn(async () => "messaging-token"),
      onTokenRefresh: tokenRefresh.on,
      onMessage: message.on,
      onOpened: opened.on,
      getInitial: vi.fn(async (): Promise<PushMessage | null> => null),
      emit: { tokenRefresh: tokenRefresh.emit, message: message.emit, opened: opened.emit },
    },
    documentStore: {
      signInAnonymously: vi.fn(async () => ({ uid: "anonymous-1" })),
      set: vi.fn(async (collection: string, id: string, fields: Record<string, unknown>) => {
        const key = `${collection}/${id}`;
        // Fields are merged at the top level: `{ b: 2 }` set on `{ a: 1 }` gives both, while a
        // nested object is replaced whole. A new object is stored, so a document read earlier
        // keeps its fields.
        documents.set(key, { ...documents.get(key), ...fields });
      }),
      get: vi.fn(async (collection: string, id: string) => documents.get(`${collection}/${id}`) ?? null),
    },
    zendeskChat: chat(),
    freshdeskChat: chat(),
    applePay: {
      isAvailable: vi.fn(async () => true),
      isConfigured: vi.fn(async () => true),
      configure: vi.fn(() => {}),
      show: vi.fn(async (_request: object): Promise<string | undefined> => "apple-token"),
    },
  };
}

/**
 * Passes the style on, so that the box takes the room its caller gave the view.
 */
function Box({ name, style, children }: PropsWithChildren<{ name: string; style?: StyleProp<ViewStyle> }>) {
  return (
    <View testID={name} style={style}>
      {children}
    </View>
  );
}

/** Empty boxes whose `testID` is the view's name. */
const fakeViews: Platform["views"] = {
  // Just the style is taken from the props. Callbacks are dropped, so a test can't expect one of
  // these boxes to report anything.
  WebView: ({ style }) => <Box name="WebView" style={style} />,
  Video: ({ style }) => <Box name="Video" style={style} />,
  SecuredVideo: ({ style }) => <Box name="SecuredVideo" style={style} />,
  ZoomableImage: ({ style }) => <Box name="ZoomableImage" style={style} />,
  VectorAnimation: ({ style }) => <Box name="VectorAnimation" style={style} />,
  MapView: ({ style }) => <Box name="MapView" style={style} />,
  PdfView: ({ style }) => <Box name="PdfView" style={style} />,
  AdBanner: ({ style }) => <Box name="AdBanner" style={style} />,
  // `Gradient` and `Blur` lie around other content, so they draw their children; without that,
  // tests couldn't find what is inside.
  Gradient: ({ style, children }) => (
    <Box name="Gradient" style={style}>
      {children}
    </Box>
  ),
  Blur: ({ style, children }) => (
    <Box name="Blur" style={style}>
      {children}
    </Box>
  ),
  DatePicker: ({ style }) => <Box name="DatePicker" style={style} />,
  MonthCalendar: ({ style }) => <Box name="MonthCalendar" style={style} />,
  WheelPicker: ({ style }) => <Box name="WheelPicker" style={style} />,
  DropdownPicker: ({ style }) => <Box name="DropdownPicker" style={style} />,
};
