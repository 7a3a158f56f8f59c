/*
 * Gives cards without steppers their common ground, with the double-trophies badge ahead of it
 * when asked for. The caller's style comes after the base style and so wins where both set the
 * same property.
 */
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { HapticsView } from "../../kit/HapticsView";
import { Image } from "../../kit/Image";
import { Touchable } from "../../kit/Touchable";
import { ThemeManager } from "../../theme/ThemeManager";
import { lightPress } from "../shell/haptics";
import { cardStyles as styles } from "./cardStyles";

interface Props {
  style: StyleProp<ViewStyle>;
  showDoubleTrophiesBadge?: boolean;
  /**
   * Without it the ground is a plain View, with neither touch nor haptics; with it, activeOpacity
   * 1 keeps the card from fading under the finger.
   */
  onPress?: () => void;
  children: ReactNode;
}

/** The ground of a match that can't be changed; a press on it leaves the card that is being edited. */
export function MatchCard({ style, showDoubleTrophiesBadge, onPress, children }: Props) {
  const look = [styles.card, style];
  return (
    <View>
      {showDoubleTrophiesBadge ? <DoubleBadge /> : null}
      {onPress ? (
        <HapticsView hapticsStyle={lightPress()}>
          <Touchable accessibilityLabel={undefined} activeOpacity={1} onPress={onPress} style={look}>
            {children}
          </Touchable>
        </HapticsView>
      ) : (
        <View style={look}>{children}</View>
      )}
    </View>
  );
}

/**
 * Exported because the prediction card draws its own ground and needs the same badge.
 */
export const DoubleBadge = () => (
  <Image source={ThemeManager.icons.zur2XTrophies()} style={styles.doubleBadge} />
);
