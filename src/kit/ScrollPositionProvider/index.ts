export { type ScrollPositionCallbacks, ScrollPositionProvider } from "./ScrollPositionProvider";
