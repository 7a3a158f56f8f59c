import type { ComponentType } from "react";
import { BannerModule, type BannerModuleProps } from "../../banners/BannerModule";
import { EmptyRow, ModuleWrapper } from "../../ModuleWrapper";
import { BannerSliderModule } from "../BannerSliderModule";
import type { AdRow } from "./AdsManager";
import { useMergedRow } from "./useMergedRow";

export interface AdBannersProps extends BannerModuleProps {
  data: AdRow;
  /** The page brings the ads itself. Its frame is drawn by the dispatcher. */
  isContextual?: boolean;
}

interface Props extends AdBannersProps {
  View: ComponentType<BannerModuleProps>;
}

/** Shows a row once its places for ads are filled; an empty row shows nothing, not even its header. */
function AdBanners({ View, isContextual = false, isHomeScreen, ...banners }: Props) {
  const { data, navigator, canonicalUrl } = banners;
  const merged = useMergedRow(banners, isContextual);
  if (merged.banners.length === 0) return <EmptyRow />;
  const content = <View {...banners} data={merged} />;
  if (isContextual) return content;
  return (
    <ModuleWrapper item={data} navigator={navigator} canonicalUrl={canonicalUrl} isHomeScreen={isHomeScreen}>
      {content}
    </ModuleWrapper>
  );
}

/** Banners in any layout, some of them places for ads. */
export const AdBannerModule = (props: AdBannersProps) => <AdBanners {...props} View={BannerModule} />;

/** One banner at a time, some of them places for ads. */
export const AdBannerSlider = (props: AdBannersProps) => <AdBanners {...props} View={BannerSliderModule} />;
