export default `<svg width="31" height="35" viewBox="0 0 31 35" fill="none" xmlns="http://www.w3.org/2000/svg"><rect width="31" height="35" rx="6.2" fill="#FFCC66"/></svg>`;
