import { platform } from "../../platform";

/** Until the game is built, every way into it ends at its intro, which can be closed again. */
const openIntro = (): void => {
  void platform.navigation.showModal({
    stack: { children: [{ component: { name: "zarn.ZURIntroScreen" } }] },
  });
};

export const ZURUtil = { gotoZUR: openIntro, openGameScreen: openIntro };
