export default `<svg width="42" height="36" viewBox="0 0 42 36" fill="none" xmlns="http://www.w3.org/2000/svg"><rect width="42" height="36" rx="7.2" fill="#FFCC66"/></svg>`;
