// What shared components bring in parts, because the first home does without.
import "../kit/HtmlView/parser";
import "../kit/ProductBox/OtherProductBox";
import { InstantCartSnackbar } from "../../marketplaces/instant/cart/InstantCartSnackbar";
import { lateSnackBar } from "../cms/DynamicLoaderScreen/lateSnackBar";

lateSnackBar.set({ SnackBar: InstantCartSnackbar });
