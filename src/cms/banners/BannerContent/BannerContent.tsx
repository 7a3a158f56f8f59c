import { memo, useState } from "react";
import { View } from "react-native";
import { AnalyticsAds } from "../../../analytics/AnalyticsAds";
import { I18n } from "../../../i18n/I18n";
import { Loader } from "../../../kit/Loader";
import { Sponsored } from "../../../kit/Sponsored";
import { StaticImage } from "../../../kit/StaticImage";
import { Touchable } from "../../../kit/Touchable";
import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import type { PageAnalytics } from "../../CmsPage";
import { type LinkPress, ModuleHelper } from "../../ModuleHelper";
import { StaticModuleTypes } from "../../StaticModuleTypes";
import { AnimationBannerModule } from "../AnimationBannerModule";
import type { CmsBanner } from "../CmsBanner";
import { VideoBannerModule } from "../VideoBannerModule";
import { BannerTexts } from "./BannerTexts";
import { SupportLinks } from "./SupportLinks";
import { styles } from "./styles";

export interface BannerContentProps {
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
  navigator: ScreenNavigator;
  canonicalUrl?: string;
  isViewable?: boolean;
  isHomeScreen?: boolean;
  analytics?: PageAnalytics;
}

type Props = BannerContentProps & { bannerData: CmsBanner };

function Media({ bannerData, bannerContainerWidth: width, isViewable }: Props) {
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
  return <StaticImage url={imageUrl} path={imagePath} ratio={ratio} width={width} isCurved={isCurved} />;
}

const { BANNER_MODULE_CAROUSEL } = StaticModuleTypes;

const Banner = memo(function Banner(props: Props) {
  const { bannerData, bannerContainerWidth, moduleType, navigator, canonicalUrl, isHomeScreen, analytics } =
    props;
  const { linkUrl, clickUrls, titleText, summaryText, ctaText, supportLinks, isAdBanner, label } = bannerData;
  const [isAddToCartLoading, setAddToCartLoader] = useState(false);
  const hasTexts = Boolean(titleText || summaryText || ctaText);
  const open = (press: Pick<LinkPress, "item" | "linkUrl" | "isHomeScreen">) =>
    ModuleHelper.handlePress({
      ...press,
      navigator,
      canonicalUrl,
      analytics,
      setAddToCartLoader,
      sourceType: moduleType,
    });
  const press = () => {
    AnalyticsAds.trackClick(clickUrls);
    open({ item: bannerData, linkUrl, isHomeScreen });
  };

  const content = (
    <>
      <Media {...props} />
      {hasTexts && <BannerTexts {...props} />}
      {moduleType === BANNER_MODULE_CAROUSEL && isAdBanner && label && <Sponsored label={label} />}
      {isAddToCartLoading && (
        <View style={styles.loader}>
          <Loader />
        </View>
      )}
    </>
  );
  return (
    <View style={{ width: bannerContainerWidth }}>
      {linkUrl ? (
        <Touchable
          accessibilityLabel={hasTexts ? undefined : I18n.t("banner_offer")}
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

/** One banner of a row. Only a moving one is drawn again as its row comes and goes. */
export function BannerContent({ bannerData, isViewable, ...rest }: BannerContentProps) {
  if (!bannerData) return null;
  const isMoving = Boolean(bannerData.videoUrl || bannerData.lottieUrl);
  return <Banner {...rest} bannerData={bannerData} isViewable={isMoving && isViewable} />;
}
