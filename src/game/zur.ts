/** The configuration of the football prediction game. */
export interface ZURState {
  user: { isSubscribed: boolean };
}

declare module "../store/AppState" {
  interface AppState {
    zur: ZURState;
  }
}

const initialState: ZURState = { user: { isSubscribed: false } };

/** Outlives a store reset. */
export const zurReducer = (state: ZURState = initialState): ZURState => state;
