/*
 * Lays out a module's header in one row: icon, title with countdown and subtitle, then a link or a
 * scroll arrow. The server's data and the caller's extras arrive as one props object, which is
 * handed on whole to the title and the link. When a scroller draws the title itself, the header
 * leaves those words out, and disappears if there is no picture, countdown or link either.
 */
import { memo, type ReactNode } from "react";
import { type StyleProp, type TextStyle, View } from "react-native";
import { Image } from "../../kit/Image";
import type { ParentContext } from "../../kit/ProductBox/ParentContext";
import { StaticImage } from "../../kit/StaticImage";
import { Text } from "../../kit/Text";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ThemeManager } from "../../theme/ThemeManager";
import type { CmsModuleHeader } from "../CmsPage";
import { StaticModuleTypes } from "../StaticModuleTypes";
import { DealCountdown } from "./DealCountdown";
import { HeaderLink } from "./HeaderLink";
import { styles } from "./styles";

/** What components that frame themselves may add to the server's header. */
export interface ModuleHeaderExtras {
  navigator: ScreenNavigator;
  canonicalUrl?: string;
  isHomeScreen?: boolean;
  parentContext?: ParentContext;
  /**
   * Tints both the link's arrow and the scroller's; without it the first takes the colour of the
   * link's text.
   */
  arrowColor?: string;
  /** After the title's own words. */
  customTitleChild?: ReactNode;
  /** In place of the title. */
  customTitleNode?: ReactNode;
  subTitleNode?: ReactNode;
  /** Before the title. */
  headerIcon?: ReactNode;
  /**
   * Applied after the colour from the data, so a colour in here wins.
   */
  titleStyle?: StyleProp<TextStyle>;
  /** For a `subTitleNode` that is plain text. */
  subtitleStyle?: StyleProp<TextStyle>;
}

export interface ModuleHeaderProps extends ModuleHeaderExtras {
  data: CmsModuleHeader;
  widgetCode?: string;
  textColor?: string;
  /** The type of the module. */
  type?: string;
  showScrollerArrow?: boolean;
}

const TITLE_PICTURE_WIDTH = 190;

/**
 * A custom node wins over a picture, and a picture over text. The picture carries the title's
 * words as its label, so they are not lost to screen readers.
 */
function Title({ data, textColor, titleStyle, customTitleChild, customTitleNode }: ModuleHeaderProps) {
  if (customTitleNode) return customTitleNode;
  const { titleText, titleImageUrl, ratio } = data;
  if (titleImageUrl) {
    return (
      <View accessible accessibilityRole="header" accessibilityLabel={titleText}>
        <StaticImage url={titleImageUrl} width={TITLE_PICTURE_WIDTH} ratio={ratio} />
      </View>
    );
  }
  // A custom child is enough for a title, even without words from the server.
  if (!titleText && !customTitleChild) return null;
  // `||` and not `??`, because an empty `titleColor` has to fall through to `textColor`.
  const color = data.titleColor || textColor;
  return (
    <Text
      allowFontScaling
      accessibilityRole="header"
      style={[styles.title, color ? { color } : null, titleStyle]}
    >
      {titleText}
      {customTitleChild}
    </Text>
  );
}

/** What a module is about, until when, and where there is more of it. */
export const ModuleHeader = memo(function ModuleHeader(props: ModuleHeaderProps) {
  const { data, subTitleNode, subtitleStyle, headerIcon, textColor, arrowColor, showScrollerArrow } = props;
  const { titleImageUrl, endTime, linkText, linkUrl } = data;
  // There the scroller draws the title's words itself, with an arrow that moves it.
  const scrollerHasTitle =
    showScrollerArrow && props.type === StaticModuleTypes.BANNER_MODULE_SCROLLER && Marketplace.isInstant();
  // A link needs both its parts here, the same condition under which `HeaderLink` draws one. Were
  // the two to differ, an empty row with padding could remain.
  if (scrollerHasTitle && !titleImageUrl && !endTime && !(linkText && linkUrl)) return null;
  return (
    <View style={styles.header}>
      {headerIcon}
      <View style={styles.texts}>
        <View style={styles.titleRow}>
          {scrollerHasTitle && !titleImageUrl ? null : <Title {...props} />}
          {endTime ? <DealCountdown data={data} /> : null}
        </View>
        {typeof subTitleNode === "string" ? (
          <Text
            allowFontScaling
            style={[styles.subtitle, textColor ? { color: textColor } : null, subtitleStyle]}
          >
            {subTitleNode}
          </Text>
        ) : (
          subTitleNode
        )}
      </View>
      <HeaderLink {...props} />
      {showScrollerArrow && !scrollerHasTitle && !linkText ? (
        <Image
          source={ThemeManager.icons.arrowRight()}
          style={[styles.scrollArrow, arrowColor ? { tintColor: arrowColor } : null]}
        />
      ) : null}
    </View>
  );
});
