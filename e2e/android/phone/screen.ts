/** A small phone whose owner has turned the system font up. Lengths are in dp. */
export const SCREEN = {
  width: 360,
  height: 800,
  scale: 3,
  fontScale: 1.3,
  /** The status bar and a three-button navigation bar; the window extends beneath both. */
  insets: { top: 24, right: 0, bottom: 48, left: 0 },
  /** Without the navigation bar below it, as Android reports it. */
  keyboardHeight: 290,
};
