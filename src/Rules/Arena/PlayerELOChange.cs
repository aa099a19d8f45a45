using ProtoBuf;

namespace ZarnGame;

/// <summary>How a battle has changed a player's rating.</summary>
[ProtoContract]
public class PlayerELOChange
{
    [ProtoMember(10)] public string playerId { get; set; } = "";
    [ProtoMember(20)] public int originElo { get; set; }
    [ProtoMember(30)] public int afterElo { get; set; }
    [ProtoMember(40)] public int eloChange { get; set; }
    [ProtoMember(45)] public int originHighestElo { get; set; }
    [ProtoMember(50)] public EBattleResult battleResult { get; set; }
    /// <summary>The place at the end, from 1.</summary>
    [ProtoMember(52)] public int rank { get; set; }
    /// <summary>The number of sides.</summary>
    [ProtoMember(53)] public int playerCount { get; set; }
    [ProtoMember(54)] public bool isTie { get; set; }
    /// <summary>The player's side.</summary>
    [ProtoMember(55)] public int race { get; set; }

    public int afterHighestElo => Math.Max(afterElo, originHighestElo);

    /// <summary>It has led to an arena of the standard ladder where the player had never been.</summary>
    public bool ReachesNewArena => ArenaOf(Math.Max(originElo, originHighestElo)) < ArenaOf(afterElo);

    public override string ToString() => $"{playerId}, elo {originElo}=>{afterElo} (change={eloChange}), {originHighestElo}, {rank}, {race}";

    private static int ArenaOf(int elo) => ArenaExcelManager.Instance.GetDataByELO(elo, EArenaType.Standard)?.arenaLv ?? 1;
}
