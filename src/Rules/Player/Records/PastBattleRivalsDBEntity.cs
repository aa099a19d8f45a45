using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>Somebody a player has fought of late.</summary>
[ProtoContract]
public class PastBattleRivalsDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    /// <summary>The player themselves.</summary>
    [ProtoMember(20)] public string Player1_Key { get; set; } = "";
    [ProtoMember(30)] public string Player2_Key { get; set; } = "";
    [ProtoMember(35)] public string Player2_Name { get; set; } = "";
    [ProtoMember(36)] public bool Player2IsAI { get; set; }
    [ProtoMember(50)] public DateTime BattleTime { get; set; }
    [ProtoMember(60)] public SmallPlayerData? rivalSmallData { get; set; }

    /// <summary>Computer players have a mark before their id.</summary>
    public string GetPlayer2ID() => Player2_Key.Replace("AI_", "");
}
