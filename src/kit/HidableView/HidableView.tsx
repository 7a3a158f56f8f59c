import { Component, cloneElement, type ReactElement, type ReactNode } from "react";
import {
  Animated,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  View,
} from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** What the scrolling element is given. */
interface ContentProps {
  offsetTop?: number;
  isHiden?: boolean;
  onScroll?: (event: ScrollEvent) => void;
}

export interface HidableViewProps {
  header?: ReactNode;
  /** A list or scroll view that takes `offsetTop` and `onScroll`. */
  content: ReactElement<ContentProps>;
  onScroll?: (event: ScrollEvent) => void;
  offsetTop?: number;
  /** Holds the header in view. */
  keepVisible?: boolean;
  /** The content has been replaced: the header shows at once, and `dataChangeReset` is called. */
  dataChange?: boolean;
  dataChangeReset?: () => void;
}

const beforeMeasured = 20;
const slide = 300;

/** A header that makes room while the customer scrolls on, and is back when they turn round. */
export class HidableView extends Component<HidableViewProps, { isHidden: boolean; height: number }> {
  override state = { isHidden: false, height: 0 };
  private readonly shift = new Animated.Value(0);
  private offset = 0;
  private direction: "up" | "down" = "up";
  private runStart = 0;

  override componentDidUpdate(): void {
    if (!this.props.dataChange) return;
    if (this.state.isHidden) this.setState({ isHidden: false });
    this.shift.stopAnimation();
    this.shift.setValue(0);
    this.props.dataChangeReset?.();
  }

  private hide(isHidden: boolean): void {
    this.setState({ isHidden });
    const toValue = isHidden ? -this.state.height : 0;
    Animated.timing(this.shift, { toValue, duration: slide, useNativeDriver: true }).start();
  }

  private onScroll = (event: ScrollEvent): void => {
    this.props.onScroll?.(event);
    this.follow(event.nativeEvent.contentOffset?.y ?? 0);
    this.props.content.props.onScroll?.(event);
  };

  private follow(offset: number): void {
    const { isHidden } = this.state;
    const height = this.state.height || beforeMeasured;
    const direction = offset > this.offset ? "down" : "up";
    if (direction !== this.direction) this.runStart = offset;
    if (this.props.keepVisible) {
      if (isHidden) this.hide(false);
      return;
    }
    const run = offset - this.runStart;
    if (!isHidden && direction === "down" && run > height && offset > height) this.hide(true);
    if (isHidden && direction === "up" && (run < -height || offset < height)) this.hide(false);
    this.offset = offset;
    this.direction = direction;
  }

  private measure = ({ nativeEvent }: LayoutChangeEvent): void => {
    const { height } = nativeEvent.layout;
    if (height !== this.state.height) this.setState({ height });
  };

  override render(): ReactNode {
    const { header, content, offsetTop = 0 } = this.props;
    const { isHidden, height } = this.state;
    return (
      <View style={styles.container}>
        <View style={[styles.header, { top: offsetTop }]}>
          <Animated.View onLayout={this.measure} style={{ transform: [{ translateY: this.shift }] }}>
            {header}
          </Animated.View>
        </View>
        {cloneElement(content, {
          offsetTop: height + offsetTop,
          isHiden: isHidden,
          onScroll: this.onScroll,
        })}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  container: { flex: 1, overflow: "hidden" },
  header: { position: "absolute", start: 0, end: 0, zIndex: 1, pointerEvents: "box-none" },
});
