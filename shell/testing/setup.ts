import { cleanup, configure, getConfig } from "@testing-library/react";
import { afterEach, vi } from "vitest";
import "../../src/kit/HtmlView/parser";

// Tests run on a phone's screen.
Object.assign(globalThis, { innerWidth: 390, innerHeight: 844 });

const { asyncWrapper } = getConfig();
configure({
  // Screens load when they are first shown, which takes its time on a busy machine.
  asyncUtilTimeout: 10_000,
  // What is drawn takes presses only once its effects have run, which on a busy machine is a moment later.
  asyncWrapper: (wait) =>
    asyncWrapper(async () => {
      const found = await wait();
      await new Promise((resolve) => setTimeout(resolve));
      return found;
    }),
});

const { waitFor } = vi;
vi.waitFor = (callback, options = 10_000) => waitFor(callback, options);

afterEach(cleanup);
