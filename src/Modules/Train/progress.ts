/** How far a training has come. Times are server seconds. */
interface Span {
  stime: number;
  etime: number;
}

export const hasEnded = ({ etime }: Span, now: number) => now >= etime;

/** The part of the course's experience that is earned by now. Our clock may lie before the start. */
export function earnedBy(span: Span, exp: number, now: number): number {
  if (hasEnded(span, now)) return exp;
  return now > span.stime ? Math.floor((exp * (now - span.stime)) / (span.etime - span.stime)) : 0;
}
