/*
 * Builds the "daily" marketplace's tabs in the colours of `mainLook`.
 */
import { createShell } from "./createShell";
import { mainLook } from "./mainLook";

export const GroceryApp = createShell("daily", mainLook);
