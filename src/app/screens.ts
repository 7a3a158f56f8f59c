import { screens as config } from "../config/screens";
import { screens as forms } from "../kit/formScreens";
import { screens as core } from "../navigation/coreScreens";
import type { Screens } from "../navigation/screens";
import { screens as placeholders } from "../placeholders/screens";
import { screens as switcher } from "../switcher/screens";
import { screens as webview } from "../webview/screens";
import { screens as own } from "./ownScreens";

/** Where two tables share a name the later one holds: real screens stand after the placeholders. */
export const screens: readonly Screens[] = [placeholders, own, core, forms, switcher, config, webview];
