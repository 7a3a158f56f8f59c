/*
 * Draws one banner: its media, the texts, an advertisement mark and the links beneath. Media picks
 * the player or picture, BannerTexts and SupportLinks draw the words, and every press ends in
 * ModuleHelper.handlePress. The handler gets a setter with which it can show a loader over the
 * banner while the cart is at work. The memo compares props shallowly, so changing bannerData in
 * place does not cause a redraw by itself.
 */
import { memo, useState } from "react";
import { View } from "react-native";
import { AnalyticsAds } from "../../../analytics/AnalyticsAds";
import { I18n } from "../../../i18n/I18n";
import { Loader } from "../../../kit/Loader";
import { Sponsored } from "../../../kit/Sponsored";
import { StaticImage } from "../../../kit/StaticImage";
import { Touchable } from "../../../kit/Touchable";
import { type LinkPress, ModuleHelper } from "../../ModuleHelper";
import { type LinkContext, linkContextOf } from "../../moduleTable";
import { StaticModuleTypes } from "../../StaticModuleTypes";
import { AnimationBannerModule } from "../AnimationBannerModule";
import type { CmsBanner } from "../CmsBanner";
import { VideoBannerModule } from "../VideoBannerModule";
import { BannerTexts } from "./BannerTexts";
import { SupportLinks } from "./SupportLinks";
import { styles } from "./styles";

export interface BannerContentProps extends LinkContext {
  bannerData?: CmsBanner | null;
  bannerContainerWidth: number;
  /** A feature banner has the larger texts. */
  bannerStyle?: "standardBanner" | "featureBanner";
  /** Texts under the picture, or in the middle of it. */
  textLayoutStyle?: "standardLayout" | "overlayLayout";
  textAlign?: "left" | "center";
  textColor?: string;
  /** The type of the row. */
  moduleType?: string;
  /** Only matters to a banner that moves. */
  isViewable?: boolean;
  isHomeScreen?: boolean;
}

/**
 * The props once bannerData is known to be there, so the parts need no check of their own.
 */
export type DrawnBanner = BannerContentProps & { bannerData: CmsBanner };

/**
 * Video comes before animation, and animation before the picture. With either of the first two,
 * imageUrl still serves, as the placeholder or the fallback.
 */
function Media({ bannerData, bannerContainerWidth: width, isViewable }: DrawnBanner) {
  const { videoUrl, lottieUrl, imageUrl, imagePath, ratio, isCurved } = bannerData;
  if (videoUrl) {
    return (
      <VideoBannerModule
        videoUrl={videoUrl}
        placeHolderUrl={imageUrl ?? undefined}
        ratio={ratio}
        bannerWidth={width}
        isViewable={isViewable}
        muted
        autoPlay
        repeat
        hidePlayIcon
        removePlayIcon
        removeSoundIcon
        disableTouch
      />
    );
  }
  if (lottieUrl) {
    return (
      <AnimationBannerModule
        lottieUrl={lottieUrl}
        ratio={ratio}
        fallbackImage={imageUrl}
        width={width}
        isViewable={isViewable}
      />
    );
  }
  // Only the still picture gets imagePath and isCurved.
  return <StaticImage url={imageUrl} path={imagePath} ratio={ratio} width={width} isCurved={isCurved} />;
}

const { BANNER_MODULE_CAROUSEL } = StaticModuleTypes;

/** One banner of a row. */
export const BannerContent = memo(function BannerContent({ bannerData, ...rest }: BannerContentProps) {
  const { bannerContainerWidth, moduleType, isHomeScreen } = rest;
  // Must stay above the early return, since hooks have to run in the same order on each render.
  const [isAddToCartLoading, setAddToCartLoader] = useState(false);
  if (!bannerData) return null;

  const { linkUrl, clickUrls, titleText, summaryText, ctaText, supportLinks, isAdBanner, label } = bannerData;
  // An empty string counts as no text, so a banner with only blank fields draws no text block.
  const hasTexts = Boolean(titleText || summaryText || ctaText);
  // Shared by the banner and its support links. The press is spread after the link context and so
  // wins where both have a field.
  const open = (press: Pick<LinkPress, "item" | "linkUrl" | "isHomeScreen">) =>
    ModuleHelper.handlePress({
      ...linkContextOf(rest),
      ...press,
      setAddToCartLoader,
      sourceType: moduleType,
    });
  // Reports the click before opening the link. Support links go straight to open and skip the
  // report.
  const press = () => {
    AnalyticsAds.trackClick(clickUrls);
    open({ item: bannerData, linkUrl, isHomeScreen });
  };

  // Built once for both branches below, so a banner looks the same with or without a link. The
  // loader comes last in order to lie over the rest.
  const content = (
    <>
      <Media {...rest} bannerData={bannerData} />
      {hasTexts && <BannerTexts {...rest} bannerData={bannerData} />}
      {moduleType === BANNER_MODULE_CAROUSEL && isAdBanner && label && <Sponsored label={label} />}
      {isAddToCartLoading && <Loader style={styles.loader} />}
    </>
  );
  // Support links stand outside the Touchable, so pressing one does not open the banner's link
  // too. The Touchable gets a label only when there are no texts to read out: altText, or the
  // general offer text if that is missing or empty.
  return (
    <View style={{ width: bannerContainerWidth }}>
      {linkUrl ? (
        <Touchable
          accessibilityLabel={hasTexts ? undefined : bannerData.altText || I18n.t("banner_offer")}
          activeOpacity={0.85}
          onPress={press}
        >
          {content}
        </Touchable>
      ) : (
        <View>{content}</View>
      )}
      {supportLinks && (
        <SupportLinks links={supportLinks} onPress={(link) => open({ item: link, linkUrl: link.linkUrl })} />
      )}
    </View>
  );
});
