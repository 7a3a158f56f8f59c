import { oneAtATime } from "../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";

export const openProduct = (navigator: ScreenNavigator, sku = "") =>
  void oneAtATime(navigator).push({
    screen: "zarn.DynamicLoaderScreen",
    passProps: { unstructured: `/product/${sku}/p` },
  });
