using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A look that a player owns for a character.</summary>
[ProtoContract]
public class PlayerOwnedCharSkinDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string PlayerKey { get; set; } = "";
    [ProtoMember(25)] public string charModelID { get; set; } = "";
    [ProtoMember(30)] public DateTime unlockedTime { get; set; }
    /// <summary>In use: one for each character.</summary>
    [ProtoMember(40)] public bool IsActive { get; set; }
    /// <summary>The player hasn't looked at it yet.</summary>
    [ProtoMember(50)] public bool IsNew { get; set; }
}
