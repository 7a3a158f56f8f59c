export { ScreenView, type ScreenViewProps } from "./ScreenView";
