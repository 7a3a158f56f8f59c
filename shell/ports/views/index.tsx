import { lazy, type ReactNode, Suspense } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import type { NativeViews } from "../../../platform";
import { AdBanner } from "./AdBanner";
import { Blur } from "./Blur";
import { DatePicker } from "./DatePicker";
import { DropdownPicker } from "./DropdownPicker";
import { Gradient } from "./Gradient";
import { MonthCalendar } from "./MonthCalendar";
import { WheelPicker } from "./WheelPicker";
import { ZoomableImage } from "./ZoomableImage";

const MapView = lazy(() => import("./MapView"));
const PdfView = lazy(() => import("./PdfView"));
const SecuredVideo = lazy(() => import("./SecuredVideo"));
const VectorAnimation = lazy(() => import("./VectorAnimation"));
const Video = lazy(() => import("./Video"));
const WebView = lazy(() => import("./WebView"));

/** The code of a heavy view comes when it is first shown; until then its place is kept. */
function Place({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  return <Suspense fallback={<View style={style} />}>{children}</Suspense>;
}

export const views: NativeViews = {
  AdBanner,
  Blur,
  DatePicker,
  DropdownPicker,
  Gradient,
  MonthCalendar,
  WheelPicker,
  ZoomableImage,
  MapView: (props) => (
    <Place style={props.style}>
      <MapView {...props} />
    </Place>
  ),
  PdfView: (props) => (
    <Place style={props.style}>
      <PdfView {...props} />
    </Place>
  ),
  SecuredVideo: (props) => (
    <Place style={props.style}>
      <SecuredVideo {...props} />
    </Place>
  ),
  VectorAnimation: (props) => (
    <Place style={props.style}>
      <VectorAnimation {...props} />
    </Place>
  ),
  Video: (props) => (
    <Place style={props.style}>
      <Video {...props} />
    </Place>
  ),
  WebView: (props) => (
    <Place style={props.style}>
      <WebView {...props} />
    </Place>
  ),
};
