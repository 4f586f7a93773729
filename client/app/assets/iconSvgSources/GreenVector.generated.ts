export default `<svg width="390" height="197" viewBox="0 0 390 197" fill="none" xmlns="http://www.w3.org/2000/svg"><rect width="390" height="197" rx="39.4" fill="#FFCC66"/></svg>`;
