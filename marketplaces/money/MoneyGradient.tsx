import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { platform } from "../../platform";
import MoneyThemeManager from "./theme/MoneyTheme";

interface MoneyGradientProps {
  /** One colour in place of Money's two. */
  color?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Money's colours, from one side to the other. With a padding of 1 and a filled content they are a frame. */
export function MoneyGradient({ color, style, children }: MoneyGradientProps) {
  const { Gradient } = platform.views;
  const { moneyPurple, moneyBlue } = MoneyThemeManager.colors;
  return (
    <Gradient
      colors={color ? [color, color] : [moneyPurple(), moneyBlue()]}
      start={{ x: 0, y: 0.5 }}
      end={{ x: 1, y: 0.5 }}
      style={style}
    >
      {children}
    </Gradient>
  );
}
