export default `<svg width="69" height="69" viewBox="0 0 69 69" fill="none" xmlns="http://www.w3.org/2000/svg"><rect width="69" height="69" rx="13.8" fill="#FFCC66"/></svg>`;
