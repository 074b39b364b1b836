/** Tells the user why nothing can be read, in words that go on after the file's name. */
export class UnreadableFile extends Error {}
