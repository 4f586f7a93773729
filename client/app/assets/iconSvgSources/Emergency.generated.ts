export default `<svg width="77" height="74" viewBox="0 0 77 74" fill="none" xmlns="http://www.w3.org/2000/svg"><rect width="77" height="74" rx="14.8" fill="#FFCC66"/></svg>`;
