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

export interface VectorAnimationHandle {
  play(): void;
  pause(): void;
  reset(): void;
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
  source: { uri: string } | { base64: string };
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
  VectorAnimation: ComponentType<VectorAnimationProps>;
  MapView: ComponentType<MapViewProps>;
  PdfView: ComponentType<PdfViewProps>;
  AdBanner: ComponentType<AdBannerProps>;
  Gradient: ComponentType<GradientProps>;
  Blur: ComponentType<BlurProps>;
  /** Spinner on iOS, dialog on Android. */
  DatePicker: ComponentType<DatePickerProps>;
  /** Wheel on iOS. */
  WheelPicker: ComponentType<ValuePickerProps>;
  /** Dropdown on Android: lies unseen over the control that it belongs to. */
  DropdownPicker: ComponentType<ValuePickerProps>;
}
