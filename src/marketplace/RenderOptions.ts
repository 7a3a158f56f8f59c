/** How a switch or re-render is to go; travels from its request through the splash screen to the new root. */
export interface RenderOptions {
  /** Ask the server again although the store holds an answer. */
  loadWhoami?: boolean;
  homeScreenProps?: HomeScreenProps;
  onWhoamiFailure?: () => void;
  /** The root stays as it is. */
  isFastSwitching?: boolean;
}

export interface HomeScreenProps {
  skipHeaderNudge?: boolean;
}

/** With a fresh answer of the server, and no invitation to go elsewhere at once. */
export const afresh: RenderOptions = { loadWhoami: true, homeScreenProps: { skipHeaderNudge: true } };
