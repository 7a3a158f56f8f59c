export { HapticsContext, HapticsView, type HapticsViewProps } from "./HapticsView";
