import { storedFlag } from "../../utils/storedFlag";

const flag = storedFlag("@ZarnAppStore:shouldSkipSplashScreen");

/** Lets the next start, and that one alone, go without the splash picture. */
export const SplashScreenControl = {
  async shouldSkipThisStart(): Promise<boolean> {
    const shouldSkip = await flag.read();
    if (shouldSkip) void flag.clear();
    return shouldSkip;
  },
  setSkipOnNextStart: flag.set,
};
