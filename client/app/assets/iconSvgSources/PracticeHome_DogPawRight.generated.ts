export default `<svg width="34" height="32" viewBox="0 0 34 32" fill="none" xmlns="http://www.w3.org/2000/svg"><rect width="34" height="32" rx="6.4" fill="#FFCC66"/></svg>`;
