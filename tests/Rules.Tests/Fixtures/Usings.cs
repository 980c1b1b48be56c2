global using QaGameLib.BattleCore;
global using staticdata;
global using Xunit;
