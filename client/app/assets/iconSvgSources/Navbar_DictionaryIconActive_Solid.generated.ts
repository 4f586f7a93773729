export default `<svg width="12" height="35" viewBox="0 0 12 35" fill="none" xmlns="http://www.w3.org/2000/svg"><rect width="12" height="35" rx="2.4" fill="#FFCC66"/></svg>`;
