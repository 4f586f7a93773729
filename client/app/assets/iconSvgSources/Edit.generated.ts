export default `<svg width="46" height="45" viewBox="0 0 46 45" fill="none" xmlns="http://www.w3.org/2000/svg"><rect width="46" height="45" rx="9" fill="#FFCC66"/></svg>`;
