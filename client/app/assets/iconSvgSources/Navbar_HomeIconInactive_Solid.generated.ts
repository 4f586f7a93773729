export default `<svg width="2" height="35" viewBox="0 0 2 35" fill="none" xmlns="http://www.w3.org/2000/svg"><rect width="2" height="35" rx="0.4" fill="#FFCC66"/></svg>`;
