import type { Job } from '../../tests/wild/job';

/** Actions in a round. One from the login takes long to get anywhere; short ones begin at many different previews. */
const length = { login: 4000, preview: 150 };
const previewsPerLogin = 5;
/** A prime: steps of this width through the previews meet every one, and many features soon. */
const stride = 7919;

/** The rounds of a run: each one from the login is followed by some from previews. */
export function* plan(actions: number, firstSeed: number, previews: string[]): Generator<Job> {
  const fromLogin = Math.min(length.login, Math.ceil(actions / 6));
  let left = actions;
  const take = (wanted: number) => {
    const taken = Math.min(left, wanted);
    left -= taken;
    return taken;
  };
  for (let seed = firstSeed; left; seed++) {
    yield { seed, actions: take(fromLogin) };
    for (let i = 0; i < previewsPerLogin && left; i++) {
      const preview = previews[((seed * previewsPerLogin + i) * stride) % previews.length];
      yield { seed, preview, actions: take(length.preview) };
    }
  }
}
