/*
 * Books a finished fair fight in two places: as an updated copy of the person's round among the
 * conclusion's items, and in FairFightScores as best wins and a battle entry. Computer accounts
 * are skipped, since FairFightBoard makes up their rounds.
 */
using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>Counts a fair fight in the person's active round, or in a new one. A tie changes no counter.</summary>
public sealed class FairFightStep : ConclusionStep
{
    public override void AddTo(Conclusion conclusion)
    {
        var (setting, account) = (conclusion.Outcome.Battle.battleSetting, conclusion.Account);
        if (setting is not { gameMode: EGameMode.PvPFairFight, fairBattleMain: { } occurrence } || account.IsComputer) return;

        // The counters are raised on a clone, so the round held by the account is not changed
        // here.
        var round = Serializer.DeepClone(account.Data.GetCurrentPvPFairFightRoundData(occurrence.key)) ?? NewRound(occurrence.key, account.Key);
        var hero = setting.playerInfoList[conclusion.SeatIndex].playerDeck.CharacterCardId;
        var isWin = conclusion.Result == EBattleResult.Win;
        round.thisRoundWinTime += isWin ? 1 : 0;
        round.thisRoundSpecificCharWinTime += isWin && hero == occurrence.thisRoundSpecificCharID ? 1 : 0;
        round.thisRoundLoseTime += conclusion.Result == EBattleResult.Lose ? 1 : 0;
        conclusion.Items.AddItem(new BattleConclusion_FairBattle { fairPlayer = round });

        // Count keeps the maximum: a round at 3 wins after one of 5 leaves the best at 5, but its
        // battle is still listed.
        var battles = Get<FairFightScores>().Count(round).Battles;
        battles.Add(new()
        {
            key = battles.Count + 1, playerRecordKey = round.key, playerKey = account.Key, fightTime = Now, characterCardId = hero, isWin = isWin,
            recordKey = conclusion.Outcome.ReplayKey ?? -1,
        });
    }

    public PvPFairFightPlayerMainDBEntity NewRound(int eventKey, string playerKey)
    {
        var round = new PvPFairFightPlayerMainDBEntity { key = (int)Get<CounterTable>().Next("fair-fight/rounds") };
        round.InitNewData(eventKey, playerKey);
        return round;
    }
}
