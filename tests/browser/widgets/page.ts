import { Node, scene, Sprite } from '#engine';
import { startPage } from '../../../src/engine/render/page';
import { paintPictures } from './pictures';

const pictures = await paintPictures();
const node = new Node('arrow');
node.addComponent(Sprite, { frame: pictures.arrow });
node.parent = scene;
node.angle = 30;
await startPage({ canvasParent: document.getElementById('game')! });
