import { cloneElement, type ReactElement, type ReactNode, useEffect, useRef, useState } from "react";
import {
  Animated,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  View,
} from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";
import { useStillness } from "../useStillness";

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
export function HidableView(props: HidableViewProps) {
  const { header, content, offsetTop = 0, keepVisible, dataChange } = props;
  const [isHidden, setHidden] = useState(false);
  const [measured, setMeasured] = useState(0);
  const shift = useRef(new Animated.Value(0)).current;
  const scroll = useRef({ offset: 0, isDown: false, runStart: 0 }).current;
  const isStill = useStillness();

  useEffect(() => {
    if (!dataChange) return;
    setHidden(false);
    shift.stopAnimation();
    shift.setValue(0);
    props.dataChangeReset?.();
  });

  const hide = (isHiding: boolean) => {
    setHidden(isHiding);
    const toValue = isHiding ? -measured : 0;
    Animated.timing(shift, { toValue, duration: isStill ? 0 : slide, useNativeDriver: true }).start();
  };

  const follow = (offset: number) => {
    // A scroll that comes to rest says so once more: that is no turn.
    if (offset === scroll.offset) return;
    const height = measured || beforeMeasured;
    const isDown = offset > scroll.offset;
    if (isDown !== scroll.isDown) scroll.runStart = offset;
    if (keepVisible) {
      if (isHidden) hide(false);
      return;
    }
    const run = offset - scroll.runStart;
    if (!isHidden && isDown && run > height && offset > height) hide(true);
    if (isHidden && !isDown && (run < -height || offset < height)) hide(false);
    scroll.offset = offset;
    scroll.isDown = isDown;
  };

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const { height } = nativeEvent.layout;
    setMeasured(height);
    if (isHidden) shift.setValue(-height);
  };

  return (
    <View style={styles.container}>
      <View style={[styles.header, { top: offsetTop }]}>
        <Animated.View
          onLayout={measure}
          // The keyboard reaches what has slid away.
          onFocus={() => isHidden && hide(false)}
          style={{ transform: [{ translateY: shift }] }}
        >
          {header}
        </Animated.View>
      </View>
      {cloneElement(content, {
        offsetTop: measured + offsetTop,
        isHiden: isHidden,
        onScroll: (event) => {
          props.onScroll?.(event);
          follow(event.nativeEvent.contentOffset?.y ?? 0);
          content.props.onScroll?.(event);
        },
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, overflow: "hidden" },
  header: { position: "absolute", start: 0, end: 0, zIndex: 1, pointerEvents: "box-none" },
});
