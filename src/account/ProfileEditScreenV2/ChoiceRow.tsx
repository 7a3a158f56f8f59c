/*
 * Draws a titled box with a value, or with the placeholder when the value is missing or empty.
 * With onPress the box can be pressed and has an icon; without it, it is a plain view in the fixed
 * style.
 */
import { View } from "react-native";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { ThemeManager } from "../../theme/ThemeManager";
import { styles } from "./styles";

interface Props {
  title: string;
  value?: string;
  placeholder?: string;
  /** Without it the value stays as it is. */
  onPress?: () => void;
}

/** A value of the profile that isn't typed. */
export function ChoiceRow({ title, value, placeholder, onPress }: Props) {
  const box = (
    <Text allowFontScaling numberOfLines={1} style={[styles.value, !value && styles.placeholder]}>
      {value || placeholder}
    </Text>
  );
  // The label joins title and content, as in "Birthday: 21/05/1990", so a screen reader says what
  // the box is for.
  return (
    <View style={styles.row}>
      <Text allowFontScaling style={styles.title}>
        {title}
      </Text>
      {onPress ? (
        <Touchable
          accessibilityLabel={`${title}: ${value || placeholder}`}
          onPress={onPress}
          style={styles.box}
        >
          {box}
          <Image source={ThemeManager.icons.personalizedExperienceNationalitySelect()} style={styles.icon} />
        </Touchable>
      ) : (
        <View style={[styles.box, styles.fixedBox]}>{box}</View>
      )}
    </View>
  );
}
