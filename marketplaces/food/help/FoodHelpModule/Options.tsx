import { View } from "react-native";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type { AnswerProps } from "./FoodHelpModuleProps";
import { styles } from "./styles";

/** One of several. */
export function Options({ data, onChange }: AnswerProps) {
  const { radioChecked, radioUnchecked } = ThemeManager.icons;
  return (
    <View accessibilityRole="radiogroup" style={styles.answer}>
      {data.title ? <Text style={styles.title}>{data.title}</Text> : null}
      {(data.items ?? []).map(({ value, text }) => {
        const isChosen = data.value === value;
        return (
          <Touchable
            key={value}
            accessibilityLabel={text}
            accessibilityRole="radio"
            accessibilityState={{ checked: isChosen }}
            onPress={() => onChange(value)}
            style={styles.option}
          >
            <Image source={isChosen ? radioChecked() : radioUnchecked()} style={styles.radio} />
            <Text style={styles.text}>{text}</Text>
          </Touchable>
        );
      })}
    </View>
  );
}
