export default `<svg width="165" height="117" viewBox="0 0 165 117" fill="none" xmlns="http://www.w3.org/2000/svg"><rect width="165" height="117" rx="23.4" fill="#FFCC66"/></svg>`;
