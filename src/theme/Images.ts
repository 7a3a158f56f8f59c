import { themePart } from "./themePart";

export class Images extends themePart({}) {}
