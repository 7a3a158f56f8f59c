/*
 * Draws one marketplace button that changes between a bare title and a picture with texts as the
 * row expands. Two layers share the button and both follow expansion: the title in the middle, and
 * the picture with what goes along with it. In a column the title moves down under the picture;
 * beside a picture it fades out while a second copy fades in.
 */
import { memo } from "react";
import { Animated, type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { SwitcherEntry } from "../../marketplace/ExperienceUtil";
import { styles } from "./styles";

interface Props {
  entry: SwitcherEntry;
  /**
   * The active button takes the entry's own colours and can't be pressed.
   */
  isActive: boolean;
  isLast: boolean;
  /** Of a button in a row that scrolls; the others share the row. */
  width?: number;
  /** Picture above the texts, or beside them where there is room. */
  isColumn: boolean;
  isLargeScreen: boolean;
  /** Near-opaque white, for where the row stands on a coloured ground. */
  isWhite: boolean;
  /** How far the title moves down to make room for the picture. */
  titleShift: number;
  /**
   * From 0, collapsed, to 1, expanded. The row gives the same value to all its buttons, so they
   * move together.
   */
  expansion: Animated.Value;
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  onPress: (entry: SwitcherEntry) => void;
}

/**
 * The memo compares props one by one, so a new style object or onPress on each render of the row
 * makes it render again. The movement itself goes through expansion and needs no render.
 */
export const ExperienceButton = memo(function ExperienceButton(props: Props) {
  const { entry, isActive, isColumn, isLargeScreen, expansion, onPress } = props;
  // The code ends up in the test ID, as in switcher_button_active_z.
  const { name = "", subtext, imageKey, code = "", bkgColorCode, textColorCode } = entry;
  const inset = { paddingHorizontal: isLargeScreen ? 10 : 5 };
  // Comes last in the style lists, so it wins over textStyle.
  const colour = isActive && textColorCode ? { color: textColorCode } : undefined;
  // Used in both layers when the picture is beside the texts. The middle one is then hidden from
  // screen readers, or the name would be read twice.
  const title = (
    <Text
      numberOfLines={1}
      style={[styles.title, { fontSize: isLargeScreen ? 14 : 12 }, props.textStyle, colour]}
    >
      {name}
    </Text>
  );
  const subtitle = subtext ? (
    <Text numberOfLines={2} style={[styles.subtext, isColumn && styles.centredText, colour]}>
      {subtext}
    </Text>
  ) : null;
  const picture = (
    <Image
      source={imageKey}
      resizeMode="contain"
      style={[styles.picture, !isColumn && styles.pictureBesideTexts]}
    />
  );

  // With a titleShift of 20, a title in a column is 10 down when expansion is at 0.5, while the
  // picture has grown from 0.7 to 0.85 of its size. In the button's styles the entry's background
  // comes after isWhite and buttonStyle, so it wins while active.
  return (
    <Touchable
      testID={`switcher_button_${isActive ? "active_" : ""}${code}`}
      // Spoken by its texts.
      accessibilityLabel={undefined}
      accessibilityState={{ selected: isActive }}
      disabled={isActive}
      onPress={() => onPress(entry)}
      style={[
        styles.touchArea,
        props.width === undefined ? styles.sharing : { width: props.width },
        !props.isLast && styles.gap,
      ]}
    >
      <View
        style={[
          styles.button,
          props.isWhite && styles.white,
          props.buttonStyle,
          isActive && bkgColorCode ? { backgroundColor: bkgColorCode } : undefined,
        ]}
      >
        <Animated.View
          aria-hidden={!isColumn}
          style={[
            styles.centred,
            inset,
            isColumn
              ? { transform: [{ translateY: Animated.multiply(expansion, props.titleShift) }] }
              : { opacity: Animated.subtract(1, expansion) },
          ]}
        >
          {title}
        </Animated.View>
        <Animated.View
          style={[
            isColumn ? styles.column : styles.row,
            isColumn && inset,
            {
              opacity: expansion,
              transform: [{ scale: expansion.interpolate({ inputRange: [0, 1], outputRange: [0.7, 1] }) }],
            },
          ]}
        >
          {picture}
          {isColumn ? (
            subtitle
          ) : (
            <View style={styles.beside}>
              {title}
              {subtitle}
            </View>
          )}
        </Animated.View>
      </View>
    </Touchable>
  );
});
