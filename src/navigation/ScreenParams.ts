import type { ScreenProps } from "./screens";

/**
 * The screens that can be opened, each with the properties that it is opened with. A feature declares its own
 * beside its table of screens:
 *
 *     declare module "../navigation/ScreenParams" {
 *       interface ScreenParams {
 *         WishlistScreen: { sharedLink?: string };
 *       }
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it in
export interface ScreenParams {}

/** What remains of a screen's properties for whoever opens it. */
export type ParamsOf<Props> = Props extends unknown ? Omit<Props, keyof ScreenProps> : never;

export type ScreenName = keyof ScreenParams;

/** The name that a screen is registered and opened by. */
export type RegisteredName = `zarn.${ScreenName}`;

/** A screen's name with its properties, which only a screen that needs none can do without. */
export type ScreenRequest = {
  [Name in ScreenName]: { screen: `zarn.${Name}` } & (object extends ScreenParams[Name]
    ? { passProps?: ScreenParams[Name] }
    : { passProps: ScreenParams[Name] });
}[ScreenName];
