import type { ModeConfig } from './sign/VideoTest_VideoSection';

const usual: ModeConfig = {
  playOnce: false,
  dontAutoplay: false,
  isUsedInConversation: false,
  isSaidByOtherPerson: false,
};

/** The playback modes of signs in lessons. */
export const modePresets = {
  default: { label: 'default', config: usual },
  playOnce: { label: 'play once', config: { ...usual, playOnce: true } },
  clickToPlay: { label: 'click to play', config: { ...usual, dontAutoplay: true } },
  playOnceClickToPlay: {
    label: 'play once & click to play',
    config: { ...usual, playOnce: true, dontAutoplay: true },
  },
  conversationLesson: {
    label: 'conversation lesson',
    config: { playOnce: true, dontAutoplay: false, isUsedInConversation: true, isSaidByOtherPerson: true },
  },
} satisfies Record<string, { label: string; config: ModeConfig }>;

export type ModePreset = keyof typeof modePresets;

export const getModeConfig = (preset: ModePreset): ModeConfig => modePresets[preset].config;
