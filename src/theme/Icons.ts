import { createElement, type ReactElement } from "react";
import table from "./icons.json";
import { Picture, type PictureProps } from "./Picture";
import { themePart } from "./themePart";

/**
 * The app's icons by name. `ThemeManager.icons.back()` answers a React element, which the kit's
 * `Image` (`<Image source={icons.back()} style={…} />`) and the options of the navigation host's bars
 * take as they are. Its style sets its size, and `tintColor` its colour. What points along the reading
 * direction turns round by itself where that runs right to left.
 */
export type PictureSource = ReactElement<PictureProps>;

type Tables = typeof table;
type NamesOf<Family> = Family extends unknown ? keyof Family : never;
export type IconName = NamesOf<Tables[keyof Tables]>;

const pictures = Object.fromEntries(
  Object.values(table)
    .flatMap((icons) => Object.keys(icons))
    .map((name) => {
      const picture = createElement(Picture, { name });
      return [name, () => picture];
    }),
) as Record<IconName, () => PictureSource>;

export class Icons extends themePart({ ...pictures }) {}
