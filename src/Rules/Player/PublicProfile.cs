namespace ZarnGame;

/// <summary>
/// What every other player may see of an account. A field that isn't named here stays private, so whoever adds one to a record decides here whether
/// others get it.
/// </summary>
public static class PublicProfile
{
    /// <summary>What clients expect in place of these members.</summary>
    private const int Hidden = -1;

    public static PlayerDBEntity Of(PlayerDBEntity player) => new()
    {
        PlayerKey = player.PlayerKey,
        AccountName = player.AccountName,
        AccountLevel = player.AccountLevel,
        AccountExp = player.AccountExp,
        SelfIntroduction = player.SelfIntroduction,
        PortraitID = player.PortraitID,
        ELO = player.ELO,
        HighestELO = player.HighestELO,
        WinCount = player.WinCount,
        TotalPlayCount = player.TotalPlayCount,
        tutorialType = Hidden,
        RoomID = Hidden,
        ChestMissionCycleIndex = Hidden,
    };

    public static CardDBEntity Of(CardDBEntity card) => new()
    {
        CardID = card.CardID,
        CardLevel = card.CardLevel,
        RecentUseWeight = card.RecentUseWeight,
    };

    /// <summary>For lists. Only union mates see in theirs when somebody was last online.</summary>
    public static TinyPlayerData InBrief(PlayerDBEntity player) => InBrief(new TinyPlayerData(player));

    public static TinyPlayerData InBrief(TinyPlayerData player) => new()
    {
        playerKey = player.playerKey,
        playerName = player.playerName,
        portraitID = player.portraitID,
        ELO = player.ELO,
        playerStatus = player.playerStatus,
    };
}
