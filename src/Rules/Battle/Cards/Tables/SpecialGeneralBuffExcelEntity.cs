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

    /// <summary>Makes the record that brings this buff into an event's battles.</summary>
    /// <param name="excluded">Cards that may not be drawn from the white list</param>
    /// <param name="success">False when the white list has too few other cards.</param>
    public SingleBattleStartingBuffDBEntity ProduceStartGameBuffData(
        SingleBattleMainDBEntity? record, OwnerOfBuff_SingleBattle owner, HashSet<int> excluded, bool addToExclusion, out bool success)
    {
        var free = cardWhiteList.Where(card => !excluded.Contains(card)).ToList();
        success = cardWhiteList.Count == 0 || free.Count >= randomFetchNumber;
        var drawn = success ? RandomGenerator.GetRandomNElementsFromList(free, randomFetchNumber) : [];
        if (addToExclusion) excluded.UnionWith(drawn);
        return new SingleBattleStartingBuffDBEntity
        {
            mainRecordKey = record?.key ?? 0,
            specialGeneralBuffId = buffID,
            buffOwner = owner,
            intParam = intParam,
            intParam2 = intParam2,
            stringParam = stringParam,
            intParamList = drawn,
        };
    }

    public string buffDesc => Localizer.GetLocalization("SpecialGeneralBuffDesc", buffID);
}

public sealed class SpecialGeneralBuffExcelManager : ExcelManager<SpecialGeneralBuffExcelManager, SpecialGeneralBuffExcelEntity, string>;
