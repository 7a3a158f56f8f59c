import { View } from "react-native";
import { Text } from "../../../kit/Text";
import type { ProductData } from "../../ProductDetailData";

export interface SpecificationsProps {
  specifications: ProductData["specifications"];
  /** A long table folds again when it changes. */
  customKey?: string;
}

/** The product in figures. */
export function Specifications({ specifications }: SpecificationsProps) {
  return (
    <View style={{ padding: 16, gap: 8 }}>
      {specifications.map(({ name, value }, index) => (
        <Text key={index} allowFontScaling selectable>
          {name}: {value}
        </Text>
      ))}
    </View>
  );
}
