export default `<svg width="69" height="78" viewBox="0 0 69 78" fill="none" xmlns="http://www.w3.org/2000/svg"><rect width="69" height="78" rx="13.8" fill="#FFCC66"/></svg>`;
