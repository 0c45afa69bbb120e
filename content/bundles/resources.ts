import { bundle, label, node, sprite, type Picture } from '../kit';

const sky: Picture = {
  width: 750,
  height: 1600,
  svg: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 750 1600">
    <defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="#6ec6ff"/><stop offset="1" stop-color="#e6f7ff"/></linearGradient></defs>
    <rect width="750" height="1600" fill="url(#sky)"/>
    <path d="M0 1250 Q200 1100 420 1230 T750 1180 V1600 H0 Z" fill="#8bd17c"/>
  </svg>`,
};

const cloud: Picture = {
  width: 300,
  height: 160,
  svg: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 300 160"><g fill="#fff" opacity="0.9">
    <circle cx="90" cy="95" r="45"/><circle cx="150" cy="70" r="55"/><circle cx="215" cy="95" r="42"/></g></svg>`,
};

export default bundle('resources', {
  pictures: { 'texture/Velmora': sky },
  sounds: { 'audio/clickAni': { kind: 'tone', name: 'click' } },
  prefabs: {
    'prefab/ui/helloUI': node(
      'helloUI',
      {},
      sprite(sky),
      node('cloud', { y: 420 }, sprite(cloud)),
      node('title', { y: 200 }, label('你好，小剧场！', { size: 64, color: 0x2b4a6f })),
    ),
  },
});
