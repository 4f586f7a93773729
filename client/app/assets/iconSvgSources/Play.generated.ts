// Written by `npm run make:pictures`.
export default function Play(color: string): string {
  return `<svg width="24" height="24" viewBox="0 0 24 24" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M6 7.54C6 5.7 7.99 4.54 9.59 5.46L17.37 9.92C18.98 10.84 18.98 13.16 17.37 14.08L9.59 18.54C7.99 19.46 6 18.3 6 16.46Z" fill="${color}"/>
</svg>`;
}
