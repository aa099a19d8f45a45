/*
 * Describes a gacha's look and names the machine that draws from it, while its items come from the
 * item table by GachaID.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A gacha and its machine.</summary>
[ProtoContract]
public class GachaMainExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string GachaID { get; init; } = "";
    [ProtoMember(5)] public string GachaEggTypeID { get; init; } = "";
    /// <summary>
    /// Must equal the class name of a concrete machine, including case, such as
    /// "GachaMachine_PartyCard"; otherwise GachaSystem gives empty results.
    /// </summary>
    [ProtoMember(10)] public string GachaMachineName { get; init; } = "";
    [ProtoMember(15)] public string GachaMachine1Image { get; init; } = "";
    [ProtoMember(20)] public string GachaMachine2Image { get; init; } = "";
    [ProtoMember(30)] public string GachaKnobImage { get; init; } = "";
    [ProtoMember(40)] public string GachaStickersImage { get; init; } = "";

    public override string ID => GachaID;

    public string GachaName => Localizer.GetLocalization("GachaNameCategory", GachaID, isShowErrorLog: true);

    public string GachaDesc => Localizer.GetLocalization("GachaDescCategory", GachaID);

    /// <inheritdoc cref="GachaItemExcelManager.GetAllGachaItemByGachaID"/>
    public IReadOnlyList<GachaItemExcelEntity>? allGachaItems => GachaItemExcelManager.Instance.GetAllGachaItemByGachaID(GachaID);

    /// <summary>
    /// Sums the rows before a machine expands them, so it can differ from the total of a draw,
    /// where locked cards drop out. It is 0 without rows, so check before dividing.
    /// </summary>
    public float totalChance => allGachaItems?.Sum(static item => item.probability) ?? 0;
}

public sealed class GachaMainExcelManager : ExcelManager<GachaMainExcelManager, GachaMainExcelEntity, string>;
