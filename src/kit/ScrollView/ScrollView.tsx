import { type Ref, useContext, useImperativeHandle, useRef } from "react";
import {
  ScrollView as NativeScrollView,
  type ScrollViewProps as NativeScrollViewProps,
  type StyleProp,
  View,
  type ViewStyle,
} from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";
import { IsClearOfKeyboard } from "../KeyboardAwareView";
import { type HeaderOffset, UIManager } from "../UIManager";

export interface ScrollViewHandle {
  /** The inner view, which screens scroll directly. */
  readonly scrollViewRef: NativeScrollView | null;
}

export interface ScrollViewProps extends Omit<NativeScrollViewProps, "ref"> {
  ref?: Ref<ScrollViewHandle>;
  offsetHeader?: HeaderOffset;
  offsetTop?: number;
  isKeyboardAware?: boolean;
  /** Of the view around the scrolling one. */
  style?: StyleProp<ViewStyle>;
  /** Off where the content need not start below a bar. */
  withContentTopOffset?: boolean;
}

/** The scrolling body of a screen: it starts below the bar and moves up behind it. */
export function ScrollView({
  ref,
  offsetHeader = "header",
  offsetTop = 0,
  isKeyboardAware,
  style,
  contentContainerStyle,
  withContentTopOffset = true,
  ...rest
}: ScrollViewProps) {
  const scrollView = useRef<NativeScrollView>(null);
  const isClear = useContext(IsClearOfKeyboard);
  useImperativeHandle(ref, () => ({
    get scrollViewRef() {
      return scrollView.current;
    },
  }));
  const offset = withContentTopOffset && {
    paddingTop: UIManager.contentTopOffset(offsetHeader, offsetTop, contentContainerStyle),
  };
  return (
    <View style={[styles.container, style]}>
      <NativeScrollView
        automaticallyAdjustKeyboardInsets={isKeyboardAware && !isClear}
        {...rest}
        ref={scrollView}
        automaticallyAdjustContentInsets={false}
        contentInsetAdjustmentBehavior="never"
        contentContainerStyle={[contentContainerStyle, offset]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ container: { flex: 1, backgroundColor: "$whiteColor" } });
