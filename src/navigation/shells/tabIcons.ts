import type { ShopTab } from "../../marketplace/Shop";

/** A tab's icon and the one for the selected tab. Where the server chooses a tab, it also names what they show. */
export function tabIcons(iconSet: object, { icon }: ShopTab, name?: string) {
  const icons = iconSet as Readonly<Record<string, (name?: string) => unknown>>;
  return { icon: icons[icon]?.(name), selectedIcon: icons[`${icon}Selected`]?.(name) };
}
