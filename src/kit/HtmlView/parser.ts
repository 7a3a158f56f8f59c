/*
 * Importing this module is enough to hand the parser to the markup code.
 */
import { parseDocument } from "htmlparser2";
import { provideParser } from "./markup";

provideParser(parseDocument);
