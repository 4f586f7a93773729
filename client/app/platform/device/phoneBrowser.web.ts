function find(): 'android' | 'ios' | null {
  if (/Android/.test(navigator.userAgent)) return 'android';
  return /iPhone|iPad|iPod/.test(navigator.userAgent) ? 'ios' : null;
}

export const phoneBrowser = find();
