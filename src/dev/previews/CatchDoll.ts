/*
 * Shows the claw machine at rest, during a catch, and after its buttons are touched. The scenes of
 * a catch wait for a state of the machine and then add their own `after`, so they do not hang on
 * the exact time of the touch.
 */
import { openClawMachine } from '../conAndSoulMateSteps';
import { previews, touch, until } from '../preview';

/**
 * Starts one catch and resolves as soon as `isSo` holds. The condition must be one that the catch
 * really passes through, such as the claw turning beyond 21 degrees.
 */
async function catchUntil(isSo: (machine: Awaited<ReturnType<typeof openClawMachine>>) => boolean) {
  const machine = await openClawMachine();
  await touch(machine.btnCatch);
  await until(() => isSo(machine));
}

export default previews({
  machine: { show: openClawMachine, after: 1.5 },
  sinking: { show: () => catchUntil(({ clawLeft }) => clawLeft.rotation > 21), after: 0 },
  lifting: { show: () => catchUntil(({ iconOnClaw }) => iconOnClaw.visible), after: 0.9 },
  tiers: {
    before: ({ role }) => {
      role.dolls[1] = { id: 1, satisfy: 60, state: 2 };
      role.soulMates[0].wish = 31;
    },
    show: openClawMachine,
  },
  buyTries: async () => touch((await openClawMachine()).btnBuyTimes),
  rules: async () => touch((await openClawMachine()).btnRule),
});
