import { useEffect, useReducer } from "react";
import { I18nManager, type ImageStyle, type StyleProp, StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { Colors } from "./Colors";
import { drawingOf, isDrawingLoaded, loadDrawing } from "./drawings";

export interface PictureProps {
  /** A name of the icon table. */
  name: string;
  /** A side length, for who gives no style. */
  size?: number;
  style?: StyleProp<ImageStyle>;
  accessibilityLabel?: string;
  testID?: string;
}

const colors = new Colors();

/** One icon of the table. Its drawing is downloaded with its family's when it is first shown. */
export function Picture({ name, size = 24, style, accessibilityLabel, testID }: PictureProps) {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const isLoaded = isDrawingLoaded(name);
  useEffect(() => {
    if (isLoaded) return;
    let isWanted = true;
    loadDrawing(name).then(
      () => isWanted && redraw(),
      () => undefined,
    );
    return () => {
      isWanted = false;
    };
  }, [name, isLoaded]);

  const { width = size, height = size, tintColor, resizeMode: _, ...box } = StyleSheet.flatten(style) ?? {};
  const { path, color, isDirectional } = drawingOf(name);
  const fill = typeof tintColor === "string" ? tintColor : colors[color]();
  return (
    <View
      style={[
        { width, height, alignItems: "center", justifyContent: "center" },
        box,
        isDirectional && I18nManager.isRTL && { transform: [{ scaleX: -1 }] },
      ]}
      testID={testID}
      accessible={accessibilityLabel !== undefined}
      accessibilityRole={accessibilityLabel === undefined ? undefined : "image"}
      accessibilityLabel={accessibilityLabel}
    >
      {path ? (
        <Svg viewBox="0 0 256 256" width="100%" height="100%">
          <Path d={path} fill={fill} />
        </Svg>
      ) : null}
    </View>
  );
}
