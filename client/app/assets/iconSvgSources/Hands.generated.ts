export default `<svg width="51" height="59" viewBox="0 0 51 59" fill="none" xmlns="http://www.w3.org/2000/svg"><rect width="51" height="59" rx="10.2" fill="#FFCC66"/></svg>`;
