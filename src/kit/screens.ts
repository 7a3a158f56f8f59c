/*
 * Registers the screens of this folder twice: their parameters for the type checker and their
 * loaders for the navigation. The props are imported as types alone, which vanish when compiling,
 * so this module doesn't pull in the screens. A screen's code loads when its `load` is called.
 */
import { HeaderTypes } from "../navigation/HeaderTypes";
import type { ParamsOf } from "../navigation/ScreenParams";
import type { Screens } from "../navigation/screens";
import type { DatePickerIOSScreenProps } from "./DatePickerIOSScreen";
import type { ListingMultiSelectScreenProps } from "./ListingMultiSelectScreen";
import type { ListingScreenProps } from "./ListingScreen";
import type { DocumentSource } from "./PDFViewerScreen";
import type { PickerIOSScreenProps } from "./PickerIOSScreen";

/**
 * Merges with the interface of that module, which lets each folder add its own screens. The path
 * must lead to the module that declares `ScreenParams`, or nothing is merged.
 */
declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    ListingScreen: ParamsOf<ListingScreenProps>;
    ListingOverlayScreen: ParamsOf<ListingScreenProps>;
    ListingMultiSelectScreen: ParamsOf<ListingMultiSelectScreenProps>;
    PickerIOSScreen: ParamsOf<PickerIOSScreenProps>;
    DatePickerIOSScreen: ParamsOf<DatePickerIOSScreenProps>;
    /**
     * Takes the document itself as its parameters, not something derived from the props of a
     * screen.
     */
    PDFViewerScreen: DocumentSource;
  }
}

/**
 * The names have to match those in `ScreenParams` above. The two listing entries load the same
 * module and differ in that the overlay names no header.
 */
export const screens: Screens = {
  ListingScreen: { load: () => import("./ListingScreen"), header: HeaderTypes.BACK },
  ListingOverlayScreen: { load: () => import("./ListingScreen") },
  ListingMultiSelectScreen: { load: () => import("./ListingMultiSelectScreen"), header: HeaderTypes.BACK },
  PickerIOSScreen: { load: () => import("./PickerIOSScreen") },
  DatePickerIOSScreen: { load: () => import("./DatePickerIOSScreen") },
  PDFViewerScreen: { load: () => import("./PDFViewerScreen"), header: HeaderTypes.BACK },
};
