import { ThemeManager } from "../../theme/ThemeManager";
import type { CmsModuleItem } from "../CmsPage";
import type { ModuleInputs, Modules } from "../moduleTable";
import { BannerModule } from "./BannerModule";
import { CollapsibleSection, type LinkSection } from "./CollapsibleSection";
import { SwitchTimerBannerModule } from "./SwitchTimerBannerModule";
import { TextLinkModule } from "./TextLinkModule";
import { TimerBannerModule } from "./TimerBannerModule";
import { VideoBannerModule, type VideoBannerModuleProps } from "./VideoBannerModule";

const pageOf = ({ navigator, canonicalUrl, analytics }: ModuleInputs) => ({
  navigator,
  canonicalUrl,
  analytics,
});

const banners = (inputs: ModuleInputs) => (
  <BannerModule
    {...pageOf(inputs)}
    data={inputs.item}
    isHomeScreen={inputs.isHomeScreen}
    isViewable={inputs.isViewable}
    isTrackable={inputs.isTrackable}
    effectiveScreenWidth={inputs.screenWidth}
  />
);

function staticNavigation(inputs: ModuleInputs) {
  const { sections }: CmsModuleItem & { sections?: readonly LinkSection[] } = inputs.item;
  return sections?.map((section, index) => (
    <CollapsibleSection key={index} {...pageOf(inputs)} section={section} />
  ));
}

export const modules: Modules = {
  bannerModule: banners,
  bannerModuleCarousel: banners,
  bannerModuleOverlay: banners,
  bannerModuleScroller: banners,
  bannerModuleStrip: banners,
  bannerModuleStripTimer: (inputs) => <TimerBannerModule {...pageOf(inputs)} data={inputs.item} />,
  bannerModuleStripSwitchTimer: (inputs) => (
    <SwitchTimerBannerModule {...pageOf(inputs)} data={inputs.item} />
  ),
  staticNavigation,
  textLinks: (inputs) => <TextLinkModule {...pageOf(inputs)} data={inputs.item} />,
  videoModule: ({ item, isViewable, screenWidth }) => {
    const video: CmsModuleItem & Partial<VideoBannerModuleProps> = item;
    if (!video.videoUrl) return null;
    return (
      <VideoBannerModule
        videoUrl={video.videoUrl}
        ratio={video.ratio}
        placeHolderUrl={video.placeHolderUrl}
        autoPlay={video.autoPlay}
        muted={video.muted}
        repeat={video.repeat}
        bannerWidth={screenWidth ?? ThemeManager.metrics.screenWidth()}
        isViewable={isViewable}
      />
    );
  },
};
