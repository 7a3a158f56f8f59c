import type { ReactNode } from "react";
import { type ImageStyle, type StyleProp, StyleSheet, View } from "react-native";

/** What the kit's `Image` and the navigation host may set on any picture of the theme. */
export interface PictureProps {
  style?: StyleProp<ImageStyle>;
  accessibilityLabel?: string;
  testID?: string;
}

interface PictureBoxProps extends PictureProps {
  width?: number;
  height?: number;
  isMirrored?: boolean;
  children?: ReactNode;
}

/** The standard size holds only where the style leaves a length open. */
function sizeOf(style: ImageStyle, width: number, height: number): ImageStyle {
  const { aspectRatio, top, bottom, start, end, left, right } = style;
  const isSetBy = (one: unknown, other: unknown) => one !== undefined && other !== undefined;
  const isWide = style.width !== undefined || isSetBy(start ?? left, end ?? right);
  const isHigh = style.height !== undefined || isSetBy(top, bottom);
  return {
    width: isWide || (isHigh && aspectRatio) ? undefined : width,
    height: isHigh || (isWide && aspectRatio) ? undefined : height,
  };
}

/** The place of a drawn picture: as large as its style says, and silent unless it has a name. */
export function PictureBox(props: PictureBoxProps) {
  const { style, width = 24, height = 24, isMirrored, accessibilityLabel, testID, children } = props;
  const { tintColor: _, resizeMode: __, ...box } = StyleSheet.flatten(style) ?? {};
  return (
    <View
      style={[
        { alignItems: "center", justifyContent: "center" },
        sizeOf(box, width, height),
        box,
        isMirrored && { transform: [{ scaleX: -1 }] },
      ]}
      testID={testID}
      accessible={accessibilityLabel !== undefined}
      accessibilityRole={accessibilityLabel === undefined ? undefined : "image"}
      accessibilityLabel={accessibilityLabel}
    >
      {children}
    </View>
  );
}
