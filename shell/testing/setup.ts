import { cleanup, configure } from "@testing-library/react";
import { afterEach } from "vitest";

// Tests run on a phone's screen.
Object.assign(globalThis, { innerWidth: 390, innerHeight: 844 });

// Screens load when they are first shown, which takes its time on a busy machine.
configure({ asyncUtilTimeout: 10_000 });

afterEach(cleanup);
