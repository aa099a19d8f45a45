namespace ZarnGame;

/// <summary>What has become of the winner's chest.</summary>
public enum EAfterBattleChestStatus
{
    None = 0,
    LoserOrTieNoChest = 1,
    WinnerChest_Normal = 2,
    /// <summary>All chest slots were taken.</summary>
    WinnerChest_Full = 3,
    SpecialEvent = 4,
}
