import { platform } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import { fill } from "../../theme/fill";

export interface GradientProps {
  from: string;
  to: string;
  /** Where each of them is pure, from 0 to 1. */
  locations?: readonly [number, number];
}

/** Fills its parent with one colour at the start and another at the end. */
export function Gradient({ from, to, locations }: GradientProps) {
  const [start, end] = I18n.isRTL() ? [1, 0] : [0, 1];
  return (
    <platform.views.Gradient
      colors={[from, to]}
      locations={locations}
      start={{ x: start, y: 0 }}
      end={{ x: end, y: 0 }}
      style={fill}
    />
  );
}
