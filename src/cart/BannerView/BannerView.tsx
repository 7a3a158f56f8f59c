import type { ScreenNavigator } from "../../navigation/ScreenNavigator";

const BANNER_TYPE = Object.freeze({ CART: "cart", ADDRESS: "address" });

export interface BannerViewProps {
  type: (typeof BANNER_TYPE)[keyof typeof BANNER_TYPE];
  navigator: ScreenNavigator;
}

/** The banners that the settings name for a place. */
export function BannerView(_props: BannerViewProps): null {
  return null;
}

BannerView.BANNER_TYPE = BANNER_TYPE;
