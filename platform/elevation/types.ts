/** Lifts a view off its ground, 0 to 24 points. */
export type ElevationStyle = (height: number) => { elevation?: number; boxShadow?: string }
