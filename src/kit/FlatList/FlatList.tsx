/*
 * Wraps VirtualList so that its content starts below the bar, its inputs can stay clear of the
 * keyboard and a pull calls onRefresh. One offset serves both the content's padding and the place
 * of the refresh spinner. The caller's remaining props are spread after the defaults and can
 * replace them, whereas ref and contentContainerStyle are taken out and merged by hand.
 */
import { type Ref, useContext, useImperativeHandle, useRef } from "react";
import { Animated, type StyleProp, View, type ViewStyle } from "react-native";
import { IsClearOfKeyboard } from "../KeyboardAwareView";
import { RefreshControl } from "../RefreshControl";
import { type HeaderOffset, UIManager } from "../UIManager";
import { VirtualList, type VirtualListHandle, type VirtualListProps } from "../VirtualList";

export interface FlatListHandle {
  /** The inner list, which screens scroll directly. */
  readonly flatListRef: VirtualListHandle | null;
}

export interface FlatListProps<Item> extends Omit<VirtualListProps<Item>, "ref"> {
  ref?: Ref<FlatListHandle>;
  style?: StyleProp<ViewStyle>;
  offsetHeader?: HeaderOffset;
  offsetTop?: number;
  /** Holds inputs, which stay clear of the keyboard. */
  isKeyboardAware?: boolean;
  /** Room between a focused input and the keyboard. */
  extraHeight?: number;
  /** Takes an animated scroll event as `onScroll`. */
  isAnimated?: boolean;
  /**
   * Without it no refresh control is made, and refreshing has no effect.
   */
  onRefresh?: () => void;
  refreshing?: boolean;
}

/**
 * Made once for the module: a component made during render would be a new type each time and
 * remount the list. The cast brings back the generic item type.
 */
const AnimatedList = Animated.createAnimatedComponent(VirtualList) as unknown as typeof VirtualList;

/** A list that starts below the screen's bar and can be pulled to load again. */
export function FlatList<Item>({
  ref,
  style,
  offsetHeader = "header",
  offsetTop = 0,
  isKeyboardAware,
  extraHeight = 0,
  isAnimated,
  onRefresh,
  refreshing = false,
  contentContainerStyle,
  ...rest
}: FlatListProps<Item>) {
  const list = useRef<VirtualListHandle>(null);
  // When true, the list leaves its own keyboard insets off, so that the room is not made twice.
  const isClear = useContext(IsClearOfKeyboard);
  // The getter looks up the list at each access, so a handle that a screen keeps gives the list
  // mounted now, or null once it is gone.
  useImperativeHandle(ref, () => ({
    get flatListRef() {
      return list.current;
    },
  }));
  // Comes last in the content's style and so replaces a paddingTop of the caller, whose style is
  // handed in here. The caller's paddingBottom, in turn, wins over extraHeight.
  const paddingTop = UIManager.contentTopOffset(offsetHeader, offsetTop, contentContainerStyle);
  // Changing isAnimated while mounted swaps the component type, so React builds the list again and
  // its scroll position is lost.
  const List = isAnimated ? AnimatedList : VirtualList;
  return (
    <View style={[{ flexGrow: 1, flexShrink: 1 }, style]}>
      <List
        automaticallyAdjustContentInsets={false}
        contentInsetAdjustmentBehavior="never"
        automaticallyAdjustKeyboardInsets={isKeyboardAware && !isAnimated && !isClear}
        refreshControl={
          onRefresh && (
            <RefreshControl
              refreshing={refreshing}
              onRefresh={onRefresh}
              progressViewOffset={UIManager.contentTopOffset(offsetHeader, offsetTop)}
            />
          )
        }
        {...rest}
        ref={list}
        contentContainerStyle={[
          isKeyboardAware && extraHeight > 0 && { paddingBottom: extraHeight },
          contentContainerStyle,
          { paddingTop },
        ]}
      />
    </View>
  );
}
