import { platform } from "../../../../platform";
import { ThemeManager } from "../../../theme/ThemeManager";
import { useSame } from "../../../utils/useSame";
import { EmptyRow } from "../../ModuleWrapper";
import type { LinkContext } from "../../moduleTable";
import { StaticModuleTypes } from "../../StaticModuleTypes";
import type { BannerContentProps } from "../BannerContent";
import { type BannerRow, bannersOf, isMoving } from "../CmsBanner";
import { BannerGrid } from "./BannerGrid";
import { BannerScroller } from "./BannerScroller";
import { BannerStrip } from "./BannerStrip";
import { BannerCarousel, SnappedBannerCarousel } from "./carousels";

export interface BannerModuleProps extends LinkContext {
  data: BannerRow;
  /** The row is on the screen. */
  isViewable?: boolean;
  isTrackable?: boolean;
  isHomeScreen?: boolean;
  /** Where the row is narrower than the screen. */
  effectiveScreenWidth?: number;
}

/** What a layout is drawn from. */
export interface LayoutProps {
  data: BannerRow;
  /** The room for the row. */
  width: number;
  /** What every banner is told of its row. */
  shared: Omit<BannerContentProps, "bannerData" | "bannerContainerWidth">;
}

const { BANNER_MODULE_STRIP, BANNER_MODULE_CAROUSEL, BANNER_MODULE_SCROLLER } = StaticModuleTypes;

/** The banners of one row, laid out as its type and members ask. */
export function BannerModule(props: BannerModuleProps) {
  const { data, isViewable, effectiveScreenWidth = ThemeManager.metrics.screenWidth() } = props;
  const { type, textColor, autoScroll, isHighlighted } = data;
  const banners = bannersOf(data);
  const shared = useSame({
    navigator: props.navigator,
    canonicalUrl: props.canonicalUrl,
    isHomeScreen: props.isHomeScreen,
    isViewable: isViewable && banners.some(isMoving),
    textColor,
    moduleType: type,
  });
  if (platform.application.launchArguments.isE2E || banners.length === 0) return <EmptyRow />;

  const layout: LayoutProps = { data, width: effectiveScreenWidth, shared };
  if (type === BANNER_MODULE_STRIP) return <BannerStrip {...layout} />;
  if (type === BANNER_MODULE_SCROLLER) return <BannerScroller {...props} {...layout} />;
  if (type !== BANNER_MODULE_CAROUSEL) return <BannerGrid {...layout} />;
  const Carousel = autoScroll || isHighlighted ? SnappedBannerCarousel : BannerCarousel;
  return <Carousel {...props} {...layout} />;
}
