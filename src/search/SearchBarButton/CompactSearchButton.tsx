/*
 * Draws a search button that floats over a page and changes from a circle to a wide bar as the
 * page scrolls. The scroll offset is reduced to a boolean, which drives two animated values: one
 * for the shape, colour and white strip, the other for the text.
 */
import { useEffect, useState } from "react";
import { Animated, type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { useExpansion } from "../../kit/useExpansion";
import { ThemeManager } from "../../theme/ThemeManager";
import { BAR_HEIGHT, CIRCLE, styles } from "./styles";

interface Props {
  text: string;
  /** How far the page is scrolled. */
  offset?: Animated.Value;
  onPress: () => void;
  buttonStyle?: StyleProp<ViewStyle>;
}

const EXPANDED_BEYOND = 50;
const TEXT_WAY = 40;

/**
 * Listens to the offset without rendering on each scroll event: React skips a state update that
 * repeats the same boolean. The comparison is strict, so with a limit of 50 an offset of 50 is not
 * yet beyond. The listener is removed on unmount and when the offset or limit changes.
 */
function useIsBeyond(offset: Animated.Value | undefined, limit: number): boolean {
  const [isBeyond, setBeyond] = useState(false);
  useEffect(() => {
    const id = offset?.addListener(({ value }) => setBeyond(value > limit));
    return () => {
      if (id) offset?.removeListener(id);
    };
  }, [offset, limit]);
  return isBeyond;
}

/** Over the picture at the top of a store's page it is round; further down it takes the width of the page. */
export function CompactSearchButton({ text, offset, onPress, buttonStyle }: Props) {
  const isExpanded = useIsBeyond(offset, EXPANDED_BEYOND);
  const expansion = useExpansion(isExpanded);
  // A value apart from the shape's, so that the text can come and go at its own pace.
  const textPresence = useExpansion(isExpanded, isExpanded ? 500 : 50);
  const { screenWidth, edgeSpacing } = ThemeManager.metrics;
  // With a screen 390 wide and an edge spacing of 16, the width runs from 40 to 358.
  const between = (collapsed: number, expanded: number) =>
    expansion.interpolate({ inputRange: [0, 1], outputRange: [collapsed, expanded] });
  const ground = expansion.interpolate({ inputRange: [0, 1], outputRange: ["#FFFFFF", "#EAECF4"] });
  // The text slides in from the end of the line. translateX is not mirrored for right-to-left
  // languages, so the sign is turned here.
  const fromEnd = textPresence.interpolate({
    inputRange: [0, 1],
    outputRange: [I18n.isRTL() ? -TEXT_WAY : TEXT_WAY, 0],
  });

  return (
    <View style={styles.anchor}>
      <Animated.View
        pointerEvents="none"
        style={[styles.strip, { opacity: expansion, transform: [{ translateY: between(-BAR_HEIGHT, 0) }] }]}
      />
      <Animated.View
        style={[
          styles.compact,
          isExpanded && buttonStyle,
          {
            top: between(15, 5),
            end: between(20, edgeSpacing()),
            width: between(CIRCLE, screenWidth() - 2 * edgeSpacing()),
            borderRadius: between(CIRCLE / 2, 8),
            backgroundColor: ground,
          },
        ]}
      >
        <Touchable accessibilityLabel={text} activeOpacity={1} onPress={onPress} style={styles.compactEntry}>
          <Image source={ThemeManager.icons.search()} style={styles.icon} />
          <Animated.View
            style={{ flexShrink: 1, opacity: textPresence, transform: [{ translateX: fromEnd }] }}
          >
            <Text numberOfLines={1} style={styles.text}>
              {text}
            </Text>
          </Animated.View>
        </Touchable>
      </Animated.View>
    </View>
  );
}
