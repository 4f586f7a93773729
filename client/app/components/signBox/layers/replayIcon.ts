/** A white circular arrow. */
export const replayIcon = `<svg width="24" height="24" viewBox="0 0 24 24" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M19 12.5A7 7 0 1 1 16.6 7.2" stroke="white" stroke-width="2.4" stroke-linecap="round"/>
<path d="M17.9 3.4L17.6 8.3L12.8 7.6" stroke="white" stroke-width="2.4" stroke-linecap="round" stroke-linejoin="round"/>
</svg>`;
