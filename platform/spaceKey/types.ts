/** From then on the space key presses whatever the enter key does: libraries of the browser see to buttons only. */
export type PressBySpace = () => void
