// What shared components bring in parts, because the first home does without.
import "../kit/HtmlView/parser";
import "../kit/ProductBox/OtherProductBox";
import { DailyProductBoxSubscribeAndSave } from "../../marketplaces/daily/first/subscriptions/DailyProductBoxSubscribeAndSave";
import { InstantCartSnackbar } from "../../marketplaces/instant/cart/InstantCartSnackbar";
import { InstantProductBox } from "../../marketplaces/instant/product/InstantProductBox";
import { lateSnackBar } from "../cms/DynamicLoaderScreen/lateSnackBar";
import { lateBox } from "../kit/ProductBox/lateBox";

// Handed in from here because the kit stands on a lower floor than the marketplaces and may not
// import them. Importing this module is all it takes.
lateBox.set({ InstantBox: InstantProductBox, SubscribeTag: DailyProductBoxSubscribeAndSave });
// Set on import as well, so it is in place once the features are loaded.
lateSnackBar.set({ SnackBar: InstantCartSnackbar });
