namespace ZarnGame;

/// <summary>For testers: half a party level's worth of rating.</summary>
public sealed class AddPartyRatingGOP : GameOPBase
{
    /// <summary>The first two texts of the custom log request that asks for it.</summary>
    public const string Topic = "ffa", Command = "AddELO";

    private const int Gain = 100;

    public override GameOPResultCode check(PlayerData playerData) =>
        playerData.ffaPlayerData is null ? GameOPResultCode.PvPFairFight_EventClose : GameOPResultCode.Success;

    protected override void Apply(PlayerData playerData) => playerData.ffaPlayerData!.SetRating(playerData.ffaPlayerData.nowElo + Gain);
}
