/*
 * Holds the text ids of a chest type and resolves them each time a text is read.
 * FortuneChestParamExcelEntity shares TextOf for its own description.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The texts that describe a chest.</summary>
[ProtoContract]
public class ChestDescriptionExcelEntity : DataWithID<string>
{
    [ProtoMember(3)] public string chestType { get; init; } = "";
    [ProtoMember(10)] public string title { get; init; } = "";
    [ProtoMember(20)] public string description1 { get; init; } = "";
    [ProtoMember(30)] public string description2 { get; init; } = "";
    [ProtoMember(40)] public string description3 { get; init; } = "";

    public override string ID => chestType;

    /// <summary>
    /// ChestInfoExcelEntity.GetDescriptionTitle passes this through string.Format with one number,
    /// so the localized text may use {0}, and literal braces in it must be doubled.
    /// </summary>
    public string Title => TextOf(title);
    public string Description1 => TextOf(description1);
    public string Description2 => TextOf(description2);
    public string Description3 => TextOf(description3);

    /// <summary>
    /// An empty id gives an empty text without a lookup.
    /// </summary>
    internal static string TextOf(string id) => id.Length == 0 ? "" : Localizer.GetLocalization("ChestDescriptionCategory", id);
}

public sealed class ChestDescriptionExcelManager : ExcelManager<ChestDescriptionExcelManager, ChestDescriptionExcelEntity, string>;
