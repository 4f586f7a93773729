export default `<svg width="71" height="71" viewBox="0 0 71 71" fill="none" xmlns="http://www.w3.org/2000/svg"><rect width="71" height="71" rx="14.2" fill="#FFCC66"/></svg>`;
