/*
 * Draws a tab as a title with an optional icon and a line beneath. The line has its full height on
 * closed tabs too, where it is transparent, so opening a tab colours it without shifting the
 * title.
 */
import type { StyleProp, TextStyle, ViewStyle } from "react-native";
import { Image, type ImageSource } from "../Image";
import { Text } from "../Text";
import { Touchable, type TouchableProps } from "../Touchable";
import { styles } from "./styles";

/**
 * What `Tabs` prepares for either kind of button. `touchable` must reach the outermost element,
 * since its `onLayout` measures the tab for scrolling.
 */
export interface TabButtonProps {
  title: string;
  isActive: boolean;
  touchable: TouchableProps;
}

interface Props extends TabButtonProps {
  icon?: () => ImageSource;
  height: number;
  borderHeight: number;
  /**
   * Comes last, so it also wins over the style of the open tab.
   */
  style: StyleProp<ViewStyle>;
  textStyle: StyleProp<TextStyle>;
}

export function TabButton({
  title,
  isActive,
  touchable,
  icon,
  height,
  borderHeight,
  style,
  textStyle,
}: Props) {
  return (
    <Touchable
      {...touchable}
      style={[styles.tab, { height, borderBottomWidth: borderHeight }, isActive && styles.activeTab, style]}
    >
      <Text
        allowFontScaling
        numberOfLines={1}
        style={[styles.title, isActive && styles.activeTitle, textStyle]}
      >
        {title}
      </Text>
      {icon && <Image source={icon()} style={styles.icon} />}
    </Touchable>
  );
}
