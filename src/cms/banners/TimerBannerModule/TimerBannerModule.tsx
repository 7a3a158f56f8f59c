/*
 * Draws the first banner of a row as a picture as wide as the screen, with a countdown laid over
 * it. The whole picture is one touch area, whose press goes to ModuleHelper with the banner as the
 * item. It keeps no state and passes no `onExpire`, so the end of the countdown changes nothing
 * here.
 */
import { memo } from "react";
import { I18n } from "../../../i18n/I18n";
import { StaticImage } from "../../../kit/StaticImage";
import { Touchable } from "../../../kit/Touchable";
import { ThemeManager } from "../../../theme/ThemeManager";
import type { Frame } from "../../CmsPage";
import { ModuleHelper } from "../../ModuleHelper";
import { EmptyRow } from "../../ModuleWrapper";
import type { LinkContext } from "../../moduleTable";
import type { TimedBanner } from "../SwitchTimerBannerModule";
import { type CmsTimer, isSet, TimerContainer } from "../TimerContainer";

export interface TimerRow extends Frame {
  timer?: CmsTimer;
  banners?: readonly Pick<TimedBanner, "imageUrl" | "ratio" | "linkUrl" | "gapt">[];
}

export interface TimerBannerModuleProps extends LinkContext {
  data?: TimerRow;
}

/** A picture across the screen with a countdown on it. Both stay when the time is up. */
export const TimerBannerModule = memo(function TimerBannerModule({ data, ...page }: TimerBannerModuleProps) {
  const banner = data?.banners?.[0];
  // Needs both a countdown with at least one member and a banner. Passing this check also tells
  // the compiler that `data` exists, which `data.timer` below relies on.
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
