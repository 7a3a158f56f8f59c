/*
 * Gathers the browser's views into the one object that the platform expects. Eight are loaded
 * along with it; the other six go through `late`, which fetches their code when they are first
 * shown.
 */
import type { NativeViews } from "../../../platform";
import { AdBanner } from "./AdBanner";
import { Blur } from "./Blur";
import { DatePicker } from "./DatePicker";
import { DropdownPicker } from "./DropdownPicker";
import { Gradient } from "./Gradient";
import { late } from "./late";
import { MonthCalendar } from "./MonthCalendar";
import { WheelPicker } from "./WheelPicker";
import { ZoomableImage } from "./ZoomableImage";

/**
 * A static import of a view that is wrapped in `late` would load its code at once.
 */
export const views: NativeViews = {
  AdBanner,
  Blur,
  DatePicker,
  DropdownPicker,
  Gradient,
  MonthCalendar,
  WheelPicker,
  ZoomableImage,
  MapView: late(() => import("./MapView")),
  PdfView: late(() => import("./PdfView")),
  SecuredVideo: late(() => import("./SecuredVideo")),
  VectorAnimation: late(() => import("./VectorAnimation")),
  Video: late(() => import("./Video")),
  WebView: late(() => import("./WebView")),
};
