/**
 * Names the haptic styles of iOS in a frozen table, whose values make up the type below.
 */
export const IOSHapticsStyles = Object.freeze({
  IMPACT_LIGHT: "impactLight",
  IMPACT_MEDIUM: "impactMedium",
  IMPACT_HEAVY: "impactHeavy",
  RIGID: "rigid",
  SOFT: "soft",
});
export type IOSHapticsStyle = (typeof IOSHapticsStyles)[keyof typeof IOSHapticsStyles];
