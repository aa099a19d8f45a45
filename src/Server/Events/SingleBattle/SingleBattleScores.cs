/*
 * Keeps one record per run and player, with the best fight, its cards, the reached reward steps
 * and whether the rank reward is taken. Battles and the cheat handler enter fights through Add,
 * while SingleBattleBoard puts computer scores in directly. Add reads the past best from the
 * account but writes only to this table, so its caller must apply the returned update before the
 * player's next fight is added. The indexes serve the boards, the deck lookup and the search for
 * unclaimed rewards.
 */
using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>Each player's best fight of each run.</summary>
public sealed class SingleBattleScores : RecordTable<string, SingleBattleScores.SingleBattleScore>, IReplayKeeper
{
    public SingleBattleScores() : base("single_battle_scores")
    {
        Index("run", static score => score.Fight.mainKey);
        Index("deck_key", static score => score.Fight.recordPlayerKey);
        // A null matches no player key, so claimed scores drop out of that search. Computer scores
        // are stored as claimed and don't turn up in it either.
        Index("unclaimed_by", static score => score.IsClaimed ? null : score.Fight.playerKey);
    }

    /// <summary>Those of the latest run.</summary>
    public IEnumerable<int> ListedReplays =>
        from run in Get<SingleBattleRuns>().Keys($"ORDER BY key DESC LIMIT 1")
        from score in PeekAll($"WHERE run = {run}")
        select score.Fight.recordKey;

    /// <summary>
    /// As the table's key, this allows a player just one score per run: run 7 and player "abc" give
    /// "7/abc".
    /// </summary>
    public static string KeyOf(int runKey, string playerKey) => $"{runKey}/{playerKey}";

    /// <summary>Counts a fight of a person, and notes the reward steps that it is the first to reach.</summary>
    /// <param name="cards">The hero and the deck.</param>
    /// <returns>The update for the account's records, which the caller applies.</returns>
    public UpdateSingleBattleData Add(Account account, SingleBattleMainDBEntity run, SingleBattleFightDBEntity fight, List<BattleRecordCardDBEntity> cards)
    {
        var data = account.Data;
        // Without a reached step this is -1, so that pastStep + 1 is the index of the first one.
        var pastStep = data.highestRewardIndexGetOfEachSingleBattle?.GetValueOrDefault(run.key, -1) ?? -1;
        // With thresholds 100, 200 and 300, a score of 250 reaches index 1, and a score of 50
        // gives -1. Taking the larger of this and the past step keeps a weak fight from lowering
        // what was reached before.
        var update = new UpdateSingleBattleData
        {
            mainKey = run.key,
            singleBattleMainDB = run,
            singleFight = fight,
            pastBestFight = data.highestPointOfEachSingleBattle?.GetValueOrDefault(run.key),
            pastRewardIndex = pastStep,
            maxRewardIndex = Math.Max(pastStep, run.ThresholdList.FindLastIndex(threshold => fight.score >= threshold)),
            participateTime = (data.participateTimeOfEachSingleBattle?.GetValueOrDefault(run.key) ?? 0) + 1,
        };
        // An equal score replaces the earlier fight, but a score of 0 is never listed.
        fight.isInLeaderboard = fight.score > 0 && fight.score >= (update.pastBestFight?.score ?? 0);
        // The update still goes back, because it carries the raised count of participations.
        if (!fight.isInLeaderboard) return update;

        var key = KeyOf(run.key, account.Key);
        // An existing record is reused, so its claim mark and earlier steps survive a better
        // fight.
        var best = Find(key) ?? Put(key, new SingleBattleScore());
        // The update holds the same fight object, so the table keeps a copy that later changes to
        // it can't reach.
        best.Fight = Serializer.DeepClone(fight);
        best.Cards = cards;
        for (var step = pastStep + 1; step <= update.maxRewardIndex; step++)
            best.Steps.Add(new() { mainKey = run.key, playerKey = account.Key, getTime = Now, rewardIndex = step });
        return update;
    }

    /// <summary>The hero, and then the deck's cards numbered from 0.</summary>
    public static List<BattleRecordCardDBEntity> CardsOf(DeckDBEntity deck, Func<int, int> levelOf) =>
    [
        new() { recordType = EBattleRecordCardType.Character, cardId = deck.CharacterCardId, cardLevel = levelOf(deck.CharacterCardId) },
        .. deck.GetCardsList().Select((card, index) => new BattleRecordCardDBEntity
        {
            recordType = EBattleRecordCardType.Deck, cardIndex = index, cardId = card.CardId, cardLevel = levelOf(card.CardId),
        }),
    ];

    /// <summary>
    /// ProtoBuf identifies members by number, so a changed or reused number would misread data that
    /// is already written.
    /// </summary>
    [ProtoContract]
    public sealed class SingleBattleScore
    {
        [ProtoMember(1, IsRequired = true)] public SingleBattleFightDBEntity Fight { get; set; } = new();
        [ProtoMember(2)] public List<BattleRecordCardDBEntity> Cards { get; set; } = [];

        /// <summary>The reward of the final rank has been taken.</summary>
        [ProtoMember(3)] public bool IsClaimed { get; set; }
        [ProtoMember(4)] public List<SingleBattleGetRewardDBEntity> Steps { get; set; } = [];
    }
}
