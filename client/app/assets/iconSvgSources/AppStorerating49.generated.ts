export default `<svg width="235" height="96" viewBox="0 0 235 96" fill="none" xmlns="http://www.w3.org/2000/svg"><rect width="235" height="96" rx="19.2" fill="#FFCC66"/></svg>`;
