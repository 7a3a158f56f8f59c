/*
 * Draws a heading and one radio row for each sort order. It neither knows the search nor decides
 * what is selected; both come with the options.
 */
import { View } from "react-native";
import { I18n } from "../../../i18n/I18n";
import { RadioRow } from "../../../kit/RadioRow";
import { Text } from "../../../kit/Text";
import { sectionStyles } from "./sectionStyles";

interface Props {
  /**
   * Names serve as keys of the rows and so must differ within a list.
   */
  options: readonly { name: string; isSelected: boolean; onPress: () => void }[];
}

export function SortSection({ options }: Props) {
  return (
    <View accessibilityRole="radiogroup" style={sectionStyles.section}>
      <Text allowFontScaling accessibilityRole="header" style={sectionStyles.title}>
        {I18n.t("sort_by")}
      </Text>
      {options.map(({ name, isSelected, onPress }) => (
        <RadioRow key={name} title={name} isSelected={isSelected} onPress={onPress} />
      ))}
    </View>
  );
}
