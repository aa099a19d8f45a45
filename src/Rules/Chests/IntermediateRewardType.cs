namespace ZarnGame;

/// <summary>What a thing in a chest is, before the player has made their choices.</summary>
public enum IntermediateRewardType
{
    soul = -1,
    money = 0,
    diamond = 1,
    missionPoint = 2,
    specificCard = 3,
    /// <summary>The player takes one of several cards.</summary>
    selectableCard = 4,
    /// <summary>The player may take other cards instead.</summary>
    changeableCard = 5,
}
