export {
  InstantColors,
  InstantIcons,
  InstantImages,
  InstantMetrics,
  InstantStyles,
  InstantThemeManager as default,
} from "./InstantThemeManager";
