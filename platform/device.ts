import type { Subscription } from "./navigation";

export interface KeyValueStorage {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}

/** The application module of the native shell. */
export interface ApplicationModule {
  readonly launchArguments: {
    readonly isE2E?: boolean;
    readonly env?: string;
    /** Keys in place of texts, for translators and tests. */
    readonly showTextKeys?: boolean;
    /** Groceries as they were first, for servers that still ask for them. */
    readonly hasFirstGroceries?: boolean;
  };
  /** The app hears first that it is left, as if it went to the background. */
  restart(): void;
  /** The link the app was opened with, empty when there was none or it was cleared. */
  getURL(): Promise<string>;
  clearUrl(): void;
  setBlackBackground(): void;
  setScreenshotsAllowed(allowed: boolean): void;
  /** For a page in a browser, which then asks before it is left; absent on phones, which have no such way out. */
  setHasUnsavedChanges?(hasChanges: boolean): void;
  /** Whether the customer took the update. Rejects when it fails. */
  startAppUpdate(): Promise<boolean>;
  refreshWidgets(): void;
  isHuaweiFlavour(): Promise<boolean>;
  lockOrientation(orientation: "portrait" | "landscape" | "any"): void;
  /** The rating dialog of Android, which decides itself whether to show. */
  initRateDialog(locale: string): void;
  showRateDialog(): Promise<void>;
  /** The review prompt of iOS; absent where the system has none. */
  requestStoreReview?(): void;
}

export interface DeviceInformation {
  getUniqueId(): Promise<string>;
  getIds(): Promise<{ advertisingId: string; vendorId: string; androidId: string }>;
  getSafeAreaInsets(): Promise<{ top: number; bottom: number; left: number; right: number }>;
  hasSystemFeature(feature: string): Promise<boolean>;
  /** Language tags, the preferred one first. */
  readonly languages: readonly string[];
  readonly brand: string;
  readonly model: string;
  readonly systemVersion: string;
  readonly deviceType: "Handset" | "Tablet";
}

export type PermissionName = "location" | "notifications" | "contacts" | "camera" | "tracking";
export type PermissionState = "granted" | "denied" | "limited" | "blocked" | "unavailable";

export interface Permissions {
  check(name: PermissionName): Promise<PermissionState>;
  request(name: PermissionName): Promise<PermissionState>;
  openSettings(): Promise<void>;
}

export interface Position {
  coords: { latitude: number; longitude: number; accuracy?: number };
  timestamp: number;
}

export interface LocationService {
  /**
   * Leaves the permission to its caller. Rejects with a record whose `code` is 1 without it, 3 when the time is
   * over, 5 when the service is switched off, and another number for other failures.
   */
  getCurrentPosition(options?: {
    accuracy?: { android: string; ios: string };
    timeout?: number;
    maximumAge?: number;
    /** Android: offers to turn the location service on. */
    showLocationDialog?: boolean;
  }): Promise<Position>;
}

/** An entry of the phone's address book, with the names that it has. */
export interface Contact {
  id: string;
  givenName?: string;
  middleName?: string;
  familyName?: string;
  /** As they were typed. */
  phoneNumbers: readonly { number: string }[];
}

export interface ShareContent {
  title?: string;
  message?: string;
  /** A web address, "file://" and the path of a local file, or a data address. */
  url?: string;
  subject?: string;
  fileName?: string;
}

export interface Sharing {
  /** Resolves with false when the customer closed the sheet. */
  open(content: ShareContent): Promise<boolean>;
  /** Straight to one named app; rejects when it is not installed. */
  openIn(app: "whatsapp" | "instagram" | "twitter" | "sms", content: ShareContent): Promise<void>;
}

export interface PickedPhoto {
  uri: string;
  /** As the photo was chosen, before it was made smaller; the size is in bytes. */
  type: string;
  fileSize?: number;
  fileName: string;
  width: number;
  height: number;
}

export interface PhotoOptions {
  maxWidth?: number;
  maxHeight?: number;
  quality?: number;
}

export interface PhotoSource {
  /** Nothing when the customer cancelled. */
  pick(options?: PhotoOptions): Promise<PickedPhoto | undefined>;
  /** None when the customer cancelled. Some phones let more be chosen than the limit says. */
  pickSeveral(options: PhotoOptions & { selectionLimit: number }): Promise<PickedPhoto[]>;
  take(options?: PhotoOptions): Promise<PickedPhoto | undefined>;
}

export interface FileAnswer {
  path(): string;
  info(): { status: number; headers: Record<string, string> };
  text(): Promise<string>;
  base64(): Promise<string>;
}

/** Raw transfers: a local file as the body of a request, or an answer into a local file. */
export interface FileTransfer {
  fetch(
    request: {
      method: string;
      url: string;
      headers: Record<string, string>;
      /** Text, or the path of a local file. */
      body?: string | { filePath: string };
      timeout?: number;
    },
    options?: { path?: string },
  ): Promise<FileAnswer>;
  readonly dirs: { readonly DocumentDir: string; readonly PictureDir: string };
  exists(path: string): Promise<boolean>;
  remove(path: string): Promise<void>;
}

export interface ImageStore {
  preload(urls: readonly string[]): Promise<void>;
  clearMemoryCache(): Promise<void>;
  /** Whether the platform can draw this picture, given as a data address. */
  canDecode(dataUri: string): Promise<boolean>;
}

export interface Connection {
  isOnline(): boolean;
  onChange(listener: () => void): Subscription;
}

/** Shows a product in the customer's room through the camera. */
export interface ARViewer {
  /** Settles when the viewer is left; rejects where it can't open the model. */
  openARModelFile(localPath: string, pageLink: string): Promise<void>;
}

export interface DeviceServices {
  storage: KeyValueStorage;
  /** The phone's own preference store, which outlives a cleared app storage on some phones. */
  preferences: KeyValueStorage;
  application: ApplicationModule;
  deviceInfo: DeviceInformation;
  permissions: Permissions;
  location: LocationService;
  contacts: { getAll(): Promise<Contact[]> };
  sharing: Sharing;
  clipboard: { setString(text: string): void; getString(): Promise<string> };
  haptics: { trigger(style: string): void };
  photos: PhotoSource;
  files: FileTransfer;
  images: ImageStore;
  connection: Connection;
  arViewer: ARViewer;
  /** Installs nothing: answers cryptographically strong random bytes, or throws. */
  random: { bytes(count: number): Uint8Array };
}
