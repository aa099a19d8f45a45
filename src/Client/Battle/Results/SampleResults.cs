/*
 * Builds battles, outcomes and conclusion items from fixed values, so that a scene can fill a
 * result screen. A battle and its ratings belong together by name: both take the player at the
 * seat's index in one table, so seat 0 is the local player in either. A scene wraps its items with
 * Conclusion and hands the event to a popup.
 */
namespace ZarnGame.Client;

/// <summary>Made-up battles and conclusions for the scenes of the result screens.</summary>
public static class SampleResults
{
    /// <summary>
    /// Seats index this table, so a battle or a list of ratings can have at most four entries; a
    /// fifth would throw.
    /// </summary>
    private static readonly (int Hero, string Name)[] Known = [(1121, "Alexandra"), (1171, "Kenta"), (1603, "Mirabel"), (1051, "Tilda")];

    /// <summary>A battle with one player per remaining life. The first player takes the local account's key.</summary>
    public static FinishedBattle BattleOf(EGameMode mode, params int[] lives)
    {
        // Changes the shared player data, which must already exist, so that lookups by the local
        // key find seat 0.
        Player.playerDBEntity!.PlayerKey = Known[0].Name;
        var battle = new FinishedBattle(mode, lives.Select(static (life, seat) => FinishedBattle.Player(seat, Known[seat].Name, Known[seat].Hero, life, 5000)));
        battle.dataModel.turnCount = 9;
        battle.finishTime = battle.startTime.AddSeconds(277);
        return battle;
    }

    public static GameOverDA WonBy(int race) => new(race, isTimeUp: false, isSurrender: false, isForceByServer: false);

    public static FinishBattleEvent Conclusion(params IEnumerable<BattleConclusionItemBase> items)
    {
        BattleConclusionContainer container = new();
        foreach (var item in items) container.AddItem(item);
        return new(container);
    }

    /// <summary>One change per seat.</summary>
    public static BattleConclusion_ELO Ratings(params IEnumerable<(int Before, int After, int Rank)> changes) => new()
    {
        eloTable = changes.Index().ToDictionary(static seat => Known[seat.Index].Name, static seat => new PlayerELOChange
        {
            originElo = seat.Item.Before,
            afterElo = seat.Item.After,
            eloChange = seat.Item.After - seat.Item.Before,
            rank = seat.Item.Rank,
        }),
    };

    public static BattleConclusion_Reward Rewards(params IEnumerable<SingleFinalRewardData> rewards) =>
        new() { finalRewardData = new() { rewards = [.. rewards] } };

    public static SingleFinalRewardData Money(int amount, string tag = "") =>
        new() { rewardType = FinalRewardType.Money, quantity = amount, stringParam = tag };

    /// <summary>
    /// The list holds one chest whatever the status; isFull is true just for WinnerChest_Full.
    /// </summary>
    public static BattleConclusion_Chest Chest(EAfterBattleChestStatus status) => new()
    {
        chestStatus = status,
        chestList = [new() { ChestTypeID = "silver", isFull = status == EAfterBattleChestStatus.WinnerChest_Full }],
    };
}
