using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>Some pieces of one item in a player's backpack.</summary>
[ProtoContract]
public class PlayerItemDBEntity
{
    private PlayerItemExcelEntity? m_excel;

    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string PlayerKey { get; set; } = "";
    [ProtoMember(25)] public string ItemID { get; set; } = "";
    [ProtoMember(30)] public int itemNum { get; set; }

    /// <summary><c>null</c> if the decoration has no table row.</summary>
    public PlayerItemExcelEntity? excel => m_excel ??= PlayerItemExcelManager.Instance.GetDataByID(ItemID);
}
