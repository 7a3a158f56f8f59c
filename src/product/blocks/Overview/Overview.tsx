import { View } from "react-native";
import { HtmlView } from "../../../kit/HtmlView";
import { Text } from "../../../kit/Text";

export interface OverviewProps {
  /** Text with mark-up. */
  overview: string;
  features: readonly string[];
  /** A long text folds again when it changes. */
  customKey?: string;
}

/** The product in words: its highlights and its description. */
export function Overview({ overview, features }: OverviewProps) {
  return (
    <View style={{ padding: 16, paddingTop: 20, gap: 8 }}>
      {features.map((feature) => (
        <Text key={feature} allowFontScaling selectable>
          • {feature}
        </Text>
      ))}
      {overview ? <HtmlView value={overview} /> : null}
    </View>
  );
}
