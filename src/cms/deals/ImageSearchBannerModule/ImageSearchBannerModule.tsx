/*
 * Draws a banner picture that starts an image search when pressed and reports the click. A store
 * setting decides whether anything is drawn. The search controller is handed the setter of the
 * loading flag, and while that flag is set the banner is marked busy and a loader lies over the
 * picture.
 */
import { useState } from "react";
import { Analytics } from "../../../analytics/Analytics";
import { I18n } from "../../../i18n/I18n";
import { Loader } from "../../../kit/Loader";
import { StaticImage } from "../../../kit/StaticImage";
import { Touchable } from "../../../kit/Touchable";
import { ImageSearchController } from "../../../search/ImageSearchController";
import { useAppSelector } from "../../../store/AppHooks";
import { fill } from "../../../theme/fill";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import { uuid } from "../../../utils/uuid";
import type { Frame } from "../../CmsPage";
import type { LinkContext } from "../../moduleTable";
import { usePromotionImpression } from "../../usePromotionImpression";

export interface ImageSearchBanner extends Frame {
  imageUrl?: string;
  ratio?: number;
  innerSpacing?: number;
}

interface ImageSearchBannerModuleProps extends LinkContext {
  payload: ImageSearchBanner;
  isViewable: boolean;
}

/** A banner that starts a search by photo, where the shop offers it. */
export function ImageSearchBannerModule(props: ImageSearchBannerModuleProps) {
  const { payload, navigator, canonicalUrl, analytics, isViewable } = props;
  const isOffered = useAppSelector(({ settings }) => settings.isImgSearchEnabled);
  const [isLoading, setLoading] = useState(false);
  // Stands before the early return because React needs the same hooks in the same order on each
  // render. `isOffered &&` keeps a banner that is not drawn from being passed as viewable.
  usePromotionImpression(payload, isOffered && isViewable, props);

  if (!isOffered) return null;
  const search = () => {
    // One id serves both calls, so the click event's `toUrl` names the very search it started.
    const jid = uuid();
    void ImageSearchController.onImageSearch({ jid, isCropEnabled: true, navigator, setLoader: setLoading });
    Analytics.trackGapt({ type: "click", data: payload, fromUrl: canonicalUrl, toUrl: jid, analytics });
  };
  // The spacing is taken off both sides: a screen of 390 with 12 leaves 366.
  const width = ThemeManager.metrics.screenWidth() - 2 * (payload.innerSpacing ?? 0);
  return (
    <Touchable
      accessibilityLabel={I18n.t("search_by_photo")}
      isBusy={isLoading}
      activeOpacity={1}
      onPress={search}
      style={styles.banner}
    >
      <StaticImage url={payload.imageUrl} width={width} ratio={payload.ratio} />
      {isLoading ? <Loader style={styles.loader} /> : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  banner: { alignSelf: "center" },
  loader: { ...fill, backgroundColor: () => ThemeManager.colors.whiteColor(0.5) },
});
