import { Text } from "../../../kit/Text";

export interface TextToggleProps {
  product_title?: string;
}

/** The product's title, which unfolds when it is long. */
export function TextToggle({ product_title }: TextToggleProps) {
  return (
    <Text allowFontScaling accessibilityRole="header" selectable style={{ fontSize: 16, lineHeight: 20 }}>
      {product_title}
    </Text>
  );
}
