import { useState } from "react";
import { HtmlView } from "../kit/HtmlView";
import { Image } from "../kit/Image";
import { StyleSheet } from "../theme/StyleSheet";
import { ThemeManager } from "../theme/ThemeManager";

interface Props {
  uri: string | undefined;
  /** What is left free beside it. */
  margin?: number;
}

/** A picture whose shape nobody names: it shows in its own. */
export function PagePicture({ uri, margin = 72 }: Props) {
  const [shape, setShape] = useState(1.5);
  if (!uri) return null;
  const width = ThemeManager.metrics.screenWidth() - margin;
  return (
    <Image
      source={{ uri }}
      resizeMode="contain"
      onLoad={({ nativeEvent: { source } }) => {
        if (source?.width && source.height) setShape(source.width / source.height);
      }}
      style={{ alignSelf: "center", width, height: width / shape, borderRadius: 16 }}
    />
  );
}

/** A title in the server's own markup. */
export const CenteredHtml = ({ value }: { value: string | undefined }) =>
  value ? <HtmlView value={value} stylesheet={markup} /> : null;

const markup = StyleSheet.create({
  p: { textAlign: "center", fontSize: 18, lineHeight: 26 },
});
