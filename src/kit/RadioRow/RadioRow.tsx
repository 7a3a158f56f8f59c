import type { ReactNode } from "react";
import { type StyleProp, type TextStyle, View } from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { Image, type ImageSource } from "../Image";
import { Loader } from "../Loader";
import { Text } from "../Text";
import { Touchable, type TouchableProps } from "../Touchable";

export interface RadioRowProps
  extends Pick<TouchableProps, "disabled" | "onPress" | "style" | "testID" | "activeOpacity"> {
  isSelected: boolean;
  /** Others can be chosen along with it: the mark is a box to tick. */
  isMulti?: boolean;
  /** The mark stands at the end of the row. */
  isMarkLast?: boolean;
  /** In place of the usual mark. */
  mark?: ImageSource;
  /** The choice is on its way to the server. */
  isLoading?: boolean;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Beneath the title. */
  note?: ReactNode;
  /** Before the texts. */
  icon?: ReactNode;
  /** After the texts, or in their place. */
  children?: ReactNode;
}

/** One of several answers, with the mark that says whether it is the chosen one. */
export function RadioRow(props: RadioRowProps) {
  const {
    isSelected,
    isMulti,
    isMarkLast,
    isLoading,
    mark,
    icon,
    title,
    titleStyle,
    note,
    children,
    ...rest
  } = props;
  const { checkboxChecked, checkboxUnchecked, radioChecked, radioUnchecked } = ThemeManager.icons;
  const [on, off] = isMulti ? [checkboxChecked, checkboxUnchecked] : [radioChecked, radioUnchecked];
  const drawMark = () =>
    isLoading ? (
      <Loader size={18} style={styles.mark} />
    ) : (
      <Image source={mark ?? (isSelected ? on : off)()} style={styles.mark} />
    );
  return (
    <Touchable
      {...rest}
      accessibilityLabel={undefined}
      accessibilityRole={isMulti ? "checkbox" : "radio"}
      aria-checked={isSelected}
      style={[styles.row, rest.style]}
    >
      {isMarkLast ? null : drawMark()}
      {icon}
      {title || note ? (
        <View style={styles.texts}>
          {title ? (
            <Text allowFontScaling style={[styles.title, isSelected && styles.selected, titleStyle]}>
              {title}
            </Text>
          ) : null}
          {typeof note === "string" ? <Note text={note} /> : note}
        </View>
      ) : null}
      {children}
      {isMarkLast ? drawMark() : null}
    </Touchable>
  );
}

const Note = ({ text }: { text: string }) =>
  text ? (
    <Text allowFontScaling style={styles.note}>
      {text}
    </Text>
  ) : null;

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 48 },
  mark: { width: 20, height: 20 },
  texts: { flexGrow: 1, flexShrink: 1, gap: 2 },
  title: { fontSize: 14, lineHeight: 20 },
  selected: { fontWeight: "bold" },
  note: { fontSize: 12, lineHeight: 17, color: "$steelColor" },
});
