export default `<svg width="40" height="35" viewBox="0 0 40 35" fill="none" xmlns="http://www.w3.org/2000/svg"><rect width="40" height="35" rx="7" fill="#FFCC66"/></svg>`;
