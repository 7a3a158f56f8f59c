/** Heights of the navigation host's bars, known once the app has started. */
export const NavigationConstants = { androidTopBarHeight: 0, statusBarHeight: 0 };
