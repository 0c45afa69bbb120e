// The scripts of all levels at once, for hosts that cannot fetch scripts one by one.
import.meta.glob(['./game/Game_*/[Ll]evel*_*.ts', './game/Game_*/game*_Lv*.ts', '!./game/Game_*/LevelPre_*.ts'], { eager: true });
