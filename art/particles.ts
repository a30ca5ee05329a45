/** Particle files: "res/….part". */
import type { ParticleSetting } from '../src/engine/particles';

/**
 * Both the base that the other settings spread and the fallback for unknown paths, so a change
 * here reaches every effect that doesn't override the field.
 */
const stream: ParticleSetting = {
  duration: 0.9,
  textureName: 'res/Particle/star.png',
  rate: 40,
  speed: [10, 60],
  angle: [0, 360],
  scale: [0.7, 0.05],
  alpha: [1, 0],
  spread: [16, 16],
  lighter: true,
};

const settings: Record<string, ParticleSetting> = {
  'res/Effect/feixin_lizitongyong1.part': stream,
  'res/Effect/feixin_yan1.part': {
    ...stream,
    duration: 1.2,
    textureName: 'res/Particle/smoke.png',
    rate: 24,
    speed: [6, 26],
    scale: [0.4, 1.3],
    alpha: [0.6, 0],
    lighter: false,
  },
  'res/Particle/note.part': {
    ...stream,
    textureName: 'res/Particle/note.png',
    rate: 16,
    speed: [40, 110],
    scale: [0.8, 0.5],
    lighter: false,
  },
  'res/Particle/heart.part': {
    ...stream,
    textureName: 'res/Particle/heart.png',
    rate: 14,
    speed: [30, 80],
    angle: [250, 290],
    scale: [0.4, 0.9],
    lighter: false,
  },
};

/**
 * An unknown path gets the shared `stream` object itself, so callers mustn't change what they
 * receive.
 */
export const particles = (path: string): ParticleSetting => settings[path] ?? stream;
/**
 * Each texture once, however many settings use it. The texture of the fallback is included because
 * the first entry is `stream`.
 */
export const particlePictures = [...new Set(Object.values(settings).map(s => s.textureName))];
export const particleFiles = Object.keys(settings);
