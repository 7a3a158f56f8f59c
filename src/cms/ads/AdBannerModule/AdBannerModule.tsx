import { BannerModule } from "../../banners/BannerModule";
import { AdBanners, type AdBannersProps } from "../AdBanners";

/** Banners in any layout, some of them places for ads. */
export const AdBannerModule = (props: AdBannersProps) => <AdBanners {...props} View={BannerModule} />;
