import { storedFlag } from "../../utils/storedFlag";

const flag = storedFlag("@ZarnAppStore:isOnboardingCompleted");

/** Whether the customer has been welcomed on this phone. */
export const OnboardingControl = {
  isOnboardingCompleted: flag.read,
  setOnboardingCompleted: flag.set,
};
