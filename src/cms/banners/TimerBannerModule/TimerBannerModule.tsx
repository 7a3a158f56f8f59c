import { memo } from "react";
import { I18n } from "../../../i18n/I18n";
import { StaticImage } from "../../../kit/StaticImage";
import { Touchable } from "../../../kit/Touchable";
import { ThemeManager } from "../../../theme/ThemeManager";
import type { CmsModuleItem } from "../../CmsPage";
import { ModuleHelper } from "../../ModuleHelper";
import { EmptyRow } from "../../ModuleWrapper";
import type { LinkContext } from "../../moduleTable";
import { type CmsTimer, isSet, TimerContainer } from "../TimerContainer";

export interface TimerRow extends CmsModuleItem {
  timer?: CmsTimer;
  banners?: readonly { imageUrl?: string; ratio?: number; linkUrl?: string }[];
}

export interface TimerBannerModuleProps extends LinkContext {
  data?: TimerRow;
}

/** A picture across the screen with a countdown on it. Both stay when the time is up. */
export const TimerBannerModule = memo(function TimerBannerModule({ data, ...page }: TimerBannerModuleProps) {
  const banner = data?.banners?.[0];
  if (!isSet(data?.timer) || !banner) return <EmptyRow />;
  const { imageUrl, ratio, linkUrl } = banner;
  return (
    <Touchable
      accessibilityLabel={I18n.t("banner_offer")}
      activeOpacity={0.85}
      onPress={() => ModuleHelper.handlePress({ ...page, item: banner, linkUrl })}
    >
      <StaticImage url={imageUrl} ratio={ratio} width={ThemeManager.metrics.screenWidth()} />
      <TimerContainer timer={data.timer} />
    </Touchable>
  );
});
