import type { Look } from './figures/look';

/** The streamers by the ids of their cards. */
export const streamers: Record<number, Look> = {
  2001: { hair: 'bob', hairColor: '#7fb4e8', eye: '#3f7fd6', outfit: 'daily', main: '#bfe0ff', accent: '#ff9ac2', mood: 'smile', pose: 'relaxed' },
  2002: { man: true, hair: 'crop', hairColor: '#b5603a', eye: '#a8602c', outfit: 'street', main: '#ff8a4c', accent: '#ffe08a', mood: 'laugh', pose: 'wave' },
  2003: { hair: 'twin', hairColor: '#ff9cc4', eye: '#d8437f', outfit: 'party', main: '#ff8fbd', accent: '#ffe08a', mood: 'laugh', pose: 'wave', extra: 'ribbon' },
  2004: { man: true, hair: 'wolf', hairColor: '#5d6480', eye: '#3fa08a', outfit: 'smart', main: '#6b5aa0', accent: '#ffb02e', mood: 'calm', pose: 'pocket', extra: 'glasses' },
  2005: { hair: 'long', hairColor: '#5b3a8f', eye: '#7a5be0', outfit: 'smart', main: '#8a6be0', accent: '#ff8fbd', mood: 'smile', pose: 'hip', extra: 'earrings' },
  2006: { hair: 'wavy', hairColor: '#c98a4c', eye: '#4f9a5c', outfit: 'island', main: '#5cc8b0', accent: '#ff9a6b', mood: 'smile', pose: 'relaxed', extra: 'flower' },
  2007: { man: true, hair: 'tied', hairColor: '#2f2b45', eye: '#5a4ad0', outfit: 'hanfu', main: '#e9edff', accent: '#5b6fc9', mood: 'calm', pose: 'relaxed' },
  2008: { hair: 'wavy', hairColor: '#ffd27a', eye: '#2fa0d8', outfit: 'gown', main: '#e0457f', accent: '#ffd76a', mood: 'smile', pose: 'hip', extra: 'earrings' },
};

/** Soul mates by their ids: three for men, three for women. */
export const soulMates: Record<number, Look> = {
  1: { hair: 'long', hairColor: '#33283f', eye: '#6a5a9f', outfit: 'hanfu', main: '#d8ecff', accent: '#6f9fe0', mood: 'smile', extra: 'flower' },
  2: { hair: 'pony', hairColor: '#a8523f', eye: '#c2703a', outfit: 'campus', main: '#ffb35c', accent: '#e0566b', mood: 'laugh', pose: 'wave' },
  3: { hair: 'bun', hairColor: '#cfd6ea', eye: '#5fa0d8', outfit: 'gown', main: '#7fb8f0', accent: '#e8f4ff', mood: 'calm', pose: 'hip', extra: 'earrings' },
  4: { man: true, hair: 'slick', hairColor: '#2c2836', eye: '#6b5a7a', outfit: 'business', main: '#3f4468', accent: '#b8455f', mood: 'calm', pose: 'pocket' },
  5: { man: true, hair: 'curly', hairColor: '#e0a04c', eye: '#3f9f6f', outfit: 'stage', main: '#3f9fd0', accent: '#ffb35c', mood: 'laugh', pose: 'wave' },
  6: { man: true, hair: 'comma', hairColor: '#6b4a3a', eye: '#8a5a3a', outfit: 'daily', main: '#a8c4b0', accent: '#fff1d0', mood: 'smile', extra: 'glasses' },
};
