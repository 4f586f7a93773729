// In place of what loads signs ahead: nobody looks at them here, and a year can pass while it waits for a network.
export async function luAssetLoader_homePage(): Promise<void> {}
export async function luAssetLoader_lesson(): Promise<void> {}
