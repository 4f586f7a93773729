// Written by `npm run make:pictures`.
export default `<svg width="108" height="49" viewBox="0 0 108 49" fill="none" xmlns="http://www.w3.org/2000/svg">
<g transform="translate(0 1)">
<path d="M14 2L94 2C101 2 105 6 105 13L105 27C105 34 101 38 94 38L61 38L56 43.4C55 44.6 53 44.6 52 43.4L47 38L14 38C7 38 3 34 3 27L3 13C3 6 7 2 14 2Z" fill="#13171A" opacity="0.04"/>
</g>
<g transform="translate(0 2)">
<path d="M14 2L94 2C101 2 105 6 105 13L105 27C105 34 101 38 94 38L61 38L56 43.4C55 44.6 53 44.6 52 43.4L47 38L14 38C7 38 3 34 3 27L3 13C3 6 7 2 14 2Z" fill="#13171A" opacity="0.04"/>
</g>
<g transform="translate(0 3)">
<path d="M14 2L94 2C101 2 105 6 105 13L105 27C105 34 101 38 94 38L61 38L56 43.4C55 44.6 53 44.6 52 43.4L47 38L14 38C7 38 3 34 3 27L3 13C3 6 7 2 14 2Z" fill="#13171A" opacity="0.04"/>
</g>
<path d="M14 2L94 2C101 2 105 6 105 13L105 27C105 34 101 38 94 38L61 38L56 43.4C55 44.6 53 44.6 52 43.4L47 38L14 38C7 38 3 34 3 27L3 13C3 6 7 2 14 2Z" fill="#FFFFFF" stroke="#E4E7EB" stroke-width="1" stroke-linecap="round" stroke-linejoin="round"/>
</svg>`;
