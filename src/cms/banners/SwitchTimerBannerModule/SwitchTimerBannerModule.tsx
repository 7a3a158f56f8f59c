/*
 * Shows the first banner of a row with a countdown, then the first of the banners meant for
 * afterwards. Whether the time is up is worked out once at mount and later set by the countdown's
 * `onExpire`; that one flag picks the banner and decides whether the countdown is drawn. Since the
 * flag never goes back by itself, a row with a new end needs a new mount, which a key on the end
 * gives.
 */
import { memo, useState } from "react";
import { PixelRatio, View } from "react-native";
import { formatDate } from "../../../i18n/formatDate";
import { I18n } from "../../../i18n/I18n";
import { StaticImage } from "../../../kit/StaticImage";
import { Text } from "../../../kit/Text";
import { Touchable } from "../../../kit/Touchable";
import { ThemeManager } from "../../../theme/ThemeManager";
import type { Frame, TrackingRecord } from "../../CmsPage";
import { ModuleHelper } from "../../ModuleHelper";
import { EmptyRow } from "../../ModuleWrapper";
import type { LinkContext } from "../../moduleTable";
import { type CmsTimer, isSet, TimerContainer } from "../TimerContainer";
import { styles } from "./styles";

export interface TimedBanner {
  imageUrl?: string;
  ratio?: number;
  linkUrl?: string;
  /** "{expiry}" stands for the time of day at which the time is up. */
  title?: string;
  fontColor?: string;
  fontSize?: number;
  iconUrl?: string;
  gapt?: TrackingRecord;
}

export interface SwitchTimerRow extends Frame {
  timer?: CmsTimer;
  banners?: readonly TimedBanner[];
  /** The first of them shows when the time is up. */
  postExpiryBanners?: readonly TimedBanner[];
}

export interface SwitchTimerBannerModuleProps extends LinkContext {
  data: SwitchTimerRow;
}

/**
 * Gets the title with the time already filled in. With neither title nor icon it draws nothing,
 * and the extra start margin of the title is there only beside an icon.
 */
function Content({ title, iconUrl, fontColor, fontSize }: TimedBanner) {
  if (!title && !iconUrl) return null;
  return (
    <View style={styles.content}>
      {iconUrl ? <StaticImage url={iconUrl} width={24} ratio={100} /> : null}
      {title ? (
        <Text
          numberOfLines={1}
          style={[
            ThemeManager.styles.semiboldTextStyle(),
            styles.title,
            iconUrl ? styles.afterIcon : null,
            { color: fontColor, fontSize },
          ]}
        >
          {title}
        </Text>
      ) : null}
    </View>
  );
}

/** A banner with a countdown that gives way to another one, or to nothing, when the time is up. */
export const SwitchTimerBannerModule = memo(function SwitchTimerBannerModule({
  data,
  ...page
}: SwitchTimerBannerModuleProps) {
  // A missing or unreadable end parses to NaN, and NaN <= now is false, so such a row starts as
  // not expired.
  const { timer, banners, postExpiryBanners } = data;
  // A list may draw the row anew long after its end.
  const [expired, setExpired] = useState(() => Date.parse(timer?.expiry ?? "") <= Date.now());
  const first = banners?.[0];
  // An empty list for afterwards gives undefined here, and the row then becomes an EmptyRow.
  const banner = expired ? postExpiryBanners?.[0] : first;
  // The first banner is required even after the end, because a press still passes it as the item.
  if (!isSet(timer) || !first || !banner) return <EmptyRow />;

  const { imageUrl, ratio, linkUrl } = banner;
  // With a string pattern, `replace` fills in the first "{expiry}" only. Without a title the time
  // isn't formatted at all.
  const title = banner.title?.replace("{expiry}", formatDate(timer.expiry, "hh:mm A"));
  const width = ThemeManager.metrics.screenWidth() - 2 * ThemeManager.metrics.edgeSpacing();
  // With a ratio of 40 and a width of 343 the height is 137.2, which becomes 137 on a screen with
  // two pixels to the point. Without a numeric ratio the content sets the height.
  const height =
    typeof ratio === "number" ? PixelRatio.roundToNearestPixel((ratio / 100) * width) : undefined;
  return (
    <Touchable
      accessibilityLabel={title || I18n.t("banner_offer")}
      activeOpacity={0.85}
      onPress={() => ModuleHelper.handlePress({ ...page, item: first, linkUrl })}
      style={[styles.banner, { width, height }]}
    >
      <View style={styles.ground}>
        <StaticImage url={imageUrl} ratio={ratio} width={width} />
      </View>
      <Content {...banner} title={title} />
      {expired ? null : (
        <TimerContainer timer={timer} onExpire={() => setExpired(true)} style={styles.timer} />
      )}
    </Touchable>
  );
});
