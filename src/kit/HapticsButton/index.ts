export { HapticsButton, type HapticsButtonProps } from "./HapticsButton";
