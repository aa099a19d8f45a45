/*
 * Describes the background, text, icon and tag of a category's button, one table row per look,
 * with a manager that serves the rows by their string id.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The look of a category's button.</summary>
[ProtoContract]
public class CategoryButtonUIExcelEntity : DataWithID<string>
{
    [ProtoMember(201)] public string buttonID { get; init; } = "";
    [ProtoMember(202)] public string backgroundImage { get; init; } = "";
    [ProtoMember(203)] public string backgroundImageColor { get; init; } = "";
    [ProtoMember(204)] public string textColor { get; init; } = "";
    [ProtoMember(205)] public string textOutlineColor { get; init; } = "";
    [ProtoMember(206)] public string iconImage { get; init; } = "";
    /// <summary>
    /// Empty rather than null if the row gives no values, so check the count before indexing.
    /// </summary>
    [ProtoMember(207)] public List<float> iconImagePadding { get; init; } = [];
    [ProtoMember(208)] public string tagImage { get; init; } = "";
    [ProtoMember(209)] public List<float> tagImageSize { get; init; } = [];
    [ProtoMember(210)] public string tagTextID { get; init; } = "";
    [ProtoMember(211)] public List<float> tagTextPadding { get; init; } = [];
    [ProtoMember(212)] public string tagTextColor { get; init; } = "";

    /// <summary>
    /// Gives the base class its key; its type must match the manager's last type argument.
    /// </summary>
    public override string ID => buttonID;
}

/// <summary>
/// Passes itself as the first type argument, so the base class can work with this exact type.
/// </summary>
public sealed class CategoryButtonUIExcelManager : ExcelManager<CategoryButtonUIExcelManager, CategoryButtonUIExcelEntity, string>;
