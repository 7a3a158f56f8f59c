import { Component, memo, type ReactNode } from "react";
import { Animated, View } from "react-native";
import { type AdRecord, AnalyticsAds } from "../../analytics/AnalyticsAds";
import { debounce } from "../../utils/debounce";
import { CanFocus } from "../Touchable";
import type { ViewableRow } from "../ViewableItemsHandler";

export interface SliderItemProps {
  index: number;
  /** The slide that the carousel starts on, which nobody has moved to. */
  isFirst?: boolean;
  /** It stands where the loop would stop, and only for the eye. */
  isCopy?: boolean;
  data?: AdRecord | null;
  isTrackable?: boolean;
  onSlide?: (index: number) => void;
  slideWidth: number;
  slideSpacing?: number;
  /** Where the carousel stands; given when slides shrink beside the current one. */
  scrollX?: Animated.Value;
  /** Where it stands on this slide. */
  scrollOffset?: number;
  children?: ReactNode;
}

const untilViewCounts = 500;
const beside = 0.85;

export class SliderItem extends Component<SliderItemProps> implements ViewableRow {
  private isFirstReport = this.props.isFirst === true;
  private isVisible = false;
  private trackView = debounce((ad: AdRecord) => AnalyticsAds.trackView([ad]), untilViewCounts);

  override componentDidUpdate(previous: SliderItemProps): void {
    const { data, isTrackable } = this.props;
    const isNews = !previous.data?.viewUrls || !previous.isTrackable;
    if (this.isVisible && isTrackable && data?.viewUrls && isNews) this.trackView(data);
  }

  onTrackingChange(isVisible: boolean): void {
    const { data, isTrackable, index, onSlide } = this.props;
    if (isVisible && isTrackable && data) this.trackView(data);
    if (isVisible && !this.isFirstReport) onSlide?.(index);
    this.isFirstReport = false;
    this.isVisible = isVisible;
  }

  override render(): ReactNode {
    const { isCopy, slideWidth, slideSpacing, scrollX, scrollOffset, children } = this.props;
    const place = { isCopy, slideWidth, slideSpacing, scrollX, scrollOffset };
    return <Place {...place}>{children}</Place>;
  }
}

type PlaceProps = Pick<
  SliderItemProps,
  "isCopy" | "slideWidth" | "slideSpacing" | "scrollX" | "scrollOffset" | "children"
>;

/** What is drawn of a slide. Whether it counts as seen makes no difference to it. */
const Place = memo(function Place(props: PlaceProps) {
  const { slideWidth, slideSpacing = 0, scrollX, scrollOffset = 0, isCopy = false } = props;
  const place = { width: slideWidth, marginEnd: slideSpacing };
  const children = <CanFocus value={!isCopy}>{props.children}</CanFocus>;
  if (!scrollX) {
    return (
      <View aria-hidden={isCopy} style={place}>
        {children}
      </View>
    );
  }
  const page = slideWidth + slideSpacing;
  const size = scrollX.interpolate({
    inputRange: [scrollOffset - page, scrollOffset, scrollOffset + page],
    outputRange: [beside, 1, beside],
    extrapolate: "clamp",
  });
  return (
    <Animated.View aria-hidden={isCopy} style={[place, { opacity: size, transform: [{ scaleY: size }] }]}>
      {children}
    </Animated.View>
  );
});
