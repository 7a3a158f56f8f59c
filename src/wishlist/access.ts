/*
 * Translates between the access level of the server and a yes or no, and picks the icon that goes
 * with it.
 */
import { ThemeManager } from "../theme/ThemeManager";
import { WishlistAccessTypes, type WishlistEntry } from "./WishlistService";

const { PRIVATE, PUBLIC } = WishlistAccessTypes;

/**
 * Case doesn't matter, so "public" counts too. A missing list or level counts as private.
 */
export const isPublic = (list?: WishlistEntry): boolean => list?.accessLevel?.toUpperCase() === PUBLIC;

export const accessOf = (isPublic: boolean) => (isPublic ? PUBLIC : PRIVATE);

/** A lock, or people. */
export const accessIcon = (list?: WishlistEntry) => {
  const { privateIcon, publicIcon } = ThemeManager.icons;
  // Gives back the icon's function, not its result; the caller decides when to call it.
  return isPublic(list) ? publicIcon : privateIcon;
};
