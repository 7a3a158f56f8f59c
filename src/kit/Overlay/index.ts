export { Overlay, type OverlayHandle, type OverlayProps } from "./Overlay";
export { useSheet } from "./useSheet";
