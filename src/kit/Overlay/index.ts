export { Overlay, type OverlayHandle, type OverlayProps } from "./Overlay";
