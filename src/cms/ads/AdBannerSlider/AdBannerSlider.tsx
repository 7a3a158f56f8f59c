import { AdBanners, type AdBannersProps } from "../AdBanners";
import { BannerSliderModule } from "../BannerSliderModule";

/** One banner at a time, some of them places for ads. */
export const AdBannerSlider = (props: AdBannersProps) => <AdBanners {...props} View={BannerSliderModule} />;
