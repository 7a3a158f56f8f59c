import type { ComponentType } from "react";
import { ScreenModel } from "../../store/ScreenModel";

/** The instant marketplace's own snack bar comes after the first home. Until then its place is empty. */
export const lateSnackBar = new ScreenModel<{ SnackBar?: ComponentType }>({});
