export default `<svg width="67" height="70" viewBox="0 0 67 70" fill="none" xmlns="http://www.w3.org/2000/svg"><rect width="67" height="70" rx="13.4" fill="#FFCC66"/></svg>`;
