import { platform } from "../../../../platform";
import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import type { PageAnalytics } from "../../CmsPage";
import { StaticModuleTypes } from "../../StaticModuleTypes";
import type { BannerRow } from "../CmsBanner";
import { BannerGrid } from "./BannerGrid";
import { BannerScroller } from "./BannerScroller";
import { BannerStrip } from "./BannerStrip";
import { BannerCarousel, SnappedBannerCarousel } from "./carousels";

export interface BannerModuleProps {
  data: BannerRow;
  navigator: ScreenNavigator;
  canonicalUrl?: string;
  /** The row is on the screen. */
  isViewable?: boolean;
  isTrackable?: boolean;
  isHomeScreen?: boolean;
  /** Where the row is narrower than the screen. */
  effectiveScreenWidth?: number;
  analytics?: PageAnalytics;
}

const { BANNER_MODULE_STRIP, BANNER_MODULE_CAROUSEL, BANNER_MODULE_SCROLLER } = StaticModuleTypes;

/** The banners of one row, laid out as its type and members ask. */
export function BannerModule(props: BannerModuleProps) {
  const { type, banners, autoScroll, isHighlighted } = props.data;
  if (platform.application.launchArguments.isE2E || !banners?.some(Boolean)) return null;
  if (type === BANNER_MODULE_STRIP) return <BannerStrip {...props} />;
  if (type === BANNER_MODULE_SCROLLER) return <BannerScroller {...props} />;
  if (type !== BANNER_MODULE_CAROUSEL) return <BannerGrid {...props} />;
  return autoScroll || isHighlighted ? <SnappedBannerCarousel {...props} /> : <BannerCarousel {...props} />;
}
