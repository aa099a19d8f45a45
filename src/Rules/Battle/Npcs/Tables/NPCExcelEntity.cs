using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>An NPC kind. The level rows of its card give its numbers.</summary>
[ProtoContract]
public class NPCExcelEntity : DataWithID<string>
{
    [ProtoMember(10)] public string npcID { get; init; } = "";
    [ProtoMember(20)] public string iconName { get; init; } = "";
    [ProtoMember(30)] public int cardID { get; init; }
    [ProtoMember(40)] public string npcClassName { get; init; } = "";
    [ProtoMember(50)] public string npcPrefabName { get; init; } = "";

    public override string ID => npcID;

    /// <summary>Whether a map can place it at the start of a battle.</summary>
    public bool CanStartOnMap => NPCClasses.CanMake(npcClassName);

    public string npcName => Localizer.GetLocalization("NPCName", npcID);

    /// <summary>What the players call this one. Several cards can place the same kind.</summary>
    public string NameOf(NPCBase npc) => npc.cardId > 0 ? BaseCardExcelManager.Instance.GetDataByID(npc.cardId)!.cardName : npcName;

    public string npcDesc => Localizer.GetLocalization("NPCDesc", npcID);
}

public sealed class NPCExcelManager : ExcelManager<NPCExcelManager, NPCExcelEntity, string>
{
    /// <summary>The later demons and fires are of the first one's type; only the class tells them apart.</summary>
    public NPCExcelEntity? RowOf(NPCBase npc) => GetList().Find(row => row.npcClassName == npc.GetType().Name)
        ?? GetDataByID(npc is GodNPCBase god ? $"{god.godType}" : $"{npc.npcType}");
}
