export default `<svg width="62" height="65" viewBox="0 0 62 65" fill="none" xmlns="http://www.w3.org/2000/svg"><rect width="62" height="65" rx="12.4" fill="#FFCC66"/></svg>`;
