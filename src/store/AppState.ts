/**
 * The state of the application store. Each slice adds its own member beside its reducer:
 *
 *     declare module "../store/AppState" {
 *       interface AppState { wishlist: WishlistState }
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: the slices fill it in
export interface AppState {}
