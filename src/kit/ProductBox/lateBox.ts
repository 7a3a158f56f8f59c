import type { ComponentType } from "react";
import { ScreenModel } from "../../store/ScreenModel";
import type { ProductBoxProps } from "./ProductBoxProps";

/** The tiles of other marketplaces come after the first home. Until then their places are empty. */
export const lateBox = new ScreenModel<{
  Box?: ComponentType<ProductBoxProps>;
  /** That of the instant marketplace, which changes its cart. */
  InstantBox?: ComponentType<ProductBoxProps>;
}>({});
