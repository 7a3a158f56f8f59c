import { createElement, type ReactElement } from "react";
import { Emoji, type EmojiName } from "../../../src/theme/art/Emoji";
import table from "../../../src/theme/icons.json";
import type { PictureProps } from "../../../src/theme/PictureBox";
import { pictureGetter } from "../../../src/theme/pictureGetter";

type Drawn = keyof typeof table.hastio extends `hastio/${infer Name}` ? Name : never;
type IconGetter = () => ReactElement<PictureProps>;

const drawn = Object.fromEntries(
  Object.keys(table.hastio).map((name) => [name.slice("hastio/".length), pictureGetter(name)]),
) as Record<Drawn, IconGetter>;

const onDisc = (name: EmojiName): IconGetter => {
  const picture = createElement(Emoji, { name, isOnDisc: true });
  return () => picture;
};

/** What points along the reading direction turns round by itself where that runs right to left. */
export const Icons = {
  ...drawn,
  emptyBasket: onDisc("1f6d2"),
  emptyOrdersList: onDisc("1f9fe"),
  emptyPaymentMethod: onDisc("1f4b3"),
  emptyAddress: onDisc("1f3e0"),
};

export type HTIconName = keyof typeof Icons;

/** For names that come from elsewhere: nothing where there is no such icon. */
export const findIcon = (name = ""): ReactElement<PictureProps> | undefined =>
  Object.hasOwn(Icons, name) ? Icons[name as HTIconName]() : undefined;
