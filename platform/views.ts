import type { ComponentType, ReactNode, Ref } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export interface WebViewHandle {
  injectJavaScript(script: string): void;
  goBack(): void;
  reload(): void;
}

export interface WebViewNavigation {
  url: string;
  title: string;
  loading: boolean;
  canGoBack: boolean;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  source: { uri: string; headers?: Record<string, string> } | { html: string };
  style?: StyleProp<ViewStyle>;
  injectedJavaScript?: string;
  /** Answers whether the view may load the address. */
  onShouldStartLoadWithRequest?: (request: { url: string }) => boolean;
  onNavigationStateChange?: (state: WebViewNavigation) => void;
  /** `origin` is that of the page that posted, as the platform reports it. */
  onMessage?: (event: { data: string; origin: string }) => void;
  onLoadEnd?: () => void;
  onError?: (error: { description: string }) => void;
  onHttpError?: (error: { statusCode: number; url: string }) => void;
  allowsInlineMediaPlayback?: boolean;
  sharedCookiesEnabled?: boolean;
  domStorageEnabled?: boolean;
  allowFileAccess?: boolean;
  allowFileAccessFromFiles?: boolean;
  allowLinkPreviews?: boolean;
  enableApplePay?: boolean;
  title?: string;
}

export interface VideoHandle {
  seek(seconds: number): void;
}

export interface VideoProps {
  ref?: Ref<VideoHandle>;
  source: string | { uri: string };
  poster?: string;
  paused?: boolean;
  muted?: boolean;
  repeat?: boolean;
  controls?: boolean;
  resizeMode?: "cover" | "contain" | "stretch";
  style?: StyleProp<ViewStyle>;
  onLoadStart?: () => void;
  onLoad?: (event: { duration: number; naturalSize: { width: number; height: number } }) => void;
  onProgress?: (event: { currentTime: number }) => void;
  onEnd?: () => void;
  onError?: () => void;
}

export interface SecuredVideoHandle {
  play(): void;
  pause(): void;
  stop(): void;
  setFullscreen(isFullscreen: boolean): void;
  /** Shows or hides groups of the player's own controls. */
  setVisibility(isVisible: boolean, groups: readonly string[]): void;
  startCasting(content: { contentUrl: string; token?: string }): void;
}

export interface SecuredVideoConfig {
  playlist: readonly {
    file: string;
    image?: string;
    /** The access token, where it may travel in the address. */
    hdnts?: string;
  }[];
  /** Shown before the video. */
  offlineImage?: string;
  autostart?: boolean;
  /** Handed to the player's advertising part as it stands. */
  advertising?: object;
  hideUIGroups?: readonly string[];
  pipEnabled?: boolean;
  backgroundAudioEnabled?: boolean;
  enableLockScreenControls?: boolean;
  category?: string;
  landscapeOnFullScreen?: boolean;
  portraitOnExitFullScreen?: boolean;
}

export interface SecuredVideoError {
  error: string;
  code: number;
}

/** A player with controls of its own for streams behind an access token, with advertising between. */
export interface SecuredVideoProps {
  ref?: Ref<SecuredVideoHandle>;
  config: SecuredVideoConfig;
  style?: StyleProp<ViewStyle>;
  onReady?: () => void;
  onPlay?: () => void;
  onPause?: () => void;
  onComplete?: () => void;
  onPictureInPicture?: (isActive: boolean) => void;
  onFullscreen?: (isFullscreen: boolean) => void;
  /** The customer wants to see the video on another device. */
  onCast?: () => void;
  onAdvertisement?: () => void;
  onError?: (error: SecuredVideoError) => void;
  onSetupError?: (error: SecuredVideoError) => void;
  onAdvertisementError?: (error: SecuredVideoError) => void;
}

export interface ZoomableImageProps {
  source: { uri: string };
  /** 1 shows the whole picture. */
  minimumZoom?: number;
  maximumZoom?: number;
  onZoom?: (zoom: number) => void;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

export interface VectorAnimationHandle {
  play(): void;
  pause(): void;
  reset(): void;
  /** Stands still at this moment of the animation, from 0 to 1. */
  seek(progress: number): void;
}

export interface VectorAnimationProps {
  ref?: Ref<VectorAnimationHandle>;
  /** A Bodymovin document or its address. Scripts inside it never run. */
  source: object | { uri: string };
  autoPlay?: boolean;
  loop?: boolean;
  speed?: number;
  resizeMode?: "cover" | "contain";
  style?: StyleProp<ViewStyle>;
  onLayout?: () => void;
  onAnimationFinish?: () => void;
  onError?: () => void;
}

export interface MapRegion {
  latitude: number;
  longitude: number;
  latitudeDelta?: number;
  longitudeDelta?: number;
}

export interface MapMarker extends MapPoint {
  id: string;
  /** Drawn with its foot on the point; a plain pin without one. */
  icon?: ReactNode;
  title?: string;
}

export interface MapPoint {
  latitude: number;
  longitude: number;
}

export interface MapViewHandle {
  animateToRegion(region: MapRegion): void;
  getMapBoundaries(): Promise<{ northEast: MapPoint; southWest: MapPoint }>;
}

export interface MapViewProps {
  ref?: Ref<MapViewHandle>;
  style?: StyleProp<ViewStyle>;
  initialRegion?: MapRegion;
  markers?: readonly MapMarker[];
  showsUserLocation?: boolean;
  scrollEnabled?: boolean;
  zoomEnabled?: boolean;
  /** The map begins to move. */
  onRegionChange?: () => void;
  onRegionChangeComplete?: (region: MapRegion) => void;
  onPanDrag?: () => void;
  onMarkerPress?: (id: string) => void;
  onMapReady?: () => void;
}

export interface PdfViewProps {
  /** `cache` keeps the document for the next time. */
  source: { uri: string; cache?: boolean } | { base64: string };
  style?: StyleProp<ViewStyle>;
  onLoadComplete?: (pages: number) => void;
  onError?: (error: unknown) => void;
}

export interface AdBannerProps {
  unitId: string;
  sizes: readonly string[];
  ratio?: number;
  style?: StyleProp<ViewStyle>;
  onSizeChange?: (size: { width: number; height: number }) => void;
  onAdLoaded?: () => void;
  onAdFailed?: () => void;
}

export interface GradientProps {
  colors: readonly string[];
  locations?: readonly number[];
  start?: { x: number; y: number };
  end?: { x: number; y: number };
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export interface BlurProps {
  amount?: number;
  /** Shown where the device reduces transparency. */
  fallbackColor?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export interface DatePickerProps {
  value: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  mode?: "date" | "time" | "datetime";
  onChange: (date: Date) => void;
  /** The Android dialog was closed without a choice. */
  onCancel?: () => void;
  style?: StyleProp<ViewStyle>;
}

export interface CalendarDayLook {
  /** Of the number. */
  color?: string;
  /** Of the disc behind it. */
  backgroundColor?: string;
  /** Of the ring around it. */
  borderColor?: string;
}

/** Days are "YYYY-MM-DD". */
export interface MonthCalendarProps {
  /** Any day of the month to show. */
  month: string;
  minimumDate?: string;
  maximumDate?: string;
  markedDates?: Readonly<Record<string, CalendarDayLook | undefined>>;
  todayColor?: string;
  fontFamily?: string;
  weekdayFontSize?: number;
  weekdayWidth?: number;
  /** The picture of an arrow; nothing for a month that can't be reached. */
  renderArrow: (direction: "previous" | "next") => ReactNode;
  onDayPress: (day: string) => void;
  /** From 1 to 12. */
  onMonthChange: (month: number, year: number) => void;
  style?: StyleProp<ViewStyle>;
}

export interface ValuePickerProps {
  values: readonly string[];
  selectedIndex: number;
  onChange: (value: string, index: number) => void;
  accessibilityLabel: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Native views that the UI toolkit lacks. Each loads when it is first shown. */
export interface NativeViews {
  WebView: ComponentType<WebViewProps>;
  Video: ComponentType<VideoProps>;
  SecuredVideo: ComponentType<SecuredVideoProps>;
  ZoomableImage: ComponentType<ZoomableImageProps>;
  VectorAnimation: ComponentType<VectorAnimationProps>;
  MapView: ComponentType<MapViewProps>;
  PdfView: ComponentType<PdfViewProps>;
  AdBanner: ComponentType<AdBannerProps>;
  Gradient: ComponentType<GradientProps>;
  Blur: ComponentType<BlurProps>;
  /** Spinner on iOS, dialog on Android. */
  DatePicker: ComponentType<DatePickerProps>;
  MonthCalendar: ComponentType<MonthCalendarProps>;
  /** Wheel on iOS. */
  WheelPicker: ComponentType<ValuePickerProps>;
  /** Dropdown on Android: lies unseen over the control that it belongs to. */
  DropdownPicker: ComponentType<ValuePickerProps>;
}
