import { startPage } from './engine/render/page';
import { boot } from './script/boot';

await startPage({ canvasParent: document.getElementById('game')! });
await boot();
