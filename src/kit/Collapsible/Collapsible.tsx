import { type ReactNode, useEffect, useRef, useState } from "react";
import { Animated, type LayoutChangeEvent, View } from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";
import { Animation } from "../Animation";
import { useStillness } from "../useStillness";

export interface CollapsibleProps {
  isCollapsed: boolean;
  openingTime?: number;
  closingTime?: number;
  /** It stands fully open after a press. */
  onOpened?: () => void;
  children?: ReactNode;
}

const DURATION = 250;

/** Opens to the height of its content and closes again. Closed content is not there at all. */
export function Collapsible({
  isCollapsed,
  openingTime = DURATION,
  closingTime = DURATION,
  onOpened,
  children,
}: CollapsibleProps) {
  const isStill = useStillness();
  const height = useRef(new Animated.Value(0)).current;
  const contentHeight = useRef(0);
  const [isShown, setShown] = useState(!isCollapsed);
  /** Stands open, so that its content may grow. */
  const [isOpen, setOpen] = useState(!isCollapsed);
  if (!isCollapsed && !isShown) setShown(true);

  const move = (to: number, time: number, onDone: () => void) =>
    Animation.perform(height, to, isStill ? 0 : time, undefined, onDone);
  const open = () =>
    move(contentHeight.current, openingTime, () => {
      setOpen(true);
      onOpened?.();
    });
  const close = () => {
    setOpen(false);
    move(0, closingTime, () => setShown(false));
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: one move for each change
  useEffect(() => {
    if (isCollapsed && isShown) close();
    // New content opens when it has been measured.
    else if (!isOpen && contentHeight.current > 0) open();
  }, [isCollapsed]);

  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    contentHeight.current = nativeEvent.layout.height;
    // What is closing goes on, whatever becomes of its content.
    if (isCollapsed) return;
    if (isOpen) height.setValue(contentHeight.current);
    else open();
  };

  if (!isShown) return null;
  return (
    <Animated.View style={isOpen ? null : [styles.moving, { height }]}>
      <View onLayout={onLayout} style={isOpen ? null : styles.content}>
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  moving: { overflow: "hidden" },
  /** Has its full height in a frame that is lower. */
  content: { position: "absolute", top: 0, start: 0, end: 0 },
});
