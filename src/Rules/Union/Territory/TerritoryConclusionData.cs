using ProtoBuf;

namespace ZarnGame;

/// <summary>What a union has won in a fight for a territory.</summary>
[ProtoContract]
public class TerritoryConclusionData
{
    [ProtoMember(1)] public long earnScore { get; set; }
    /// <summary>The union's score on the stage before the battle.</summary>
    [ProtoMember(2)] public long unionScore { get; set; }
    [ProtoMember(3)] public TinyUnionData? unionData { get; set; }

    /// <summary>What a player's points by all rules are worth; never less than 0.</summary>
    public static long PointsOf(BattleModel model, int playerIndex) => Math.Max(0, model.GetScorePoints(playerIndex)?.Sum(static rule => rule.points) ?? 0);

    public override string ToString() => $"TerritoryConclusionData: earnScore:{earnScore}, unionScore: {unionScore}, unionName: {unionData?.Name}";
}
