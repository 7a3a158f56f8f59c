// What shared components bring in parts, because the first home does without.
import "../kit/HtmlView/parser";
import "../kit/ProductBox/OtherProductBox";
import { InstantCartSnackbar } from "../../marketplaces/instant/cart/InstantCartSnackbar";
import { InstantProductBox } from "../../marketplaces/instant/product/InstantProductBox";
import { lateSnackBar } from "../cms/DynamicLoaderScreen/lateSnackBar";
import { lateBox } from "../kit/ProductBox/lateBox";

lateBox.set({ InstantBox: InstantProductBox });
lateSnackBar.set({ SnackBar: InstantCartSnackbar });
