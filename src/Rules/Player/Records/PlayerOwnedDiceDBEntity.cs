using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A look of the dice that a player owns.</summary>
[ProtoContract]
public class PlayerOwnedDiceDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string PlayerKey { get; set; } = "";
    [ProtoMember(25)] public string diceID { get; set; } = "";
    [ProtoMember(30)] public DateTime unlockedTime { get; set; }
    /// <summary>In use: one of all.</summary>
    [ProtoMember(40)] public bool IsActive { get; set; }
    /// <summary>The player hasn't looked at it yet.</summary>
    [ProtoMember(50)] public bool IsNew { get; set; }
}
