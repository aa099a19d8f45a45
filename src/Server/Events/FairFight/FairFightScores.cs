using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>Each player's best rounds of each occurrence.</summary>
public sealed class FairFightScores : RecordTable<string, FairFightScores.FairFightScore>
{
    public FairFightScores() : base("fair_fight_scores") => Index("event", static score => score.EventKey);

    public FairFightScore Count(PvPFairFightPlayerMainDBEntity round)
    {
        var key = $"{round.eventkey}/{round.playerId}";
        var best = Find(key) ?? Put(key, new FairFightScore { EventKey = round.eventkey, PlayerKey = round.playerId });
        best.Wins = Math.Max(best.Wins, round.thisRoundWinTime);
        best.HeroWins = Math.Max(best.HeroWins, round.thisRoundSpecificCharWinTime);
        return best;
    }

    [ProtoContract]
    public sealed class FairFightScore
    {
        [ProtoMember(1)] public int EventKey { get; set; }
        [ProtoMember(2)] public string PlayerKey { get; set; } = "";
        [ProtoMember(3)] public int Wins { get; set; }

        /// <summary>With the occurrence's special hero; possibly from another round than <see cref="Wins"/>.</summary>
        [ProtoMember(4)] public int HeroWins { get; set; }

        /// <summary>A person's battles of all rounds.</summary>
        [ProtoMember(5)] public List<PvPFairFightBattleRecordDBEntity> Battles { get; set; } = [];
    }
}
