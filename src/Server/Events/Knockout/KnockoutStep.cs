/*
 * Answers a battle that belongs to a knockout bracket with a conclusion item, then has the referee
 * conclude that fight in its season.
 */
namespace ZarnGame.Server;

/// <summary>Enters a battle's result in the bracket.</summary>
public sealed class KnockoutStep : ConclusionStep
{
    public override void AddTo(Conclusion conclusion)
    {
        var outcome = conclusion.Outcome;
        if (outcome.Battle.battleSetting.KnockOutFightData is not { } place) return;

        conclusion.Items.AddItem(new BattleConclusion_Knockout { resultCode = GameOPResultCode.Success });
        // The item is already added, so a missing replay key or season only skips the referee.
        if (outcome.ReplayKey is not { } replayKey || Get<KnockoutSeasons>().Find(place.seasonKey) is not { } season) return;

        var winner = outcome.Ratings.Values.FirstOrDefault(static player => player.battleResult == EBattleResult.Win)?.playerId;
        Get<KnockoutReferee>().Conclude(season, season.Bracket.getFight(place.tier, place.gameIndex)!, winner, replayKey);
    }
}
