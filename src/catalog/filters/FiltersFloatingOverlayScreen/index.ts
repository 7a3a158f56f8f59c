export {
  type FiltersFloatingOverlayProps,
  FiltersFloatingOverlayScreen,
  FiltersFloatingOverlayScreen as default,
} from "./FiltersFloatingOverlayScreen";
