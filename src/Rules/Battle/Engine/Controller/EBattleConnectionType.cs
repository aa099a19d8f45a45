namespace ZarnGame;

/// <summary>Where a battle runs and what it serves.</summary>
public enum EBattleConnectionType
{
    Local = 0,
    Online = 1,
    Demo = 2,
    Tutorial = 3,
    Mission = 4,
    Replay = 5,
    RewardMap = 6,
    SingleMode = 7,
    SingleModePreview = 8,
    HomelandEditor = 10,
}
