/*
 * Turns whatever an option holds as an icon into something React can draw, trying the forms in a
 * fixed order with an image source as the last resort.
 */
import { type ComponentType, createElement, isValidElement, type ReactNode } from "react";
import { Image, type ImageSourcePropType } from "react-native";

interface Props {
  /** An image source, a React element or component, or a function that gives one of them. */
  icon: unknown;
  tint?: string;
  size?: number;
}

/**
 * Class components are told by React's mark on their prototype, memo and forwardRef ones by their
 * $$typeof. A plain function component passes neither test, so Icon calls it with empty props like
 * any other function.
 */
const isComponent = (icon: unknown): icon is ComponentType =>
  typeof icon === "function"
    ? Boolean(icon.prototype?.isReactComponent)
    : typeof icon === "object" && icon !== null && "$$typeof" in icon;

export function Icon({ icon, tint, size = 24 }: Props): ReactNode {
  if (icon === undefined || icon === null) return null;
  if (isValidElement(icon)) return icon;
  if (isComponent(icon)) return createElement(icon);
  // Goes through Icon again because the function may answer any of the accepted forms, null
  // included.
  if (typeof icon === "function") return <Icon icon={icon({})} tint={tint} size={size} />;
  const source = typeof icon === "string" ? { uri: icon } : (icon as ImageSourcePropType);
  return (
    <Image
      source={source}
      style={{ width: size, height: size }}
      resizeMode="contain"
      tintColor={tint}
      accessible={false}
    />
  );
}
