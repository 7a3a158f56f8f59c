import type { ScreenNavigator } from "../navigation/ScreenNavigator";

const open = (navigator: ScreenNavigator, unstructured: string) =>
  void navigator.push({ screen: "zarn.DynamicLoaderScreen", passProps: { unstructured } });

/** The ways to what a brand sells. */
export class BrandUtil {
  /** Its products; within one store, if given. */
  static goToBrand(navigator: ScreenNavigator, brandCode: string, storeCode?: string): void {
    open(navigator, `/${brandCode}${storeCode ? `?store=${storeCode}` : ""}`);
  }

  static goToBrandStore(navigator: ScreenNavigator, storePath: string): void {
    open(navigator, storePath);
  }
}
