import { HeaderTypes } from "../navigation/HeaderTypes";
import type { Screens } from "../navigation/screens";

export const screens: Screens = {
  ListingScreen: { load: () => import("./ListingScreen"), header: HeaderTypes.BACK },
  ListingOverlayScreen: { load: () => import("./ListingScreen") },
  ListingMultiSelectScreen: { load: () => import("./ListingMultiSelectScreen"), header: HeaderTypes.BACK },
  PickerIOSScreen: { load: () => import("./PickerIOSScreen") },
  DatePickerIOSScreen: { load: () => import("./DatePickerIOSScreen") },
  PDFViewerScreen: { load: () => import("./PDFViewerScreen"), header: HeaderTypes.BACK },
};
