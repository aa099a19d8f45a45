using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The look and sound of a map.</summary>
[ProtoContract]
public class ArenaSettingExcelEntity : DataWithID<int>
{
    /// <summary>How far back an island stands: far enough for every slot to be drawn before it.</summary>
    public const float IslandDepth = 100;

    [ProtoMember(10)] public int id { get; init; }
    [ProtoMember(20)] public int arenaLv { get; init; }
    [ProtoMember(30)] public string mapFileName { get; init; } = "";
    [ProtoMember(32)] public string islandName { get; init; } = "";
    [ProtoMember(34)] public string bgName { get; init; } = "";
    [ProtoMember(36)] public string mapId { get; init; } = "";
    [ProtoMember(38)] public string FierceIslandName { get; init; } = "";
    [ProtoMember(42)] public string mainIslandName { get; init; } = "";
    [ProtoMember(50)] public string miniMapIconName { get; init; } = "";
    [ProtoMember(70)] public List<string> imagesToShowInSingleMode { get; init; } = [];

    /// <summary>
    /// Where the island stands, at <see cref="IslandDepth"/>. A sheet that leaves both out gets the place at which the camera sees the island under
    /// the board.
    /// </summary>
    [ProtoMember(80)] public float adjustMapPosX { get; set; }
    [ProtoMember(81)] public float adjustMapPosY { get; set; }

    [ProtoMember(90)] public string audioName { get; init; } = "";

    /// <summary>What each seat starts with in addition, first to last: it makes up for the order of turns and for what lies near each start.</summary>
    [ProtoMember(100)] public List<int> seatMana { get; init; } = [];

    public override int ID => id;

    public string arenaStyleName => Localizer.GetLocalization("ArenaStyleName", mapId);

    /// <param name="players">In the order of their seats.</param>
    public void GiveSeatMana(IEnumerable<BattlePlayerInfo> players)
    {
        foreach (var (player, mana) in players.Zip(seatMana)) player.startingMana += mana;
    }
}
