/*
 * Describes the gifts that a whole union shares, each with its list of rewards. The texts are not
 * in the row: each property looks one up in the localization, with a category of its own and the
 * gift's id as key.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A gift for a whole union.</summary>
[ProtoContract]
public class UnionSharedGiftExcelEntity : DataWithID<string>
{
    /// <summary>
    /// These names must match the categories of the localization data, and a new gift needs an
    /// entry under its id in all three.
    /// </summary>
    public const string localization_Title_Cate = "UnionGiftTitleCategory";
    public const string localization_Desc_Cate = "UnionGiftDescCategory";
    public const string localization_PromoteLine_Cate = "UnionGiftPromoLineCate";

    [ProtoMember(1)] public string SharedGiftID { get; init; } = "";
    [ProtoMember(10)] public List<string> rewardList { get; init; } = [];

    public override string ID => SharedGiftID;

    /// <summary>A format whose {0} is the giver's name.</summary>
    public string LocalizeTitle => Localizer.GetLocalization(localization_Title_Cate, ID);

    public string LocalizeDescription => Localizer.GetLocalization(localization_Desc_Cate, ID);

    public string LocalizePromotionWord => Localizer.GetLocalization(localization_PromoteLine_Cate, ID);
}

public sealed class UnionSharedGiftExcelManager : ExcelManager<UnionSharedGiftExcelManager, UnionSharedGiftExcelEntity, string>;
