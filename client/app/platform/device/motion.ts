import { AccessibilityInfo } from 'react-native';

/** Whether the system asks for less motion. Tests set it. */
export const motion = { isReduced: false };

const update = (isReduced: boolean) => {
  motion.isReduced = isReduced;
};
AccessibilityInfo.isReduceMotionEnabled().then(update, () => undefined);
AccessibilityInfo.addEventListener('reduceMotionChanged', update);
