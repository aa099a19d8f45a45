using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A look that a player owns for a wonder.</summary>
[ProtoContract]
public class PlayerOwnedWonderDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string PlayerKey { get; set; } = "";
    [ProtoMember(25)] public string wonderSkinID { get; set; } = "";
    [ProtoMember(30)] public DateTime unlockedTime { get; set; }
    /// <summary>In use: one for each kind of wonder.</summary>
    [ProtoMember(40)] public bool IsActive { get; set; }
    /// <summary>The player hasn't looked at it yet.</summary>
    [ProtoMember(50)] public bool IsNew { get; set; }

    public WonderSkinExcelEntity? GetSkinExcel() => WonderSkinExcelManager.Instance.GetDataByID(wonderSkinID);
}
