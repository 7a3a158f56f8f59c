export { GroceryExperienceSwitch } from "./GroceryExperienceSwitch";
export type { GroceryExperienceSwitchProps, GroceryTrackSource } from "./GroceryExperienceSwitchProps";
export { openModeSheet } from "./openModeSheet";
