/*
 * Puts a module's title, if it has one, above its banners; the banner content is rendered either
 * way.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import type { HTWidgetData } from "../catalog/HTWidgetData";
import { HTSpacing } from "../theme/tokens";
import { HTBannerContent } from "./HTBannerContent";
import { HTModuleHeader } from "./HTModuleHeader";

export interface HTBannerProps {
  data: HTWidgetData;
  navigator: ScreenNavigator;
  /**
   * Styles the header alone, so it has no effect on a module without a title.
   */
  headerContStyles?: StyleProp<ViewStyle>;
}

/** Banners below a title, or either of them alone. */
export const HTBanner = ({ data, navigator, headerContStyles }: HTBannerProps) => (
  <View>
    {data.moduleHeader?.titleText ? (
      <HTModuleHeader
        title={data.moduleHeader.titleText}
        spacing={data.innerSpacing || HTSpacing.level6}
        customStyle={headerContStyles}
      />
    ) : null}
    <HTBannerContent module={data} navigator={navigator} />
  </View>
);
