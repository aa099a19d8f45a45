using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A buff that a player brings into a battle or gets at its start.</summary>
[ProtoContract]
public class SpecialGeneralBuffExcelEntity : DataWithID<string>
{
    [ProtoMember(201)] public string buffID { get; init; } = "";
    [ProtoMember(202)] public string buffClass { get; init; } = "";
    [ProtoMember(203)] public List<int> cardWhiteList { get; init; } = [];
    [ProtoMember(204)] public int randomFetchNumber { get; init; }
    [ProtoMember(205)] public int intParam { get; init; }
    [ProtoMember(206)] public int intParam2 { get; init; }
    [ProtoMember(207)] public string stringParam { get; init; } = "";
    [ProtoMember(208)] public bool showOnUI { get; init; }
    [ProtoMember(209)] public bool bringToBattle { get; init; }
    [ProtoMember(210)] public string buffIconId { get; init; } = "";

    public override string ID => buffID;

    public string buffDesc => Localizer.GetLocalization("SpecialGeneralBuffDesc", buffID);
}

public sealed class SpecialGeneralBuffExcelManager : ExcelManager<SpecialGeneralBuffExcelManager, SpecialGeneralBuffExcelEntity, string>;
