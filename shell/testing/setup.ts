import { cleanup } from "@testing-library/react";
import { afterEach } from "vitest";

// Tests run on a phone's screen.
Object.assign(globalThis, { innerWidth: 390, innerHeight: 844 });

afterEach(cleanup);
