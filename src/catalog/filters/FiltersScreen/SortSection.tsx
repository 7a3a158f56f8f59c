import { View } from "react-native";
import { I18n } from "../../../i18n/I18n";
import { Image } from "../../../kit/Image";
import { Text } from "../../../kit/Text";
import { Touchable } from "../../../kit/Touchable";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import { sectionStyles } from "./sectionStyles";

interface Props {
  options: readonly { name: string; isSelected: boolean; onPress: () => void }[];
}

export function SortSection({ options }: Props) {
  const { radioChecked, radioUnchecked } = ThemeManager.icons;
  return (
    <View accessibilityRole="radiogroup" style={sectionStyles.section}>
      <Text allowFontScaling accessibilityRole="header" style={sectionStyles.title}>
        {I18n.t("sort_by")}
      </Text>
      {options.map(({ name, isSelected, onPress }) => (
        <Touchable
          key={name}
          accessibilityLabel={undefined}
          accessibilityRole="radio"
          accessibilityState={{ checked: isSelected }}
          onPress={onPress}
          style={styles.row}
        >
          <Image source={isSelected ? radioChecked() : radioUnchecked()} style={styles.icon} />
          <Text allowFontScaling style={isSelected && styles.selected}>
            {name}
          </Text>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", minHeight: 44 },
  icon: { width: 20, height: 20, marginEnd: 12 },
  selected: { fontWeight: "bold" },
});
